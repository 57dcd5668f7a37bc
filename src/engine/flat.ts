import type { EffectNode } from './effects';
import type { Point } from './geometry';

/**
 * Draws all pictures below a node into one canvas, `old` if that is one. The canvas only shows the finished picture: one
 * that can still be drawn on is copied in every frame in which anything moves.
 */
export function paintFlat(node: EffectNode, old: ChildNode | null, ready: () => void): HTMLCanvasElement {
  const canvas = old instanceof HTMLCanvasElement ? old : document.createElement('canvas');
  canvas.width = node.width;
  canvas.height = node.height;
  if (!canvas.width || !canvas.height) return canvas;
  const sketch = 'OffscreenCanvas' in globalThis ? new OffscreenCanvas(canvas.width, canvas.height) : canvas;
  const context = sketch.getContext('2d') as CanvasRenderingContext2D | null;
  if (context) for (const child of node._drawOrder()) paintNode(child, context, ready);
  if (sketch !== canvas) {
    const picture = (sketch as OffscreenCanvas).transferToImageBitmap();
    canvas.getContext('bitmaprenderer')!.transferFromImageBitmap(picture);
  }
  return canvas;
}

function paintNode(node: EffectNode, context: CanvasRenderingContext2D, ready: () => void): void {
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
  node._paint(context, ready);
  for (const child of node._drawOrder()) paintNode(child, context, ready);
  context.restore();
}

function clip(context: CanvasRenderingContext2D, outline: readonly Point[]): void {
  context.beginPath();
  for (const { x, y } of outline) context.lineTo(x, y);
  context.clip();
}
