/*
 * Draws eight map places as SVG text, one function without arguments for each. Every drawing opens
 * with the slab, whose top is a 64 by 64 square at height 0, and then adds boxes, faces and props
 * as strings. SVG paints later shapes over earlier ones, so the order of the terms stands in for
 * depth: a part moved forward in the sum may vanish behind its neighbour. Most helpers take x, y
 * and height, while upright hands its callback a foot that is already a point of the picture. The
 * nodes table in signs.ts holds these functions by number.
 */
import { ellipse, path } from '../draw/svg';
import { blot, DARK, gable, LIGHT, leafy, pine, pole, slab, tank, upright } from './props';
import { box, face, floor, onLeft, onRight, windows } from './slanted';

/** The places in the mountains, as they stand on the map. */

export const cabin = (): string =>
  slab('#7f7d4c') +
  pine(4, 8, 40, '#55673f') +
  pine(18, 2, 34, '#5e6d44') +
  pine(54, 6, 42, '#55673f') +
  box(14, 18, 0, 34, 24, 14, '#8f5f35') +
  onLeft(42, 19, 4, 8, 7, LIGHT) +
  onLeft(42, 33, 0, 8, 11, '#2a1d13') +
  box(40, 22, 14, 6, 6, 20, '#8b816b') +
  gable([14, 18, 14], 34, 24, 16, '#8f5f35', '#5f5140', 3) +
  pine(8, 58, 22, '#66764a') +
  box(50, 50, 0, 10, 6, 5, '#a8743f');

/**
 * Two curves share one straight edge, from 13 left and 8 above the foot to 8 right and 8 below it.
 * The pale one bulges down to the left, the dark one up to the right, so a change to either end of
 * that edge has to be made in both paths.
 */
const dish = (x: number, y: number, z: number): string =>
  upright(
    x,
    y,
    z,
    (a, b) =>
      path(`M${a - 13},${b - 8}Q${a - 12},${b + 10} ${a + 8},${b + 8}Z`, '#d9d2b8') +
      path(`M${a - 13},${b - 8}L${a + 8},${b + 8}Q${a + 2},${b - 6} ${a - 13},${b - 8}Z`, '#7d7f72'),
  );
/**
 * The mast is a single outline that runs up one leg, down the other and back through an inner tip
 * 14 below the top, which leaves the space between the legs open. The dish has its foot at height
 * 24, 10 above the roof at 14, because its bowl reaches about 8 below that foot.
 */
export const weatherStation = (): string =>
  slab('#8b8564') +
  box(4, 30, 0, 26, 22, 14, '#9aa08f') +
  onLeft(52, 9, 3, 7, 6, LIGHT) +
  upright(
    42,
    26,
    0,
    (x, y) =>
      path(
        `M${x - 15},${y}L${x - 2},${y - 66}H${x + 2}L${x + 15},${y}H${x + 11}L${x},${y - 52}L${x - 11},${y}Z`,
        '#b5482b',
      ) +
      path(`M${x - 12},${y - 12}h24v-3h-24zM${x - 8},${y - 30}h16v-3h-16zM${x - 5},${y - 46}h10v-3h-10z`, '#f0dfb2'),
  ) +
  dish(18, 40, 24);

/**
 * The three rock faces meet in the peak 10, 12, 46 and share further corners in pairs; move a
 * shared corner in each face that lists it or a gap opens. The timber comes after the dark
 * entrance so that it covers the edges.
 */
export const mine = (): string =>
  slab('#8a7d5e') +
  face('#6e6451', [0, 0], [46, 0], [34, 10, 40], [10, 12, 46]) +
  face('#94866a', [0, 0], [10, 12, 46], [8, 40, 24], [0, 50]) +
  face('#7d7059', [10, 12, 46], [34, 10, 40], [44, 36], [6, 46], [8, 40, 24]) +
  face('#12110f', [16, 42], [34, 38], [31, 34, 18], [17, 37, 19]) +
  face('#a8743f', [13, 44], [17, 43], [17, 37, 22], [13, 38, 22]) +
  face('#a8743f', [33, 39], [37, 38], [35, 33, 21], [31, 34, 21]) +
  face('#c08a4c', [11, 39, 20], [37, 33, 20], [37, 33, 24], [11, 39, 24]) +
  [47, 53, 59].map(y => floor('#4c3a26', 18, y, 18, 2)).join('') +
  box(40, 46, 2, 14, 10, 9, '#6f7674', '#4a3a2a');

/**
 * Trees are listed by growing y, and the fruit is added together with its own tree, so a nearer
 * crown can cover both. For a height of 30 the crown has its middle 19.2 above the foot and a
 * radius of 10.2, which keeps the fruit at 19 and 16 inside it.
 */
export const orchard = (): string =>
  slab('#8c8a4c') +
  [0, 1, 2].map(row => floor('#a39a55', 2, 12 + row * 18, 60, 8)).join('') +
  [
    [12, 8],
    [34, 8],
    [56, 8],
    [12, 28],
    [56, 28],
    [12, 50],
    [34, 52],
  ]
    .map(
      ([x, y]) =>
        leafy(x, y, 30, '#6f8a44') + blot(x - 2, y + 2, 19, 2, 2, '#d8482e') + blot(x + 4, y - 3, 16, 2, 2, '#d8482e'),
    )
    .join('') +
  box(44, 46, 0, 12, 9, 7, '#a8743f') +
  blot(50, 50, 8, 7, 3, '#c7452c');

/** Steps cut into the rock, a pool at their foot, a digger that stopped. */
export const quarry = (): string =>
  slab('#a89a78') +
  box(0, 0, 0, 62, 12, 34, '#b3a37e') +
  box(0, 12, 0, 14, 46, 22, '#a39472') +
  box(14, 12, 0, 40, 10, 20, '#bcae8a') +
  box(14, 22, 0, 12, 30, 10, '#b3a37e') +
  upright(46, 48, 0, (x, y) => ellipse(x, y, 17, 8, '#3f6a52') + ellipse(x - 3, y - 1, 10, 3.6, '#6f9a6e')) +
  box(30, 26, 0, 17, 11, 4, DARK) +
  box(32, 27, 4, 12, 9, 11, '#d39a3a') +
  onLeft(36, 34, 8, 5, 5, '#24302e') +
  upright(
    46,
    32,
    10,
    (x, y) =>
      path(
        `M${x - 3},${y}L${x + 10},${y - 20}L${x + 24},${y - 3}L${x + 20},${y}L${x + 10},${y - 13}L${x + 2},${y + 2}Z`,
        '#d39a3a',
      ) + path(`M${x + 17},${y - 3}h10l-2,9h-9z`, '#5b5346'),
  );

/**
 * Colour of the two caps in pass. Each cap repeats the peak of the rock below it, 10, 4, 56 and
 * 52, 2, 50, so peak and cap have to move together.
 */
const SNOW = '#e6e8dd';
/** A snow plough waits before the pass. */
export const pass = (): string =>
  slab('#d5d8cc', '#8d8f80') +
  face('#77807a', [0, 30], [4, 2], [10, 4, 56], [2, 22, 34]) +
  face('#9aa198', [0, 30], [2, 22, 34], [10, 4, 56], [24, 16, 18], [22, 30]) +
  face(SNOW, [4, 16, 42], [10, 4, 56], [16, 9, 40], [12, 12, 36], [9, 12, 42]) +
  face('#8b938c', [36, 16], [40, 12, 26], [52, 2, 50], [62, 8, 24], [62, 18]) +
  face('#6a736e', [52, 2, 50], [62, 8, 24], [62, 18], [54, 18]) +
  face(SNOW, [46, 7, 38], [52, 2, 50], [57, 5, 37], [53, 6, 33], [50, 6, 38]) +
  face('#b9bdb0', [25, 14], [35, 14], [50, 64], [16, 64]) +
  pole(10, 50, 0, 20, '#c7452c', 2.5) +
  pole(60, 46, 0, 20, '#c7452c', 2.5) +
  box(24, 34, 2, 14, 18, 9, '#d39a3a') +
  box(25, 35, 11, 12, 10, 9, '#c08a34') +
  onLeft(45, 27, 12, 8, 6, LIGHT) +
  face('#b5482b', [20, 55], [43, 55], [43, 53, 9], [20, 53, 9]);

/**
 * The dome stands at height 22, the height of the tank below it. It reaches 24 to either side, a
 * little past the tank's half width of 18 * 1.23 = 22.14. Its shaded side, the dark slit and the
 * pale tube follow in that order, each lying over the one before.
 */
export const observatory = (): string =>
  slab('#86855c') +
  box(38, 12, 0, 22, 20, 13, '#b6ab8c') +
  onLeft(32, 43, 3, 7, 6, LIGHT) +
  tank(24, 30, 0, 18, 22, '#cdc4a4') +
  upright(
    24,
    30,
    22,
    (x, y) =>
      path(
        `M${x - 24},${y}Q${x - 23},${y - 32} ${x},${y - 33}Q${x + 23},${y - 32} ${x + 24},${y}Q${x},${y + 15} ${x - 24},${y}Z`,
        '#b9c0b4',
      ) +
      path(
        `M${x + 5},${y + 8}Q${x + 9},${y - 20} ${x},${y - 33}Q${x + 23},${y - 32} ${x + 24},${y}Q${x + 16},${y + 6} ${x + 5},${y + 8}Z`,
        '#6c7a76',
      ) +
      path(
        `M${x - 13},${y + 5}Q${x - 16},${y - 18} ${x - 4},${y - 33}L${x + 3},${y - 33}Q${x - 7},${y - 18} ${x - 3},${y + 7}Z`,
        '#1d2726',
      ) +
      path(`M${x - 12},${y - 10}L${x - 24},${y - 28}L${x - 17},${y - 32}L${x - 5},${y - 14}Z`, '#e0c692'),
  ) +
  pine(8, 60, 24, '#5e6d44') +
  pine(58, 54, 20, '#66764a');

/** A dam, cracked from top to foot. */
export const dam = (): string =>
  slab('#7f8a5c') +
  floor('#4f8489', 0, 0, 64, 26) +
  floor('#86aeaa', 8, 8, 24, 2) +
  floor('#86aeaa', 36, 16, 18, 2) +
  box(0, 26, 0, 64, 7, 34, '#b8ae92') +
  face('#c9bf9f', [0, 33, 34], [64, 33, 34], [64, 45, 0], [0, 45, 0]) +
  face('#8f8870', [64, 33, 34], [64, 33], [64, 45]) +
  [8, 26, 44].map(x => face('#5d7f82', [x, 36, 24], [x + 9, 36, 24], [x + 9, 45, 0], [x, 45, 0])).join('') +
  upright(41, 35, 28, (x, y) => path(`M${x},${y}l3,8l-4,6l5,9l-2,9l-3,-9l-4,-8l3,-7z`, '#33302a')) +
  box(50, 25, 34, 10, 8, 11, '#b5482b') +
  windows(onLeft, 33, 52, 37, [1, 1], LIGHT) +
  floor('#5f9196', 4, 52, 52, 12) +
  onRight(60, 32, 37, 5, 5, DARK);
