/*
 * Holds a growing and a ripe drawing for each crop, as finished SVG strings built once on loading.
 * Leaf positions live in shared lists, and crops vary them by taking the first few, moving them or
 * adding more, then by colour. Within a drawing the stems come first, then the leaves, then fruit
 * or flowers, so the harvest stays visible. Changing a shared list therefore changes several crops
 * at once.
 */
import { group, type Point, path } from '../draw/svg';
import { bit, cord, ink, leaf, oval } from './shapes';

/**
 * The angle is in degrees and turns clockwise, as SVG does: 0 points right, 270 straight up.
 * Negative values lean up to the right, values between 180 and 270 up to the left.
 */
type Leaf = [x: number, y: number, angle: number, length: number];
/**
 * Shades alternate by place in the list, so taking out an entry flips the shade of those after it.
 */
const leaves = (list: Leaf[], colours: [string, string]) =>
  list.map(([x, y, angle, length], i) => leaf(x, y, angle, length, colours[i % 2])).join('');
const stem = (d: string, colour: string) => cord(d, colour, 3);
/**
 * The highlight has a fixed size whatever the radius. On the smallest balls, with radius 4.5, it
 * reaches about 5 from the middle, and the outline cuts off the rest.
 */
const balls = (list: [x: number, y: number, r: number][], colour: string) =>
  list.map(([x, y, r]) => bit(oval(x, y, r), colour, path(oval(x - 2, y - 2.5, 1.8), '#ffe9c0'))).join('');

const GREENS: [string, string] = ['#6f9145', '#8aad52'];
/**
 * Listed from the ground up, left and right in turn, so a `slice` from the start leaves out the
 * top and gives a lower plant.
 */
const YOUNG: Leaf[] = [
  [-1, -14, 200, 24],
  [0, -18, -18, 24],
  [-1, -32, 212, 25],
  [1, -36, -30, 24],
  [2, -48, 232, 20],
  [2, -50, -62, 22],
];
/**
 * The last leaf stands almost upright as the crown. Potatoes leave it out and move the others down
 * by 8, from y -66 to -58 for the highest, because their stem ends at y -54.
 */
const GROWN: Leaf[] = [
  [-2, -22, 196, 30],
  [-1, -26, -14, 30],
  [-2, -44, 206, 30],
  [0, -48, -26, 30],
  [1, -62, 222, 26],
  [3, -66, -44, 27],
  [3, -72, 262, 22],
];
/**
 * Young maize uses these four as they are, and ripe maize adds two higher ones. Young carrots take
 * the first pair.
 */
const BLADES: Leaf[] = [
  [0, -6, 220, 34],
  [0, -8, -42, 34],
  [0, -24, 232, 34],
  [0, -28, -54, 34],
];

/** The leaves of a plant that creeps over the ground. */
const VINE: Leaf[] = [
  [-14, -8, 232, 26],
  [14, -10, -52, 26],
  [0, -2, 270, 30],
  [-26, -18, 250, 28],
  [28, -20, -70, 28],
];

/**
 * Here x is where the tip ends up; the foot starts at a third of it, so the stalks spread from a
 * narrow base.
 */
type Stalk = [x: number, height: number];
/**
 * The first three are spread left, middle and right, since the young plant takes just those, at
 * half their size: -24,74 ends at -12,-37. The last two fill the gaps when ripe.
 */
const STALKS: Stalk[] = [
  [-24, 74],
  [2, 92],
  [26, 78],
  [-12, 86],
  [15, 68],
];
/** Narrow leaves on both sides of a stalk. */
const slips = (x: number, height: number, count: number) =>
  Array.from({ length: count }, (_, i) => {
    // Dividing by one more than the count keeps leaves off both foot and tip. Three leaves sit at
    // 1/4, 1/2 and 3/4 of the way, on a height of 92 at 23, 46 and 69.
    const part = (i + 1) / (count + 1);
    // 212 is 180 + 32, the mirror image of -32, so odd leaves point left and even ones right at
    // the same slope.
    return leaf(x * part, -height * part, i % 2 ? 212 : -32, 18, i % 2 ? '#6f9145' : '#8aad52');
  }).join('');

/** The foot of the stem. All plants are drawn around it, by their rows in Plant: growing and ripe. */
export const PLANT_FOOT: Point = [50, 104];
/**
 * Coordinates are relative to the foot at 0,0; nothing here moves a drawing to `PLANT_FOOT`. The
 * first string of a pair is the growing plant and the second the ripe one, so their order matters.
 */
export const plants: Record<number, [growing: string, ripe: string]> = {
  // Potatoes
  1: [
    stem('M0,2Q-3,-16 2,-30', '#6f8f45') + leaves(YOUNG.slice(0, 4), ['#6f9145', '#8aad52']),
    stem('M0,2Q-5,-30 3,-54', '#5f7f3d') +
      leaves(
        GROWN.slice(0, 6).map(([x, y, a, l]): Leaf => [x, y + 8, a, l]),
        ['#5f823f', '#7da24b'],
      ) +
      balls(
        [
          [-14, -62, 5],
          [6, -66, 6],
          [20, -56, 5],
        ],
        '#ece4f0',
      ) +
      balls(
        [
          [-22, -2, 10],
          [20, -3, 11],
          [2, 0, 8],
        ],
        '#c79a5a',
      ),
  ],
  // Maize
  2: [
    stem('M0,2V-48', '#7da24b') + leaves(BLADES, ['#7da24b', '#8fb257']),
    stem('M0,2V-84', '#6f9145') +
      leaves([...BLADES, [0, -48, 236, 32], [0, -52, -58, 32]], ['#5f823f', '#7da24b']) +
      stem('M0,-84L-8,-98M0,-84V-100M0,-84L8,-98', '#d9c38f') +
      [
        [-13, -40, -16],
        [14, -58, 16],
      ]
        .map(([x, y, a]) =>
          group(
            `translate(${x},${y}) rotate(${a})`,
            bit('M-7,12Q-10,-10 0,-18Q10,-10 7,12Z', '#f0b93c', ink('M-3,-12V10M3,-12V10M-8,-4H8M-8,3H8', 0.3, 1.4)) +
              bit('M-8,14Q-12,0 -5,-2Q0,8 0,14ZM8,14Q12,0 5,-2Q0,8 0,14Z', '#7da24b'),
          ),
        )
        .join(''),
  ],
  // Herbs
  3: [
    stem('M0,2Q-3,-26 2,-50', '#6f8f45') + leaves(YOUNG, ['#6f9145', '#8aad52']),
    stem('M0,2Q-5,-40 3,-72', '#5f7f3d') +
      leaves(GROWN, ['#5f823f', '#7da24b']) +
      balls(
        [
          [-15, -20, 6],
          [15, -30, 6.5],
          [-13, -46, 6],
          [12, -54, 5.5],
          [3, -82, 7],
        ],
        '#c9432b',
      ),
  ],
  // Hemp: many thin stalks, in flower when they are ripe
  4: [
    STALKS.slice(0, 3)
      .map(([x, h]) => stem(`M${x / 3},2Q${x / 3},${-h / 4} ${x / 2},${-h / 2}`, '#8aa860') + slips(x / 2, h / 2, 2))
      .join(''),
    STALKS.map(([x, h]) => stem(`M${x / 3},2Q${x / 3},${-h / 2} ${x},${-h}`, '#9a9a55') + slips(x, h, 3)).join('') +
      STALKS.map(([x, h]) => bit(oval(x, -h, 6.5, 6), '#7f9fd0', path(oval(x, -h, 2), '#f4e3a0'))).join(''),
  ],
  // Tomatoes, tied to a stick
  5: [
    stem('M6,2V-44', '#8f6238') + stem('M0,2Q-3,-20 3,-38', '#6f8f45') + leaves(YOUNG.slice(0, 4), GREENS),
    stem('M6,2V-92', '#8f6238') +
      stem('M0,2Q-5,-40 3,-80', '#5f7f3d') +
      leaves(GROWN, GREENS) +
      balls(
        [
          [-16, -30, 8],
          [17, -42, 8.5],
          [-14, -58, 7.5],
          [13, -70, 7],
        ],
        '#d1402a',
      ),
  ],
  // Pumpkins
  6: [
    stem('M0,2Q-12,-10 -22,-8M0,2Q12,-12 24,-10', '#6f8f45') + leaves(VINE.slice(0, 3), GREENS),
    stem('M0,2Q-16,-24 -32,-16M0,2Q16,-28 34,-20', '#5f7f3d') +
      leaves(VINE, GREENS) +
      [-20, 18].map(x => bit(oval(x, -6, 19, 14), '#d98a2b', ink(`M${x - 7},-19V7M${x + 7},-19V7`, 0.3))).join(''),
  ],
  // Carrots: they look out of the ground when they are ripe
  7: [
    leaves(BLADES.slice(0, 2), GREENS),
    [-24, 0, 24]
      .map(
        x =>
          leaf(x, -10, 250, 34, GREENS[0]) +
          leaf(x, -10, 290, 34, GREENS[1]) +
          leaf(x, -10, 270, 42, GREENS[1]) +
          bit(oval(x, -2, 8, 11), '#e07b2a', ink(`M${x - 5},-4H${x + 1}M${x},2H${x + 6}`, 0.3)),
      )
      .join(''),
  ],
  // Coffee: a dark bush whose cherries sit close to the stem
  8: [
    stem('M0,2Q-2,-20 1,-40', '#7a6238') + leaves(YOUNG.slice(0, 5), ['#3f6b3a', '#56834a']),
    stem('M0,2Q-4,-40 2,-78', '#6b5230') +
      leaves(GROWN, ['#3a6236', '#4f7c45']) +
      balls(
        [
          [-7, -22, 5],
          [6, -27, 5],
          [-6, -43, 5],
          [7, -48, 5],
          [-3, -61, 4.5],
          [8, -65, 4.5],
        ],
        '#a8342a',
      ),
  ],
};
