import type { EffectNode } from './effects';
import type { Point, Rect } from './geometry';

/**
 * Draws all pictures below a node into one canvas, `old` if that is one. While one of them is still loading, the canvas
 * stays as it is, and `ready` is called later.
 */
export function paintFlat(node: EffectNode, old: ChildNode | null, ready: () => void): HTMLCanvasElement {
  const canvas = old instanceof HTMLCanvasElement ? old : document.createElement('canvas');
  if (anyComes(node.children, ready)) return canvas;
  const { x, y, width, height } = coveredPart(node);
  const density = globalThis.pictureDensity ?? 1;
  const size = { width: width * density, height: height * density };
  Object.assign(canvas, size);
  canvas.style.cssText = `position:absolute;left:${x}px;top:${y}px;width:${width}px;height:${height}px`;
  if (!width || !height) return canvas;
  // The browser copies a canvas that can still be drawn on in every frame with a movement. This one only shows a
  // picture.
  const sketch = 'OffscreenCanvas' in globalThis ? new OffscreenCanvas(size.width, size.height) : canvas;
  const context = sketch.getContext('2d') as CanvasRenderingContext2D | null;
  context?.scale(density, density);
  context?.translate(-x, -y);
  if (context) for (const child of node._drawOrder()) paintNode(child, context);
  if (sketch !== canvas) {
    const picture = (sketch as OffscreenCanvas).transferToImageBitmap();
    canvas.getContext('bitmaprenderer')!.transferFromImageBitmap(picture);
  }
  return canvas;
}

/** Asks all nodes, so that their pictures load side by side. */
const anyComes = (nodes: readonly EffectNode[], ready: () => void): boolean =>
  nodes.map(node => node.visible && (node._comes(ready) || anyComes(node.children, ready))).includes(true);

/** The part of the node with pictures: a face needs no canvas for a whole figure. */
function coveredPart(node: EffectNode): Rect {
  const corners = cornersBelow(node);
  const [x, width] = span(
    corners.map(corner => corner.x),
    node.width,
  );
  const [y, height] = span(
    corners.map(corner => corner.y),
    node.height,
  );
  return { x, y, width, height };
}

const cornersBelow = (node: EffectNode): Point[] =>
  node.children.flatMap(child => {
    const { width, height } = child;
    const own = [0, width].flatMap(x => [0, height].map(y => ({ x, y })));
    return [...own, ...cornersBelow(child)].map(corner => child._toParent(corner));
  });

/** Start and length of what lies between 0 and `end`: even, so that they are whole pixels at any density. */
function span(ways: number[], end: number): [start: number, length: number] {
  const start = 2 * Math.floor(Math.max(0, Math.min(end, ...ways)) / 2);
  const stop = 2 * Math.ceil(Math.min(end, Math.max(0, ...ways)) / 2);
  return [start, Math.max(0, stop - start)];
}

function paintNode(node: EffectNode, context: CanvasRenderingContext2D): void {
  if (!node.visible || node._masked) return;
  const { x, y } = node._toParent({ x: node.pivotX, y: node.pivotY });
  context.save();
  context.translate(x, y);
  context.rotate((node.rotation * Math.PI) / 180);
  context.scale(node.scaleX, node.scaleY);
  context.translate(-node.pivotX, -node.pivotY);
  context.globalAlpha *= node.alpha;
  const mask = node.mask?._maskOutline;
  if (mask) clip(context, mask);
  node._paint(context);
  for (const child of node._drawOrder()) paintNode(child, context);
  context.restore();
}

function clip(context: CanvasRenderingContext2D, outline: readonly Point[]): void {
  context.beginPath();
  for (const { x, y } of outline) context.lineTo(x, y);
  context.clip();
}
