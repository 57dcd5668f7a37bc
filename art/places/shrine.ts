/*
 * Draws the same mountain gate in two states, dark and lit, chosen by the first call; the second
 * call takes the size and returns the markup. Both states share one geometry and one random seed,
 * so hills and trees keep their places while the palette changes. The lit state also adds glows,
 * paper lanterns, bursts and confetti, and passes the flag on to the beast. Fragments are joined
 * from back to front, with the foreground shade last.
 */
import { nian } from '../activity/nian';
import { at, circle, down, ellipse, group, line, path, random, rect, type Stop, use } from '../draw/svg';
import { CONTOUR, seam } from '../figures/limb';
import { lantern } from './market';
import { haze } from './nature';

/**
 * X is the axis of symmetry: mirrored parts of the gate add up to 710, as with the posts at 120
 * and 590. Y is where the gate meets the ground.
 */
const [X, Y] = [355, 438];

/**
 * Both palettes need the same keys, with lists in the same order, as the drawing code picks
 * colours by position. The satisfies clause checks the sky stops but does not compare the two
 * palettes with each other.
 */
const look = {
  dark: {
    sky: [
      [0, '#0a1319'],
      [0.22, '#132a33'],
      [0.42, '#2f5057'],
      [0.5, '#3f625f'],
      [1, '#0d1415'],
    ],
    moon: '#dfe6c8',
    hills: ['#24444a', '#162c31'],
    haze: '#6f9a94',
    trees: '#0d1b1d',
    wood: '#3c2424',
    panel: '#24383a',
    roof: '#142327',
    edge: '#3f5a5a',
    stone: ['#2a3a3c', '#16211f'],
    lamp: ['#25302f', '#111819', '#2d3a39'],
    cracker: ['#4a2320', '#5a4a2a', '#3a3228'],
  },
  lit: {
    sky: [
      [0, '#1a2a33'],
      [0.2, '#4a4a48'],
      [0.42, '#b3744a'],
      [0.5, '#d88c4c'],
      [1, '#2a1d14'],
    ],
    moon: '#ffe9bd',
    hills: ['#7d5a44', '#4a3a32'],
    haze: '#f0a04e',
    trees: '#2b2a22',
    wood: '#a33a26',
    panel: '#d9a24a',
    roof: '#2f4a4c',
    edge: '#e0a04e',
    stone: ['#8a6c48', '#5a4630'],
    lamp: ['#5a5144', '#ffdc8a', '#6f6450'],
    cracker: ['#d8402a', '#e0a53a', '#e6cf9c'],
  },
} satisfies Record<string, { sky: Stop[] } & Record<string, unknown>>;
/**
 * Taken from the lit palette alone. The dark one is cast to it further down, so a key missing
 * there would not be reported.
 */
type Look = (typeof look)['lit'];

/**
 * Here x is the middle, y the eaves and h the rise. The corners end 16 further out and 16 higher
 * than the eaves, which gives the upward sweep. Inside, the name roof means the colour and no
 * longer this function.
 */
function roof(x: number, y: number, w: number, h: number, { roof, edge }: Look): string {
  const ribs = Array.from({ length: 13 }, (_, i) => {
    // Runs from -1 to 1 over 13 ribs. Each rib fans out on its way down: with w = 344 the
    // outermost go from about 100 to 148 away from the middle.
    const t = (i / 12) * 2 - 1;
    return `M${x + t * w * 0.29},${y - h + 4}Q${x + t * w * 0.36},${y - h * 0.3} ${x + t * w * 0.43},${y + 3}`;
  });
  return (
    path(
      `M${x - w / 2},${y}Q${x - w * 0.42},${y - h * 0.2} ${x - w * 0.3},${y - h}H${x + w * 0.3}Q${x + w * 0.42},${y - h * 0.2} ${x + w / 2},${y}L${x + w / 2 + 16},${y - 16}Q${x + w * 0.5},${y + 12} ${x + w * 0.44},${y + 12}H${x - w * 0.44}Q${x - w * 0.5},${y + 12} ${x - w / 2 - 16},${y - 16}Z`,
      roof,
    ) +
    rect(x - w * 0.44, y + 5, w * 0.88, 7, edge) +
    rect(x - w * 0.31, y - h - 6, w * 0.62, 8, edge) +
    seam(ribs.join(''), 0.4, 2.4)
  );
}

function gate(colours: Look): string {
  const { wood, panel, edge, stone } = colours;
  // Each entry is x, width and top. The stone feet reach 10 below Y, but the ground is painted
  // after the gate and covers that part.
  const posts = [
    [120, 30, 214],
    [560, 30, 214],
    [222, 34, 190],
    [454, 34, 190],
  ].map(
    ([x, w, top]) =>
      rect(x, top, w, Y - top, wood) +
      rect(x, top, 5, Y - top, edge, 'opacity=".6"') +
      rect(x - 6, Y - 20, w + 12, 30, stone[0]),
  );
  const beams = [
    [104, 236, 152, 16],
    [454, 236, 152, 16],
    [212, 196, 286, 18],
    [212, 234, 286, 12],
  ].map(([x, y, w, h]) => rect(x, y, w, h, wood));
  // The middle roof comes last because it overlaps the inner ends of both side roofs.
  return (
    posts.join('') +
    beams.join('') +
    rect(222, 214, 266, 20, panel) +
    roof(170, 222, 190, 34, colours) +
    roof(540, 222, 190, 34, colours) +
    roof(X, 180, 344, 54, colours)
  );
}

/**
 * The origin is the middle of the foot. Whether the lamp looks lit depends only on the palette;
 * its glow is added by the scene.
 */
const stoneLamp = (x: number, y: number, { lamp: [stone, glass, top] }: Look) =>
  at(
    x,
    y,
    path('M-30,0V-10H-20L-11,-20V-52L-22,-60H22L11,-52V-20L20,-10H30V0Z', stone) +
      rect(-18, -92, 36, 32, glass) +
      line('M-18,-60V-92M18,-60V-92M0,-60V-92M-18,-76H18', stone, 4) +
      path('M-38,-90Q-18,-96 -8,-114H8Q18,-96 38,-90V-86H-38ZM-6,-114h12l-6,-14z', top),
  );
const crackers = (x: number, y: number, { cracker: [paper, end, cord] }: Look) => {
  // Nine pairs hang 17 apart, from y + 8 to y + 144, so the cord of 159 reaches just past the
  // last. The turn of 58 degrees, mirrored by side, points each cracker outwards and down.
  const pairs = Array.from({ length: 9 }, (_, i) =>
    [-1, 1].map(side =>
      group(
        `translate(${x + side * 3},${y + 8 + i * 17}) rotate(${side * -58})`,
        path('M-4.5,0H4.5V21H-4.5Z', paper, `stroke="${CONTOUR}" stroke-width="2.4"`) + rect(-4.5, 0, 9, 4, end),
      ),
    ),
  );
  return line(`M${x},${y}v159`, cord, 3) + pairs.flat().join('');
};

function star(outer: number, inner: number, colour: string): string {
  const points = Array.from({ length: 18 }, (_, i) => {
    // Odd points are the inner corners, even ones the nine spikes. Every spike whose index divides
    // by 4 is cut to 0.78, so star(46, 20) mixes lengths of 46 and about 36 and looks less
    // regular.
    const r = i % 2 ? inner : outer * (i % 4 ? 1 : 0.78);
    return `${(Math.cos((i / 9) * Math.PI) * r).toFixed(1)},${(Math.sin((i / 9) * Math.PI) * r).toFixed(1)}`;
  });
  return path(`M${points.join('L')}Z`, colour);
}
const burst = ([x, y, size, turn]: number[]) =>
  circle(x, y, 90 * size, use('lamp'), 'opacity=".9"') +
  group(
    `translate(${x},${y}) rotate(${turn}) scale(${size})`,
    star(46, 20, '#e0562a') + star(34, 15, '#ffb43c') + star(20, 10, '#fff6d0'),
  );
/**
 * Each entry is x, y, size and turn in degrees, in the order that burst unpacks them.
 */
const BURSTS = [
  [200, 424, 0.95, 8],
  [516, 410, 1.05, 22],
  [150, 470, 0.6, 30],
  [576, 462, 0.66, 3],
  [196, 340, 0.46, 10],
  [512, 322, 0.42, 40],
];

/** A gate in the hills, where the beast waits in the dark. With lamps and noise it hides under its paws. */
export const shrine =
  (isLit: boolean) =>
  (w: number, h: number): string => {
    const colours = look[isLit ? 'lit' : 'dark'] as Look;
    // Hills, trees and confetti draw from this one sequence in that order. The confetti is made in
    // the dark state too, though not shown; as the last user it does not affect the others.
    const r = random(6);
    const hills = [
      [300, 150],
      [340, 110],
    ].map(([base, high], i) => {
      const tops = Array.from({ length: 18 }, (_, k) => {
        const fromMiddle = Math.abs(k * 44 - X) / X;
        // Hills stay low behind the gate and grow towards the sides. With high = 150 a top can
        // rise at most about 30 at X, but up to 150 at x = 0.
        return `L${k * 44},${(base - high * (0.2 + r() * 0.8) * (fromMiddle * 0.8 + 0.2)).toFixed(0)}`;
      });
      return path(`M0,${base}${tops.join('')}V${Y}H0Z`, colours.hills[i]);
    });
    const trees = Array.from({ length: 22 }, (_, i) => {
      // Eleven trees start at the left edge and eleven at the right, both moving inwards by 17,
      // which leaves the middle open.
      const x = i < 11 ? i * 17 - 20 : w - (i - 11) * 17 + 20;
      // Trees lose 9 in height per place towards the middle, 81 at most, so even the smallest
      // keeps about 39.
      const high = 120 + r() * 110 - Math.min(i % 11, 9) * 9;
      // Four tiers overlap and widen by 8 on each side. The last one ends exactly at Y, since 3 *
      // 0.22 equals 0.66.
      const skirts = [0, 1, 2, 3].map(
        k =>
          `M${x},${Y - high + k * high * 0.2}L${x + 14 + k * 8},${Y - high * 0.66 + k * high * 0.22}H${x - 14 - k * 8}Z`,
      );
      return path(skirts.join(''), colours.trees);
    });
    // Gaps between the steps grow towards the viewer: the offsets from Y are 0, 21, 56, 105, 168
    // and 245. Each step is 15 wider on both sides and so stays centred on X.
    const steps = [0, 1, 2, 3, 4, 5].map(i =>
      rect(150 - i * 15, Y + i * i * 7 + i * 14, 410 + i * 30, 3 + i, '#000000', 'opacity=".3"'),
    );
    const confetti = Array.from({ length: 46 }, () => {
      const [x, y] = [120 + r() * 470, 300 + r() * 240];
      const colour = ['#d8402a', '#ffb43c', '#f3ead2'][Math.floor(r() * 3)];
      // Turning around the piece's own corner keeps it in place; a plain rotate would swing it
      // around the origin of the picture.
      return rect(x, y, 7, 5, colour, `transform="rotate(${(r() * 90).toFixed(0)} ${x} ${y})"`);
    });
    const noise = BURSTS.map(burst).join('') + confetti.join('');
    // The glow is placed before the stone, so the lamp stands in front of its own light.
    const lamps = [62, 648].map(
      x => (isLit ? circle(x, 400, 120, use('lamp'), 'opacity=".95"') : '') + stoneLamp(x, 486, colours),
    );
    const paperLamps = isLit ? [120, 172, 224, 490, 542, 594].map(x => lantern(x, 290, 0.7)).join('') : '';
    const foot: Stop[] = [
      [0, '#0d0b09', 0],
      [0.34, '#0d0b09', 0.8],
      [1, '#0d0b09', 0.95],
    ];
    // The ground must follow the gate to trim its feet, and the beast must follow the wide glow so
    // that it is not washed out. Bursts go over the beast, and the shade from 476 down covers the
    // lower steps last.
    return [
      `<defs>${down('night', colours.sky)}${down('foot', foot)}</defs>`,
      rect(0, 0, w, h, use('night')),
      circle(560, 98, 170, use('lamp'), `opacity="${isLit ? 0.5 : 0.2}"`),
      circle(560, 98, 58, colours.moon),
      circle(540, 86, 9, '#000000', 'opacity=".06"'),
      circle(576, 112, 13, '#000000', 'opacity=".06"'),
      ...hills,
      haze(w, 300, 150, isLit ? 0.5 : 0.22, colours.haze),
      ...trees,
      gate(colours),
      rect(0, Y, w, h - Y, colours.stone[1]),
      path(`M150,${Y}H560L640,${h}H70Z`, colours.stone[0]),
      ...steps,
      ...lamps,
      paperLamps,
      crackers(200, 254, colours),
      crackers(512, 254, colours),
      ellipse(X, 400, 330, 200, use('lamp'), `opacity="${isLit ? 0.5 : 0.08}"`),
      group(`translate(${X},${Y + 44}) scale(${isLit ? 0.8 : 0.92})`, nian(isLit)),
      isLit ? noise : '',
      rect(0, 0, w, 22, use('shadeDown')),
      rect(0, 476, w, h - 476, use('foot')),
    ].join('');
  };
