/*
 * Composes a misty wood in layers from the sky to the ground at the viewer's feet. A place
 * supplies four air colours, a gap between the trees, a subject and sometimes plants in front;
 * scene supplies the rest and slips these in at their depth. Further layers take their shade from
 * the fog colour, with a larger share the nearer they stand. Trees and grass draw on one shared
 * run of random numbers, so the order of the calls is part of the picture.
 */
import { between, circle, ellipse, group, mix, path, random, rect, use } from '../draw/svg';
import { air, INK, mushroom, pen, type Speck, spores, tufts } from './air';
import { bank, shaded, trees } from './wood';

/** Each place in the mist has one thing that somebody left, and one light that still burns. */

interface Place {
  /** Colours of the air from top to bottom. The last one is where the light comes from. */
  air: [string, string, string, string];
  /** The light's place between the trees. */
  gap: [number, number];
  /**
   * Gets the shades of this place's fog and its light colour, so that it can blend in with the
   * distance. It is painted behind the two nearest rows of trees.
   */
  subject: (tone: (t: number) => string, light: string) => string;
  /** Plants before the trees. */
  front?: () => string;
}

/**
 * Glow first, then the lamp's head over it, and the faint cone of light last, over the post.
 */
const lampPost = () =>
  pen('M496,560V380', INK, 9) +
  pen('M496,380Q500,352 458,350', INK, 7) +
  circle(452, 372, 120, use('lamp')) +
  path('M436,352H468L476,372H428Z', '#141c1e') +
  path('M434,372H470L462,384H442Z', '#fff0bd') +
  path('M452,384L540,640H364Z', '#ffd27a', 'opacity=".13"');
/**
 * The posts start behind the board, and the whole is tilted by 4 degrees about a point on it.
 */
const warning = () =>
  pen('M236,600V470M300,600V476', INK, 8) +
  group(
    'rotate(-4 268 478)',
    path('M206,440H332V510H206Z', INK) +
      path('M211,445H327V505H211Z', '#8f6a34') +
      path('M211,445H327V451H211Z', '#e0b878', 'opacity=".5"') +
      path('M270,453L296,498H244Z', '#1d1812') +
      path('M267,466h6l-1,16h-4zM267,486h6v6h-6z', '#e0b25a'),
  );

const edge: Place = {
  air: ['#22363c', '#4d696c', '#8fa8a2', '#c9d2bf'],
  gap: [330, 420],
  // Ignores the shades it is offered: both things have fixed colours, and the sign is painted over
  // the lamp post where they meet.
  subject: () => lampPost() + warning(),
};

/**
 * Built from back to front: nave, porch, tower, then glow and windows. Walls are 0.5 or 0.6 and
 * roofs 0.7 or 0.74, so roofs stand out; thin strips in the light's colour mark the edges it
 * touches.
 */
const church = (tone: (t: number) => string, light: string) =>
  path('M400,392L520,392L552,440V520H400Z', tone(0.5)) +
  path('M392,396L412,356H516L560,440H400Z', tone(0.7)) +
  path('M412,356H516L519,362H409Z', light, 'opacity=".5"') +
  path('M300,520V360H400V520Z', tone(0.6)) +
  path('M292,366L350,304L408,366Z', tone(0.74)) +
  path('M292,366L350,304L354,309L302,366Z', light, 'opacity=".7"') +
  path('M326,336V214H386V336Z', tone(0.6)) +
  path('M318,220L356,116L394,220Z', tone(0.74)) +
  path('M318,220L356,116L359,124L328,220Z', light, 'opacity=".7"') +
  path('M326,220H336V336H326ZM300,366H312V520H300Z', light, 'opacity=".4"') +
  pen('M356,118V78M342,94H370', tone(0.74), 7) +
  circle(356, 264, 150, use('lamp')) +
  path('M338,292V256q18,-28 36,0v36z', '#ffd27a') +
  path('M347,282q-4,-22 9,-26q13,4 9,26q6,2 6,6h-30q0,-4 6,-6z', '#6b4a1e') +
  path('M334,520V448q16,-28 32,0v72z', '#0e1517') +
  [424, 462, 500].map(x => path(`M${x},512v-40q10,-16 20,0v40z`, '#0e1517')).join('');
const GRAVES = [236, 268, 520, 556, 588];
/**
 * x is the left side of a shaft 7 wide that stands on y 552. `h` is the height up to the arms;
 * arms and top add 19, so h = 30 gives a cross 49 high.
 */
const cross = (x: number, h: number) => `M${x},552v-${h}h-9v-7h9v-12h7v12h9v7h-9v${h}z`;

const chapel: Place = {
  air: ['#22343f', '#4b6473', '#8ba3ab', '#cbd8d4'],
  gap: [300, 520],
  // At this scale the church's base, y 520, lands at 96 + 431.6, about 528, where the path to its
  // door begins. The graves' heights go 30, 36, 42, then 30 again.
  subject: (tone, light) =>
    group('translate(62,96) scale(.83)', church(tone, light)) +
    path('M322,728L340,528H366L440,728Z', tone(0.4)) +
    path(GRAVES.map((x, i) => cross(x, 30 + (i % 3) * 6)).join(''), tone(0.74)),
};

/** Giant mushrooms, the largest first: place, size, length of the stem, colour. */
const GIANTS: [x: number, y: number, size: number, stem: number, colour: string][] = [
  [392, 300, 150, 1.5, '#47706a'],
  [232, 400, 84, 1.5, '#3a5f5c'],
  [560, 390, 96, 1.4, '#54786a'],
  [480, 470, 52, 1.2, '#6f8f6a'],
  [300, 486, 40, 1.1, '#6f8f6a'],
];
/** Without a contour: it stands in the fog. */
const giant = ([x, y, size, stem, colour]: (typeof GIANTS)[number]) =>
  group(
    `translate(${x},${y}) scale(${size})`,
    path(`M-.16,0Q-.2,${stem * 0.7} -.3,${stem}H.3Q.2,${stem * 0.7} .16,0Z`, mix('#cfd8ae', '#22383a', 0.43)) +
      path('M-1,.04Q-.86,-.82 0,-.86Q.86,-.82 1,.04Q0,.26 -1,.04Z', colour) +
      path('M-1,.04Q0,.26 1,.04Q0,.1 -1,.04Z', '#e6f3b4') +
      path('M-.8,-.16Q-.6,-.7 0,-.74Q-.3,-.5 -.8,-.16Z', '#d9efc4', 'opacity=".3"') +
      circle(0.3, -0.5, 0.07, '#e9f7bf') +
      circle(-0.24, -0.36, 0.09, '#e9f7bf') +
      circle(0.62, -0.24, 0.06, '#e9f7bf') +
      circle(0.1, -0.2, 0.05, '#e9f7bf'),
  );
const drifting = (count: number): Speck[] => {
  // A generator of its own, so that the specks take no numbers from the one in scene and don't
  // depend on its seed.
  const chance = random(31);
  // Three numbers a speck, in the order x, y, size.
  return Array.from({ length: count }, () => [80 + chance() * 600, 60 + chance() * 460, 1.4 + chance() * 2.4]);
};
const SMALL: [x: number, y: number, size: number, tilt: number][] = [
  [150, 604, 27, -8],
  [204, 618, 18, 6],
  [108, 620, 15, -12],
  [566, 612, 21, 8],
  [606, 624, 13, 12],
];

const nest: Place = {
  air: ['#182c32', '#33545a', '#6d978f', '#b9d6b6'],
  gap: [300, 520],
  // The glow lies behind the mushrooms. As the largest come first, the smaller ones stay visible
  // where they overlap.
  subject: () =>
    ellipse(392, 330, 300, 250, use('spore'), 'fill-opacity=".55"') + GIANTS.map(giant).join('') + spores(drifting(22)),
  // Each mushroom follows its own halo. `size` is the cap's radius, so the first stem, 1.3 long,
  // ends near 604 + 35 = 639.
  front: () =>
    SMALL.map(
      ([x, y, size, tilt]) =>
        ellipse(x, y, size * 4, size * 3, use('spore'), 'fill-opacity=".5"') +
        mushroom([x, y], size, '#6f9f86', { tilt, stem: 1.3 }),
    ).join(''),
};

export const places = { edge, chapel, nest };
/**
 * Taken from the keys, so a place added above can be passed to scene at once.
 */
export type PlaceName = keyof typeof places;

/**
 * Each tuft uses three numbers: x over the full width, y up to 24 below the given one, and up to 1
 * more in size.
 */
const grass = (chance: () => number, count: number, y: number, size: number) =>
  tufts(Array.from({ length: count }, () => [chance() * 750, y + chance() * 24, size + chance()]));

/** A place in the mist, 750 wide, from the sky to the ground at one's feet, which begins at y 500. */
export function scene(name: PlaceName, seed = 7): string {
  const { air: colours, gap, subject, front } = places[name];
  const [top, high, fog, light] = colours;
  // Shared by the rows of trees and both strips of grass. Adding, removing or moving one of these
  // calls changes all that come after it; the banks have seeds of their own and stay as they are.
  const chance = random(seed);
  // Shades of the fog colour, by a share that grows towards the viewer: 0.08 for the furthest
  // trees, 0.86 for the nearest.
  const tone = (t: number) => shaded(fog, t);
  // Its own `gap` hides the place's, so a row without that argument has none. Rows above 0.3 also
  // get a colour mixed with the light; the two far rows pass undefined instead.
  const row = (t: number, count: number, foot: number, height: number, width: number, gap?: [number, number]) =>
    trees(chance, { count, foot, height, width, gap }, tone(t), t > 0.3 ? mix(tone(t), light, 0.3) : undefined);
  // The light is strongest at 0.72 of 728, about y 524, low between the trunks, and sinks back
  // into fog below.
  const sky = between(
    'mistSky',
    [0, 0, 0, 728],
    [
      [0, top],
      [0.3, high],
      [0.6, fog],
      [0.72, light],
      [1, fog],
    ],
  );
  // Later entries cover earlier ones, so this order is the depth. From row to row the feet move
  // down from 460 to 760 and the trees grow from 330 to 900, while they become fewer and wider.
  // The pale banks between them are the mist that parts one depth from the next.
  return [
    air,
    sky,
    rect(0, 0, 750, 728, use('mistSky')),
    row(0.08, 20, 460, 330, 12),
    bank(seed + 1, 380, 300, light, 0.35),
    row(0.26, 13, 484, 430, 20, gap),
    bank(seed + 2, 430, 300, mix(fog, light, 0.5), 0.5),
    bank(seed + 3, 496, 300, tone(0.34)),
    subject(tone, light),
    bank(seed + 4, 544, 220, light, 0.2),
    row(0.66, 5, 600, 640, 44, [180, 610]),
    bank(seed + 5, 580, 260, tone(0.6)),
    ellipse(375, 634, 360, 34, use('pale'), 'fill-opacity=".3"'),
    grass(chance, 16, 588, 1),
    front?.() ?? '',
    row(0.86, 2, 760, 900, 84, [120, 650]),
    bank(seed + 6, 686, 600, tone(0.86)),
    grass(chance, 12, 692, 1.6),
  ].join('');
}
