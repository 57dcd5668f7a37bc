import type { EffectNode } from './effects';
import type { Point } from './geometry';

/** Draws all pictures below a node into one canvas, `old` if that is one. */
export function paintFlat(node: EffectNode, old: ChildNode | null, ready: () => void): HTMLCanvasElement {
  const canvas = old instanceof HTMLCanvasElement ? old : document.createElement('canvas');
  canvas.width = node.width;
  canvas.height = node.height;
  const context = canvas.getContext('2d');
  if (context) for (const child of node._drawOrder()) paintNode(child, context, ready);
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
