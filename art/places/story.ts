/*
 * Builds two tall night pictures and a small standing figure, each as a string of SVG shapes
 * painted from back to front. Rows of houses or trees are drawn from far to near with rising depth
 * values, and haze between the far ones separates them. Both pictures end with dark overlays along
 * the bottom, which have to stay last to keep the text readable. The scenes are wrapped by
 * `inMood` and get their width and height as arguments.
 */
import { at, circle, down, ellipse, group, line, path, polygon, random, rect, use } from '../draw/svg';
import { inMood } from './mood';
import { clouds, depth, forest, ground, haze, lamp, sky } from './nature';
import { pylon, wires } from './ruins';
import { stars } from './wilds';

/** Pictures of the story told on a black screen. Its text lies on their lower third, which stays dark. */

const LIGHT = '#f3bf62';

/** Blocks of flats while people still live in them; few windows are lit. */
function flats(seed: number, w: number, base: number, [low, high]: number[], t: number, lights: number): string {
  // One stream of numbers feeds start, width, height, windows and gaps in turn. An extra or
  // missing call therefore changes every house that follows.
  const r = random(seed);
  // `t` is nearness: 0.1 gives houses of about 51 units with a window grid of 8.3, and 0.93 gives
  // about 142 and 19.1.
  const wide = 40 + t * 110;
  const unit = 7 + t * 13;
  let [houses, dark, lit] = ['', '', ''];
  // Starting up to one average house width left of the picture lets a house be cut by the edge, so
  // the row does not visibly begin at 0.
  for (let x = -wide * r(); x < w; ) {
    const width = wide * (0.7 + r() * 0.6);
    const top = base - low - r() * (high - low);
    houses += `M${x.toFixed()},${base}V${top.toFixed()}h${width.toFixed()}V${base}Z`;
    // Stopping one unit above the base leaves at least 0.2 of a unit under the lowest window,
    // which is 0.8 high. The columns stop in the same way and keep half a unit free on the right.
    for (let y = top + unit; y < base - unit; y += unit * 1.6) {
      for (let a = x + unit * 0.7; a < x + width - unit; a += unit) {
        const window = `M${a.toFixed(1)},${y.toFixed(1)}h${(unit * 0.5).toFixed(1)}v${(unit * 0.8).toFixed(1)}h${(-unit * 0.5).toFixed(1)}z`;
        if (r() < lights) lit += window;
        else dark += window;
      }
    }
    x += width + r() * wide * 0.5;
  }
  // However many windows there are, they end up in just three paths, with the walls first so that
  // the windows lie on them.
  return path(houses, depth(t)) + path(dark, depth(t + 0.14), 'opacity=".8"') + path(lit, LIGHT);
}

/** The last evening with light: most windows are dark already. */
export const lastEvening = inMood('evening', (w, h) => {
  const y = 860;
  // Each flat rectangle starts 2 units above the base of the row before it, so no gap shows under
  // the houses: 918 against 920, and 1028 against 1030. The wires start 42 to either side of the
  // pylon at 560, so those three belong together.
  return [
    sky(w, h, y),
    stars(5, w, 230, 34),
    clouds(12, w, 200, 560, 14),
    flats(4, w, y, [80, 260], 0.1, 0.03),
    haze(w, y - 260, 270, 0.5),
    flats(9, w, y + 20, [120, 420], 0.34, 0.045),
    haze(w, y - 190, 220, 0.4),
    pylon(560, y + 30, 420, depth(0.62)),
    wires(518, 500, -20, 600, 60, depth(0.62)),
    wires(602, 500, 780, 440, 30, depth(0.62)),
    flats(22, w, y + 60, [90, 330], 0.66, 0.035),
    rect(0, y + 58, w, h, depth(0.84)),
    flats(31, w, y + 170, [50, 210], 0.93, 0.006),
    rect(0, y + 168, w, h, '#0a1215'),
    rect(0, y + 20, w, 150, use('shadeUp')),
    rect(0, y + 170, w, h, '#000000', 'opacity=".6"'),
  ].join('');
});

/**
 * x, y is the ground between the feet; the head reaches 38.4 units above it.
 */
export const person = (x: number, y: number) =>
  at(
    x,
    y,
    ellipse(0, 0, 12, 2.4, '#000000', 'opacity=".6"') +
      path('M-6,0L-5,-16Q-8,-28 0,-30Q8,-28 5,-16L6,0H2L0,-13L-2,0Z', '#0c1314') +
      circle(0, -34, 4.4, '#0c1314'),
  );

/**
 * `y` is the ground line, while x positions are fixed. The beam of light is painted before the
 * posts, roof and pumps, so they stand in front of it. The sign's glow comes last and spreads over
 * the sign.
 */
const fillingStation = (y: number) =>
  rect(418, y - 62, 150, 62, '#16262a') +
  rect(436, y - 46, 54, 28, LIGHT) +
  line(`M463,${y - 46}v28`, '#16262a', 4) +
  lamp(463, y - 34, 90) +
  `<defs>${down('underLamps', [
    [0, LIGHT, 0.34],
    [1, LIGHT, 0],
  ])}</defs>` +
  path(`M300,${y - 92}H480L580,${y + 60}H200Z`, use('underLamps')) +
  rect(318, y - 92, 8, 100, '#0f1b1e') +
  rect(452, y - 92, 8, 100, '#0f1b1e') +
  polygon(
    [
      [278, y - 116],
      [500, y - 112],
      [500, y - 90],
      [278, y - 92],
    ],
    '#7d3424',
  ) +
  rect(290, y - 92, 200, 4, '#ffe2a0') +
  [352, 400].map(x => rect(x, y - 30, 18, 34, '#8a3c28')).join('') +
  // The sign by the road is what one sees from afar.
  rect(196, y - 240, 7, 250, '#0f1b1e') +
  rect(164, y - 290, 72, 92, '#0f1b1e') +
  rect(169, y - 285, 62, 34, '#d8482e') +
  rect(169, y - 245, 62, 42, '#ffe2a0') +
  circle(200, y - 244, 130, use('lamp'), 'opacity=".8"');

/** The first place of the game, from the dark road. */
export const lightAhead = inMood('night', (w, h) => {
  const y = 700;
  // The road marks use squared spacing to look foreshortened. For i = 0 the mark starts at 724 and
  // is 3 by 14; for i = 4 it starts at 1140 and is 15 by 78. The gaps between them grow from 12 to
  // 48, 84 and 120. Two shades of different height overlap at the bottom, so the darkness deepens
  // in steps.
  return [
    sky(w, h, y),
    stars(8, w, 460, 70),
    clouds(31, w, 260, 600, 12),
    forest(7, w, y + 6, 50, 110, 0.4, 200),
    haze(w, y - 120, 130, 0.4),
    ground(w, h, y, '#1d3136', '#05090a'),
    polygon(
      [
        [330, y + 8],
        [420, y + 8],
        [w + 90, h],
        [-140, h],
      ],
      '#0a1214',
      'opacity=".8"',
    ),
    [0, 1, 2, 3, 4]
      .map(i => [y + 24 + i * i * 26, 3 + i * 3, 14 + i * 16])
      .map(([top, wide, long]) => rect(374 - wide / 2, top, wide, long, '#b9a878', 'opacity=".3"'))
      .join(''),
    fillingStation(y),
    person(300, y + 28),
    at(-60, 0, forest(33, 220, y + 130, 260, 420, 0.86, 200)),
    at(w - 120, 0, forest(71, 220, y + 150, 280, 460, 0.9, 0)),
    group(`translate(0,${h - 480})`, rect(0, 0, w, 480, use('shadeUp'))),
    group(`translate(0,${h - 420})`, rect(0, 0, w, 420, use('shadeUp'))),
  ].join('');
});
