/*
 * Draws the landscape round a camp as separate strips, from a far city through suburb, hills and
 * mist to trees and tufts of grass. Each exported function returns markup in coordinates of its
 * own, and the strips differ in width, so a position in one says nothing about another. Heights
 * and gaps come from seeded random numbers or from remainders of a counter, which gives irregular
 * shapes without stored data.
 */
import { at, between, circle, ellipse, even, line, mix, path, random, rect, use } from '../draw/svg';
import { birds, clouds, depth, haze, rubble } from './nature';
import { pylon, skyline, wires } from './ruins';
import { crown, spruce } from './wilds';

/** The country round a camp, in layers that glide at their own speeds. They meet where each has its ground. */

const EVENING = '#e0ae6c';
/**
 * Read by the glow, the disc and the far skyline. The suburb has its own sunX of 300 and must be
 * changed separately.
 */
const SUN = { x: 352, y: 300 };

/** Each bank of cloud is darker than the one above it; the last one is the evening itself. */
const BANKS = ['#9bb6cd', '#7d98a4', '#5a7379', '#3c5256', use('campSky')];
/**
 * Lines up puffs along a top edge and fills everything below, down to 1469. The edges start at 12,
 * 27, 42, 57 and 72, so a later bank leaves a strip of 15 of the one before. Starting k at i * 3
 * keeps the banks from repeating the same row of puffs.
 */
function bank(fill: string, i: number): string {
  let edge = `M0,${12 + i * 15}`;
  for (let x = 0, k = i * 3; x < 1048; k++) {
    // Gives 70, 118, 166, 94, 142 for k = 0 to 4 and then repeats. The loop relies on l being
    // positive, as x grows by nothing else.
    const l = 70 + ((k * 37) % 5) * 24;
    // Steps of 3 down and 3 up keep the edge roughly level; the puff that passes 1048 ends flat.
    const drop = x + l > 1048 ? 0 : k % 2 ? 3 : -3;
    edge += `q${l * 0.45},${-14 - (k % 4) * 4} ${l},${drop}`;
    x += l;
  }
  return path(`${edge}V1469H0Z`, fill);
}

/**
 * The last bank is filled with the gradient defined here, which ends at 560, just where the plain
 * evening colour takes over. That rectangle runs to 560 + 909 = 1469, the same bottom as the
 * banks.
 */
export const farCity = (): string =>
  `<defs>${between('campSky', [0, 0, 0, 560], even(['#22373b', '#36494a', '#80805f', '#d9a25c', '#f5cd8c']))}</defs>` +
  BANKS.map(bank).join('') +
  circle(SUN.x, SUN.y, 196, use('lamp'), 'opacity=".7"') +
  circle(SUN.x, SUN.y, 50, '#ffeec4') +
  clouds(9, 1048, 110, 330, 26) +
  birds(5, 470, 170, 200, 70, 8, '#3a4540') +
  skyline(23, 1048, 560, 90, 250, 0.1, { wide: 50, unit: 10, gap: 1.06, sunX: SUN.x }) +
  haze(1048, 330, 240, 0.62) +
  rect(0, 560, 1048, 909, EVENING);

/**
 * The ground starts at 118, 2 above the foot of the skyline, and has the same depth, so no gap
 * shows between them.
 */
export const suburb = (): string =>
  skyline(31, 1120, 120, 36, 108, 0.34, { wide: 58, unit: 10, gap: 1.12, sunX: 300 }) +
  rect(0, 118, 1120, 202, depth(0.34)) +
  haze(1120, 30, 130, 0.35);

const MEADOW = '#6f7a48';
export const hills = (): string => {
  // Ridge and trees draw from this one sequence in turn. An extra call in the ridge loop would
  // change every tree after it.
  const r = random(4);
  let ridge = 'M-20,268';
  for (let x = -20; x < 1612; ) {
    const l = 260 + r() * 120;
    ridge += `q${l * 0.4},${-50 - r() * 60} ${l},0`;
    x += l;
  }
  const trees = Array.from({ length: 46 }, (_, i) => {
    const x = i * 36 + r() * 30;
    // Swells and fades along x, which gathers the trees into woods. Near x = 236 it reaches 1 and
    // the trees are tallest and stand highest; below 0.45, as around x = 0 or 471, none is drawn.
    const wood = Math.abs(Math.sin(x / 150));
    const high = 62 + wood * 60 * r();
    return wood < 0.45 ? '' : spruce(x, 268 - wood * 26 + r() * 12, high, depth(0.56), { lit: '#a8975a' });
  });
  return (
    path(`${ridge}V542H-20Z`, mix(depth(0.5), MEADOW, 0.35)) +
    trees.join('') +
    pylon(742, 262, 236, depth(0.52)) +
    wires(720, 70, 300, 150, 60, depth(0.5), 2) +
    wires(764, 70, 1180, 130, 70, depth(0.5), 2) +
    pylon(1204, 260, 190, depth(0.5)) +
    rect(0, 270, 1612, 272, mix(depth(0.56), MEADOW, 0.3))
  );
};

export const mist = (): string => haze(2500, 0, 150, 0.62) + rect(0, 150, 2500, 110, EVENING, 'opacity=".45"');

/** An old tree that one could sit under. */
const oak = (seed: number, x: number, s: number): string =>
  at(
    x,
    486,
    path(
      `M${-26 * s},0Q${-8 * s},${-90 * s} ${-16 * s},${-160 * s}L${-66 * s},${-220 * s}L${-4 * s},${-186 * s}L${13 * s},${-250 * s}L${18 * s},${-180 * s}L${80 * s},${-214 * s}L${24 * s},${-150 * s}Q${16 * s},${-80 * s} ${34 * s},0Z`,
      '#2f2a20',
    ) +
      path(
        `M${-26 * s},0Q${-8 * s},${-90 * s} ${-16 * s},${-160 * s}H${-9 * s}Q0,${-90 * s} ${-14 * s},0Z`,
        '#b58a52',
        'opacity=".8"',
      ) +
      crown(seed, 8 * s, -236 * s, 128 * s, '#3c4a30', '#b3a254'),
  );

/**
 * Pairs of x and height; they all stand on y = 486, like the oaks.
 */
const SPRUCES = [
  [330, 190],
  [372, 150],
  [20, 210],
  [560, 120],
  [1240, 260],
  [1300, 210],
  [1370, 280],
  [1500, 170],
];
/**
 * The rope at x = 206 hangs from the right bough of the oak at 150, and the tyre is centred under
 * it. Move or rescale that oak and both have to follow.
 */
export const trees = (): string =>
  SPRUCES.map(([x, h]) => spruce(x, 486, h, '#26302a', { lit: '#8d8350' })).join('') +
  oak(4, 150, 1.02) +
  oak(9, 946, 1.16) +
  oak(5, 1700, 1.1) +
  // A tyre on a rope: children have been here.
  line('M206,280V408', '#1a1c17', 3.4) +
  ellipse(206, 424, 13, 19, 'none', 'stroke="#16181a" stroke-width="10"') +
  rubble(6, 1990, 488, t => 5 * Math.sin(t * 40), '#2c3626', { step: 20, weeds: 2.2, floor: 560 });

export const tuft = (seed: number, w: number, h: number, count: number): string => {
  const r = random(seed);
  return Array.from({ length: count }, (_, i) => {
    // Roots run from 14 percent of the width to just short of 86. A count of 0 yields an empty
    // string before any division happens.
    const x = w * (0.14 + (0.72 * i) / count);
    const l = h * (0.5 + r() * 0.46);
    // Blades lean away from the middle, the outer ones more. With w = 100 the first root is at 14
    // and leans by -21.6, give or take 7.
    const b = (x / w - 0.5) * w * 0.6 + (r() - 0.5) * 14;
    const blade = `M${x - 4},${h}Q${x + b * 0.2},${h - l * 0.7} ${x + b},${h - l}Q${x + b * 0.4 + 4},${h - l * 0.5} ${x + 5},${h}Z`;
    return path(blade, ['#4d5c32', '#66743c', '#8f8f4c'][i % 3]);
  }).join('');
};
