/*
 * Draws what stands in the clearings and the round signs that tell what can be done there. Each
 * entry of nodes gives a bare drawing: light on the soil first, then the thing, often with small
 * lights or grass after it. nodePicture adds the shared definitions, lays fog over the feet and
 * fades the edges with two nested masks. nodeSign is separate, so a caller can place the sign over
 * a picture without having it fade.
 */
import { icon } from '../draw/icons';
import { between, circle, ellipse, group, line, path, rect, type Stop, use } from '../draw/svg';
import { monsters } from '../monsters/monsters';
import { car } from '../places/ruins';
import {
  air,
  cold,
  FOG,
  GREEN_CAP,
  groundFog,
  INK,
  inked,
  lantern,
  mushroom,
  PALE_CAP,
  pen,
  spores,
  tufts,
} from './air';
import { girl, trader } from './people';
import { stagBust } from './stag';

// Things in the clearings of the mist, 200 x 200: feet near y 150, the name lies over the lowest 34 pixels.

const GLOWS = { pale: '#b4cdc6', spore: '#c2e08c', lamp: '#e3a546' };
/** Light on the ground lies in flat tiers like the fog: smooth it would be half of what players have to load. */
const soil = (glow: keyof typeof GLOWS = 'pale', strength = 0.5) =>
  [1, 0.84, 0.66].map(size => ellipse(100, 132, 98 * size, 56 * size, '#4d6055', 'fill-opacity=".36"')).join('') +
  [1, 0.84, 0.68, 0.5, 0.3]
    .map(size => ellipse(100, 108, 94 * size, 88 * size, GLOWS[glow], `fill-opacity="${strength * 0.16}"`))
    .join('');

/** Somebody who comes out of the fog, seen to the hips. `x`, `y` are the place of the face. */
const comer = (who: string, x: number, y: number, scale: number) =>
  soil('pale', 0.7) + cold(group(`translate(${x},${y}) scale(${scale}) translate(-238,-142)`, who));
/** A whole figure with its feet at x, y. */
const whole = (who: string, x: number, y: number, scale: number) =>
  soil('pale', 0.7) + cold(group(`translate(${x},${y}) scale(${scale}) translate(-238,-654)`, who));

/** A boot's print: sole and heel. */
const print = (x: number, y: number, size: number, turn: number) =>
  path(
    'M-8,-6Q-12,-28 0,-31Q12,-28 8,-6Q0,-3 -8,-6ZM-7,1Q0,4 7,1Q9,14 0,15Q-9,14 -7,1Z',
    '#14232a',
    `stroke="#a9c2bd" stroke-opacity=".45" stroke-width="1.6" transform="translate(${x},${y}) rotate(${turn}) scale(${size},${size * 0.8})"`,
  );

/**
 * Functions, not strings, so that a drawing is built when it is asked for. They rely on gradients
 * and the filter from air, which nodePicture supplies; whoever calls an entry directly has to put
 * air on the page.
 */
export const nodes = {
  // At strength 1 each of the five glow tiers in soil is 0.16 opaque, and where all overlap they
  // add up to about 0.58. The wide lamp circle comes before the post, so that the wood stays dark
  // against it.
  lantern: () =>
    soil('lamp', 1) +
    circle(84, 84, 100, use('lamp'), 'fill-opacity=".75"') +
    tufts([
      [26, 156, 1],
      [178, 152, 0.8],
    ]) +
    inked('M126,156L132,20L140,20L136,156Z', '#7d6044') +
    inked('M80,22Q110,8 158,18L158,25Q112,18 82,29Z', '#7d6044') +
    lantern(84, 74, 1.62) +
    inked('M132,158Q126,118 150,112Q176,114 174,158Z', '#7d8c60') +
    inked('M126,111Q126,97 153,97Q180,99 180,112Q154,122 126,111Z', '#c2613e') +
    path('M139,130H167V149H139Z', '#566446') +
    pen('M153,130V139', '#e8c06a', 5),
  // Prints get smaller, straighter and higher from 150 up to 58, which reads as steps leading
  // away. Their x swings from side to side for left and right feet.
  path: () =>
    soil('pale', 0.6) +
    print(62, 150, 1.45, 16) +
    print(112, 134, 1.25, 12) +
    print(82, 104, 1.05, 10) +
    print(120, 90, 0.9, 6) +
    print(100, 68, 0.72, 4) +
    print(126, 58, 0.6, 0) +
    tufts([
      [34, 150, 1],
      [168, 140, 0.9],
      [56, 96, 0.7],
    ]) +
    spores([[150, 34, 2]]),
  // The filter wraps the tent but not the grass, which keeps its own colours. The dark opening is
  // painted before the flap that partly covers it.
  tent: () =>
    soil('pale', 0.45) +
    cold(
      inked('M26,150L84,58L160,150Z', '#a8916a') +
        inked('M84,58L106,44L184,146L160,150Z', '#7f7257') +
        inked('M84,60L72,150H116Z', '#1b1f1c') +
        inked('M84,60L96,104L116,150H104Z', '#c9b084') +
        pen('M84,58V44M40,132L24,158M184,146L192,158', INK, 4) +
        path('M128,84l14,6l-4,14l-12,-6z', '#25322f') +
        pen('M34,146L84,66', '#efe0b4', 3),
    ) +
    tufts([
      [60, 158, 1],
      [150, 162, 0.9],
      [24, 150, 0.7],
    ]),
  // Dial and needle come after the cold group, so they keep their warm colours and seem lit. One
  // spore sits on 156,14, the very tip of the aerial; move both together.
  radio: () =>
    soil('pale', 0.45) +
    cold(
      pen('M128,82L156,14', INK, 7) +
        pen('M128,82L156,14', '#9fb0ac', 3) +
        inked('M40,116H164V156H40Z', '#7d5f3c') +
        pen('M44,134H160M80,118V154M124,118V154', '#3f2f20', 3) +
        inked('M50,66H150V116H50Z', '#56694e') +
        path('M54,70H146V76H54Z', '#8fa27c') +
        circle(76, 94, 15, '#1d2420', `stroke="${INK}" stroke-width="3"`) +
        pen('M67,90H85M65,95H87M68,100H84', '#7f9182', 2.4),
    ) +
    inked('M102,84H140V98H102Z', '#e9d58c', 3) +
    pen('M122,97L130,87', '#b8362a', 2.6) +
    spores([
      [110, 107, 2.6],
      [156, 14, 3],
    ]) +
    tufts([
      [30, 158, 1],
      [174, 158, 0.9],
    ]),
  // Spore and beam are placed by hand at the car's right end, outside the filter; a change to the
  // car's place or scale means moving them too.
  car: () =>
    soil('pale', 0.45) +
    cold(car(6, 152, 0.94, '#5f7a78', { lit: '#c9dccf', glass: '#1d2a2c' })) +
    spores([[188, 118, 3]]) +
    path('M186,116L206,108V140Z', '#ffe6a0', 'opacity=".35"') +
    tufts([
      [44, 160, 1],
      [120, 164, 0.9],
    ]),
  // Uses soil's defaults, pale at 0.5, so each glow tier is just 0.08 opaque.
  grave: () =>
    soil() +
    cold(
      inked('M54,150Q60,132 100,130Q142,132 148,150Z', '#5a4a3a') +
        inked('M94,44H106V140H94Z', '#8a6f4c') +
        inked('M66,68H134V80H66Z', '#9a7d56') +
        pen('M92,70l16,10M108,70l-16,10', '#d8c79c', 4) +
        inked('M78,46Q78,22 100,22Q122,22 124,46L130,50H74Z', '#5f6e56') +
        line('M84,40Q86,28 98,27', '#a9ba98', 4),
    ) +
    tufts([
      [44, 156, 1],
      [156, 154, 1],
      [128, 162, 0.7],
    ]) +
    spores([
      [146, 60, 2],
      [60, 104, 1.8],
    ]),
  // Not cooled, since it glows by itself. Stems end at y + r * stem: the two big mushrooms reach
  // 62 + 27 and 70 + 19, both 89, which is on the cut face around y 92. They have to follow that
  // face or it would hide their feet.
  stump: () =>
    soil('spore', 0.85) +
    inked('M46,154Q58,126 62,92H142Q144,126 160,154Q132,162 100,160T46,154Z', '#4f4c3c') +
    pen('M76,104Q74,130 66,148M104,104V152M128,106Q130,132 140,148', '#2c2b24', 4) +
    inked('M62,92A40,13 0 0 1 142,92A40,13 0 0 1 62,92Z', '#b9a878') +
    pen('M78,92A24,7 0 0 1 126,92M90,93A12,3 0 0 1 114,93', '#7d6c48', 2.6) +
    mushroom([84, 62], 27, GREEN_CAP, { tilt: -6 }) +
    mushroom([122, 70], 19, PALE_CAP, { tilt: 8 }) +
    mushroom([56, 124], 15, PALE_CAP, { tilt: -14, stem: 0.8 }) +
    mushroom([150, 128], 13, GREEN_CAP, { tilt: 10, stem: 0.8 }) +
    spores([
      [60, 40, 2.4],
      [138, 36, 2],
      [104, 20, 2.6],
      [158, 84, 2],
      [40, 84, 1.8],
    ]),
  // The pack is cooled and the spores are not, so they stand out against it.
  pack: () =>
    soil('spore') +
    cold(
      inked('M62,152Q52,96 70,76Q100,62 132,76Q150,96 140,152Q100,160 62,152Z', '#8f5f3c') +
        inked('M60,104Q58,70 100,64Q144,70 142,104Q100,120 60,104Z', '#a9764a') +
        inked('M94,104H108V128H94Z', '#d8b25c') +
        inked('M56,72Q56,54 100,50Q146,54 146,72Q100,84 56,72Z', '#6f8a86') +
        pen('M78,54V78M124,54V78', '#33281d', 6) +
        inked('M70,122H90V146H70ZM114,122H134V146H114Z', '#7a5032'),
    ) +
    spores([
      [54, 46, 2.6],
      [150, 52, 2.2],
      [100, 30, 2.8],
      [164, 104, 2],
    ]) +
    tufts([
      [40, 158, 1],
      [160, 158, 1],
    ]),
  // Shift, scale, shift back: the point 230,110 of the figure lands on 88,66. Like the girl, the
  // trader stands in lamplight and skips the cold filter.
  trader: () =>
    soil('lamp', 1) + group('translate(88,66) scale(.7) translate(-230,-110)', trader()) + lantern(158, 104),
  girl: () => soil('lamp', 1) + group('translate(80,62) scale(.56) translate(-238,-110)', girl()),
  // comer pins the face, at 238,142 in the figure's box, to the given place. At scale 0.5 a foot
  // at 654 would land at 66 + 256 = 322, far below the picture, where the mask cuts it off.
  walker: () => comer(monsters.walker(), 74, 66, 0.5),
  // whole pins the feet, 238,654 in the figure's box, so here x and y say where the figure stands.
  runner: () => whole(monsters.runner(), 92, 176, 0.29),
  hound: () => whole(monsters.hound(), 94, 156, 0.37),
  brute: () => comer(monsters.brute(), 92, 72, 0.5),
  crow: () => whole(monsters.crow(), 96, 178, 0.35),
  // The shift of 7 makes up for the smaller scale: x 100 stays in the middle, 7 + 93 = 100.
  stag: () =>
    soil('spore', 0.7) +
    group('translate(7,14) scale(.93)', stagBust()) +
    spores([
      [30, 60, 2.2],
      [174, 74, 2.4],
      [20, 104, 1.8],
      [182, 30, 2],
    ]),
};
/**
 * Follows the keys above, so a new drawing becomes a valid name without a second list.
 */
export type Node = keyof typeof nodes;

/**
 * Laid over the drawing but under the masks. It reaches up to y 128, so it covers feet and lower
 * edges and fades out with them.
 */
const veil =
  groundFog(100, 172, 112, 44) +
  path(
    'M14,168q4,-14 24,-12q14,-14 34,-4q24,-14 44,0q22,-10 36,4q26,-4 34,12q-20,16 -86,17t-86,-17z',
    FOG[4],
    'opacity=".16"',
  );

/** A picture of 200 x 200 that fades away towards its edges. */
function fading(id: string, way: number[], stops: Stop[], body: string): string {
  // Gradient and mask are found by id, and these repeat when several pictures share a page. That
  // works as long as one id keeps the same `way` and stops; other values need another id. The mask
  // also cuts off what lies outside 200 x 200.
  return (
    between(`${id}Fade`, way, stops) +
    `<mask id="${id}" maskUnits="userSpaceOnUse" x="0" y="0" width="200" height="200">${rect(0, 0, 200, 200, use(`${id}Fade`))}</mask>` +
    `<g mask="${use(id)}">${body}</g>`
  );
}
/**
 * Brightness in a mask is visibility. Nested masks multiply, so corners fade twice. Across 200
 * units, the sides fade over the outer 14, and the bottom from y 160 to 194, which clears room for
 * the name.
 */
const [SEEN, GONE] = ['#ffffff', '#000000'];

/** A node without its sign and name. */
export const nodePicture = (name: Node): string =>
  air +
  fading(
    'sides',
    [0, 0, 200, 0],
    [
      [0, GONE],
      [0.07, SEEN],
      [0.93, SEEN],
      [1, GONE],
    ],
    fading(
      'ends',
      [0, 0, 0, 200],
      [
        [0, GONE],
        [0.03, SEEN],
        [0.8, SEEN],
        [0.97, GONE],
      ],
      nodes[name]() + veil,
    ),
  );

/** The kinds of nodes, by what players do there: outline, ring, face. */
const kinds: Record<string, [sign: string, edge: string, face: string]> = {
  empty: ['footsteps', '#7f9492', '#1d2b2e'],
  update: ['magnifying-glass', '#d9c594', '#3a3020'],
  battle: ['crossed-swords', '#e0603a', '#4a150f'],
  buff: ['polar-star', '#a9cf6a', '#26381c'],
  shop: ['price-tag', '#f2a900', '#4a3208'],
  boss: ['horned-skull', '#ff5a3a', '#8f1f14'],
};
/**
 * In the order of the table above, as string keys keep the order in which they were written.
 */
export const nodeKinds = Object.keys(kinds);

/** The sign of a kind, in a field of 48 x 48. */
export function nodeSign(kind: string): string {
  // A kind that is not in the table throws here.
  const [name, edge, face] = kinds[kind];
  // Shrinking discs leave rings: 2.5 of ink, then 3.5 in the colour of the kind. The icon runs
  // from 9 to 39 and so is centred on 24.
  return (
    circle(24, 24, 24, INK) +
    circle(24, 24, 21.5, edge) +
    circle(24, 24, 18, face) +
    icon(9, 9, 30, name, 'bone', { contour: 0 })
  );
}
