import { box, layout, type Sprite, View } from 'engine';

const STRIP = 160;
const LIGHT = 60;
const AMBER = '#f2a900';
const STEEL = '#85775f';
const DARK = '#0b0a08';

/** A piece of a painted strip, slanted like those below the name of the game. */
const stroke = (node: Sprite, width: number, colour: string) =>
  node.graphics.drawPolygon(
    [
      { x: 5, y: 0 },
      { x: width, y: 0 },
      { x: width - 5, y: 8 },
      { x: 0, y: 8 },
    ],
    colour,
  );

/**
 * Something is under way: a lamp that pulses over a strip that runs. It stands around its middle, and `index.html` shows
 * the same until the client can. A smaller one has a smaller `scaleX` and `scaleY`.
 */
export class WaitingSign extends layout(
  View,
  { width: STRIP, height: 100, anchorX: 0.5, anchorY: 0.5 },
  {
    ui_glow: box({ x: 42, width: 76, height: 76, alpha: 0.3, motion: { ms: 700, scale: 0.6, back: true } }),
    ui_lamp: box({ x: 62, y: 9, scaleX: 1.3, scaleY: 1.3 }),
    ui_strip: box(
      { y: 92, width: STRIP, height: 8, clipRect: { x: 0, y: 0, width: STRIP, height: 8 } },
      { ui_light: box({ x: -LIGHT, motion: { ms: 1100, x: STRIP + LIGHT } }) },
    ),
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
    stroke(this.ui_strip, STRIP, '#51483b');
    stroke(this.ui_light, LIGHT, AMBER);
  }
}
