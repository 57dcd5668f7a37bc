/*
 * Builds five fixed pictures as SVG strings and files them by number in `skins`. The strings are
 * put together once, when the module loads, so a lookup hands out ready markup and nothing here
 * depends on a level. Small helpers return markup for a repeated shape at a given place, and a
 * skin joins these pieces in painting order, where later pieces cover earlier ones. Moving an
 * entry in a `drawing` array therefore changes what is hidden. A number without an entry gives
 * `undefined` at run time, although the `Record` type promises a `Skin`.
 */
import type { Point } from '../draw/svg';
import { at, group, path } from '../draw/svg';
import { bit, box, cord, dark, flames, glow, ink, light, oval, part, shadow } from './shapes';

/** Another look for a piece of furniture, whatever its level. It stands on the same foot line as the piece. */
interface Skin {
  size: [width: number, height: number];
  /**
   * In the five skins this is half the width, and 18 to 24 units above the bottom edge. It lies
   * within 4 units of the height of the drawn ground shadow, so feet, shadow and pivot have to
   * move together.
   */
  pivot: Point;
  drawing: string;
}

/**
 * The outline is drawn around its own origin. Because the translation stands before the rotation,
 * the pillow turns about (x, y) and not about the corner of the picture. That point is not the
 * middle: the shape reaches about 26 units above it and 8 below. A positive `turn` leans
 * clockwise, since y grows downwards in SVG.
 */
const pillow = (x: number, y: number, turn = 0) =>
  group(
    `translate(${x},${y}) rotate(${turn})`,
    part(
      'M-36,-8Q-40,-22 -22,-24L22,-26Q38,-26 36,-8Q34,8 10,8H-16Q-32,10 -36,-8Z',
      '#e8dfc8',
      dark('M-38,0Q0,8 38,-6V12H-38Z', 0.14) + ink('M-28,-16q6,4 12,2M24,-18q-4,6 -10,6', 0.25),
    ),
  );

/**
 * `x` is the middle of the post. The foot reaches 26 units to either side, so `post(27)` covers 1
 * to 53 and `post(273)` covers 247 to 299, which just fits the hammock's width of 300. The foot
 * begins at y 152 and hides the last 10 units of the beam, which ends at 162.
 */
const post = (x: number) =>
  part(box(x - 9, 36, 18, 126), '#7d5633', ink(`M${x - 2},30V156M${x + 4},60V120`, 0.3)) +
  part(`M${x - 26},152H${x + 26}V168H${x - 26}Z`, '#6a4729', dark(`M${x - 26},162H${x + 26}V170H${x - 26}Z`));

/**
 * The cloth comes in two layers: the back first, then pillow and blanket, then the front, which
 * hides their lower parts so that they seem to lie inside. The stripes narrow towards the bottom
 * and draw together at 0.72 of their distance from the middle: the one at x 62 ends around 150 -
 * 88 * 0.72 = 86.64, the one at 150 stays upright. The posts follow the cloth, and the ropes
 * follow the posts, so that the knots show on top.
 */
const hammock: Skin = {
  size: [300, 190],
  pivot: [150, 166],
  drawing: [
    shadow(150, 170, 142, 14),
    part('M36,50Q150,104 264,50Q150,156 36,50Z', '#2f5450'),
    pillow(92, 86, 18),
    part(
      'M138,92Q186,74 232,66L246,82L226,110H142Z',
      '#9c4a2f',
      ink('M160,86L166,108M186,78L192,108M212,71L220,104', 0.3),
    ),
    part(
      'M36,50Q96,112 150,112T264,50Q232,150 150,152Q68,150 36,50Z',
      '#4f7a74',
      [62, 106, 150, 194, 238]
        .map(x =>
          path(
            `M${x - 9},40L${x + 9},40L${150 + (x - 150) * 0.72 + 7},160H${150 + (x - 150) * 0.72 - 7}Z`,
            '#c9d6b8',
            'opacity=".85"',
          ),
        )
        .join('') + dark('M50,112Q150,164 250,112V160H50Z', 0.22),
    ),
    post(27),
    post(273),
    cord('M20,44H34L46,58M280,44H266L254,58', '#cdb688', 4),
    glow(27, 20, 28, 0.7),
    bit('M16,30H38V36H16ZM18,8H36V14H18Z', '#4d5a55'),
    bit('M19,14H35V30H19Z', '#ffdf8e'),
  ].join(''),
};

/**
 * `x` is the left edge and the arm is 40 wide, so 10 and 250 are mirror places about the sofa's
 * middle at 150.
 */
const arm = (x: number) =>
  part(
    `M${x},84Q${x},66 ${x + 20},66Q${x + 40},66 ${x + 40},84V158H${x}Z`,
    '#8c4a38',
    dark(`M${x},124H${x + 40}V160H${x}Z`, 0.2) + ink(`${oval(x + 20, 86, 11)}`, 0.4),
  );

/**
 * The arms come after seat and pillow to cover their outer ends, and the blanket comes last
 * because it hangs over the right arm.
 */
const sofa: Skin = {
  size: [300, 190],
  pivot: [150, 166],
  drawing: [
    shadow(150, 168, 146, 15),
    bit('M30,154h16v14h-16zM254,154h16v14h-16z', '#4d3522'),
    part(
      'M32,46Q32,24 58,24H142Q150,24 150,30Q150,24 158,24H242Q268,24 268,46V116H32Z',
      '#9a5440',
      ink('M150,28V112', 0.5) + ink('M92,58q4,4 8,0M200,58q4,4 8,0', 0.5, 3) + dark('M32,96H268V118H32Z', 0.25),
    ),
    bit('M176,66L214,60L219,88L182,94Z', '#c2964a', ink('M181,70L211,65M186,90L215,85', 0.5)),
    part('M44,124V112Q44,100 60,100H148V130H44Z', '#b4674f', dark('M44,120H150V132H44Z', 0.2)),
    part('M152,130V100H240Q256,100 256,112V130Z', '#b4674f', dark('M150,120H258V132H150Z', 0.2)),
    part('M36,128H264V158H36Z', '#7d3f30', ink('M36,148H264', 0.3)),
    pillow(84, 96, -8),
    arm(10),
    arm(250),
    part(
      'M204,104L250,98L252,76Q254,64 270,64Q288,64 291,78V126Q281,134 270,128Q260,124 250,132L208,126Z',
      '#4f6f6c',
      path(
        'M216,98H226V134H216ZM238,96H248V134H238ZM262,60H272V134H262ZM200,112L292,104V112L200,120ZM252,84L292,80V88L252,92Z',
        '#c9d6b8',
        'opacity=".7"',
      ),
    ),
  ].join(''),
};
/**
 * `drawing` uses the sticker's own coordinates, with the origin in its middle and a ground from
 * -13 to 13 across and -10 to 10 down. It turns with the sticker.
 */
const sticker = (x: number, y: number, turn: number, colour: string, drawing: string) =>
  group(`translate(${x},${y}) rotate(${turn})`, bit('M-13,-10H13V10H-13Z', colour, drawing));

/**
 * The handle is drawn before the lid, which hides its ends: they reach y 30 and the lid starts at
 * 26. The body then covers the lid from y 44 down, so no gap can show between the two.
 */
const suitcase: Skin = {
  size: [150, 140],
  pivot: [75, 120],
  drawing: [
    shadow(75, 118, 68, 9),
    cord('M54,30V18Q54,10 62,10H88Q96,10 96,18V30', '#5a3822', 6),
    part('M10,44L22,26H128L140,44V60H10Z', '#a8653f', light('M22,26H128L130,30H20Z')),
    part(
      'M8,44H142V108Q142,116 134,116H16Q8,116 8,108Z',
      '#8c4f30',
      dark('M8,98H142V118H8Z', 0.22) + ink('M8,68H142', 0.5, 3) + path('M8,64H142V67H8Z', '#d9b867', 'opacity=".5"'),
    ),
    bit(
      'M8,44H24V58L18,60H8ZM142,44H126V58L132,60H142ZM8,100H24V116H14Q8,116 8,110ZM142,100H126V116H136Q142,116 142,110Z',
      '#c9a04f',
    ),
    bit('M40,60H54V80H40ZM96,60H110V80H96Z', '#e0b75c', ink('M40,68H54M96,68H110', 0.6)),
    sticker(75, 92, -7, '#4f7a74', path('M-9,7L-2,-5L3,2L6,-2L11,7Z', '#e6dcc0')),
    sticker(116, 90, 9, '#e6dcc0', path('M0,-7L2,-2H7L3,1L5,7L0,3L-5,7L-3,1L-7,-2H-2Z', '#c98a2b')),
    sticker(34, 94, 5, '#c2964a', path('M-9,3Q0,-9 9,3L6,6H-6Z', '#463c30')),
  ].join(''),
};

/**
 * The plant on top reaches up to y -12, above the picture's edge. Moving everything down by 14
 * brings it to 2, and brings the feet from 144 to 158, the height of the pivot.
 */
const safe: Skin = {
  size: [150, 176],
  pivot: [75, 158],
  drawing: at(
    0,
    14,
    [
      shadow(75, 142, 68, 9),
      bit('M20,132h20v12h-20zM110,132h20v12h-20z', '#2f3835'),
      part('M10,40L22,24H128L140,40V50H10Z', '#77877f', light('M22,24H128L130,28H20Z')),
      part('M10,40H140V134H10Z', '#56676a', dark('M10,118H140V136H10Z', 0.25)),
      part(
        'M24,52H126V122H24Z',
        '#6f8486',
        path('M98,52q6,22 2,40q-8,-12 -2,-40z', '#a4673a', 'opacity=".55"') + light('M24,52H126V56H24Z'),
      ),
      bit('M18,60h10v14h-10zM18,100h10v14h-10z', '#3a4542'),
      cord('M66,87L100,87M83,70V104M71,75L95,99M95,75L71,99', '#c9a04f', 4),
      bit(oval(83, 87, 9), '#e0b75c'),
      bit(oval(50, 76, 9), '#e6dcc0', ink('M50,76V69M44,76h3M53,76h3', 0.8)),
      // A plant has found its place on top.
      bit('M44,10H68L64,30H48Z', '#a2402a', dark('M44,22H68V32H44Z')),
      part('M56,10Q38,8 36,-4Q52,-6 56,8Q56,-10 70,-12Q74,0 58,10Z', '#6f9145'),
    ].join(''),
  ),
};

/**
 * The front wall is painted after the flames, so the fire seems to burn inside. Its upper edge
 * sags from y 98 to 111 in the middle, exactly where the oval of the opening ends (98 + 13);
 * change one and the other has to follow. The glowing holes come after the wall, and the skewers
 * come last because they lean over the rim.
 */
const barrel: Skin = {
  size: [200, 236],
  pivot: [100, 212],
  drawing: [
    shadow(100, 210, 66, 12),
    glow(100, 84, 98, 0.8),
    part(`${oval(100, 98, 50, 13)}`, '#2b1a12'),
    flames(100, 104, 1.15),
    part(
      'M50,98Q100,124 150,98V202Q100,226 50,202Z',
      '#8a5136',
      dark('M50,170Q100,194 150,170V226H50Z', 0.25) +
        path('M118,106q14,30 6,60q-14,-20 -6,-60zM62,140q10,20 4,44q-10,-14 -4,-44z', '#5e3524', 'opacity=".7"') +
        ink('M50,134Q100,158 150,134M50,168Q100,192 150,168', 0.6, 4) +
        light('M50,138Q100,162 150,138V141Q100,165 50,141Z', 0.3),
    ),
    ...[
      [72, 126],
      [100, 132],
      [128, 126],
      [86, 184],
      [114, 184],
    ].map(([x, y]) => glow(x, y, 16, 0.9) + bit(oval(x, y, 6, 7), '#ffc14d')),
    // Supper.
    cord('M164,206L122,70M36,206L76,76', '#b9b49c', 3),
    bit(`${oval(120, 66, 11, 8)}`, '#b4673a') + bit(`${oval(77, 72, 10, 8)}`, '#c98a4b'),
  ].join(''),
};

/** Skins by their rows in FurnSkin. */
export const skins: Record<number, Skin> = {
  1001: sofa,
  1002: hammock,
  2001: suitcase,
  2002: safe,
  5001: barrel,
};
