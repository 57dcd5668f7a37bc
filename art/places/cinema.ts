/*
 * Draws an open-air cinema at night as one SVG string: a torn screen on posts, cars in front of it
 * and a van that throws the picture. The scene callback paints from the sky forwards, so the beam
 * lies over the screen and back row but under the two nearer cars and the van. The screen is
 * itself layered, with glow, posts, frame, film and a lit top edge. Beam, van and lamp are placed
 * separately and have to be moved together.
 */
import { at, circle, ellipse, group, line, path, radial, rect, use } from '../draw/svg';
import { foot, pane } from './homes';
import { inMood, mood } from './mood';
import { clouds, ground, haze, lamp, sky } from './nature';
import { skyline } from './ruins';
import { spruces, stars } from './wilds';

const Y = 452;
/**
 * Also fills the torn corners of the film, so that they look like holes through to the frame.
 */
const FRAME = '#0d1619';
const SHADOW = '#22302d';

/**
 * These are page coordinates inside the film's area, 96 to 608 across and 96 to 370 down, so
 * moving the screen means redrawing the palm.
 */
const PALM =
  'M520,346Q508,250 548,176L558,180Q526,252 536,346ZM552,178Q500,150 470,184Q510,168 552,186ZM552,178Q520,126 476,134Q520,142 550,186ZM552,178Q566,126 606,136Q574,146 556,186ZM552,178Q598,158 608,204Q588,178 554,188ZM552,178Q536,204 520,232Q520,196 548,178Z';
/**
 * Feet end near y 346, just under the beach's upper edge, which is about 339 there. The figures
 * must therefore follow the beach in the drawing order.
 */
const dancers = () =>
  circle(332, 190, 12, SHADOW) +
  circle(369, 199, 11, SHADOW) +
  circle(379, 190, 6, SHADOW) +
  path('M319,176q12,-12 27,0l1,6h-30zM320,204H345L349,256L343,346H332L330,276L324,346H313L314,256Z', SHADOW) +
  path('M360,212H377L380,244Q404,292 408,320Q376,332 346,318Q360,280 360,244Z', SHADOW) +
  path('M366,318h5l2,28h-7zM384,318h5l8,24l-6,3z', SHADOW) +
  path('M322,210L292,196L296,188L326,200L366,214L363,222L330,216ZM344,214L378,232L376,240L342,226Z', SHADOW);

/** Two people dance on a beach. */
const film = () =>
  rect(96, 96, 512, 274, '#dae4cc') +
  rect(96, 300, 512, 70, '#8fa890') +
  circle(352, 226, 112, '#f7f5d8') +
  rect(240, 298, 224, 5, '#f7f5d8') +
  path('M262,318h180v4h-180zM290,336h124v4h-124zM318,352h68v4h-68z', '#e6ecca') +
  path('M96,356Q250,328 420,346T608,340V370H96Z', '#2a3833') +
  dancers() +
  path(PALM, SHADOW) +
  // Torn corners.
  path('M556,96H608V150L590,136L582,118L564,112ZM96,330L122,342L130,370H96Z', FRAME);

const screen = () => {
  // Stops are offset, colour and opacity. The last opacity is 0, so the circle that uses this
  // gradient fades out without a visible rim.
  const glow = radial('screenLight', [
    [0, '#e9f2d0', 0.5],
    [0.55, '#9fc4ae', 0.2],
    [1, '#9fc4ae', 0],
  ]);
  // A post runs from 330, hidden behind the frame that ends at 382, down to 330 + 158 = 488, which
  // is Y + 36.
  const posts = [132, 352, 572].map(
    x => rect(x - 7, 330, 14, Y - 294, '#101b1e') + line(`M${x},360L${x + 46},${Y + 34}`, '#101b1e', 6),
  );
  return (
    `<defs>${glow}</defs>${circle(352, 236, 340, use('screenLight'))}` +
    posts.join('') +
    rect(84, 84, 536, 298, FRAME) +
    film() +
    rect(84, 84, 536, 6, mood.rim, 'opacity=".7"')
  );
};

/** A parked car, seen from behind. */
const parked = (x: number, y: number, scale: number, colour: string) =>
  group(
    `translate(${x},${y}) scale(${scale})`,
    ellipse(0, 2, 72, 8, '#000000', 'opacity=".5"') +
      path('M-60,0V-34Q-60,-44 -48,-46L-36,-76Q-32,-82 -22,-82H22Q32,-82 36,-76L48,-46Q60,-44 60,-34V0Z', colour) +
      path('M-34,-48L-26,-72Q-24,-75 -18,-75H18Q24,-75 26,-72L34,-48Z', '#a9c7b4', 'opacity=".75"') +
      path('M-36,-76Q-32,-82 -22,-82H22Q32,-82 36,-76L38,-72Q30,-78 20,-78H-20Q-30,-78 -38,-72Z', '#dfeed2') +
      path('M-56,-34h16v10h-16zM40,-34h16v10h-16z', '#7c2f1e') +
      rect(-60, -8, 120, 8, '#000000', 'opacity=".5"') +
      path('M-52,0h18v9h-18zM34,0h18v9h-18z', '#070b0c'),
  );

/**
 * The lens at 30, -136 falls on page point 558, 456, and the beam in the scene starts at 558, 458.
 * The lamp at 592, 506 sits in the middle of the side window.
 */
const projectorVan = () =>
  at(
    528,
    Y + 140,
    ellipse(90, 0, 118, 10, '#000000', 'opacity=".55"') +
      path('M0,-8V-112Q0,-122 12,-122H150Q164,-122 170,-110L188,-64V-8Z', '#a2552f') +
      path('M0,-112Q0,-122 12,-122H150Q160,-122 166,-116H6Z', '#f0c48c') +
      rect(0, -62, 188, 12, '#e0cf9e') +
      pane(22, -106, 82, 40) +
      path('M126,-106H150L168,-66H126Z', '#1b2a2c') +
      [38, 148].map(x => circle(x, -6, 19, '#090f10') + circle(x, -6, 8, '#55625c')).join('') +
      rect(30, -148, 44, 26, '#26363a') +
      circle(30, -136, 8, '#fff7d0'),
  ) + lamp(592, Y + 54, 130);

/**
 * One car is parked for each entry, 119 apart, so the centres run from 70 to 665. A seventh colour
 * would put a car at 784.
 */
const BACK_ROW = ['#2f4a4a', '#4a4034', '#253c40', '#5b3a2e', '#2f4a4a', '#3b4538'];

/** A cinema that shows half a film a month, as long as its fuel lasts. */
export const cinema = inMood('night', (w, h) =>
  [
    sky(w, h, Y),
    stars(4, w, 260, 60),
    clouds(6, w, 120, 320, 9),
    skyline(61, w, Y, 24, 90, 0.22, { wide: 50, unit: 9, sunX: 400 }),
    spruces(4, w, Y + 10, [50, 104], 0.5, 17),
    haze(w, Y - 90, 110, 0.35),
    ground(w, h, Y, '#3f5d58'),
    screen(),
    BACK_ROW.map((colour, i) => parked(70 + i * 119, Y + 41, 0.62, colour)).join(''),
    path(`M558,${Y + 6}L608,96H96V370Z`, '#f2eec0', 'opacity=".13"'),
    parked(118, Y + 124, 1.05, '#513528'),
    parked(298, Y + 124, 1.05, '#2b4446'),
    projectorVan(),
    foot(27, w, h),
  ].join(''),
);
