/**
 * Movement for the eye alone: places, sizes and touches stay as the nodes have them. The browser plays it by itself, also
 * while the client computes.
 */

/** A movement without end. */
export interface Motion {
  /** Milliseconds for the way. */
  ms: number;
  /** How far it goes. */
  x?: number;
  y?: number;
  /** What it grows to, about its middle. */
  scale?: number;
  /** Goes the same way back, instead of starting anew. */
  back?: boolean;
}

const PRESS_MS = 80;
const OPENING_MS = 160;

/** Comes on top of what the node does itself. Browsers that can't add would put it into the corner instead. */
const added = { composite: 'add' } as const;
const canAdd = 'composite' in (globalThis.KeyframeEffect?.prototype ?? {});

const changed = (scale: number, x = 0, y = 0) =>
  `translate(${x}px,${y}px) translate(50%,50%) scale(${scale}) translate(-50%,-50%)`;

export function move(element: Element, { ms, x, y, scale = 1, back }: Motion): Animation | null {
  if (!canAdd) return null;
  return element.animate([{ transform: changed(1) }, { transform: changed(scale, x, y) }], {
    ...added,
    duration: ms,
    iterations: Infinity,
    direction: back ? 'alternate' : 'normal',
    easing: back ? 'ease-in-out' : 'linear',
  });
}

/** A picture that is repeated all around and goes by its own height, or sideways by its width, again and again. */
export function drifting(url: string, { width, height }: Record<'width' | 'height', number>, way: Motion): HTMLElement {
  const { x = 0, y = 0 } = way;
  const [left, top] = [Math.max(0, x), Math.max(0, y)];
  const row = (x: number, y: number) => `${url} ${x}px ${y}px/${width}px ${height}px repeat-x`;
  const rows = y ? `${row(left, top)},${row(left - x, top - y)}` : row(left, top);
  const element = document.createElement('div');
  element.style.cssText =
    `position:absolute;left:${-left}px;top:${-top}px;` +
    `width:${width + Math.abs(x)}px;height:${height + Math.abs(y)}px;background:${rows}`;
  move(element, way);
  return element;
}

/** What a finger is on gets a little smaller and darker, however short the tap. Returns what lets go of it. */
export function shrink(element: Element): () => void {
  if (!canAdd) return () => {};
  const frames = [
    { transform: changed(1), filter: 'brightness(1)' },
    { transform: changed(0.97), filter: 'brightness(0.85)' },
  ];
  const animation = element.animate(frames, { ...added, duration: PRESS_MS, fill: 'forwards' });
  return () => {
    if (animation.playState === 'finished') return animation.reverse();
    animation.onfinish = () => {
      animation.onfinish = null;
      animation.reverse();
    };
  };
}

/** A dialog grows and fades in. */
export function open(element: Element): void {
  if (!canAdd) return;
  element.animate({ transform: [changed(0.94), changed(1)] }, { ...added, duration: OPENING_MS });
  element.animate({ opacity: [0, 1] }, OPENING_MS);
}
