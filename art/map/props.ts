/*
 * Turns places and sizes into the SVG parts that the map's drawings are put together from. Solid
 * parts are built from faces, while round or flat ones first send their foot through seen and then
 * draw in picture units. Each returns a string and paints its own back before its front.
 */
import { ellipse, type Point, path, rect } from '../draw/svg';
import { box, dim, face, lit, seen } from './slanted';

/** Parts that several places share. */

/** The slab on which a place stands: 64 by 64, its top at height 0. */
export const slab = (top: string, side = '#7a6342'): string => box(0, 0, -7, 64, 64, 7, side, top);

/**
 * Expects z at the top of the walls. The ridge runs along x; the far slope comes first, then the
 * end wall, then the near slope that overlaps it.
 */
export function gable(
  [x, y, z]: [number, number, number],
  w: number,
  d: number,
  h: number,
  wall: string,
  roof: string,
  eaves = 2,
): string {
  // For the cabin, x 14, y 18, width 34, depth 24 and eaves 3 give 11, 51 and 30.
  const [left, right, ridge] = [x - eaves, x + w + eaves, y + d / 2];
  return (
    face(dim(roof, 0.3), [left, y - eaves, z], [right, y - eaves, z], [right, ridge, z + h], [left, ridge, z + h]) +
    face(dim(wall), [x + w, y + d, z], [x + w, y, z], [x + w, ridge, z + h]) +
    face(roof, [left, y + d + eaves, z - 1], [right, y + d + eaves, z - 1], [right, ridge, z + h], [left, ridge, z + h])
  );
}

/**
 * Unlike a box, it is placed by the middle of its base, not by a corner.
 */
export function tank(x: number, y: number, z: number, r: number, h: number, colour: string): string {
  const [a, b] = seen(x, y, z);
  // 1.23 is 0.87 * √2, the half width that seen gives a circle of radius 1.
  const [rx, ry] = [r * 1.23, r * 0.6];
  return (
    path(`M${a - rx},${b - h}V${b}A${rx},${ry} 0 0 0 ${a + rx},${b}V${b - h}Z`, colour) +
    path(`M${a + rx * 0.15},${b - h}V${b + ry}A${rx},${ry} 0 0 0 ${a + rx},${b}V${b - h}Z`, dim(colour)) +
    ellipse(a, b - h, rx, ry, lit(colour))
  );
}

/**
 * The width is in picture units, centred on the foot.
 */
export function pole(x: number, y: number, z: number, h: number, colour: string, w = 3): string {
  const [a, b] = seen(x, y, z);
  return rect(a - w / 2, b - h, w, h, colour);
}

export const blot = (x: number, y: number, z: number, rx: number, ry: number, colour: string): string =>
  ellipse(...seen(x, y, z), rx, ry, colour);

/** A shape of the picture's plane that stands at a place; `draw` gets its foot. */
export const upright = (x: number, y: number, z: number, draw: (...foot: Point) => string): string =>
  draw(...seen(x, y, z));

export const pine = (x: number, y: number, h: number, colour: string): string =>
  upright(x, y, 0, (a, b) => {
    // Left open so that both paths can use it: one goes on round the whole tree, the other closes
    // near the trunk as the shaded half.
    const right = `M${a},${b - h}L${a + h * 0.3},${b - h * 0.42}H${a + h * 0.17}L${a + h * 0.38},${b - 2}`;
    return (
      path(`${right}H${a - h * 0.38}L${a - h * 0.17},${b - h * 0.42}H${a - h * 0.3}Z`, lit(colour, 0.22)) +
      path(`${right}H${a + 1}Z`, dim(colour, 0.4))
    );
  });

/** A tree with a round crown. */
export const leafy = (x: number, y: number, h: number, colour: string): string =>
  pole(x, y, 0, h * 0.5, '#5b4630', 2.5) +
  upright(x, y, 0, (a, b) => {
    // The crown's top is at 0.64 + 0.34 = 0.98 of the height.
    const r = h * 0.34;
    return (
      ellipse(a, b - h * 0.64, r, r, dim(colour, 0.3)) +
      ellipse(a - r * 0.2, b - h * 0.7, r * 0.72, r * 0.66, lit(colour, 0.2))
    );
  });

/**
 * The entrance is on the end at x + w, so it is painted last.
 */
export const tent = (x: number, y: number, w: number, d: number, h: number, colour: string): string =>
  face(dim(colour, 0.25), [x, y], [x + w, y], [x + w, y + d / 2, h], [x, y + d / 2, h]) +
  face(lit(colour, 0.16), [x, y + d], [x + w, y + d], [x + w, y + d / 2, h], [x, y + d / 2, h]) +
  face(dim(colour, 0.35), [x + w, y + d], [x + w, y], [x + w, y + d / 2, h]) +
  face('#1a1512', [x + w, y + d * 0.66], [x + w, y + d * 0.34], [x + w, y + d / 2, h * 0.72]);

/** A lit window: somebody is at home. */
export const LIGHT = '#ffc04f';
export const DARK = '#2a2d2a';
