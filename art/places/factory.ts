/*
 * Draws an abandoned cotton mill in a rose mood as one SVG string. The sun stands far left, so
 * chimneys, roof teeth and hall carry their mood.rim light on the left or upper side. Chimneys are
 * painted before the hall, whose wall hides their lower parts. The hall's open gate is the second
 * source of light, and the pool on the ground is fitted to its opening. Most heights are offsets
 * from Y.
 */
import { at, ellipse, line, path, rect } from '../draw/svg';
import { foot, pool } from './homes';
import { inMood, mood } from './mood';
import { clouds, deadTree, depth, ground, haze, lamp, puddle, sky } from './nature';
import { barrel, pylon, skyline, wires } from './ruins';

const Y = 486;
const BRICK = '#8a4f45';

/**
 * The width w is that of the base, and the shaft narrows to 0.68 of it. With x 612 and w 66 it
 * goes from 579 to 645 at the ground and from about 590 to 634 at the top. The two bands sit a
 * quarter and half of the way down, at 166.5 and 273.
 */
const chimney = (x: number, top: number, w: number) =>
  path(`M${x - w / 2},${Y}L${x - w * 0.34},${top}H${x + w * 0.34}L${x + w / 2},${Y}Z`, BRICK) +
  path(`M${x - w / 2},${Y}L${x - w * 0.34},${top}H${x - w * 0.16}L${x - w * 0.24},${Y}Z`, mood.rim, 'opacity=".85"') +
  path(`M${x + w * 0.12},${Y}L${x + w * 0.08},${top}H${x + w * 0.34}L${x + w / 2},${Y}Z`, '#000000', 'opacity=".25"') +
  rect(x - w * 0.42, top - 12, w * 0.84, 14, '#4a2c2b') +
  [0.25, 0.5].map(t => rect(x - w * 0.42, top + (Y - top) * t, w * 0.84, 6, '#4a2c2b', 'opacity=".6"')).join('');

/** One tooth of the roof: its glass looks north, away from the sun. */
const tooth = (x: number, w: number) =>
  path(`M${x},${Y - 150}V${Y - 226}L${x + w},${Y - 150}Z`, '#5b4a50') +
  path(`M${x},${Y - 226}L${x + w},${Y - 150}H${x + w - 16}L${x},${Y - 214}Z`, mood.rim) +
  path(`M${x + 6},${Y - 154}V${Y - 200}L${x + 70},${Y - 154}Z`, '#2d2a33') +
  line(`M${x + 28},${Y - 154}v-28M${x + 50},${Y - 154}v-12`, '#5b4a50', 4);

/**
 * The index comes from map and decides which windows keep a piece of glass: 0 and 3 have none. The
 * arch peaks at Y - 106, halfway to its control point, and the middle bar starts there.
 */
const window = (x: number, i: number) =>
  path(`M${x},${Y - 26}V${Y - 96}Q${x + 25},${Y - 116} ${x + 50},${Y - 96}V${Y - 26}Z`, '#2a2329') +
  (i % 3 ? path(`M${x + 6},${Y - 92}l18,-8l-8,34l-10,8z`, '#8d7a80', 'opacity=".6"') : '') +
  line(`M${x + 25},${Y - 106}V${Y - 26}M${x},${Y - 62}h50`, '#5b4038', 4) +
  rect(x - 4, Y - 26, 58, 7, '#c98f73');

/**
 * Five teeth of 122 fill the wall's 610 exactly, and their lower edge reaches 2 under its top so
 * that no seam shows. The gate takes the free space between the windows at 252 and 484. Its closed
 * leaf covers 330 to 374.
 */
const hall = () =>
  [150, 272, 394, 516, 638].map(x => tooth(x, 122)).join('') +
  rect(150, Y - 152, 610, 172, BRICK) +
  rect(150, Y - 152, 610, 8, '#c98f73') +
  rect(150, Y - 152, 7, 172, mood.rim) +
  [180, 252, 484, 556, 628, 700].map(window).join('') +
  // The gate, half open: light from the night shift that never ended.
  rect(330, Y - 108, 118, 128, '#f0b455') +
  rect(330, Y - 108, 118, 40, '#ffdf92', 'opacity=".7"') +
  path(`M330,${Y - 108}h44v128h-44z`, '#55403f') +
  line(`M330,${Y - 66}h44M330,${Y - 20}h44`, '#3a2b2e', 5) +
  path(`M404,${Y + 20}v-52q0,-16 14,-16t14,16v52z`, '#5a3a1c') +
  ellipse(418, Y - 58, 10, 11, '#5a3a1c') +
  line(`M330,${Y + 20}V${Y - 108}H448V${Y + 20}`, '#3a2326', 7) +
  lamp(410, Y - 46, 150);

/** A bale of cotton, enough for the bandages of a winter. */
const bale = (x: number, y: number, scale: number) =>
  at(
    x,
    y,
    ellipse(44 * scale, 1, 54 * scale, 7, '#000000', 'opacity=".4"') +
      path(
        `M0,0Q${-5 * scale},${-26 * scale} 0,${-52 * scale}H${88 * scale}Q${94 * scale},${-26 * scale} ${88 * scale},0Z`,
        '#d9c9b2',
      ) +
      path(`M0,${-52 * scale}H${88 * scale}L${86 * scale},${-42 * scale}H${2 * scale}Z`, '#fff1dc') +
      path(
        `M${58 * scale},0V${-52 * scale}H${88 * scale}Q${94 * scale},${-26 * scale} ${88 * scale},0Z`,
        '#000000',
        'opacity=".2"',
      ) +
      line(`M${22 * scale},0V${-52 * scale}M${62 * scale},0V${-52 * scale}`, '#7a5a44', 4 * scale),
  );

/** The looms stand as the shift left them. */
export const factory = inMood('rose', (w, h) => {
  const sun = { x: 92, y: 330, r: 50 };
  // The pool of light starts at 376 to 448, the open part of the gate beside the leaf, and spreads
  // to 330 to 500. The third bale has its base at Y + 50, between the tops of the other two at Y +
  // 40 and about Y + 55, so it must come after them to lie on the pile.
  return [
    sky(w, h, Y, sun),
    clouds(23, w, 30, 280, 20),
    skyline(35, w, Y, 30, 120, 0.1, { wide: 50, unit: 10, sunX: sun.x }),
    haze(w, Y - 150, 160, 0.6),
    pylon(54, Y + 6, 190, depth(0.42)),
    wires(72, 322, 300, 250, 30, depth(0.42), 2),
    chimney(612, 60, 66),
    chimney(500, 130, 54),
    haze(w, Y - 120, 130, 0.25),
    ground(w, h, Y, '#a57d69'),
    hall(),
    pool(`M376,${Y + 20}H448L500,${Y + 150}H330Z`, Y + 20, Y + 150),
    puddle(590, Y + 74, 110, 10, 0.5),
    bale(140, Y + 92, 1),
    bale(226, Y + 104, 0.94),
    bale(176, Y + 50, 0.9),
    deadTree(9, 70, Y + 60, 170, depth(0.72)),
    barrel(640, Y + 118, 0.9, '#6d4a52'),
    foot(22, w, h),
  ].join('');
});
