/*
 * Draws a cracked dam with its keeper, tower and lake in a green mood, as one SVG string. TOP is
 * the crest on which railing, tower and keeper stand, and FOOT is where the lower water begins.
 * Hills and trees behind the dam reach below the crest, so the wall has to be painted after them,
 * and the crack after the wall. Side banks, water, boat and near trees then cover the wall's lower
 * edge.
 */
import { at, circle, ellipse, line, path, rect } from '../draw/svg';
import { foot, pane } from './homes';
import { inMood, mood } from './mood';
import { birds, clouds, depth, haze, lamp, sky } from './nature';
import { glimmer, railing, ridge, spruce, spruces, water } from './wilds';

const TOP = 252;
const FOOT = 530;

/**
 * The buttresses start at TOP + 30 and are 238 long, so they stop 10 above FOOT. Each widens by 8
 * on both sides, from 16 to 32. The water stains grow with the index, from 120 to 192 long.
 */
const wall = () =>
  path(`M-10,${TOP}H760V${FOOT - 60}L640,${FOOT}H120L-10,${FOOT - 40}Z`, '#a9ad86') +
  path(`M-10,${TOP + 18}H760V${TOP + 30}H-10Z`, '#000000', 'opacity=".22"') +
  rect(-10, TOP, 770, 18, '#dfe0a8') +
  [96, 210, 540, 654].map(x => path(`M${x},${TOP + 30}h16l8,${FOOT - TOP - 40}h-32z`, '#c6c99a')).join('') +
  [96, 210, 540, 654]
    .map(x => path(`M${x + 10},${TOP + 30}h6l8,${FOOT - TOP - 40}h-14z`, '#000000', 'opacity=".2"'))
    .join('') +
  line(`M-10,${TOP + 90}H760M-10,${TOP + 160}H760M-10,${TOP + 228}H760`, '#7f8462', 2.5, 'opacity=".6"') +
  // Where water ran down for sixty years.
  [150, 276, 470, 606, 716]
    .map((x, i) => path(`M${x},${TOP + 32}h${18 + i * 3}l-6,${120 + i * 18}l-6,-30z`, '#4d6048', 'opacity=".35"'))
    .join('');

/**
 * Kept relative so that the dark line and the thin light line beside it follow the same bends. The
 * steps add up to 16 across and 210 down, so a crack from 262, 274 ends at 278, 484. The month
 * marks beside it close up towards the bottom, with gaps falling from 23.7 to 8.1.
 */
const CRACK = 'l14,34l-18,26l22,40l-10,30l20,36l-12,44';
/** The dam's crack, with a line for each month that shows how far it has come. */
const crack = (x: number) =>
  line(`M${x},${TOP + 22}${CRACK}`, '#2b3326', 9, 'stroke-linejoin="bevel"') +
  line(`M${x + 5},${TOP + 22}${CRACK}`, '#f0efc0', 2, 'stroke-linejoin="bevel" opacity=".6"') +
  line(`M${x + 8},${TOP + 118}l40,16M${x + 4},${TOP + 82}l-34,20`, '#2b3326', 4) +
  [0, 1, 2, 3, 4, 5, 6, 7]
    .map(i => TOP + 52 + i * (25 - i * 1.3))
    .map(y => line(`M${x + 58},${y.toFixed()}h34`, '#c4452c', 4.5))
    .join('') +
  path(`M${x + 14},${TOP + 214}q26,40 16,${FOOT - TOP - 210}h-20q6,-50 -2,-70z`, '#dfeacb', 'opacity=".7"');

/**
 * The lamp stands outside the group and uses page coordinates. At 460, 204 it is the exact centre
 * of the window, so a moved tower needs a moved lamp.
 */
const keepersTower = () =>
  at(
    420,
    TOP,
    rect(0, -86, 96, 86, '#8f5238') +
      rect(0, -86, 8, 86, mood.rim) +
      rect(66, -86, 30, 86, '#000000', 'opacity=".22"') +
      path('M-14,-82L10,-122H86L110,-82Z', '#3c4d3a') +
      path('M-14,-82L10,-122H20L-2,-82Z', mood.rim) +
      pane(18, -66, 44, 36) +
      line('M84,-122V-172M74,-168H94M70,-158H98M66,-148H102', '#2b3326', 3),
  ) + lamp(460, TOP - 48, 130);

/**
 * The stick ends 4 below the crest, and the wall painted afterwards hides that tip.
 */
const keeper = () =>
  at(
    342,
    TOP,
    path('M-9,0L-7,-30Q-10,-50 0,-52Q10,-50 8,-30L10,0H3L0,-24L-3,0Z', '#2b3326') +
      circle(0, -60, 7.5, '#2b3326') +
      line('M5,-42L24,-34V4', '#2b3326', 4),
  );

const boat = () =>
  at(
    196,
    604,
    ellipse(34, 6, 70, 7, '#000000', 'opacity=".3"') +
      path('M-30,-16H98L80,8H-12Z', '#8f5238') +
      path('M-30,-16H98L96,-10H-27Z', '#f0e3b0') +
      line('M20,-14L-26,-46', '#4a3a26', 5),
  );

/** The wall has a crack; its keeper has stayed. */
export const dam = inMood('green', (w, h) => {
  const sun = { x: 180, y: 132, r: 38 };
  // The foot's rise takes the absolute value before the power, because a negative base with
  // exponent 1.4 would give NaN. It runs from about 34 at the sides to 0 in the middle.
  return [
    sky(w, h, 300, sun),
    clouds(16, w, 20, 170, 12),
    ridge(17, w, 270, 170, 0.14, sun.x, 120),
    haze(w, 130, 130, 0.55),
    spruces(12, w, TOP + 10, [34, 80], 0.4, 24),
    birds(7, 540, 60, 140, 60, 7, '#2f4232'),
    railing(-10, 760, TOP, 20, '#3f4d38', 24),
    keepersTower(),
    keeper(),
    wall(),
    crack(262),
    path(
      `M-10,${FOOT - 110}Q70,${FOOT - 60} 150,${FOOT + 14}H-10ZM760,${FOOT - 130}Q680,${FOOT - 60} 600,${FOOT + 14}H760Z`,
      depth(0.62),
    ),
    water(21, w, FOOT, h, '#a3b483', '#16241b'),
    glimmer(300, FOOT + 10, 110, 40, '#e6ecc0'),
    boat(),
    spruce(40, 640, 250, depth(0.86), { lit: '#5f7a4a' }),
    spruce(704, 636, 290, depth(0.86), { lit: '#5f7a4a' }),
    spruce(640, 650, 190, depth(0.9), { lit: '#5f7a4a' }),
    foot(29, w, h, { rise: t => 90 * Math.abs(t - 0.5) ** 1.4, weeds: 2.6, y: 676 }),
  ].join('');
});
