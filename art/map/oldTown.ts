/*
 * Draws eight more places of the map as SVG text, each on its own slab and each ready to be called
 * without arguments. Walls, roofs and openings are placed by x, y and height, and the strings are
 * joined from the back of the slab to its front, since later shapes cover earlier ones. An opening
 * has to repeat the plane of its wall: a box at y with depth d shows its left wall at y + d.
 * Shapes that stand flat in the picture, such as the wheel and the tree, go through upright.
 */
import { circle, line, path } from '../draw/svg';
import { DARK, LIGHT, leafy, pole, slab, upright } from './props';
import { box, dim, face, floor, lit, onLeft, onRight, windows } from './slanted';

/** The places of the old town, as they stand on the map. */

const stall = (x: number, y: number, colour: string): string =>
  box(x + 2, y + 3, 0, 18, 14, 8, '#8a6238') +
  pole(x, y + 20, 0, 18, '#4a3d2c', 2) +
  pole(x + 23, y + 20, 0, 18, '#4a3d2c', 2) +
  face(lit(colour, 0.15), [x, y, 24], [x + 24, y, 24], [x + 24, y + 22, 17], [x, y + 22, 17]) +
  face('#f0dfb2', [x + 8, y, 24], [x + 15, y, 24], [x + 15, y + 22, 17], [x + 8, y + 22, 17]) +
  face(dim(colour, 0.3), [x + 24, y, 24], [x + 24, y + 22, 17], [x + 24, y + 22, 14], [x + 24, y, 20]);
/**
 * The two stalls at the back come before the two in front. Within a stall the awning falls from
 * height 24 to 17 over a depth of 22, so at the poles, 20 deep, it is at about 17.6. The poles are
 * 18 high, and the awning has to be drawn after them to hide their ends.
 */
export const market = (): string =>
  slab('#9a8a66') +
  stall(4, 6, '#c7452c') +
  stall(34, 4, '#5d8a82') +
  stall(6, 36, '#d39a3a') +
  stall(36, 34, '#8a5a78');

/**
 * The steps all lie at height 0; only their darker and darker colours make them seem to go down.
 * They start at x 46, 39, 32 and 25, each 6 wide, and leave the dark floor bare from 14 to 25. The
 * front rail follows the steps because it stands before them.
 */
export const metro = (): string =>
  slab('#837d6e') +
  floor('#191a18', 14, 20, 38, 24) +
  ['#8f8672', '#6e6757', '#4c483d', '#2e2c26'].map((step, i) => floor(step, 46 - i * 7, 20, 6, 24)).join('') +
  box(12, 16, 0, 42, 3, 10, '#5d7d80') +
  box(10, 14, 0, 4, 32, 26, '#5d7d80') +
  box(8, 12, 26, 30, 36, 4, '#7d979a') +
  box(14, 44, 0, 40, 3, 10, '#5d7d80') +
  pole(58, 56, 0, 34, '#4b4a40') +
  box(52, 54, 34, 12, 4, 11, '#b5482b');

/**
 * Skipped windows count from 0 along the lowest row. With five columns, 7 is the third window of
 * the second row and 12 the third of the top row. On the right wall the windows run backwards from
 * y 26, so the second column starts at 15.
 */
export const hospital = (): string =>
  slab('#938b74') +
  box(4, 4, 0, 50, 26, 38, '#c8c3ad') +
  windows(onLeft, 30, 8, 5, [5, 3], '#3a4543', { skip: [7, 12] }) +
  windows(onRight, 54, 26, 5, [2, 3], '#25292a', { gap: 11 }) +
  box(18, 10, 38, 20, 12, 8, '#a9a490') +
  onLeft(22, 26, 39, 4, 7, '#d8391f') +
  onLeft(22, 24, 41, 8, 3, '#d8391f') +
  box(22, 30, 0, 14, 10, 12, '#b5482b') +
  onLeft(40, 25, 0, 8, 9, LIGHT) +
  box(42, 48, 0, 17, 9, 8, '#ded7bf') +
  onLeft(57, 48, 3, 5, 3, '#d8391f');

/** A tree has grown through its glass roof. */
export const mall = (): string =>
  slab('#8f866e') +
  box(4, 6, 0, 54, 42, 27, '#b79b72') +
  windows(onLeft, 48, 9, 12, [5, 1], DARK, { w: 7, h: 9, gap: 9.6 }) +
  onLeft(48, 24, 0, 14, 9, LIGHT) +
  windows(onRight, 58, 43, 4, [3, 2], DARK, { w: 8, h: 6, gap: 13 }) +
  floor('#2f3f3c', 12, 13, 38, 27, 27) +
  floor('#86a8a4', 12, 13, 11, 12, 27) +
  floor('#86a8a4', 37, 28, 13, 12, 27) +
  upright(
    30,
    27,
    27,
    (x, y) =>
      path(`M${x - 2},${y + 4}L${x - 1},${y - 20}H${x + 3}L${x + 4},${y + 4}Z`, '#5b4630') +
      circle(x + 9, y - 21, 10, '#4f6638') +
      circle(x - 8, y - 19, 10, '#5e7a41') +
      circle(x + 1, y - 29, 12, '#7d9650'),
  ) +
  box(8, 54, 0, 30, 3, 6, '#b5482b');

/** It dips below the street and is full of water. */
export const tunnel = (): string =>
  slab('#8b8472') +
  box(2, 4, 0, 60, 20, 26, '#9c9078') +
  onLeft(24, 8, 0, 22, 18, '#151716') +
  onLeft(24, 35, 0, 22, 18, '#151716') +
  onLeft(24, 2, 21, 60, 3, '#d0a24a') +
  floor('#47747a', 6, 24, 53, 34) +
  floor('#7ba4a2', 12, 34, 18, 2) +
  floor('#7ba4a2', 38, 50, 14, 2) +
  box(2, 24, 0, 4, 36, 7, '#8d8268') +
  box(40, 30, 0, 12, 7, 2, '#a8583a') +
  box(14, 42, 1, 20, 12, 3, '#a8743f', '#c99a5c') +
  pole(28, 47, 3, 20, '#4b3a28', 2) +
  box(59, 24, 0, 4, 36, 7, '#8d8268');

/**
 * Radius of the wheel in picture units. The hub is 40 above the foot, so the rim stays 13 clear of
 * it, and the cabins, which hang up to 6 below their points, still clear the foot.
 */
const WHEEL = 27;
/**
 * All parts of the wheel are measured from one foot and painted as legs, rim, spokes, hub and
 * cabins, so the cabins cover the ends of their spokes. The booth comes afterwards because it
 * stands nearer.
 */
export const funfair = (): string =>
  slab('#99906a') +
  upright(26, 26, 0, (x, y) => {
    // The length of this list sets the number of spokes as well. The angles below step by an
    // eighth of a turn, so a ninth colour would land on the first cabin.
    const cabins = ['#c7452c', '#d39a3a', '#5d8a82', '#c7452c', '#d39a3a', '#5d8a82', '#c7452c', '#d39a3a'];
    // The 0.4 turns the wheel by 18 degrees, so that no spoke is quite level or upright: the
    // angles are 18, 63, 108 and so on up to 333.
    const [hubY, spokes] = [y - 40, cabins.map((_, i) => ((i + 0.4) * Math.PI) / 4)];
    // Heights grow downwards in the picture, so a positive sine lies below the hub. The first
    // angle, 18 degrees, gives a point 25.7 to the right and 8.3 down.
    const rim = (angle: number) => [x + Math.cos(angle) * WHEEL, hubY + Math.sin(angle) * WHEEL];
    // Two half circles make the full one, as a single arc cannot end where it starts.
    const ring = `M${x - WHEEL},${hubY}a${WHEEL},${WHEEL} 0 1 0 ${WHEEL * 2},0a${WHEEL},${WHEEL} 0 1 0 ${-WHEEL * 2},0`;
    const inner = WHEEL - 4;
    // Runs round the other way from the outer ring, by its sweep flag of 1 instead of 0. Under
    // SVG's nonzero fill rule the two cancel out, which leaves a band 4 wide and an open middle.
    const hole = `M${x - inner},${hubY}a${inner},${inner} 0 1 1 ${inner * 2},0a${inner},${inner} 0 1 1 ${-inner * 2},0`;
    return (
      path(
        `M${x - 17},${y + 4}L${x - 2},${hubY}H${x + 2}L${x + 17},${y + 4}H${x + 12}L${x},${hubY + 9}L${x - 12},${y + 4}Z`,
        '#8a8574',
      ) +
      path(`${ring}${hole}Z`, '#d8caa0') +
      spokes
        .map(rim)
        .map(([a, b]) => line(`M${x},${hubY}L${a},${b}`, '#d8caa0', 1.8))
        .join('') +
      circle(x, hubY, 4.5, '#b5482b') +
      spokes
        .map(rim)
        .map(([a, b], i) => path(`M${a - 5},${b - 2}h10v6q-5,4 -10,0z`, cabins[i]))
        .join('')
    );
  }) +
  box(42, 40, 0, 14, 13, 13, '#c99a5c') +
  onLeft(53, 45, 5, 8, 5, LIGHT) +
  box(40, 38, 13, 18, 17, 3, '#c7452c') +
  box(12, 50, 0, 14, 8, 4, '#5d8a82');

/** A steamer on dry land. */
export const ferry = (): string =>
  slab('#a8976a') +
  floor('#6f9492', 0, 48, 64, 16) +
  floor('#9dbab0', 8, 55, 20, 2) +
  face('#6d2f20', [4, 38], [52, 38], [60, 38, 14], [0, 38, 14]) +
  face('#4b2218', [52, 38], [54, 22, 2], [63, 26, 14], [60, 38, 14]) +
  face('#d8cca6', [0, 38, 10], [59, 38, 10], [60, 38, 14], [0, 38, 14]) +
  face('#b79b6c', [0, 38, 14], [60, 38, 14], [64, 27, 14], [60, 16, 14], [0, 16, 14]) +
  box(6, 19, 14, 44, 16, 11, '#d9d2b8') +
  windows(onLeft, 35, 10, 17, [5, 1], '#3a4543', { w: 4.5, gap: 8 }) +
  onLeft(35, 42, 17, 4.5, 5, LIGHT) +
  box(12, 21, 25, 28, 12, 8, '#c8c0a2') +
  windows(onLeft, 33, 15, 27, [4, 1], '#3a4543', { w: 4, h: 4, gap: 6 }) +
  box(20, 24, 33, 8, 6, 15, '#b5482b') +
  box(20, 24, 44, 8, 6, 4, DARK);

/** A screen in the open, and the cars that came to watch. */
export const cinema = (): string =>
  slab('#8f8a5c') +
  pole(8, 12, 0, 16, '#4b4a40', 4) +
  pole(54, 12, 0, 16, '#4b4a40', 4) +
  box(2, 9, 14, 58, 3, 34, '#4f5a58') +
  onLeft(12, 5, 17, 52, 28, '#eee4c6') +
  onLeft(12, 5, 17, 52, 6, '#cfc19a') +
  upright(32, 12, 31, (x, y) => path(`M${x - 7},${y - 11}L${x + 8},${y + 1}L${x - 7},${y + 5}Z`, '#b5482b')) +
  [
    [8, 32, '#a8583a'],
    [30, 30, '#6f8482'],
    [14, 48, '#c09a52'],
    [40, 46, '#8d8464'],
  ]
    .map(([x, y, colour]) => [Number(x), Number(y), String(colour)] as const)
    .map(
      ([x, y, colour]) =>
        box(x, y, 0, 16, 9, 5, colour) + box(x + 4, y + 1, 5, 8, 7, 4, dim(colour, 0.35), lit(colour)),
    )
    .join('') +
  leafy(62, 22, 22, '#6c7f45');
