/*
 * Builds two wordless help pages from the same pictures, signs and fog tiles that the mist itself
 * uses. The first lays a small sample map under a pointing hand, arrows and chevrons; the second
 * stacks three rows that each read from left to right as cause and effect. Both end with the same
 * frame, which has to be painted last to cover what sticks out at the edges.
 */
import { icon } from '../draw/icons';
import { filling, track } from '../draw/materials';
import { at, circle, cut, group, type Point, path, rect, use } from '../draw/svg';
import { colour } from '../draw/tokens';
import { within } from '../figures/limb';
import { fogTile, mistGround } from '../places/mistLand';
import { air, INK, inked, lantern, pen } from './air';
import { buffIcon } from './buffs';
import { type Node, nodePicture, nodeSign, nodes } from './nodes';
import { mind, note } from './signs';

// Two pages that explain the mist without words, 710 x 500.

const SIDE = 200;
/**
 * Clip for one square of land, in the square's own coordinates, because land moves each tile into
 * place after clipping it.
 */
const SQUARE = `M0,0H${SIDE}V${SIDE}H0Z`;

/** `column`, `row` count from the one where the run began; the last ones are just opening. */
interface Clearing {
  column: number;
  row: number;
  node: Node;
  kind: string;
  /**
   * Marks a clearing that land covers with a second, half clear layer of fog.
   */
  isOpening?: true;
}
const CLEARINGS: Clearing[] = [
  { column: 0, row: 0, node: 'lantern', kind: 'empty' },
  { column: 1, row: 0, node: 'stump', kind: 'buff' },
  { column: 0, row: 1, node: 'trader', kind: 'shop' },
  { column: 2, row: 0, node: 'walker', kind: 'battle', isOpening: true },
  { column: 1, row: 1, node: 'tent', kind: 'update', isOpening: true },
];

/** The land as the map shows it during a run: the fog of each square is open at those corners where a node lies. */
function land(): string {
  // Five columns by four rows, both from -1, so that land also surrounds the first clearing. For
  // example, i = 7 gives column 1, row 0.
  const squares = Array.from({ length: 20 }, (_, i): Point => [(i % 5) - 1, Math.floor(i / 5) - 1]);
  const over = (draw: (column: number, row: number) => string) =>
    squares.map(([x, y]) => at(x * SIDE, y * SIDE, within(SQUARE, draw(x, y)))).join('');
  // Takes the list of clearings as an argument because land draws the fog twice, with different
  // ones open.
  const fog = (clearings: Clearing[]) =>
    over((x, y) => {
      // A number instead of a boolean, so that it can be weighted and summed below.
      const isOpen = (column: number, row: number) =>
        Number(clearings.some(clearing => clearing.column === column && clearing.row === row));
      // One bit a corner, clockwise from the top left: 1, 2, 4, 8. With all clearings, square 1,0
      // has its top left, top right and bottom left open: 1 + 2 + 8 = 11. Without the opening ones
      // just the 1 is left.
      return fogTile(isOpen(x, y) + 2 * isOpen(x + 1, y) + 4 * isOpen(x + 1, y + 1) + 8 * isOpen(x, y + 1));
    });
  // A clearing lies on the corner where four squares meet, so its picture of 200 x 200 is moved
  // back by 100 to be centred there.
  const standing = CLEARINGS.map(({ column, row, node, kind }) =>
    at(column * SIDE - 100, row * SIDE - 100, nodePicture(node) + at(8, 112, nodeSign(kind))),
  );
  // Fog goes over the pictures. The second layer treats opening clearings as still closed, so at
  // half strength it leaves them dimly visible.
  return (
    over(() => `<g opacity=".3">${mistGround()}</g>`) +
    standing.join('') +
    fog(CLEARINGS) +
    `<g opacity=".5">${fog(CLEARINGS.filter(({ isOpening }) => !isOpening))}</g>`
  );
}

/** An arrow along a line that ends at `x`, `y`, pointing to `turn`. */
function arrow(d: string, [x, y, turn]: [number, number, number], fill = colour.accent): string {
  // The head is drawn pointing right with its base near 0,0, so `turn` is in degrees clockwise
  // from there: 180 points left, 84 almost straight down.
  const head = (body: string) => group(`translate(${x},${y}) rotate(${turn})`, body);
  // Both dark shapes come before both bright ones; otherwise the head's outline would cut across
  // the bright shaft. Widths 19 and 9 leave a border of 5 on each side.
  return (
    pen(d, colour.void, 19) +
    head(path('M-6,-25L30,0L-6,25Z', colour.void, `stroke="${colour.void}" stroke-width="9" stroke-linejoin="round"`)) +
    pen(d, fill, 9) +
    head(path('M-5,-19L24,0L-5,19Z', fill))
  );
}
const chevrons = (x: number, y: number, turn: number) => {
  // Two open angles, the second 20 units further on, that point right until turned.
  const d = 'M-12,-20L8,0L-12,20M8,-20L28,0L8,20';
  return group(`translate(${x},${y}) rotate(${turn})`, pen(d, INK, 15) + pen(d, '#e2f1ea', 7));
};

/** The number of a step, as dots. */
const step = (x: number, y: number, dots: number[]) =>
  circle(x, y, 27, colour.void) +
  circle(x, y, 24, colour.accent) +
  circle(x, y, 19, '#1a1714') +
  dots.map(shift => circle(x + shift, y, 4.8, '#ffe6a6')).join('');

/**
 * With evenodd the area between the two outlines is filled and the inside stays open, which makes
 * a frame with two cut corners.
 */
const rim =
  path('M-1,-1H711V501H-1ZM4,16L16,4H706V484L694,496H4Z', '#16130f', 'fill-rule="evenodd"') +
  pen('M4,16L16,4H706V484L694,496H4Z', '#a9c2bd', 2, 'stroke-opacity=".6"');

/** First page: a tap on a clearing opens those beside it. */
export const wayThrough = (): string =>
  [
    rect(0, 0, 710, 500, '#22343a'),
    at(150, 140, land()),
    circle(352, 134, 76, 'none', `stroke="${colour.void}" stroke-width="13"`),
    circle(352, 134, 76, 'none', `stroke="${colour.accent}" stroke-width="6" stroke-dasharray="20 9.8"`),
    group('translate(392,178) rotate(188)', icon(-52, -52, 104, 'pointing', 'bone', { contour: 34 })),
    step(292, 70, [0]),
    arrow('M438,120Q466,96 494,110', [498, 112, 24]),
    arrow('M330,232Q316,262 322,286', [323, 290, 84]),
    chevrons(622, 50, -45),
    chevrons(656, 140, 0),
    chevrons(628, 236, 45),
    chevrons(440, 402, 45),
    chevrons(340, 462, 90),
    step(508, 296, [-7, 7]),
    rim,
  ].join('');

/**
 * Rows are 152 high and start every 158, at 14, 172 and 330, which leaves gaps of 6. The body uses
 * coordinates from the row's own corner.
 */
const row = (index: number, body: string) =>
  at(
    14,
    14 + index * 158,
    path(cut(0, 0, 682, 152, 14, 4), '#121e21') +
      path(cut(1.5, 1.5, 679, 149, 13, 3), 'none', 'stroke="#6f8d8f" stroke-opacity=".45" stroke-width="2"') +
      body,
  );
/**
 * Takes the bare drawing from nodes, without the fading and definitions of nodePicture; that is
 * why whatCounts puts air on the page itself. At .68 the picture is 136 wide, and x - 68 centres
 * it on x.
 */
const face = (x: number, node: Node, edge: string) =>
  circle(x, 76, 66, colour.void) +
  circle(x, 76, 63, edge) +
  within(
    `M${x - 60},76a60,60 0 1 0 120,0a60,60 0 1 0 -120,0Z`,
    rect(x - 66, 0, 140, 152, '#22343a') + group(`translate(${x - 68},10) scale(.68)`, nodes[node]()),
  );

/** The lamp's oil: a drop a round. */
const oil = () =>
  Array.from({ length: 9 }, (_, i) =>
    at(
      158 + i * 30,
      48,
      inked('M0,4Q11,20 11,29A11,11 0 0 1 -11,29Q-11,20 0,4Z', i < 4 ? colour.accent : '#1b2a2e', 3.5) +
        (i < 4 ? pen('M-5,26q-3,8 3,11', '#fff0c0', 3) : ''),
    ),
  ).join('');
/**
 * The filling sits 2 units inside the track, so the share is taken of w - 4: with 270 and 0.22 it
 * is about 58.5 wide.
 */
const bar = (w: number, h: number, share: number, fill: string) =>
  track(w, h) + at(2, 2, filling((w - 4) * share, h - 4, fill));

/**
 * Names have to be keys of buffs. The places count from the corner of the third row, and the
 * middle icon hangs lower because the steps of 60 are narrower than an icon, 70 at this scale.
 */
const GAINS: [name: string, x: number, y: number][] = [
  ['mask', 494, 20],
  ['owl', 554, 66],
  ['shot', 614, 20],
];

/** Second page: the lord of the wood comes when the oil runs out; without sanity the run ends; notes buy help. */
export const whatCounts = (): string =>
  [
    air,
    rect(0, 0, 710, 500, '#1c2b30'),
    row(
      0,
      circle(74, 76, 90, use('lamp'), 'fill-opacity=".7"') +
        lantern(74, 84, 1.7) +
        oil() +
        arrow('M408,112H164', [160, 112, 180], '#e0603a') +
        arrow('M448,76H490', [494, 76, 0]) +
        face(602, 'stag', '#e0603a'),
    ),
    row(
      1,
      group('translate(30,30) scale(1.44)', mind()) +
        at(150, 46, bar(270, 26, 0.22, '#9a84c4')) +
        arrow('M408,106H226', [222, 106, 180], '#e0603a') +
        arrow('M448,76H490', [494, 76, 0]) +
        icon(546, 18, 112, 'exit-door', 'red', { contour: 30 }),
    ),
    row(
      2,
      group('translate(24,26) scale(1.31)', note()) +
        group('translate(66,44) scale(1.31)', note()) +
        arrow('M176,76H214', [218, 76, 0]) +
        face(326, 'trader', colour.accent) +
        arrow('M414,76H448', [452, 76, 0]) +
        GAINS.map(([name, x, y]) => group(`translate(${x},${y}) scale(.7)`, buffIcon(name))).join(''),
    ),
    rim,
  ].join('');
