import { box, custom, layout, View } from 'engine';
import { WaitingStrip } from './WaitingStrip';

const AMBER = '#f2a900';
const STEEL = '#85775f';
const DARK = '#0b0a08';

/**
 * Something is under way: a lamp that pulses over a strip that runs. It stands around its middle, and `index.html` shows
 * the same until the client can. A smaller one has a smaller `scaleX` and `scaleY`.
 */
export class WaitingSign extends layout(
  View,
  { width: 160, height: 100, anchorX: 0.5, anchorY: 0.5 },
  {
    ui_glow: box({ x: 42, width: 76, height: 76, alpha: 0.3, motion: { ms: 700, scale: 0.6, back: true } }),
    ui_lamp: box({ x: 62, y: 9, scaleX: 1.3, scaleY: 1.3 }),
    ui_strip: custom(WaitingStrip)({ y: 92 }),
  },
) {
  constructor() {
    super();
    this.ui_glow.graphics.drawCircle(38, 38, 38, AMBER);
    this.ui_lamp.graphics
      .drawCurve({ x: 6, y: 12 }, { x: 14, y: -8 }, { x: 22, y: 12 }, STEEL, 3)
      .drawRect(3, 10, 22, 6, STEEL, DARK, 2)
      .drawRect(6, 16, 16, 21, '#ffe6a3', DARK, 2)
      .drawRect(3, 37, 22, 7, STEEL, DARK, 2);
  }
}
