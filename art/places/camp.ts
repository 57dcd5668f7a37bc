/*
 * Composes an evening camp as one SVG string, joining shapes from back to front because a later
 * shape covers an earlier one. The callback given to inMood sets that order and the helpers return
 * its fragments, placed relative to the ground line Y or at fixed page coordinates. Width and
 * height stretch the sky, haze and ground, but do not move the tents, tree or people. Helpers that
 * use mood.rim read it when they are called, not when the module loads.
 */
import { at, circle, ellipse, line, path, rect, use } from '../draw/svg';
import { foot, washing } from './homes';
import { inMood, mood } from './mood';
import { clouds, depth, ground, haze, lamp, sky } from './nature';
import { crown, ridge, spruces, stars } from './wilds';

const Y = 470;

/**
 * The origin lies on the ground, so y is where the tent stands and scale grows it upwards. At 642,
 * 510 with scale 0.9 the peak at -14, -104 lands near 629, 416.
 */
export const tent = (x: number, y: number, scale: number, colour: string, isLit = false) =>
  at(
    x,
    y,
    `<g transform="scale(${scale})">${[
      ellipse(0, 2, 104, 9, '#000000', 'opacity=".4"'),
      path('M-92,0L-14,-104L88,0Z', colour),
      path('M-14,-104L88,0H34Z', '#000000', 'opacity=".28"'),
      path('M-92,0L-14,-104L-8,-98L-78,0Z', mood.rim, 'opacity=".7"'),
      path('M-44,0L-14,-78L14,0Z', isLit ? '#f4b54e' : '#151c1d'),
      isLit ? path('M-44,0L-14,-78L-22,0Z', '#a8622c') : '',
      line('M-14,-104V-116M-92,0l-18,6M88,0l18,6', '#1b2426', 4),
    ].join('')}</g>`,
  );

const trunk = () =>
  path(
    'M318,560Q352,486 344,410Q330,340 262,286L276,272Q330,306 352,350Q356,290 336,224L354,218Q376,280 378,344Q404,290 474,262L484,276Q412,318 400,400Q394,490 440,560Z',
    '#2c2a22',
  ) +
  path('M318,560Q352,486 344,410Q330,340 262,286L268,280Q340,334 356,412Q362,490 338,560Z', mood.rim, 'opacity=".55"');

/** Under this tree nobody is turned away who stands a watch. */
const oldTree = () =>
  trunk() +
  crown(4, 240, 236, 104, '#3c5240', '#8d9a62') +
  crown(9, 500, 226, 108, '#354b3b', '#86935c') +
  crown(6, 372, 150, 138, '#46604a', '#b0ad68');

const LANTERNS = [
  [232, 318],
  [304, 342],
  [452, 336],
  [528, 306],
];
/**
 * The cord comes first so that the lantern bodies cover it. The entry 232, 318 gets its glow at y
 * 334 and a body from 322 to 342.
 */
const lanterns = () =>
  line('M150,300Q300,372 380,330T610,286', '#151c1d', 3) +
  LANTERNS.map(
    ([x, y]) => lamp(x, y + 16, 46) + rect(x - 7, y + 4, 14, 20, '#ffdf92', 'rx="4" stroke="#3a2818" stroke-width="3"'),
  ).join('');

export const bonfire = (x: number, y: number) =>
  ellipse(x, y + 4, 46, 10, '#12191a') +
  line(
    `M${x - 32},${y + 4}L${x + 24},${y - 10}M${x + 32},${y + 4}L${x - 24},${y - 10}`,
    '#4a3320',
    9,
    'stroke-linecap="round"',
  ) +
  path(`M${x - 24},${y - 4}q-10,-30 12,-52q2,16 12,12q0,-26 14,-40q2,26 14,40q12,20 -6,42z`, '#f08f2c') +
  path(`M${x - 10},${y - 4}q-4,-20 10,-34q16,14 10,34z`, '#ffe9a8') +
  lamp(x, y - 24, 170);

/**
 * A side of 1 turns the knees and the warm edge to the right, and -1 mirrors them. The two sitters
 * therefore face the fire at 478 from 384 and from 574.
 */
export const sitting = (x: number, y: number, side: number, coat: string) =>
  at(
    x,
    y,
    `<g transform="scale(${side},1)">${[
      ellipse(4, 2, 34, 6, '#000000', 'opacity=".4"'),
      path('M-20,0Q-26,-36 -8,-52Q8,-58 16,-42L22,-20L44,-18L46,0Z', coat),
      path('M14,-44L22,-20L44,-18L45,-12L18,-14L8,-40Z', '#ffc878', 'opacity=".7"'),
      circle(4, -64, 12, '#3a2c22'),
      path('M-10,-66Q4,-88 18,-66L14,-60H-8Z', '#1d2324'),
    ].join('')}</g>`,
  );

export const camp = inMood('evening', (w, h) => {
  const sun = { x: 610, y: 420, r: 40 };
  return [
    sky(w, h, Y, sun),
    stars(3, w, 130, 20),
    clouds(8, w, 60, 330, 14),
    ridge(21, w, Y + 4, 110, 0.12, sun.x, 120),
    haze(w, Y - 110, 120, 0.5),
    spruces(5, w, Y + 8, [50, 110], 0.42, 20),
    haze(w, Y - 60, 80, 0.35),
    ground(w, h, Y, '#6d7358'),
    tent(104, Y + 42, 0.86, '#5f6f5c'),
    tent(642, Y + 40, 0.9, '#7a6a4e', true),
    oldTree(),
    lanterns(),
    line(`M566,392L720,376`, '#151c1d', 3),
    washing([
      [596, 390, '#a5452f'],
      [640, 385, '#b9ad8c'],
    ]),
    tent(196, Y + 96, 1.06, '#8a7448', true),
    circle(478, Y + 96, 210, use('lamp'), 'opacity=".5"'),
    bonfire(478, Y + 118),
    sitting(384, Y + 128, 1, '#3f4a3c'),
    sitting(574, Y + 130, -1, '#5b3a2e'),
    rect(0, h - 60, w, 60, depth(1)),
    foot(33, w, h, { weeds: 3.4, y: 662 }),
  ].join('');
});
