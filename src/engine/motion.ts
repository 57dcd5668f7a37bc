import type { Point } from './geometry';
import type { RenderedNode } from './render';
import type { Sprite } from './Sprite';

/**
 * Movement for the eye alone: places, sizes and touches stay as the nodes have them. The browser plays it by itself,
 * even while the client computes; so it only uses properties that nodes leave alone, and only lengths in pixels.
 */

/** A movement without end. */
export interface Motion {
  /** Milliseconds for the way. */
  ms: number;
  /** The distance in each direction. */
  x?: number;
  y?: number;
  /** The final size, about its middle. */
  scale?: number;
  /** Whether it goes back the same way, instead of starting anew. */
  back?: boolean;
}

const PRESS_MS = 80;
/**
 * Stretched pictures are drawn anew between two pixels when a movement ends, with lines in them: so this one lasts
 * longer than any press.
 */
const LONGEST_PRESS_MS = 60_000;
const OPENING_MS = 160;

const changed = (middle: Point, scale: number, x = 0, y = 0): Keyframe => ({
  scale: `${scale}`,
  translate: `${middle.x * (1 - scale) + x}px ${middle.y * (1 - scale) + y}px`,
});

function endless(element: Element, middle: Point, { ms, x, y, scale = 1, back }: Motion): Animation | undefined {
  return element.animate?.([changed(middle, 1), changed(middle, scale, x, y)], {
    duration: ms,
    iterations: Infinity,
    direction: back ? 'alternate' : 'normal',
    easing: back ? 'ease-in-out' : 'linear',
  });
}

export const move = (node: RenderedNode, way: Motion) => endless(node._element!, node._middle, way);

/** iPhones before iOS 18 have an older name for it. */
const backdropFilter = () => (CSS.supports('backdrop-filter', 'none') ? 'backdropFilter' : 'webkitBackdropFilter');

/**
 * Makes a node under a finger a little smaller and darker, however short the tap. The returned function lets go of it.
 */
export function shrink(node: Sprite): () => void {
  const { _element: element, _middle: middle } = node;
  if (!element?.animate) return () => {};
  // A blank area over other things darkens these.
  const filter = node._isBlank() ? backdropFilter() : 'filter';
  const own = node._isBlank() ? '' : element.style.filter;
  const pressed = { ...changed(middle, 0.97), [filter]: `${own} brightness(0.85)` };
  const frames = [
    { ...changed(middle, 1), [filter]: `${own} brightness(1)` },
    { ...pressed, offset: PRESS_MS / LONGEST_PRESS_MS },
    pressed,
  ];
  const animation = element.animate(frames, LONGEST_PRESS_MS);
  return () => {
    const letGo = () => Object.assign(animation, { currentTime: PRESS_MS }).reverse();
    setTimeout(letGo, PRESS_MS - Number(animation.currentTime));
  };
}

/**
 * For a layer that the game itself moves. Whenever one moves, the page sorts all of them anew, unless the layer has an
 * animation: this one never begins.
 */
export function float(layer: HTMLElement): void {
  layer.animate?.({ transform: ['none', 'none'] }, { delay: 1e9, duration: 1 }).pause();
}

/** A dialog grows and fades in. */
export function open(node: RenderedNode): void {
  const frames = [
    { ...changed(node._middle, 0.94), opacity: 0 },
    { ...changed(node._middle, 1), opacity: node.alpha },
  ];
  node._element!.animate?.(frames, OPENING_MS);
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
  endless(element, { x: 0, y: 0 }, way);
  return element;
}
