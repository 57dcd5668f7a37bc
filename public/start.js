// What the page does before the client is there.

// Web views from before 2022 lack these two.
for (const [owner, name, value] of [
  [Object, 'hasOwn', (object, key) => Object.prototype.hasOwnProperty.call(object, key)],
  [
    Array.prototype,
    'at',
    function at(index) {
      return this[index < 0 ? this.length + index : index];
    },
  ],
])
  if (!owner[name]) Object.defineProperty(owner, name, { value });

// Nobody else can tell that the client itself was lost on the way.
addEventListener(
  'error',
  ({ target }) => {
    if (target.type !== 'module') return;
    alert('游戏加载失败，请检查网络后重试。');
    location.reload();
  },
  true,
);

// Pictures of the interface come with about as many pixels as one of the stage takes on this screen.
globalThis.pictureDensity =
  [1, 1.5].find(density => density > 0.95 * devicePixelRatio * Math.min(innerWidth / 750, innerHeight / 1334)) || 2;

// The build tells where the first ones lie, so that they cross the network together with the client.
if (document.currentScript.dataset.atlases) {
  const href = JSON.parse(document.currentScript.dataset.atlases)[pictureDensity];
  const link = { rel: 'preload', as: 'fetch', crossOrigin: '', href };
  document.head.append(Object.assign(document.createElement('link'), link));
}
