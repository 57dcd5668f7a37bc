/*
 * Draws a stag-like figure as strings of SVG. `stagBust` and `stag` both build on `stagHead`,
 * which lays the skull over the antlers and hides their roots. The helpers share only constants,
 * so the order in which pieces are joined or listed in `pile` decides what lies in front. In
 * `stag` the head's field of 200 is placed at 40,12 with size 2, so it spans x 40 to 440, centred
 * on the body at 240. `isAlive` matters to the skull alone.
 */
import { circle, ellipse, path, use } from '../draw/svg';
import { darker, limb, seam } from '../figures/limb';
import { along, pile, put, shadow, soft, tube } from '../monsters/shapes';
import { air, GREEN_CAP, INK, inked, mushroom, PALE_CAP, pen, RED_CAP } from './air';

/**
 * The second line mirrors the first about x = 100: a point at x moves to 200 - x, so 88,66 becomes
 * 112,66. Change both lines together or the antlers turn lopsided.
 */
const ANTLERS =
  'M88,66Q70,54 62,30Q58,16 62,2M66,40Q48,36 40,20M64,22Q54,14 52,2M80,60Q58,62 44,50' +
  'M112,66Q130,54 138,30Q142,16 138,2M134,40Q152,36 160,20M136,22Q146,14 148,2M120,60Q142,62 156,50';

/**
 * The same path is stroked three times. Ink at 15 under bone at 8 leaves an outline of 3.5 on
 * either side, and the thin pale stroke is shifted up and left as a highlight.
 */
const antlers = () =>
  pen(ANTLERS, INK, 15) +
  pen(ANTLERS, '#b9ad8e', 8) +
  pen(ANTLERS, '#e9dfbe', 2.4, 'transform="translate(-1,-1.6)"') +
  mushroom([62, 34], 12, RED_CAP, { tilt: -20, stem: 0.5 }) +
  mushroom([140, 46], 10, RED_CAP, { tilt: 24, stem: 0.5 });

const burning = (x: number, y: number) => circle(x, y, 15, use('spore')) + circle(x, y, 4.4, '#f6ee8e');

/**
 * The sockets are inked before the glow, so without `isAlive` they stay as dark holes. The points
 * 86,94 and 114,94 must stay inside them if the face is redrawn.
 */
const skull = (isAlive: boolean) =>
  inked('M72,82Q60,70 46,74Q52,90 74,94ZM128,82Q140,70 154,74Q148,90 126,94Z', '#5b6a5e') +
  inked(
    'M72,74Q84,60 100,60Q116,60 128,74Q130,92 120,108L114,142Q110,156 100,156Q90,156 86,142L80,108Q70,92 72,74Z',
    '#dcd6b8',
  ) +
  path('M100,62Q114,62 126,75Q128,92 118,108L112,142Q108,154 100,154Z', '#8d9a8c', 'opacity=".5"') +
  path('M76,86Q86,80 94,92Q92,104 84,106Q76,98 76,86ZM124,86Q114,80 106,92Q108,104 116,106Q124,98 124,86Z', INK) +
  (isAlive ? burning(86, 94) + burning(114, 94) : '') +
  path('M92,134q4,-8 7,0l-1,12q-5,-2 -6,-12zM108,134q-4,-8 -7,0l1,12q5,-2 6,-12z', INK) +
  pen('M100,66V86M94,112L98,124M107,112L103,122', '#6f6f5c', 2.4);

/** A stag's skull under antlers where mushrooms grow, in a field of 200 x 160. */
export const stagHead = (isAlive = true): string => antlers() + skull(isAlive);

/** The lord of the wood from his shoulders up, in a field of 200 x 200. */
export const stagBust = (isAlive = true): string =>
  inked('M22,200Q22,140 56,116L44,112L66,98Q100,78 134,98L156,112L144,116Q178,140 178,200Z', '#20302e', 5) +
  pen('M44,190q4,-40 26,-58l-6,30l16,-34l0,40l14,-36M156,190q-4,-40 -26,-58l6,30l-16,-34l0,40l-14,-36', '#465f52', 4) +
  stagHead(isAlive) +
  mushroom([46, 124], 15, RED_CAP, { tilt: -16, stem: 0.6 }) +
  mushroom([152, 130], 12, RED_CAP, { tilt: 14, stem: 0.6 });

const BARK = '#6d6a50';
/**
 * The third number of each point is the thickness, so a root running 16, 13, 5 tapers to its tip.
 */
const root = (points: string) => limb(tube(points), BARK, { contour: 5 });
/** Three roots for fingers. */
const hand = (x: number, y: number, turn: number) =>
  put(
    x,
    y,
    turn,
    root('-4,-2,16 24,-14,13 58,-10,5') + root('-4,2,16 28,2,13 66,14,5') + root('-4,6,16 20,18,13 46,40,5'),
  );

/**
 * Has to come after the cloak and the far arm in `stag`: its top edge lies above their lower ends
 * at y 610, which makes both seem to sink into the ground.
 */
const mound = () =>
  limb(soft('6,644 30,604 80,568 150,546 240,536 330,546 404,568 450,604 474,644 440,662 240,668 40,662'), '#46523c', {
    top: 5,
    inside:
      path(soft('0,640 120,600 250,616 380,596 480,636 480,680! 0,680!'), '#0a0510', 'opacity=".3"') +
      seam('M60,622q20,-14 40,-6M150,590q24,-12 46,0M300,596q20,-12 44,0M390,628q18,-12 36,-2', 0.4, 5),
  });

const cloak = () =>
  limb(soft('84,610! 82,500 98,390 138,316 196,282 280,282 338,316 378,392 394,500 396,610!'), '#2d433e', {
    top: 5,
    side: -46,
    inside:
      seam('M120,600Q124,480 156,390M170,600Q170,500 190,410M300,600Q304,500 288,410M350,600Q350,480 322,390', 0.5, 7) +
      seam('M132,600Q138,490 168,396M186,600Q186,510 202,420M316,600Q318,500 300,416', 0.6, 4, '#5f8070'),
  });

/** Moss hangs from its shoulders. */
const mane = () =>
  limb(
    'M112,372L124,316Q160,268 238,262Q316,268 352,316L366,376L340,352L334,404L308,366L296,430L272,378L254,448L236,384L214,446L200,376L178,428L166,364L140,402L136,350Z',
    '#4a6654',
    { top: 4, inside: seam('M150,330l4,44M188,322l4,60M288,322l-2,62M326,330l2,40', 0.35, 5) },
  );

/**
 * The list order is the paint order, so later mushrooms overlap earlier ones. `stag` calls this
 * twice because the first group belongs behind the near arm and the second on top of the mane.
 */
const grown = (list: [x: number, y: number, size: number, colour: string, tilt: number][]) =>
  list.map(([x, y, size, colour, tilt]) => mushroom([x, y], size, colour, { tilt, stem: 1 })).join('');

/** The lord of the wood rises out of his mound: a whole figure in the figures' box, larger than a man. */
export const stag = (): string =>
  pile(
    air,
    shadow(236, 240),
    ellipse(240, 400, 230, 270, use('spore'), 'fill-opacity=".35"'),
    // Far arm, its hand in the ground
    along('140,350,58 84,440,44 74,610,30', darker(BARK, 0.3)),
    cloak(),
    mound(),
    grown([
      [118, 560, 40, GREEN_CAP, -8],
      [62, 604, 26, PALE_CAP, -14],
      [372, 566, 46, GREEN_CAP, 8],
      [428, 612, 24, PALE_CAP, 14],
      [306, 604, 28, PALE_CAP, 4],
      [190, 612, 24, GREEN_CAP, -4],
    ]),
    // Near arm
    along('340,352,62 408,416,46 430,470,34', BARK, { top: 4, side: -20 }),
    hand(432, 474, 20),
    mane(),
    grown([
      [132, 320, 30, RED_CAP, -24],
      [356, 326, 26, RED_CAP, 22],
    ]),
    put(40, 12, 0, stagHead(), 2),
  );
