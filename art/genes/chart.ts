/*
 * Builds the wall chart as one SVG string, joining shapes in painting order so that a later piece
 * covers an earlier one. The figure is put together in its own coordinates, with x 0 down the
 * middle and y running from 0 at the crown to 800 at the soles, and is then scaled and moved onto
 * the sheet as one group. The threads are painted outside that group, after the dusk, so they
 * repeat the same move by hand, and the pins go over them. Fixed parts such as ribs, bowels and
 * threads are computed once, when the module loads.
 */
import { outline } from '../draw/icons';
import { circle, ellipse, group, line, path, radial, rect, use } from '../draw/svg';
import { CONTOUR, seam } from '../figures/limb';

// A school chart of the body on a plank wall. A thread leads from each organ to the shelf where its gene stands.

const INK = '#4a2f1e';
const BONE = '#e6d8b0';
const OPENED = '#542519';
const MUSCLES = ['#a2492f', '#b2553a', '#bf6042'];
/**
 * SVG centres a stroke on its path, so half of this width lies outside the shape and half inside.
 */
const drawn = (width: number) => `stroke="${INK}" stroke-width="${width}" stroke-linejoin="round"`;

/** Half a body, 800 high, its middle on x 0; mirrored for the other side. */
const HALF =
  'M0,0C25,0 38,17 38,46L38,56Q45,50 45,60Q44,74 36,74C34,84 29,92 22,99C20,104 20,110 21,118C26,131 46,136 66,142C92,149 106,164 110,190C114,226 116,262 121,292C130,326 131,360 133,394C136,410 146,424 146,446C146,470 140,492 131,500C123,502 118,490 116,476L111,470C106,470 104,456 107,440C106,426 108,410 107,396C98,366 95,330 93,302C87,268 83,240 81,214C81,256 74,286 70,314C70,340 79,364 83,392C89,440 85,500 77,548C71,580 73,610 73,640C71,680 59,716 55,744C55,760 67,774 73,786C75,796 67,800 53,800H31C25,798 23,790 25,776C27,760 25,748 25,736C21,700 17,664 19,636C21,600 17,560 13,520C9,484 5,456 0,436Z';

/** Muscles lie open on his right side: outline, and which of the three reds. */
const FLESH: [string, number][] = [
  ['M62,146Q98,148 106,186Q98,208 86,206Q74,182 56,166Z', 0],
  ['M87,212Q108,204 112,238Q116,270 113,290Q100,294 96,276Q88,244 87,212Z', 1],
  ['M99,300Q120,296 124,330Q128,364 126,392H113Q99,350 99,300Z', 0],
  ['M12,408Q28,396 32,420Q42,480 34,556Q22,540 17,500Q12,450 12,408Z', 0],
  ['M62,398Q80,396 82,430Q82,500 68,556Q56,500 56,450Q56,410 62,398Z', 0],
  ['M34,402Q60,390 62,430Q66,500 52,560Q40,570 36,552Q44,470 34,402Z', 2],
  ['M30,604Q46,590 48,620Q50,670 38,724Q24,670 30,604Z', 2],
  ['M50,600Q68,596 68,630Q66,672 50,716Q46,660 50,600Z', 0],
];
/**
 * Many strokes in one path: each M lifts the pen, so a single seam draws them together.
 */
const FIBRES =
  'M74,158Q92,168 96,196M96,222Q106,250 105,284M106,308Q116,340 118,384M22,416Q28,470 28,530M70,410Q74,470 66,536M46,410Q56,480 48,548M38,612Q42,660 38,708M58,608Q60,650 52,700';

/** Bones of his left side: from where to where, and how thick. */
const BONES = [
  [94, 166, 110, 292, 7],
  [110, 302, 120, 396, 5],
  [117, 304, 128, 394, 4],
  [52, 404, 46, 572, 10],
  [40, 604, 38, 736, 8],
  [55, 606, 47, 734, 5],
  [117, 414, 122, 448, 2.6],
  [124, 412, 131, 452, 2.6],
  [131, 412, 138, 448, 2.6],
  [123, 452, 126, 486, 2.6],
  [132, 456, 134, 484, 2.6],
  [40, 752, 60, 786, 5],
  [36, 754, 44, 790, 4],
];
const PELVIS =
  'M3,396C10,380 30,388 44,370C66,360 82,374 78,392C72,408 56,404 46,414C40,428 26,438 14,430C4,424 2,410 3,396Z';
/**
 * The rim reaches about 7 further out than TRUNK at its widest, 63 against 56. Painted first, it
 * stays visible as a band of bone round the opening.
 */
const RIM =
  'M0,160C34,156 56,176 63,214C68,262 62,312 48,346C34,376 16,382 0,382C-16,382 -34,376 -48,346C-62,312 -68,262 -63,214C-56,176 -34,156 0,160Z';
const TRUNK =
  'M0,167C30,163 49,181 56,215C61,262 55,308 42,342C30,368 14,374 0,374C-14,374 -30,368 -42,342C-55,308 -61,262 -56,215C-49,181 -30,163 0,167Z';
const SKULL = 'M-33,40Q-33,6 0,6Q33,6 33,40Q20,48 0,48Q-20,48 -33,40Z';

/**
 * The bone is first drawn lying on the x axis from 0 to its length, two round knobs at each end
 * and a straight shaft between, and is then turned and moved to its start. The length must be more
 * than 3.4 times r, or the shaft would run backwards.
 */
function bone([x0, y0, x1, y1, r]: number[]): string {
  const length = Math.hypot(x1 - x0, y1 - y0);
  // For the first bone, length 127 and r 7, the shaft runs from 11.9 to 115.1 and lies 4.9 to
  // either side of the axis.
  const [near, far, thin] = [r * 1.7, length - r * 1.7, r * 0.7];
  const shape = `M0,${-r}A${r},${r} 0 0 1 ${near},${-thin}H${far}A${r},${r} 0 1 1 ${length},0A${r},${r} 0 1 1 ${far},${thin}H${near}A${r},${r} 0 1 1 0,0A${r},${r} 0 0 1 0,${-r}Z`;
  // SVG turns by degrees while atan2 gives radians. The first bone goes 16 across and 126 down,
  // which makes about 83 degrees. The rotation stands to the right of the translation, so it acts
  // first and turns the bone about its own start.
  const angle = (Math.atan2(y1 - y0, x1 - x0) * 180) / Math.PI;
  return group(`translate(${x0},${y0}) rotate(${angle})`, path(shape, BONE, drawn(2.6)));
}
/**
 * Centres an outline on x, y. The ink copy with its thick stroke goes first and the coloured copy
 * hides the inner half of that stroke, leaving a rim.
 */
function organ(name: string, x: number, y: number, size: number, fill: string): string {
  const d = outline(name);
  // The size spans 560 units of the outline: a drawing of 512 with 24 free on both sides, hence
  // the inner shift by 24. The stroke shrinks too: at size 100 the 30 units become about 5.4, of
  // which half shows.
  const scale = size / 560;
  const place = `translate(${x - size / 2},${y - size / 2}) scale(${scale}) translate(24,24)`;
  return group(place, path(d, INK, drawn(30)) + path(d, fill));
}

/**
 * Flips about x 0, so it fits only shapes whose middle line is there.
 */
const mirrored = (body: string) => group('scale(-1,1)', body);
const kneecap = (y: number, r: number) => circle(45, y, r, BONE, drawn(2.4));
/**
 * Drawn at positive x like the other half shapes; body() mirrors it to his right side, which is
 * the left for the viewer.
 */
const flesh = FLESH.map(([d, tone]) => path(d, MUSCLES[tone], drawn(2.4))).join('') + seam(FIBRES, 0.4, 2.2, '#4a1a10');
/**
 * One string holds both halves of a rib. The second is the widest: x goes 57, 58, 57, 56, 55 while
 * y goes from 206 to 294. Both halves stop 24 further in, which leaves the middle open for the
 * organs.
 */
const ribs = [0, 1, 2, 3, 4].map(i => {
  const [x, y] = [58 - Math.abs(i - 1), 206 + i * 22];
  return seam(`M-${x},${y}q14,-9 24,-4M${x},${y}q-14,-9 -24,-4`, 0.5, 6, BONE);
});
/**
 * Each row is four arcs of w / 2, so it starts at -w and ends at w: for 30, steps of 15 from -30
 * to 30. The t commands mirror the previous control point, which makes the arcs swing up and down
 * in turn. The wide ink seam below leaves a rim of 2.3 round the lighter one.
 */
const bowels = [30, 26, 18].map((w, i) => {
  const d = `M${-w},${332 + i * 13}q${w / 4},-9 ${w / 2},0t${w / 2},0t${w / 2},0t${w / 2},0`;
  return seam(d, 1, 11, INK) + seam(d, 1, 6.4, '#cf8a70');
});
const eyes = [-14, 14].map(
  x =>
    path(`M${x - 9},62Q${x},52 ${x + 9},62Q${x},69 ${x - 9},62Z`, '#f4ead0', drawn(2.4)) +
    circle(x, 61.5, 3.4, '#2c1c14'),
);

/**
 * Both ink halves come before both skin halves. The ink also runs down the closing edge at x 0,
 * and the skin painted afterwards hides it; finishing one half before the other would leave a line
 * down the middle. After that the order goes inwards: bones, rim, opening, ribs, then organs, with
 * the heart over the lungs.
 */
const body = (): string =>
  [path(HALF, INK, drawn(7)), path(HALF, '#b98a5e')].map(half => half + mirrored(half)).join('') +
  mirrored(flesh + kneecap(580, 10)) +
  BONES.map(bone).join('') +
  kneecap(586, 9) +
  path(PELVIS, BONE, drawn(2.6)) +
  ellipse(28, 414, 8, 6, '#8a5a3c', drawn(2)) +
  path(RIM, BONE, drawn(3)) +
  path(TRUNK, OPENED) +
  ribs.join('') +
  organ('lungs', 0, 216, 100, '#9fb4b4') +
  organ('heart-organ', 8, 238, 44, '#d0492f') +
  organ('liver', -14, 290, 58, '#a44e36') +
  organ('stomach', 17, 302, 50, '#d9a75a') +
  bowels.join('') +
  path(SKULL, OPENED, drawn(3)) +
  organ('brain', 0, 26, 54, '#d69a94') +
  eyes.join('') +
  seam('M0,62L4,77H-2M-10,87Q0,92 10,87', 0.9, 2.6, INK) +
  seam('M-20,116Q-28,134 -56,140M20,116Q28,134 56,140', 0.35, 2.4, '#4a1a10');

/** The start of each thread on the body, and the shelf it leads to: 0 to 4 from above, on the left or on the right. */
const THREADS: [x: number, y: number, shelf: number, isRight: boolean][] = [
  [-16, 22, 0, false],
  [25, 60, 0, true],
  [-26, 228, 1, false],
  [14, 244, 1, true],
  [-112, 336, 2, false],
  [20, 308, 2, true],
  [-48, 500, 3, false],
  [132, 474, 3, true],
  [-50, 780, 4, false],
  [40, 664, 4, true],
];
/**
 * The 800 of the body become 824, so with BODY_TOP the soles stand at 867, above the lower rod at
 * 888.
 */
const SCALE = 1.03;
const BODY_TOP = 43;
/**
 * Gives 95, 275, 455, 635 and 815 for the shelves 0 to 4.
 */
const shelfY = (shelf: number) => 95 + shelf * 180;

const threads = THREADS.map(([x, y, shelf, isRight]) => {
  // Must stay the same move as the group round body() in chart(), or the pins slip off their
  // organs.
  const [pinX, pinY] = [375 + x * SCALE, BODY_TOP + y * SCALE];
  // The thread ends 84 beside the middle. It ends on the shelf's line if the pin lies lower or far
  // out on the arm, otherwise 30 below it. The first pin is at y 65.7, above 95, so its thread
  // ends at 125; the one at x -112 ends at 455 although its pin is higher.
  const [endX, endY] = [isRight ? 459 : 291, shelfY(shelf) + (pinY > shelfY(shelf) || x < -100 ? 0 : 30)];
  // The control point lies below the lower end, further for a wider span, so the thread sags. For
  // the first thread that is 125 + 12 + 3.4, about 140.
  const middle = `${(pinX + endX) / 2},${Math.max(pinY, endY) + 12 + Math.abs(pinX - endX) * 0.05}`;
  return { pinX, pinY, d: `M${endX},${endY}Q${middle} ${pinX},${pinY}` };
});
const pin = (x: number, y: number) =>
  circle(x, y + 3, 8, '#000000', 'opacity=".4"') +
  circle(x, y, 7.5, CONTOUR) +
  circle(x, y, 5.4, '#d8482e') +
  circle(x - 1.6, y - 1.8, 1.8, '#ffc9b0');

/**
 * LEFT and RIGHT add up to the width of 750, which keeps the sheet centred on 375, where the body
 * stands.
 */
const [LEFT, RIGHT, TOP, FOOT] = [152, 598, 18, 902];
/**
 * Planks are 83 wide at steps of 86, so 3 of the dark ground shows between them. The last one ends
 * at 759, beyond the picture.
 */
const PLANKS = Array.from({ length: 9 }, (_, i) => rect(i * 86 - 12, 0, 83, 921, i % 2 ? '#25211a' : '#211e17'));
/**
 * A ruler on both margins, its marks pointing inwards from y 58 to 858. Each fifth mark, starting
 * with the first, is 13 long instead of 6.
 */
const MARKS = Array.from({ length: 41 }, (_, i) => {
  const [y, length] = [TOP + 40 + i * 20, i % 5 ? 6 : 13];
  return `M${LEFT + 14},${y}h${length}M${RIGHT - 14},${y}h${-length}`;
});
const rod = (y: number) =>
  rect(LEFT - 16, y, RIGHT - LEFT + 32, 15, CONTOUR) +
  rect(LEFT - 13, y + 3, RIGHT - LEFT + 26, 9, '#7d5230') +
  rect(LEFT - 13, y + 3, RIGHT - LEFT + 26, 3, '#c08a50');
/**
 * A dark strip with a light one right below it reads as a crease.
 */
const fold = (y: number) =>
  rect(LEFT, y, RIGHT - LEFT, 3, '#3a2c18', 'opacity=".22"') +
  rect(LEFT, y + 3, RIGHT - LEFT, 3, '#fff0c8', 'opacity=".22"');

/** 750 x 921. */
export const chart = (): string =>
  radial('sheet', [
    [0, '#dcc690'],
    [0.45, '#b89e68'],
    [1, '#5f5236'],
  ]) +
  radial('dusk', [
    [0.35, '#0d0b09', 0],
    [1, '#0d0b09', 0.8],
  ]) +
  rect(0, 0, 750, 921, '#1b1915') +
  PLANKS.join('') +
  rect(LEFT + 10, TOP + 24, RIGHT - LEFT + 2, FOOT - TOP - 16, '#000000', 'opacity=".5"') +
  `<clipPath id="paper"><rect x="${LEFT}" y="${TOP + 10}" width="${RIGHT - LEFT}" height="${FOOT - TOP - 20}"/></clipPath>` +
  `<g clip-path="${use('paper')}">${circle(375, 300, 620, use('sheet'))}</g>` +
  [240, 470, 700].map(fold).join('') +
  seam(`M${LEFT + 14},${TOP + 30}H${RIGHT - 14}V${FOOT - 30}H${LEFT + 14}Z${MARKS.join('')}`, 0.45, 2, '#4a3a20') +
  circle(212, 842, 36, 'none', 'stroke="#5a3d1c" stroke-width="6" opacity=".22"') +
  group(`translate(375,${BODY_TOP}) scale(${SCALE})`, body()) +
  line(`M${LEFT + 70},${TOP + 2}L375,-14L${RIGHT - 70},${TOP + 2}`, '#8f7a4c', 3) +
  rod(TOP) +
  rod(FOOT - 14) +
  ellipse(375, 380, 640, 640, use('dusk')) +
  threads.map(({ d }) => seam(d, 0.35, 6) + seam(d, 1, 3.2, '#b23a26')).join('') +
  threads.map(({ pinX, pinY }) => pin(pinX, pinY)).join('') +
  rect(0, 0, 750, 20, use('shadeDown')) +
  rect(0, 880, 750, 41, use('shadeUp'));
