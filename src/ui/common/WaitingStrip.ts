import { box, layout, type Sprite, View } from 'engine';

const WIDTH = 160;
const LIGHT = 60;
const HEIGHT = 8;

/** A piece of a painted strip, slanted like those below the name of the game. */
const stroke = (node: Sprite, width: number, colour: string) =>
  node.graphics.drawPolygon(
    [
      { x: 5, y: 0 },
      { x: width, y: 0 },
      { x: width - 5, y: HEIGHT },
      { x: 0, y: HEIGHT },
    ],
    colour,
  );

/** A light that runs along a strip. Alone it stands on a button whose request is under way. */
export class WaitingStrip extends layout(
  View,
  { width: WIDTH, height: HEIGHT, clipRect: { x: 0, y: 0, width: WIDTH, height: HEIGHT } },
  { ui_light: box({ x: -LIGHT, motion: { ms: 1100, x: WIDTH + LIGHT } }) },
) {
  constructor() {
    super();
    stroke(this, WIDTH, '#51483b');
    stroke(this.ui_light, LIGHT, '#f2a900');
  }
}
