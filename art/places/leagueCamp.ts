/*
 * Draws a walled yard in the evening and, apart from it, three buildings that are SVG strings of
 * their own. The yard is layered from sky to foreground around `HORIZON`, with the palisade
 * between the watchtower and the ground. The buildings don't use that height: each has its own
 * small coordinates with a fixed ground line, 212 or 262, and shares the helpers for crates,
 * planks and awnings. In both cases later pieces cover earlier ones, which is how goods end up
 * behind counters and doors.
 */
import { at, circle, ellipse, faded, group, line, mix, path, rect, use } from '../draw/svg';
import { bonfire, sitting, tent } from './camp';
import { pane, washing } from './homes';
import { lantern } from './market';
import { inMood, mood } from './mood';
import { clouds, ground, haze, lamp, rubble, sky } from './nature';
import { barrel } from './ruins';
import { ridge, spruces, stars } from './wilds';

/** Buildings of a league: a walled yard, and the houses that stand in it. */

const HORIZON = 330;
const SHADOW = 'opacity=".4"';

/**
 * The stakes are 14 wide at steps of 16, which leaves a gap of 2. They run from x = -14 to 754,
 * past both sides of the picture.
 */
const stakes = () =>
  Array.from({ length: 49 }, (_, i) => {
    // The heights look uneven but repeat every five stakes: 296, 290, 284, 293, 287. No random
    // numbers are involved, so the wall is the same each time.
    const [x, top] = [i * 16 - 14, HORIZON - 34 - ((i * 7) % 5) * 3];
    // Leaves the gate open: the five stakes from x = 402 to 466 are dropped. The posts, the lintel
    // and the break in the rail are written out separately, so a wider gate means changing them as
    // well.
    if (x > 396 && x < 470) return '';
    // The foot is at `HORIZON` + 20, while the ground is laid later from `HORIZON` + 14, so no gap
    // shows under the wall.
    return path(`M${x},${HORIZON + 20}V${top + 10}L${x + 7},${top}L${x + 14},${top + 10}V${HORIZON + 20}Z`, '#2f2a20');
  }).join('') +
  line(`M-10,${HORIZON - 8}H402M474,${HORIZON - 8}H760`, '#4f4530', 5) +
  rect(396, HORIZON - 74, 9, 96, '#3b3325') +
  rect(471, HORIZON - 74, 9, 96, '#3b3325') +
  rect(386, HORIZON - 80, 104, 12, '#54472f') +
  rect(386, HORIZON - 80, 104, 3, mood.rim, 'opacity=".8"');

/** A watchtower over the road. */
const tower = (x: number, y: number) =>
  at(
    x,
    y,
    line('M-30,0L-20,-150M30,0L20,-150M-27,-40L23,-100M27,-40L-23,-100M-27,-40H27M-23,-100H23', '#2a261d', 6) +
      lamp(0, -176, 90) +
      rect(-34, -162, 68, 14, '#3b3325') +
      path('M-42,-198L0,-232L42,-198Z', '#463a29') +
      path('M-42,-198L0,-232L2,-226L-32,-198Z', mood.rim, 'opacity=".7"') +
      line('M-28,-198V-160M28,-198V-160', '#2a261d', 5) +
      circle(6, -178, 7, '#2a211a') +
      path('M-5,-162Q-5,-172 6,-172T17,-162Z', '#3f4a3c'),
  );

/** The path from the gate past each house down to the road. */
const trodden = () =>
  faded(
    0.3,
    line('M438,346Q440,480 430,590T420,790T420,1010', '#a98a5c', 58) +
      line(
        'M170,826Q330,840 420,770M236,506Q330,546 440,560M560,646Q470,640 420,700',
        '#a98a5c',
        34,
        'stroke-linecap="round"',
      ),
  );

/**
 * `x`,`y` is the foot of the pole. The mirroring makes the cloth fly to the left, so at x = 338 it
 * reaches back to 226. The emblem is symmetrical and looks the same either way.
 */
const flag = (x: number, y: number) =>
  group(
    `translate(${x},${y}) scale(-1,1)`,
    ellipse(0, 2, 20, 5, '#000000', SHADOW) +
      rect(-3, -190, 6, 192, '#3b3325') +
      path('M3,-186Q34,-198 60,-184T112,-180L98,-152L112,-124Q86,-136 60,-128T3,-130Z', '#41615e') +
      path('M3,-186Q34,-198 60,-184V-128Q34,-140 3,-130Z', '#5f8680') +
      path('M28,-140L50,-176L72,-140H57L50,-156L43,-140Z', '#ecd9ae'),
  );

export const leagueCamp = inMood('evening', (w, h) => {
  // The lower edge is at 290 + 38 = 328, so the sun just touches the horizon at 330.
  const sun = { x: 250, y: 290, r: 38 };
  // The tower comes before the stakes, which hide its foot. The washing comes before its line, so
  // the line runs across the top of the cloth. The glow lies under the fire and the people beside
  // it.
  return [
    sky(w, h, HORIZON, sun),
    stars(5, w, 110, 24),
    clouds(11, w, 50, 240, 14),
    ridge(27, w, HORIZON + 4, 120, 0.1, sun.x, 110),
    haze(w, HORIZON - 110, 120, 0.5),
    spruces(8, w, HORIZON + 4, [50, 104], 0.4, 22),
    haze(w, HORIZON - 60, 80, 0.3),
    tower(676, HORIZON + 16),
    stakes(),
    ground(w, h, HORIZON + 14, '#75775a', '#232a24'),
    trodden(),
    flag(338, 690),
    tent(664, 750, 0.8, '#5f6f5c', true),
    washing([
      [524, 690, '#a5452f'],
      [564, 692, '#b9ad8c'],
    ]),
    line('M500,752V690L606,694V748', '#151c1d', 4),
    circle(560, 812, 190, use('lamp'), 'opacity=".45"'),
    bonfire(560, 826),
    sitting(470, 838, 1, '#3f4a3c'),
    sitting(652, 840, -1, '#5b3a2e'),
    rubble(33, w, 946, t => 14 * Math.sin(t * 8) + 26 * Math.abs(t - 0.5), '#0d1413', { step: 34, weeds: 2, floor: h }),
  ].join('');
});

// Houses of the camp. Each leaves room for its name at the foot.

const crate = (x: number, y: number, size: number, colour = '#8a6338') =>
  at(
    x,
    y - size,
    rect(0, 0, size, size, colour) +
      rect(0, 0, size, 4, mix(colour, '#ffe0a8', 0.5)) +
      line(`M3,3L${size - 3},${size - 3}M0,${size / 2}H${size}`, mix(colour, '#000000', 0.45), 4) +
      rect(0, 0, size, size, 'none', `stroke="${mix(colour, '#000000', 0.5)}" stroke-width="4"`),
  );

const planks = (x: number, y: number, w: number, h: number, colour: string) => {
  let gaps = '';
  // Boards are 18 high. A height of 120 gives six gaps, 40 gives two, and 18 or less gives none. A
  // gap never falls on the lower edge, because `down` must stay below `h`.
  for (let down = 18; down < h; down += 18) gaps += `M${x},${y + down}h${w}`;
  return (
    rect(x, y, w, h, colour) +
    line(gaps, '#000000', 2.5, 'stroke-opacity=".3"') +
    rect(x, y, 5, h, '#e3b073', 'opacity=".6"')
  );
};

/**
 * One entry for each thing on the shelf, 21 apart from x = 58. The sixth ends at 176, and a
 * seventh would stick out of the opening, which ends at 188.
 */
const GOODS = ['#c98a2b', '#a2301f', '#6f8f4a', '#8d9796', '#c98a2b', '#5b7da0'];
/**
 * `w` is the width at the lower edge; the upper edge is 8 shorter on each side. With x = 38 and
 * `w` = 162 the first strip goes from 46 to 64.25 at the top and from 38 to 58.25 at the bottom,
 * with a round hem below.
 */
const awning = (x: number, y: number, w: number) => {
  const wide = w / 8;
  return Array.from({ length: 8 }, (_, i) =>
    path(
      `M${x + 8 + (i * (w - 16)) / 8},${y}h${(w - 16) / 8}L${x + (i + 1) * wide},${y + 30}q${-wide / 2},12 ${-wide},0Z`,
      i % 2 ? '#d9c193' : '#8d3a26',
    ),
  ).join('');
};

/**
 * Works from the back of the shop to its front. The counter comes after the seller and hides the
 * lower body, and the awning comes after the goods. Every second thing on the shelf is 3 taller
 * and starts 3 higher, so all of them stand at 144.
 */
export const shop = (): string =>
  [
    ellipse(140, 213, 136, 12, '#000000', SHADOW),
    planks(28, 92, 224, 120, '#6b4f34'),
    path('M8,98L42,38H238L272,98Z', '#43372a'),
    line('M66,40L42,96M104,40L92,96M142,40V96M180,40L190,96M216,40L238,96', '#000000', 3, 'stroke-opacity=".35"'),
    path('M8,98L42,38H50L18,98Z', '#e3b073', 'opacity=".8"'),
    // Its sign is what people pay with.
    rect(92, 10, 96, 46, '#2a231a', 'rx="5"') + rect(96, 14, 88, 38, '#ecd9ae', 'rx="3"'),
    circle(140, 33, 14, '#9a6226') +
      circle(140, 33, 14, 'none', 'stroke="#5b3512" stroke-width="4" stroke-dasharray="5 3"'),
    circle(140, 33, 6, '#efbd6d'),
    rect(50, 120, 138, 56, '#3a2614') + rect(50, 120, 138, 56, '#f6bd5c', 'opacity=".75"'),
    rect(50, 144, 138, 4, '#5b3f24'),
    GOODS.map((colour, i) => rect(58 + i * 21, 130 - (i % 2) * 3, 13, 14 + (i % 2) * 3, colour, 'rx="2"')).join(''),
    circle(118, 154, 11, '#5a3d2a') + path('M98,178Q100,164 118,164T138,178Z', '#4f6a66'),
    planks(44, 172, 150, 40, '#8a6338') + rect(40, 168, 158, 8, '#b98a55'),
    awning(38, 98, 162),
    rect(208, 122, 34, 90, '#2f2216') + pane(214, 130, 22, 30),
    lantern(204, 140, 0.6),
    crate(4, 214, 34) + barrel(236, 212, 0.72, '#7a3b26'),
  ].join('');

export const warehouse = (): string => {
  const [left, right, foot] = [24, 336, 262];
  // `T` mirrors the first curve around the top at 180, which works out only because 180 is halfway
  // between `left` and `right`. Move one side and the top must move too.
  const arch = `M${left},${foot}V158Q${left},44 180,44T${right},158V${foot}Z`;
  // The ribs are all drawn up to 40, above the roof, and the clip cuts them to the arch. So their
  // heights needn't be worked out.
  const ribs = Array.from({ length: 14 }, (_, i) => `M${left + 12 + i * 22},${foot}V40`).join('');
  // A crate's `y` is its base, so a stack adds up: the one at 262 with size 46 carries the next at
  // 216. The door comes after the crates and covers the last 20 of the opening. The id `hall`
  // holds for the whole page, so no other drawing there may give it to another shape.
  return [
    ellipse(180, foot + 2, 174, 13, '#000000', SHADOW),
    `<clipPath id="hall">${path(arch, '#000000')}</clipPath>`,
    path(arch, '#66705f'),
    line(ribs, '#000000', 5, 'stroke-opacity=".16" clip-path="url(#hall)"'),
    line(`M${left},${foot}V158Q${left},44 180,44T${right},158V${foot}`, '#2f3a35', 16),
    line(`M${left - 6},${foot}V158Q${left - 6},38 180,37`, '#e3b073', 4, 'opacity=".85"'),
    rect(150, 74, 60, 26, '#20261f') + pane(153, 77, 26, 20) + pane(181, 77, 26, 20),
    rect(104, 126, 152, 136, '#1d1710') + rect(104, 126, 152, 136, '#f0b14e', 'opacity=".5"'),
    circle(180, 150, 70, use('lamp')),
    crate(112, 262, 46) + crate(118, 216, 38, '#a07a48') + crate(162, 262, 40, '#6f5a3a') + crate(206, 262, 44),
    crate(208, 218, 34, '#a07a48'),
    // The door is pushed aside.
    rect(92, 114, 260, 10, '#20261f'),
    rect(236, 122, 92, 140, '#8d4a2c') + rect(236, 122, 92, 5, '#e0a06a'),
    line('M240,128L324,258M324,128L240,258', '#5b2c18', 7) +
      rect(236, 122, 92, 140, 'none', 'stroke="#4f2614" stroke-width="6"'),
    barrel(30, 262, 0.9, '#4f6a66') + crate(66, 264, 34),
  ].join('');
};

export const passage = (): string => {
  const steps = Array.from({ length: 6 }, (_, i) => {
    // Every step is 12 higher and 4 narrower on each side. The lowest spans 104 to 196, the full
    // doorway; the sixth starts at 124 with its top at 140, where the left rail ends.
    const [y, inset] = [212 - i * 12, i * 4];
    // The share of yellow grows from 0 to 0.75, so the stairs get brighter towards the top.
    return (
      rect(104 + inset, y - 12, 92 - 2 * inset, 12, mix('#7d6c4e', '#f6bd5c', i * 0.15)) +
      rect(104 + inset, y - 12, 92 - 2 * inset, 3, '#ffe2a6', 'opacity=".7"')
    );
  });
  // The lit left edge repeats the start of this outline with its own numbers, so a change to the
  // shape has to be made in both.
  const portal = 'M78,212V122Q78,88 112,88H188Q222,88 222,122V212Z';
  // The dark doorway goes down first, then its glow, then the steps, which therefore stand in
  // front of the light.
  return [
    ellipse(150, 213, 146, 12, '#000000', SHADOW),
    path('M4,214Q18,132 84,76Q150,26 216,76Q282,132 296,214Z', '#46543a'),
    path('M4,214Q18,132 84,76Q118,48 150,50Q104,70 66,120Q34,160 24,214Z', '#a9a25e', 'opacity=".6"'),
    line(
      'M60,116l-6,-14M72,104l0,-15M116,62l-5,-14M128,58l3,-15M190,66l6,-14M236,112l8,-12M252,136l8,-10',
      '#6f7a45',
      4,
    ),
    path(portal, '#8b8470') + path('M78,212V122Q78,88 112,88H120Q90,92 90,124V212Z', '#e3c08a', 'opacity=".8"'),
    path('M104,212V134Q104,110 128,110H172Q196,110 196,134V212Z', '#15110c'),
    circle(150, 150, 58, use('lamp')),
    steps.join(''),
    line('M104,212L124,140M196,212L176,140', '#2a261d', 5),
    rect(122, 66, 56, 34, '#2a231a', 'rx="4"') + line('M150,72V90M141,83L150,92L159,83', '#f2a900', 5),
    lantern(92, 150, 0.6) + lantern(208, 150, 0.6),
    crate(230, 214, 36) + barrel(30, 212, 0.7, '#7a3b26'),
  ].join('');
};
