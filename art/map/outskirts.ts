/*
 * Draws another eight places as SVG text, each a sum of strings that starts with the slab and goes
 * on roughly from back to front. Numbers recur between terms because parts rest on each other: a
 * roof or sign takes the height of what carries it as its own z, and an opening takes the plane of
 * its wall. Nothing checks these pairs, so resizing a box means adjusting what stands on it. Rows
 * of equal parts are mapped from short lists and joined without a separator.
 */
import { path } from '../draw/svg';
import { blot, DARK, gable, LIGHT, pine, pole, slab, tank, tent, upright } from './props';
import { box, face, floor, onLeft, onRight, windows } from './slanted';

/** The places of the northern outskirts, as they stand on the map. */

export const station = (): string =>
  slab('#8b8371') +
  floor('#d9b25e', 50, 6, 3, 14) +
  floor('#d9b25e', 50, 28, 3, 14) +
  box(3, 3, 0, 40, 20, 20, '#77867c') +
  onRight(43, 20, 5, 12, 10, LIGHT) +
  pole(12, 54, 0, 26, '#4b4a40', 4) +
  pole(40, 54, 0, 26, '#4b4a40', 4) +
  box(17, 44, 0, 6, 6, 12, '#c8512f') +
  box(30, 44, 0, 6, 6, 12, '#c8512f') +
  box(6, 34, 26, 42, 25, 6, '#b5482b', '#cf6a41') +
  onLeft(59, 6, 28, 42, 2, '#f2dfae') +
  onRight(48, 59, 28, 25, 2, '#c9ae7c');

/**
 * The tower's front is at y 26, 4 before the main wall, and it covers the windows behind it. The
 * flag starts at height 42, the length of its pole, so both numbers change together.
 */
export const school = (): string =>
  slab('#a89863') +
  box(4, 2, 0, 54, 20, 30, '#c3a472') +
  windows(onLeft, 22, 8, 5, [6, 2], '#33352f', { h: 7, gap: 8, storey: 13, skip: [4, 9] }) +
  onRight(58, 18, 6, 10, 16, DARK) +
  box(2, 0, 30, 58, 24, 4, '#a5472e') +
  box(26, 20, 0, 14, 6, 36, '#d6bb88') +
  onLeft(26, 30, 0, 6, 10, DARK) +
  blot(33, 26, 28, 4, 4, '#f4e7c2') +
  pole(12, 50, 0, 42, '#e6d5a8', 2.5) +
  upright(12, 50, 42, (x, y) => path(`M${x},${y}l20,4l-5,5l5,6l-20,-2z`, '#c7452c')) +
  floor('#8d7f4f', 24, 36, 34, 22) +
  floor('#d8c48c', 40, 36, 2, 22);

/**
 * The gable takes the barn's own corner, lifted to its wall height of 17, with the same width and
 * depth. Its ridge then runs at y 18 and height 32.
 */
export const farm = (): string =>
  slab('#b89a4e') +
  [0, 1, 2, 3, 4, 5].map(row => floor('#e0bd62', 2, 35 + row * 5, 60, 2.5)).join('') +
  tank(50, 14, 0, 8, 36, '#a9aa9a') +
  box(4, 6, 0, 30, 24, 17, '#a2462d') +
  onLeft(30, 13, 0, 11, 12, '#2c1e17') +
  onRight(34, 22, 3, 8, 8, '#2c1e17') +
  gable([4, 6, 17], 30, 24, 15, '#a2462d', '#76583c') +
  pine(60, 50, 20, '#7d8a4c');

/**
 * The roof starts at 26, the height of both end pillars, and is added after the booths it covers.
 * Its signs use y 38, which is 22 + 16, the front of the roof.
 */
export const tollGate = (): string =>
  slab('#7d7768') +
  [10, 30, 50].map(x => floor('#e0cd95', x, 2, 2, 60)).join('') +
  box(1, 26, 0, 6, 8, 26, '#9aa090') +
  [20, 40].map(x => box(x, 27, 0, 8, 12, 17, '#d0a24a') + onLeft(39, x + 1.5, 7, 5, 6, '#24302e')).join('') +
  box(57, 26, 0, 6, 8, 26, '#9aa090') +
  box(0, 22, 26, 64, 16, 6, '#4f6f70', '#79928a') +
  onLeft(38, 8, 27, 10, 4, '#7fc06a') +
  onLeft(38, 28, 27, 10, 4, '#d8482e') +
  onLeft(38, 48, 27, 10, 4, '#d8482e') +
  [0, 1, 2, 3].map(i => box(6 + i * 5, 50, 5, 5, 2, 3, i % 2 ? '#f1e6c6' : '#c7452c')).join('');

/** A bridge, broken in its middle. */
export const bridge = (): string =>
  slab('#6f9492', '#4f5f58') +
  floor('#94b3aa', 10, 0, 4, 64) +
  floor('#94b3aa', 46, 20, 4, 44) +
  [2, 20, 54].map(x => box(x, 24, 0, x === 20 ? 6 : 8, 16, 18, '#8b816b')).join('') +
  box(0, 20, 18, 28, 24, 5, '#a8583a', '#c9b68a') +
  face('#c9b68a', [28, 20, 23], [34, 24, 20], [29, 30, 23], [35, 38, 19], [28, 44, 23]) +
  box(48, 20, 18, 16, 24, 5, '#a8583a', '#c9b68a') +
  [0, 12, 24, 50, 61].map(x => pole(x, 44, 23, 9, '#7d3f2a', 2.5)).join('') +
  face('#5d645a', [32, 30], [42, 26], [44, 38, 3], [34, 42, 2]);

/**
 * The tank's middle, 20, 38, is also the middle of the four legs. Its top is at 28 + 19 = 47, and
 * the cap begins at 48, reaching 17 to each side over a half width of 15.99.
 */
export const waterTower = (): string =>
  slab('#9b8f63') +
  box(34, 2, 0, 26, 18, 34, '#b09a74') +
  windows(onLeft, 20, 37, 5, [3, 3], '#33352f', { gap: 7.5, w: 4 }) +
  onRight(60, 17, 5, 5, 5, DARK) +
  onRight(60, 10, 16, 5, 5, LIGHT) +
  [28, 48].map(y => pole(10, y, 0, 30, '#5b5346', 3.5) + pole(30, y, 0, 30, '#5b5346', 3.5)).join('') +
  tank(20, 38, 28, 13, 19, '#9c5a3c') +
  upright(
    20,
    38,
    48,
    (x, y) =>
      path(`M${x - 17},${y}Q${x},${y - 20} ${x + 17},${y}Z`, '#b98a5c') +
      path(`M${x + 3},${y - 10}Q${x + 12},${y - 8} ${x + 17},${y}H${x + 3}Z`, '#6b4a36'),
  ) +
  box(46, 44, 0, 12, 8, 5, '#7a8a86');

/**
 * One tooth of the roof: it rises 13 above the hall's top at 18 and slopes back down over 18.6
 * along x. The factory passes this function straight to map, so a second parameter here would
 * receive the index.
 */
const sawtooth = (x: number): string =>
  face('#c9b88a', [x, 18, 18], [x, 50, 18], [x, 50, 31], [x, 18, 31]) +
  face('#55615d', [x, 18, 31], [x, 50, 31], [x + 18.6, 50, 18], [x + 18.6, 18, 18]) +
  face('#a9a58b', [x, 50, 18], [x, 50, 31], [x + 18.6, 50, 18]);
/**
 * Both chimneys stand behind the hall and so come first. The teeth start 18.6 apart, and the last
 * ends at 57.8, just inside the hall's edge at 58.
 */
export const factory = (): string =>
  slab('#867b64') +
  box(46, 4, 0, 10, 10, 52, '#a3583a') +
  tank(51, 9, 52, 5, 5, '#6a3a28') +
  box(28, 2, 0, 9, 9, 40, '#a3583a') +
  box(2, 18, 0, 56, 32, 18, '#8a8f80') +
  windows(onLeft, 50, 7, 5, [5, 1], DARK, { w: 7, h: 8, gap: 10 }) +
  onRight(58, 44, 0, 14, 13, '#231f1a') +
  [2, 20.6, 39.2].map(sawtooth).join('');

/**
 * Both flames stand on the same line, 2 below the foot, with the pale one last so that it shows
 * inside the larger.
 */
export const fire = (x: number, y: number): string =>
  upright(
    x,
    y,
    0,
    (a, b) =>
      path(`M${a - 8},${b + 2}q-3,-11 5,-18q1,6 4,4q0,-9 4,-13q2,9 5,12q4,8 -2,15z`, '#f39a2c') +
      path(`M${a - 3},${b + 2}q-1,-7 4,-10q5,4 3,10z`, '#fff0b5'),
  );
/**
 * The dark patch and the fire share the point 44, 48 and have to move together.
 */
export const camp = (): string =>
  slab('#8a8152') +
  pine(4, 4, 34, '#66764a') +
  pine(20, 2, 28, '#5e6d44') +
  pine(62, 6, 30, '#66764a') +
  tent(4, 12, 28, 24, 24, '#c2a76a') +
  tent(36, 12, 20, 20, 19, '#7c8a63') +
  box(8, 50, 0, 9, 8, 7, '#9a6a38') +
  box(16, 53, 0, 8, 7, 5, '#9a6a38') +
  blot(44, 48, 0, 12, 6, '#4a3a26') +
  fire(44, 48);
