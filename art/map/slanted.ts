import { mix, type Point, polygon } from '../draw/svg';

/** Small things seen from above at a slant: x runs right and down, y left and down, z up. Light comes from the left. */

type Corner = [x: number, y: number, z?: number];

export const lit = (colour: string, t = 0.36): string => mix(colour, '#ffe2a6', t);
export const dim = (colour: string, t = 0.46): string => mix(colour, '#171b1c', t);

/** Where a place in space lies in the picture. */
export const seen = (x: number, y: number, z = 0): Point => [(x - y) * 0.87, (x + y) * 0.5 - z];

export const face = (colour: string, ...corners: Corner[]): string =>
  polygon(
    corners.map(corner => seen(...corner)),
    colour,
  );

/** A patch of the ground. */
export const floor = (colour: string, x: number, y: number, w: number, d: number, z = 0): string =>
  face(colour, [x, y, z], [x + w, y, z], [x + w, y + d, z], [x, y + d, z]);

/** Openings and signs on the two walls that are seen: the left one at y, the right one at x, from its near corner on. */
export const onLeft = (y: number, x: number, z: number, w: number, h: number, colour: string): string =>
  face(colour, [x, y, z], [x + w, y, z], [x + w, y, z + h], [x, y, z + h]);
export const onRight = (x: number, y: number, z: number, d: number, h: number, colour: string): string =>
  face(colour, [x, y, z], [x, y - d, z], [x, y - d, z + h], [x, y, z + h]);

export const box = (
  x: number,
  y: number,
  z: number,
  w: number,
  d: number,
  h: number,
  colour: string,
  top = lit(colour),
): string =>
  onLeft(y + d, x, z, w, h, colour) + onRight(x + w, y + d, z, d, h, dim(colour)) + floor(top, x, y, w, d, z + h);

interface Windows {
  w?: number;
  h?: number;
  gap?: number;
  storey?: number;
  /** Windows left out, counted from the first of the lowest row. */
  skip?: number[];
}
/** Rows of windows on a wall; `along` is where the first one begins. */
export function windows(
  wall: typeof onLeft,
  at: number,
  along: number,
  z: number,
  [columns, rows]: [number, number],
  colour: string,
  { w = 5, h = 5, gap = 9, storey = 11, skip = [] }: Windows = {},
): string {
  const step = wall === onLeft ? gap : -gap;
  return Array.from({ length: columns * rows }, (_, i) =>
    skip.includes(i) ? '' : wall(at, along + (i % columns) * step, z + Math.floor(i / columns) * storey, w, h, colour),
  ).join('');
}
