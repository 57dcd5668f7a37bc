/*
 * Paints a timbered way into a mountain, with rails, a cart and a burning lamp before it. The
 * scene runs under the rock mood, and the mountain and entrance read mood.rim, so they have to be
 * called from inside it. Hazes separate the far ridge, the spruces and the mountain. The ground
 * must follow the entrance, because it covers the lower ends of the posts; rails, lantern and cart
 * are then laid over the ground.
 */
import { at, circle, ellipse, line, path, rect } from '../draw/svg';
import { foot } from './homes';
import { inMood, mood } from './mood';
import { clouds, deadTree, depth, ground, haze, lamp, sky } from './nature';
import { ridge, spruces } from './wilds';

/**
 * The level that the rails, the cart and the lower edges of mountain and entrance are measured
 * from. Their upper outlines are fixed numbers, so another Y stretches mountain and entrance
 * instead of moving them.
 */
const Y = 506;
const TIMBER = '#7a5232';

const mountain = () =>
  path(
    `M-20,${Y + 10}L40,330L118,250L176,150L262,84L340,128L430,96L520,190L600,236L668,350L770,${Y + 10}Z`,
    '#6b4c3a',
  ) +
  path(`M176,150L262,84L290,190L246,300L262,${Y}H70L118,250Z`, mood.rim, 'opacity=".5"') +
  path('M262,84L340,128L318,220L290,190ZM430,96L520,190L470,250L440,170Z', mood.rim, 'opacity=".75"') +
  path(`M520,190L600,236L668,350L770,${Y + 10}H560L520,340L470,250Z`, '#000000', 'opacity=".24"') +
  path('M118,250l30,40l-20,50l26,70l-40,-30l-14,-60zM600,300l-20,50l24,60l-46,-40z', '#000000', 'opacity=".16"');

/** Eyes in the dark. */
const eyes = (x: number, y: number, size: number) =>
  ellipse(x, y, size, size * 0.7, '#e9e08a') +
  ellipse(x + size * 3.2, y, size, size * 0.7, '#e9e08a') +
  circle(x + size * 0.2, y, size * 0.35, '#1a1210') +
  circle(x + size * 3.4, y, size * 0.35, '#1a1210');

/**
 * Three shapes, each darker than the last, give the tunnel its depth. The eyes follow the darkest
 * one, or it would cover them, and the timber frame comes after both.
 */
const entrance = () =>
  path(`M236,${Y + 20}V300Q250,232 372,226Q494,232 508,300V${Y + 20}Z`, '#3b2a21') +
  path(`M262,${Y + 20}V308H482V${Y + 20}Z`, '#0d0a09') +
  path(`M300,${Y}V336H444V${Y}Z`, '#060505') +
  eyes(340, 404, 5) +
  eyes(392, 432, 3.6) +
  rect(244, 300, 28, Y - 280, TIMBER) +
  rect(472, 300, 28, Y - 280, TIMBER) +
  rect(244, 300, 8, Y - 280, mood.rim) +
  rect(472, 300, 8, Y - 280, mood.rim, 'opacity=".8"') +
  path('M220,272L524,262V302L220,310Z', '#8f6038') +
  path('M220,272L524,262V270L220,280Z', mood.rim) +
  line('M272,352L306,308M472,352L438,308', TIMBER, 13) +
  // A board that was nailed over the way in, and torn off again.
  path('M452,356L520,330L526,346L458,374Z', '#a87443');

/**
 * Sleepers come nearer with the square of i, which fakes perspective: the first lies at y 510 and
 * is 116 wide, the seventh at 668.4 and 296 wide. They and the rails are centred on x 372.
 */
const rails = (h: number) =>
  [0, 1, 2, 3, 4, 5, 6]
    .map(i => [Y + 4 + i * i * 4.4, 46 + i * 15])
    .map(([y, half]) => rect(372 - half - 12, y, (half + 12) * 2, 6 + (y - Y) * 0.05, '#3a281c'))
    .join('') + line(`M334,${Y}L226,${h}M410,${Y}L518,${h}`, '#b58e68', 6);

/**
 * The tilt of 12 degrees turns the cart about its local origin, shadow included, so its right end
 * sinks. The load is drawn after the body and rests on the rim at y -92.
 */
const cart = () =>
  at(
    560,
    Y + 108,
    `<g transform="rotate(12)">${[
      ellipse(50, 4, 92, 10, '#000000', 'opacity=".45"'),
      path('M-22,-92H122L104,-18H-4Z', '#66564c'),
      path('M-22,-92H122L120,-82H-19Z', '#f0c08a'),
      path('M66,-92H122L104,-18H70Z', '#000000', 'opacity=".25"'),
      path('M-10,-92l18,-20l26,6l20,-14l30,12l22,16z', '#2c2320'),
      line('M-12,-54H113', '#3a2f2a', 5),
      circle(16, -10, 17, '#17110f') + circle(16, -10, 7, '#8d7a68'),
      circle(84, -10, 17, '#17110f') + circle(84, -10, 7, '#8d7a68'),
    ].join('')}</g>`,
  );

/** A lamp that somebody keeps burning outside, every night. */
const lantern = () =>
  line('M258,316L206,330V352', '#2a1c14', 5) +
  rect(195, 352, 22, 30, '#ffe6a3', 'stroke="#2a1c14" stroke-width="5"') +
  lamp(206, 368, 160);

export const mine = inMood('rock', (w, h) => {
  // The sun stands far left, and the lit faces of the mountain and the bright edges of the posts
  // are drawn by hand to match. Moving it does not move them.
  const sun = { x: 96, y: 196, r: 42 };
  return [
    sky(w, h, 400, sun),
    clouds(27, w, 20, 220, 14),
    ridge(14, w, 380, 150, 0.1, sun.x, 130),
    haze(w, 230, 170, 0.5),
    spruces(8, w, 420, [60, 120], 0.34, 14),
    haze(w, 330, 120, 0.35),
    mountain(),
    entrance(),
    ground(w, h, Y + 12, '#8a6044'),
    rails(h),
    lantern(),
    cart(),
    path(`M60,${Y + 96}l26,-40l50,-10l40,24l12,30z`, '#7d5a45') +
      path(`M60,${Y + 96}l26,-40l50,-10l8,8l-46,14l-20,30z`, mood.rim, 'opacity=".8"'),
    deadTree(12, 676, Y + 40, 190, depth(0.78)),
    foot(38, w, h, { rise: t => 12 + 50 * Math.abs(t - 0.5), weeds: 1.6 }),
  ].join('');
});
