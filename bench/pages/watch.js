// Put into the client's page before the client itself: sees what its player waits for.

const PATIENCE = 30_000;
let tapped = 0;
addEventListener('pointerup', event => (tapped = event.timeStamp), true);

/** Files and requests in the order in which the client asked for them: [milliseconds after navigation, address]. */
const steps = [];
const addStep = address => steps.push([performance.now(), address]);
/** How many pictures are on their way or being decoded. */
let pictures = 0;

function watch(owner, method, see) {
  const original = owner[method];
  owner[method] = function (...args) {
    const result = original.apply(this, args);
    see(result, ...args);
    return result;
  };
}
watch(window, 'fetch', (_answer, address) => addStep(address));
watch(XMLHttpRequest.prototype, 'open', (_nothing, _method, address) => addStep(address));
watch(HTMLImageElement.prototype, 'decode', decoded => {
  pictures++;
  decoded.catch(() => {}).finally(() => pictures--);
});

const painted = () =>
  new Promise(done => {
    requestAnimationFrame(() => {
      const { port1, port2 } = new MessageChannel();
      port1.onmessage = done;
      port2.postMessage(null);
    });
  });

const isSeen = name =>
  [...document.querySelectorAll(`[data-name="${name}"]`)].some(element => element.checkVisibility());

/**
 * Waits until a control can be tapped, which the loading overlay prevents, and all pictures are there. Gives the
 * milliseconds since the last tap or the navigation.
 */
window.waitFor = async control => {
  const end = performance.now() + PATIENCE;
  do {
    await painted();
    if (performance.now() > end) throw new Error(`${control} can't be tapped`);
  } while (!isSeen(control) || isSeen('m_textLabel'));
  const ready = performance.now();
  while (pictures) await painted();
  const now = performance.now();
  // The client goes step by step: it works on what came before it asks for more.
  const spentOn = files =>
    steps
      .map(([start, address], i) => (start >= tapped && files.test(address) ? (steps[i + 1]?.[0] ?? ready) - start : 0))
      .reduce((sum, time) => sum + time, 0);
  const files = performance.getEntriesByType('resource').filter(({ startTime }) => startTime >= tapped);
  return {
    all: now - tapped,
    tables: spentOn(/(data|lang)\//),
    pictures: spentOn(/\.atlas$/) + now - ready,
    files: files.map(({ name }) => name).filter(name => name.startsWith(location.origin)),
  };
};
