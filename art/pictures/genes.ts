import * as m from '../draw/materials';
import { one, type Row } from '../draw/picture';
import { at, circle, cut, ellipse, group, line, path, rect, use } from '../draw/svg';
import { colour } from '../draw/tokens';
import { within } from '../figures/limb';
import { GENE_LEVELS, GENES, type Gene, jar, lockedJar, spark } from '../genes/jars';

/** Jars from "mind_1" to "bones_5". */
export const geneJars: Row[] = (Object.keys(GENES) as Gene[]).map(gene => [
  Array.from({ length: GENE_LEVELS }, (_, i) => `${gene}_${i + 1}`).join(' '),
  116,
  116,
  one(({ index }) => jar(gene, index + 1)),
]);

const ARROWS: [x: number, fill: string][] = [
  [3, '#a87614'],
  [18, '#d8951a'],
  [33, '#ffc94f'],
];
const arrow = (x: number) => `M${x},5L${x + 12},20L${x},35`;
const arrows = (): string =>
  ARROWS.map(([x]) => line(arrow(x), colour.void, 11, 'stroke-linecap="round"')).join('') +
  ARROWS.map(([x, fill]) => line(arrow(x), fill, 5.4, 'stroke-linecap="round"')).join('');

/** The shelf for jar and name on the gene tab. */
const shelf = (isLit: boolean) =>
  one(
    () =>
      (isLit ? ellipse(96, 72, 92, 70, use('lamp'), 'opacity=".5"') : '') +
      path(cut(26, 79, 292, 57, 12, 4), '#000000', 'opacity=".4" transform="translate(0,4)"') +
      m.plate(292, 56, { x: 26, y: 78, tone: isLit ? 'steel' : 'deep' }) +
      (isLit ? line('M44,81.5H312', '#ffe2a0', 2, 'stroke-opacity=".5"') : '') +
      circle(306, 106, 5.5, colour.void) +
      circle(306, 106, 3, isLit ? '#c9a04f' : '#5a5140'),
  );

const board = (x: number, y: number, w: number) =>
  rect(x, y, w, 12, colour.void) + rect(x + 2, y + 2, w - 4, 8, '#7d5230') + rect(x + 2, y + 2, w - 4, 3, '#c08a50');

/** The stand for a dialog's jar, in the light of a lamp. */
const stand = one(({ w, h }) =>
  within(cut(2, 2, w - 4, h - 4, 11, 3), ellipse(80, 84, 230, 150, use('lamp'), 'opacity=".3"') + board(14, 138, 132)),
);

/** Two jars on one board: behind the next one it grows light. */
const steps = one(({ w, h }) => {
  const [x, y] = [w - 172, 128];
  const seams = Array.from({ length: 8 }, (_, i) => line(`M${i * 86 + 86},0V206`, '#000000', 3, 'opacity=".5"'));
  const rays = Array.from({ length: 18 }, (_, i) => {
    const ends = [i, i + 0.5]
      .map(n => (n / 18) * Math.PI * 2)
      .map(a => `L${x + 760 * Math.cos(a)},${y + 760 * Math.sin(a)}`);
    return path(`M${x},${y}${ends.join('')}Z`, '#c9a03a', 'fill-opacity=".13"');
  });
  const wall =
    rect(0, 0, w, h, '#1b1813') +
    seams.join('') +
    rays.join('') +
    circle(x, y, 190, use('lamp'), 'opacity=".7"') +
    rect(0, 202, w, h, '#1a140d') +
    board(-4, 200, w + 8) +
    ellipse(172, 204, 74, 7, use('soft')) +
    ellipse(x, 204, 80, 7, use('soft')) +
    rect(0, 0, w, 16, use('shadeDown'));
  return (
    m.inset(0, 0, w, h, 12) +
    within(cut(2, 2, w - 4, h - 4, 11, 3), wall) +
    spark(x - 84, 76, 11) +
    spark(x + 84, 104, 9) +
    spark(x + 66, 44, 7)
  );
});

/** A measuring tube: its scale stays free below the liquid. */
const tube = one(
  ({ w, h }) =>
    path(cut(0, 0, w, h, 8, 3), colour.void) +
    path(cut(1, 1, w - 2, h - 2, 7, 3), '#17150f', `stroke="${colour.line}" stroke-width="1.5"`) +
    Array.from({ length: 19 }, (_, i) => rect(24 + i * 24.5, i % 2 ? 30 : 33, 1.8, i % 2 ? 6 : 3, '#8d8168')).join(''),
);
const liquid = one(
  ({ w, h }) =>
    rect(0, 0, w, h, '#3f8a64') + rect(0, 0, w, h / 2, '#ffffff', 'opacity=".17"') + rect(w - 3, 0, 3, h, '#cdeec0'),
);

/** The result of a mutation that the player has not kept yet. */
const pending = one(({ w, h }) => {
  const edge = cut(1.5, 45.5, w - 3, h - 55, 11, 3);
  return (
    path(cut(0, 44, w, h - 52, 12, 4), colour.contour) +
    path(edge, '#211d13') +
    within(edge, ellipse(w / 2, 44, 330, 120, use('lamp'), 'opacity=".5"')) +
    path(edge, 'none', `stroke="${colour.accent}" stroke-opacity=".8" stroke-width="3"`) +
    group(`translate(${w / 2},26) rotate(90) translate(-24,-20)`, arrows())
  );
});

/** The raised foot of a sunken field, for price and buttons. */
const foot = one(
  ({ w, h }) =>
    path(`M0,0H${w}V${h - 11}L${w - 11},${h}H0Z`, '#231e18') +
    rect(0, 0, w, 1.5, '#000000') +
    rect(0, 1.5, w, 1.5, '#fff0cf', 'opacity=".14"'),
);

export const genes: Row[] = [
  ['bg_gene_lock', 376, 140, shelf(false)],
  ['bg_gene_unlock', 376, 140, shelf(true)],
  ['bg_gene_lock_cell', 116, 116, one(lockedJar)],
  ['icon_gene_arrows', 48, 40, one(() => at(0, 0, arrows()))],
  ['gene_stand', 678, 190, stand],
  ['gene_steps', 678, 274, steps],
  ['gene_tube', 490, 38, tube],
  ['gene_liquid', 24, 26, liquid],
  ['gene_pending', 678, 236, pending],
  ['gene_foot', 60, 60, foot],
];
