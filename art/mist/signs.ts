import { circle, ellipse, group, line, type Point, path, polygon, use } from '../draw/svg';
import { slab, upright } from '../map/props';
import { air, FOG, INK, inked, lantern, pen } from './air';

/** A head whose lamp still burns, in a field of 64 x 64. */
export const mind = (): string => {
  const shape = 'M30,4Q54,5 55,28L61,39L55,42V50Q54,54 46,53L44,61H19L20,48Q7,40 7,26Q8,5 30,4Z';
  return (
    inked(shape, INK, 7) +
    path(shape, '#b29fd1') +
    path('M30,4Q54,5 55,28L57,32Q44,34 34,28T8,22Q10,5 30,4Z', '#d9c9ee', 'opacity=".7"') +
    path('M20,40Q14,27 24,20Q24,27 28,26Q27,15 35,9Q35,18 41,23Q47,32 40,40Z', '#2a1d3a') +
    path('M24,39Q20,30 26,26Q29,31 31,29Q31,21 34,17Q36,24 39,28Q42,34 37,39Z', '#ffc24a') +
    path('M28,39Q27,34 32,31Q36,34 34,39Z', '#fff4cf')
  );
};

/** A note with an eye for what others miss, in a field of 64 x 64. */
export const note = (): string =>
  group(
    'rotate(-7 32 32)',
    inked('M10,4H42L54,16V60H10Z', INK, 7) +
      path('M10,4H42L54,16V60H10Z', '#e8d8ae') +
      path('M42,4L54,16H42Z', '#9c8455') +
      path('M10,4H42V8H10Z', '#ffffff', 'opacity=".5"') +
      pen('M17,50H47M17,14H34', '#8a7448', 4) +
      path('M13,33Q32,13 51,33Q32,53 13,33Z', INK) +
      path('M18,33Q32,19 46,33Q32,47 18,33Z', '#f6f0da') +
      circle(32, 33, 8, '#4f8f86') +
      circle(32, 33, 3.6, INK),
  );

/** Sand that runs out, in a field of 28 x 28. */
export const hourglass = (): string =>
  inked('M5,3H23V7H5ZM5,21H23V25H5Z', '#e18080', 2) +
  inked('M8,7H20Q20,12 15.5,14Q20,16 20,21H8Q8,16 12.5,14Q8,12 8,7Z', '#f3d9c6', 2) +
  path('M10,20.4Q11,16.6 14,15.6Q17,16.6 18,20.4ZM10.6,9H17.4Q16.4,11.6 14,12.4Q11.6,11.6 10.6,9Z', '#c9453a');

/** Arrows that come round again, in a field of 28 x 28. */
export const coming = (): string => {
  const [ways, heads] = ['M5.5,12A9,9 0 0 1 21,8.4M22.5,16A9,9 0 0 1 7,19.6', 'M24.4,4V12.4H16ZM3.6,24V15.6H12Z'];
  return pen(ways, INK, 7) + inked(heads, INK, 3.5) + pen(ways, '#acdb8c', 4) + path(heads, '#acdb8c');
};

/** Fog has crept over a dialog's upper edge, at y 120; a branch holds the lamp. 750 x 150. */
export const crest = (): string =>
  air +
  path(
    'M750,20Q690,24 640,38Q590,52 520,40Q586,64 646,52Q700,42 750,44ZM650,40Q628,20 622,-8Q640,14 668,34ZM596,46Q560,58 536,84Q552,50 580,42Z',
    '#2c4146',
  ) +
  path('M750,20Q690,24 640,38Q590,52 520,40Q590,58 642,43Q700,28 750,26Z', '#8ba9a6') +
  line('M566,47V62', '#caa45a', 3) +
  lantern(566, 92, 0.95) +
  path(
    'M0,122V92q20,-20 50,-10q18,-26 56,-14q40,-18 70,8q36,-12 60,10q34,-10 56,12q40,-6 58,24z',
    FOG[3],
    'opacity=".55"',
  ) +
  path('M0,122V106q26,-14 52,-4q30,-18 64,2q40,-12 62,8q30,-6 44,10z', FOG[4], 'opacity=".6"') +
  path('M750,122V96q-26,-14 -50,0q-30,-12 -52,8q-30,-6 -40,18z', FOG[4], 'opacity=".5"');

/** Trunk and branches of a tree one unit high, its foot at 0, 0. */
const BARE: Point[][] = [
  [
    [-0.06, 0],
    [-0.02, -1],
    [0.02, -1],
    [0.07, 0],
  ],
  [
    [0, -0.5],
    [0.24, -0.82],
    [0.18, -0.62],
  ],
  [
    [0, -0.4],
    [-0.26, -0.7],
    [-0.16, -0.5],
  ],
  [
    [0, -0.72],
    [-0.14, -0.98],
    [-0.06, -0.76],
  ],
];
const deadTree = (x: number, y: number, h: number) =>
  upright(x, y, 0, (a, b) =>
    BARE.map(shape =>
      polygon(
        shape.map(([x, y]): Point => [a + x * h, b + y * h]),
        '#33474a',
      ),
    ).join(''),
  );
const puff = (x: number, y: number, scale: number, colour: string) =>
  path(
    'M-20,0q-9,-2 -6,-9q3,-6 10,-5q3,-9 13,-7q8,-2 10,6q10,-1 10,7q0,8 -9,8z',
    colour,
    `transform="translate(${x},${y}) scale(${scale})"`,
  );

const wood = () =>
  slab('#4f6660', '#2c3d40') +
  deadTree(6, 10, 52) +
  deadTree(26, 4, 62) +
  deadTree(52, 8, 50) +
  deadTree(8, 40, 44) +
  puff(-26, 34, 1.05, '#8fa9a6') +
  puff(26, 22, 1, '#a9c2bd') +
  deadTree(60, 44, 40);

/** The mist on the map of a region: like its neighbours, but larger, and its rim is cold. 180 x 160. */
export const zone = (): string => {
  const rim = (colour: string, width: number) => group('', wood(), `stroke="${colour}" stroke-width="${width}"`);
  return (
    air +
    group(
      'translate(90,70)',
      ellipse(0, 40, 88, 50, use('pale'), 'fill-opacity=".9"') +
        group(
          'scale(1.2)',
          rim('#d5e6de', 9) + rim(INK, 5) + wood() + puff(-8, 60, 1.25, '#c6d8d0') + puff(36, 46, 0.9, '#dfece4'),
        ) +
        lantern(4, 34, 0.62),
      'stroke-linejoin="round"',
    )
  );
};
