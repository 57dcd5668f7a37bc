/*
 * Puts together small slanted scenes from blocks, walls and plants that share one ground grid. Two
 * coordinates lie on the ground and the third is height, so a sign can hang at 86 on top of a
 * pole. The pieces are joined in painting order, the ground slab first and nearer things after
 * those they may hide. Moving a building therefore means checking its place in the sequence as
 * well as the windows, roofs and lights that repeat its coordinates.
 */
import { path } from '../draw/svg';
import { DARK, gable, LIGHT, leafy, pine, pole, slab, tank, upright } from './props';
import { box, dim, face, floor, onLeft, onRight, windows } from './slanted';

/** Whole regions, as they stand on the map of the world: what one sees of them from afar. */

/** Fields, a barn, and the lit sign of a petrol station over them. */
export const outskirts = (): string =>
  slab('#b89a4e') +
  [0, 1, 2, 3].map(row => floor('#e0bd62', 2, 40 + row * 6, 40, 3)).join('') +
  tank(12, 8, 0, 8, 62, '#a9aa9a') +
  tank(26, 6, 0, 7, 48, '#9a9a86') +
  box(6, 18, 0, 26, 18, 15, '#a2462d') +
  onLeft(36, 13, 0, 10, 11, '#2c1e17') +
  gable([6, 18, 15], 26, 18, 13, '#a2462d', '#76583c') +
  floor('#7d7768', 46, 0, 12, 64) +
  [6, 22, 38, 54].map(y => floor('#e0cd95', 51, y, 2, 7)).join('') +
  pole(42, 22, 0, 100, '#4b4a40', 5) +
  box(33, 19, 86, 20, 6, 24, '#b5482b') +
  onLeft(25, 35, 96, 16, 11, '#f2dfae') +
  onLeft(25, 35, 89, 16, 4, LIGHT) +
  leafy(8, 58, 24, '#7d8a4c') +
  leafy(40, 56, 20, '#6c7f45');

/**
 * A square block with windows on the two walls in view: three columns on the left wall, two on the
 * right. The gaps follow the width, so the columns spread with it. The skip list concerns the left
 * wall only.
 */
const tower = (x: number, y: number, w: number, h: number, wall: string, skip: number[] = []): string => {
  // A storey takes 9, and 8 are kept back for foot and top. Height 74 gives 7 rows, 38 gives 3.
  const rows = Math.floor((h - 8) / 9);
  return (
    box(x, y, 0, w, w, h, wall) +
    windows(onLeft, y + w, x + 2.5, 6, [3, rows], DARK, { w: 3.4, h: 5, gap: (w - 1) / 3, storey: 9, skip }) +
    windows(onRight, x + w, y + w - 2.5, 6, [2, rows], '#1d201d', { w: 4, h: 5, gap: w / 2, storey: 9 })
  );
};
/** Towers; one is torn open, in one of them somebody has light. */
export const oldTown = (): string => {
  const wall = '#a98d66';
  // Lit windows are placed by hand on the grid of the dark ones. In the torn house the second
  // column is at 5 + 5.6 = 10.6 and the second storey at 6 + 9 = 15; in the tower at 44, 24 the
  // first column on the right is at 24 + 15 - 2.5 = 36.5.
  return (
    slab('#86795c') +
    tower(4, 4, 19, 74, '#988f78') +
    tower(30, 2, 17, 56, '#a3774e', [5, 11]) +
    box(2, 28, 0, 20, 18, 60, dim(wall, 0.2), dim(wall, 0.5)) +
    face(wall, [2, 46, 60], [2, 46, 96], [8, 46, 92], [11, 46, 78], [17, 46, 74], [22, 46, 60]) +
    face(dim(wall), [22, 46, 60], [22, 38, 66], [22, 28, 84], [22, 28, 60]) +
    windows(onLeft, 46, 5, 6, [3, 7], DARK, { w: 3.4, h: 5, gap: 5.6, storey: 9, skip: [4, 13] }) +
    windows(onRight, 22, 43, 6, [2, 6], '#1d201d', { w: 4, h: 5, gap: 9, storey: 9 }) +
    onLeft(46, 10.6, 15, 3.4, 5, LIGHT) +
    tower(44, 24, 15, 38, '#8d8468', [7]) +
    onRight(59, 36.5, 15, 4, 5, LIGHT) +
    box(30, 46, 0, 13, 12, 14, '#a3774e') +
    box(48, 48, 0, 12, 10, 8, '#b39a6c') +
    upright(13, 13, 74, (x, y) => path(`M${x - 1},${y - 16}h2.4v16h-2.4zM${x - 5},${y - 11}h10v2h-10z`, '#4b4a40'))
  );
};

/**
 * The snow shares corners with the rock below it. The summit 14, 6, 96 occurs in four faces, so
 * moving it in one alone tears the mountain open.
 */
const SNOW = '#eceadb';
/** A peak over its woods, and a cabin. */
export const mountains = (): string =>
  slab('#7f7d4c') +
  face('#8f8a74', [0, 40], [2, 24, 30], [8, 8, 62], [14, 6, 96], [24, 18, 52], [28, 40]) +
  face('#66675c', [14, 6, 96], [34, 4, 62], [40, 4, 44], [60, 6], [54, 24], [28, 40], [24, 18, 52]) +
  face(SNOW, [7, 10, 58], [8, 8, 62], [14, 6, 96], [20, 13, 66], [17, 13, 70], [14, 13, 56], [11, 12, 66]) +
  face('#b4bcb4', [14, 6, 96], [26, 5, 76], [26, 9, 66], [22, 12, 70], [20, 13, 66]) +
  [
    [6, 34, 30],
    [4, 48, 26],
    [56, 12, 30],
    [60, 26, 26],
    [18, 42, 32],
  ]
    .map(([x, y, h], i) => pine(x, y, h, i % 2 ? '#5e6d44' : '#55673f'))
    .join('') +
  box(32, 34, 0, 20, 15, 10, '#8f5f35') +
  onLeft(49, 37, 3, 6, 5, LIGHT) +
  gable([32, 34, 10], 20, 15, 11, '#8f5f35', '#5f5140') +
  pine(20, 60, 22, '#66764a') +
  pine(60, 52, 20, '#66764a');
