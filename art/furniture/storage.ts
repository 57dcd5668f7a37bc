/*
 * Draws two storage pieces, a box that stands on the floor and a cabinet that hangs on the wall,
 * as SVG strings for a given level. Each `draw` computes its markup afresh from `lv` alone and
 * keeps no state. Some parts are swapped as the level rises, such as materials or an open front
 * for a closed one, while others are tied to a level through `since`. The order of the list is the
 * painting order, so a detail must stand after the surface on which it lies.
 */
import { path } from '../draw/svg';
import { CONTOUR } from '../figures/limb';
import { bit, box, cord, dark, glow, ink, light, oval, type Piece, part, shadow, since } from './shapes';

const BODY = 'M12,52H138V108H12Z';
/**
 * The lid is 6 units wider than the body on either side and reaches down to y 62, 10 units over
 * the body's upper edge at 52. That overlap hides the joint.
 */
const LID = 'M6,50L24,22H126L144,50V62H6Z';
/**
 * Joins all heights into one path: `[71, 90]` becomes `M0,71H150M0,90H150`. The lines run over the
 * full width of 150, past the body, which covers only 12 to 138.
 */
const boards = (ys: number[]) => ink(ys.map(y => `M0,${y}H150`).join(''), 0.45);

/** Materials by level: crates, a trunk, an army box, steel. */
const makes = [
  { until: 2, body: '#9a7446', lid: '' },
  { until: 4, body: '#8a5d37', lid: '#a8763f' },
  { until: 7, body: '#66744f', lid: '#7c8b60' },
  { until: 10, body: '#56676a', lid: '#6f8486' },
];

/** Things that look out of an open box. */
const contents = () =>
  part('M10,52L26,30H124L140,52Z', '#2b2118') +
  bit('M34,50V30H52V50Z', '#9c4a2f') +
  bit('M56,50V24Q64,18 72,24V50Z', '#7fa9ad') +
  part('M74,52Q76,34 94,34Q112,34 116,52Z', '#b8a684', ink('M86,38q6,6 16,2'));

/**
 * `x` is the left edge on the front, and `lean` shifts the upper end on the lid, to follow its
 * slope. `strap(36, 6)` starts at 42 on top and `strap(100, -4)` at 96, so both lean towards the
 * middle.
 */
const strap = (x: number, lean: number) =>
  bit(
    `M${x + lean},22H${x + lean + 12}L${x + 14},50V108H${x}V50Z`,
    '#8a5a34',
    dark(`M${x - 4},62H${x + 20}V68H${x - 4}Z`, 0.35) +
      path(box(x + 2, 74, 10, 11), 'none', 'stroke="#d9b867" stroke-width="3"'),
  );

const chest: Piece = {
  size: [150, 134],
  pivot: [75, 114],
  levels: 10,
  draw: lv => {
    // Takes the first row whose `until` is not below `lv`, so the rows must stay in rising order:
    // level 5 passes 2 and 4 and stops at 7. Above 10 nothing is found and the destructuring
    // throws, so the last row has to reach `levels`.
    const { body, lid } = makes.find(({ until }) => lv <= until)!;
    // The wooden makes, below level 5, get board lines at y 71 and 90; later ones get two bands of
    // shade instead.
    const front =
      lv < 5 ? boards([71, 90]) + dark('M12,52H138V58H12Z') : dark('M12,88H138V112H12ZM12,52H138V64H12Z', 0.22);
    // The shift by 8 makes room for the lamp, whose top lies at y -2. An empty `lid` stands for an
    // open box: its contents are drawn before the body, which hides their lower ends, and `lid &&
    // ...` yields an empty string that leaves no trace in the join. The lock lies partly on the
    // lid, so it is tied to level 3, the first with a lid.
    return `<g transform="translate(0,8)">${[
      shadow(75, 108, 70, 9),
      lid ? '' : contents(),
      part(BODY, body, front),
      since(2, lv, () => (lv < 5 ? cord('M4,72Q-2,90 12,92M146,72Q152,90 138,92', '#cdb688', 4) : '')),
      lid && part(LID, lid, dark('M0,50H150V64H0Z', 0.2) + light('M6,49H144V52H6Z') + (lv < 5 ? boards([36]) : '')),
      since(
        4,
        lv,
        () =>
          [12, 122].map(x => bit(box(x, 92, 16, 16), '#7f8784')).join('') +
          bit('M12,52h16v12h-16zM122,52h16v12h-16z', '#7f8784'),
      ),
      since(6, lv, () => strap(36, 6) + strap(100, -4)),
      since(7, lv, () => bit('M110,68H134V86H110Z', '#e6dcc0', ink('M114,73H130M114,78H126', 0.6))),
      since(9, lv, () => path('M62,94h8l-8,14h-8zM78,94h8l-8,14h-8zM94,94h6l-8,14h-6z', '#f2a900', 'opacity=".9"')),
      since(3, lv, () =>
        bit(
          'M64,54H86V78Q75,84 64,78Z',
          lv < 8 ? '#c9a04f' : '#e0b75c',
          path(oval(75, 66, 3.5), CONTOUR) + ink('M75,66V74', 1, 3),
        ),
      ),
      since(
        10,
        lv,
        () =>
          glow(112, 6, 30) +
          bit('M102,-2H122V4H102ZM100,18H124V24H100Z', '#4d5a55') +
          bit('M103,4H121V18H103Z', '#ffdf8e'),
      ),
    ].join('')}</g>`;
  },
};

/**
 * `y` is the bottom and `h` the height up to the neck, with the cork above it. The shoulders end
 * 14 units below the neck, so `h` must be greater than 14. `flask(24, 56, 26)` stands on the shelf
 * at 56 and has its neck at 30; the cork covers 25 to 31 and so overlaps the glass by one unit.
 */
const flask = (x: number, y: number, h: number, colour: string) =>
  bit(
    `M${x + 4},${y - h}h8v6q6,2 6,8V${y}H${x - 2}V${y - h + 14}q0,-6 6,-8Z`,
    colour,
    light(`M${x},${y - h + 12}h3V${y - 3}h-3z`, 0.6, '#ffffff'),
  ) + bit(box(x + 2, y - h - 5, 12, 6), '#3a3832');

/** A medicine cabinet on the wall. */
const medicine: Piece = {
  size: [132, 150],
  pivot: [66, 50],
  levels: 4,
  // Level 3 is the turning point: below it the front is closed and bears a cross, from there on
  // the inside and its shelf are painted in its place. The board underneath grows with it, from
  // 104 to 124 at its right end, because the open door reaches out to x 126.
  draw: lv =>
    [
      since(
        4,
        lv,
        () => glow(66, 10, 60, 0.55) + bit('M46,6H86V14H46Z', '#4d5a55') + bit('M50,13H82V18H50Z', '#fff3cf'),
      ),
      since(3, lv, () => part('M94,24L126,18V92L94,98Z', '#c9cdbd', ink('M100,30L120,26V84L100,88Z', 0.35))),
      part(
        'M16,18H96V98H16Z',
        lv < 3 ? '#d3d0bd' : '#39423f',
        lv < 3 ? dark('M16,86H96V100H16Z', 0.2) + path('M20,64q10,8 4,26q-8,0 -4,-26z', '#a4673a', 'opacity=".6"') : '',
      ),
      lv < 3
        ? bit('M48,34H64V50H80V66H64V82H48V66H32V50H48Z', '#b53a26')
        : bit(box(18, 56, 76, 6), '#a8ad9d') +
          flask(24, 56, 26, '#a5693a') +
          flask(46, 56, 20, '#5d8a82') +
          bit('M68,38H90V56H68Z', '#e9e3cf', path('M76,41h6v12h-6zM73,44h12v6h-12z', '#b53a26')) +
          bit('M26,74H52V96H26Z', '#e9e3cf', ink('M26,81H52M26,88H52')) +
          flask(66, 96, 24, '#c9a04f'),
      bit(`M8,98H${lv < 3 ? 104 : 124}V107H8Z`, '#a87443'),
      since(
        2,
        lv,
        () =>
          cord('M24,107V116M84,107V114', '#b9b49c', 2.5) +
          bit(oval(24, 128, 14, 13), '#e9e3cf', ink(oval(24, 128, 5, 4.5), 0.5)) +
          cord('M78,138L86,116M92,138L84,116', '#b9b49c', 3) +
          ink(`${oval(76, 141, 4)}${oval(94, 141, 4)}`, 1, 3),
      ),
    ].join(''),
};

export const storage = { chest, medicine };
