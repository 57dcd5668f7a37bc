/*
 * Draws a room's fixed parts as SVG strings in the coordinates of a picture of `WIDTH` by
 * `HEIGHT`. `BACK` ties them together: floorboards start there, and `lamplight` splits there into
 * a warm glow on the wall and a pool on the floor. The light is a set of translucent layers, so it
 * only affects what was drawn before it. Its gradients have fixed names, so one picture should
 * hold it once.
 */
import { at, ellipse, line, mix, type Point, path, random, rect, use } from '../draw/svg';
import { CONTOUR } from '../figures/limb';
import { bit, cord, dark, glow, ink, leaf, light, part } from '../furniture/shapes';

/** Parts of a room that its owner doesn't place: floor, lamp, shelf, light. */

/** Where wall and floor meet. */
export const BACK = 452;
export const [WIDTH, HEIGHT] = [750, 728];

/** Boards grow wider towards the viewer. */
export function floorboards(colour: string): string {
  // A fixed seed, so a floor looks the same each time and only the colour varies it.
  const r = random(5);
  let boards = '';
  // `y` moves on by the old height before `h` grows; swapped, the rows would leave gaps. Rows
  // start at 452, 467, 485.3 and so on; the ninth starts near 718 and runs past the lower edge.
  for (let y = BACK, h = 15; y < HEIGHT; y += h, h *= 1.22) {
    // Each row starts up to 200 left of the picture, so the joints of neighbouring rows don't line
    // up.
    for (let x = -r() * 200; x < WIDTH; ) {
      const l = 170 + r() * 170;
      const shade = mix(colour, r() > 0.5 ? '#3a2a1a' : '#b08a5a', r() * 0.22);
      // Boards are drawn 2 shorter and 1.5 lower than their place, and the dark ground beneath
      // shows through as joints.
      boards += rect(x, y, l - 2, h - 1.5, shade);
      x += l;
    }
  }
  return rect(0, BACK, WIDTH, HEIGHT - BACK, '#2b2015') + boards;
}

/**
 * Four colours in a fixed order, laid from the outside in. Here `line` is a colour and hides the
 * imported drawing function of that name.
 */
export const rug = ([edge, band, middle, line]: string[]): string =>
  path('M206,556H556L600,656H160Z', edge) +
  path('M214,566H548L584,646H176Z', band) +
  path('M222,574H540L570,638H190Z', middle) +
  path('M230,590H534L537,596H227ZM214,618H548L552,625H210Z', line) +
  Array.from({ length: 9 }, (_, i) => path(`M${250 + i * 32},607l12,-8l12,8l-12,8z`, band)).join('');

export function bricks(x0: number, y0: number, x1: number, y1: number, colour: string): string {
  const r = random(77);
  let drawing = '';
  for (let y = y0, row = 0; y < y1; y += 13, row++) {
    // Bricks of 28 by 11 on a grid of 30 by 13 leave joints of 2 through which the ground shows.
    // Odd rows start 15 before `x0`, and bricks aren't cut at the far edges: from 0 to 100 an even
    // row ends at 118.
    for (let x = x0 - (row % 2) * 15; x < x1; x += 30)
      drawing += rect(x, y, 28, 11, mix(colour, r() > 0.5 ? '#000000' : '#d99a6a', r() * 0.22));
  }
  return drawing;
}

/**
 * An ellipse of light: its middle and its two radii.
 */
type Pool = [x: number, y: number, rx: number, ry: number];
/**
 * A circle of radius 1, stretched to the two radii and then moved to the middle. With
 * `userSpaceOnUse` it stays in the picture's coordinates, so the rectangle it fills cuts it off
 * but doesn't shift or stretch it.
 */
const spot = (id: string, [x, y, rx, ry]: Pool, stops: [number, string, number][]) =>
  `<radialGradient id="${id}" gradientUnits="userSpaceOnUse" cx="0" cy="0" r="1" gradientTransform="translate(${x},${y}) scale(${rx},${ry})">${stops
    .map(([offset, colour, opacity]) => `<stop offset="${offset}" stop-color="${colour}" stop-opacity="${opacity}"/>`)
    .join('')}</radialGradient>`;

/** One layer of shade and one of lamplight over all local colours. */
export const lamplight = ([x, y]: Point, shade = 1): string =>
  `<defs>${spot(
    'roomShade',
    [x, y + 60, 520, 430],
    [
      [0, '#0d0f0d', 0],
      [0.35, '#0d0f0d', 0.12 * shade],
      [0.7, '#0c0f0e', 0.6 * shade],
      [1, '#0a0c0b', 0.88 * shade],
    ],
  )}${spot(
    'roomWarm',
    [x, y, 330, 300],
    [
      [0, '#ffcf70', 0.74],
      [0.42, '#f2a23a', 0.3],
      [1, '#f2a900', 0],
    ],
  )}${spot(
    'roomPool',
    [x, 560, 330, 110],
    [
      [0, '#ffc566', 0.5],
      [0.6, '#f2a23a', 0.2],
      [1, '#f2a900', 0],
    ],
  )}</defs>` +
  rect(0, 0, WIDTH, HEIGHT, use('roomShade')) +
  rect(0, 0, WIDTH, BACK, use('roomWarm')) +
  rect(0, BACK, WIDTH, HEIGHT - BACK, use('roomPool')) +
  rect(0, BACK, WIDTH, 26, use('shadeDown'), 'opacity=".7"');

/** The dark foot of a room, for the scene's buttons. */
export const darkFoot = (): string => rect(0, 608, WIDTH, 120, use('shadeUp'));

/** A lamp on an arm that is screwed to the wall; `x`, `y` is the middle of its shade. */
export const wallLamp = (x: number, y: number): string =>
  at(
    x - 104,
    y - 66,
    glow(104, 96, 98, 0.85) +
      path('M66,84L20,200H188L142,84Z', use('lit'), 'opacity=".7"') +
      bit('M32,22H52V58H32Z', '#6d4b2e') +
      cord('M44,40Q46,14 74,14Q104,14 104,44', '#85907f', 4.5) +
      ellipse(104, 82, 17, 14, '#fff6d8') +
      part(
        'M94,42H114V54Q138,58 144,82Q104,90 64,82Q70,58 94,54Z',
        '#3f6a5c',
        light('M62,79Q104,88 146,79V90H62Z', 0.75, '#ffe9a8'),
      ) +
      ellipse(104, 88, 15, 8, '#fff6d8'),
  );

/**
 * Books stand on the board at 98: one that is 46 high begins at 52 and has its light band at 62.
 * Each `left` is the last one's `left` plus its width, as 12 + 15 = 27, so a new width moves all
 * that follow.
 */
const BOOKS: [left: number, high: number, wide: number, colour: string][] = [
  [12, 46, 15, '#9c4a2f'],
  [27, 38, 13, '#4f6f6c'],
  [40, 50, 16, '#c2964a'],
  [56, 42, 12, '#6f7d52'],
];
/** Books, a radio, something green. */
export const shelf = (x: number, y: number): string =>
  at(
    x,
    y,
    bit('M32,106H42V116L32,124ZM158,106H168V124L158,116Z', '#474c49') +
      BOOKS.map(([left, high, wide, colour]) =>
        bit(
          `M${left},${98 - high}h${wide}v${high}h${-wide}z`,
          colour,
          light(`M${left},${108 - high}h${wide}v4h${-wide}z`, 0.5),
        ),
      ).join('') +
      cord('M128,62L142,20', '#d3d6d2', 2) +
      bit(
        'M78,58H134V98H78Z',
        '#7d5633',
        rect(84, 68, 22, 22, '#2b2320', 'rx="2"') +
          line('M87,73H103M87,78H103M87,83H103', '#c2964a', 2) +
          rect(111, 68, 18, 9, '#ffd064') +
          ellipse(120, 87, 4.5, 4.5, '#e3d7c7', `stroke="${CONTOUR}" stroke-width="2"`),
      ) +
      bit('M146,70H168V98H146Z', '#b5b7ac', path('M146,78H168V90H146Z', '#a2402a')) +
      leaf(157, 70, -120, 24, '#7da24b') +
      leaf(157, 70, -62, 25, '#6f9145') +
      leaf(156, 70, -168, 19, '#5f823f') +
      leaf(158, 70, -14, 19, '#7da24b') +
      bit('M174,84H190V98H174Z', '#4f6f6c') +
      bit('M4,98H196V109H4Z', '#a87443', dark('M4,105H196V110H4Z', 0.2) + ink('M20,102H90', 0.2)),
  );

/** Ivy that found its way in. */
export const ivy = (list: [x: number, y: number, length: number][]): string =>
  list
    .map(
      ([x, y, l]) =>
        line(`M${x},${y}q6,${l / 2} -2,${l}`, '#3f5230', 2.5) +
        Array.from({ length: Math.floor(l / 10) }, (_, i) => {
          // Leaves take turns right and left, one for every full 10 of length: a stem of 35 has
          // three, at 8, 18 and 28 below its start, and one shorter than 10 has none.
          const side = i % 2 ? 1 : -1;
          return path(
            `M${x + 2},${y + 8 + i * 10}q${side * 12},-5 ${side * 13},6q${side * -8},5 ${side * -13},-6z`,
            i % 2 ? '#5d7a40' : '#4a6335',
          );
        }).join(''),
    )
    .join('');
