import { bottle, bread, firstAid, glint, supplyBox } from '../activity/goods';
import { one, type Row } from '../draw/picture';
import { between, circle, cut, ellipse, group, line, mix, path, random, rect, use } from '../draw/svg';
import { colour } from '../draw/tokens';
import { CONTOUR, inked, limb, seam, strap, within } from '../figures/limb';
import { bust } from './people';

// Offers for money: bottle caps in growing heaps. Each stands in 160 x 150, on a ground at y 140.

const [AMBER, RED, CREAM, BLUE] = ['#e0a53a', '#c24a2e', '#d8c596', '#5f93a0'];
const MIXED = [AMBER, AMBER, RED, AMBER, CREAM, AMBER, AMBER, BLUE, AMBER, RED];

function bottleCap(x: number, y: number, r: number, tin: string, tilt = 0.6, turn = 0): string {
  const flutes = Array.from({ length: 26 }, (_, i) => {
    const [angle, reach] = [(i * Math.PI) / 13, r * (i % 2 ? 0.92 : 1.08)];
    return `${(Math.cos(angle) * reach).toFixed(1)},${(Math.sin(angle) * reach * tilt).toFixed(1)}`;
  });
  const diamond = `M0,${-r * 0.46 * tilt}L${r * 0.36},${r * 0.1 * tilt}L0,${r * 0.66 * tilt}L${-r * 0.36},${r * 0.1 * tilt}Z`;
  return group(
    `translate(${x.toFixed(1)},${y.toFixed(1)}) rotate(${turn.toFixed(0)})`,
    path(`M${flutes.join('L')}Z`, mix(tin, '#1a0f08', 0.38), `transform="translate(0,${r * 0.2})" ${inked(2.4)}`) +
      ellipse(0, 0, r * 0.8, r * 0.8 * tilt, mix(tin, '#fff0c8', 0.5)) +
      ellipse(0, r * 0.1, r * 0.77, r * 0.74 * tilt, tin) +
      path(diamond, mix(tin, '#fff3d6', 0.62)),
  );
}
/** The bottle cap that everybody pays with, seen from above. */
export const coin = one(({ w, h }) => bottleCap(w / 2, h / 2 - 3, w * 0.42, AMBER, 0.94, -10));
/** Rows from the back to the front, each wider than the one above it. */
function heap(middle: number, foot: number, w: number, h: number, r: number, seed: number): string {
  const chance = random(seed);
  const rows = Math.max(1, Math.round(h / (r * 0.62)));
  const hill = `M${middle - w / 2},${foot}Q${middle - w * 0.34},${foot - h * 0.9} ${middle},${foot - h}Q${middle + w * 0.34},${foot - h * 0.9} ${middle + w / 2},${foot}Z`;
  let caps = '';
  for (let row = 0; row <= rows; row++) {
    const half = (w / 2) * Math.sin((Math.PI / 2) * (row / rows) ** 0.62) * 0.94;
    const count = Math.max(0, Math.round((half * 2) / (r * 1.36)));
    for (let i = 0; i <= count; i++) {
      const side = count ? (i / count) * 2 - 1 : 0;
      const x = middle + side * half + (chance() - 0.5) * r * 0.5;
      const y = foot - h * (1 - row / rows) - (1.3 - side * side) * r * 0.3 + (chance() - 0.5) * r * 0.35;
      const tin = MIXED[Math.floor(chance() * MIXED.length)];
      caps += bottleCap(
        x,
        y,
        r * (0.92 + chance() * 0.16),
        tin,
        0.5 + chance() * 0.3,
        side * 26 + (chance() - 0.5) * 34,
      );
    }
  }
  return path(hill, '#3a2413') + caps;
}
const loose = (...places: [x: number, y: number, tin?: string][]) =>
  places.map(([x, y, tin = AMBER], i) => bottleCap(x, y, 12, tin, 0.52, (i % 3) * 12 - 12)).join('');
const shadow = (width: number) => ellipse(80, 139, width, width * 0.16, use('soft'));
const dark = (x: number, y = 20) => rect(x, y, 90, 140, '#000000', 'opacity=".22"');
const strokes = (x: number, y: number, tin: string) =>
  [0, 1, 2].map(i => path(`M${x + i * 17},${y}h9l-12,26h-9z`, tin, `opacity="${1 - i * 0.25}"`)).join('');
const EDGE = { contour: 4, top: 2 };

const purse = () =>
  limb(
    'M52,66Q40,52 52,40L74,46L92,36Q102,48 94,64Q126,92 118,120Q110,140 76,140Q36,140 32,116Q30,90 52,66Z',
    '#96603a',
    {
      ...EDGE,
      inside:
        path('M84,60Q120,96 104,144L140,140V40H92Z', '#000000', 'opacity=".22"') + seam('M46,84Q56,78 60,70', 0.4),
    },
  ) +
  limb('M48,62Q72,70 98,60L99,70Q72,80 47,72Z', '#d8b46a', { contour: 3.2, top: 1 }) +
  loose([112, 132], [136, 136, RED], [124, 119, BLUE], [26, 135], [92, 138, CREAM]);

const tin = () =>
  heap(78, 66, 66, 34, 15, 5) +
  limb('M38,60V128Q44,141 78,141T118,128V60Q112,74 78,74T38,60Z', '#a9b4b4', {
    ...EDGE,
    inside:
      path('M30,82Q78,98 126,82V120Q78,134 30,120Z', '#b5452c') +
      path('M56,106Q76,92 94,106L104,98V116L94,109Q76,122 56,106Z', '#f0dcb0') +
      dark(98, 40),
  }) +
  loose([132, 136], [24, 135, RED], [146, 125]);

const JAR = 'M48,40Q30,48 30,64V122Q30,140 48,140H112Q130,140 130,122V64Q130,48 112,40Z';
const jar = () =>
  within(
    JAR,
    path(JAR, '#44605c') + heap(80, 150, 124, 88, 16, 11) + path(JAR, '#bfe0d6', 'opacity=".13"') + dark(104),
  ) +
  line(JAR, CONTOUR, 4) +
  path('M38,56q-2,40 2,72h9q-5,-36 -2,-72z', '#ffffff', 'opacity=".5"') +
  limb('M46,24H114Q118,24 118,30V42H42V30Q42,24 46,24Z', '#c9a04f', {
    ...EDGE,
    inside: seam('M54,24V44M66,24V44M78,24V44M90,24V44M102,24V44', 0.35, 2),
  }) +
  loose([146, 134], [16, 136, RED]);

const ammunitionBox = () =>
  limb('M20,78L12,36Q12,30 18,30H126Q132,30 133,36L138,78Z', '#4c5a3c', {
    ...EDGE,
    inside: path('M22,74L18,38H126L131,74Z', '#232a1c'),
  }) +
  heap(80, 90, 104, 46, 16, 21) +
  limb('M14,80H146V134Q146,140 140,140H20Q14,140 14,134Z', '#6f7f52', {
    ...EDGE,
    inside: dark(118, 70) + strokes(42, 98, '#e8b13c') + seam('M14,132H146', 0.35),
  }) +
  limb('M98,76H116V104Q107,110 98,104Z', '#a9b4b4', { contour: 3.2, top: 1 }) +
  loose([10, 136], [152, 132]);

const crate = () =>
  limb('M104,62Q96,48 110,40L122,44L136,38Q146,50 138,62Q158,92 154,122Q150,140 128,140H104Z', '#c2a670', EDGE) +
  limb('M102,60Q120,66 140,58L141,66Q120,74 102,68Z', '#8a4a34', { contour: 3 }) +
  heap(66, 84, 102, 62, 16.5, 9) +
  limb('M8,74H124V140H8Z', '#a8703c', {
    ...EDGE,
    inside:
      seam('M8,96H124M8,118H124', 0.55) +
      path('M8,74H24V140H8ZM108,74H124V140H108Z', '#c68a4c') +
      seam('M24,74V140M108,74V140', 0.6) +
      strokes(42, 94, '#3a2413') +
      dark(100, 70),
  }) +
  loose([138, 138], [150, 127, RED]);

const cart = () =>
  strap('M20,80L-4,66', '#b98350', 5) +
  heap(84, 86, 130, 62, 17, 31) +
  limb('M8,76H158L142,122H26Z', '#a5402a', { ...EDGE, inside: dark(112, 70) + strokes(56, 92, '#f0cf86') }) +
  limb('M36,120H50L42,142H30Z', '#59646a', { contour: 3.4 }) +
  circle(114, 122, 18, '#26211b', inked(4)) +
  circle(114, 122, 10, '#8d979a', inked(3)) +
  loose([68, 140], [146, 141, RED], [12, 140]);

const HEAPS = [purse, tin, jar, ammunitionBox, crate, cart];
/** Light behind the caps: the larger the amount, the warmer. */
const caps = one(({ index }) => {
  const light = ellipse(80, 84, 80, 66, use('lamp'), `opacity="${0.25 + index * 0.1}"`);
  return light + shadow(70 + index * 2) + HEAPS[index]() + glint(64 + index * 6, 26 + (index % 3) * 8, 9);
});
const monthCard = one(() => group('translate(1,10) scale(.65)', supplyBox()));

// The heads of two pages: 718 wide, their upper left corner cut like the frame, dark under the wallet.

const head = (w: number, h: number, drawing: string) => {
  const shape = `M0,16L16,0H${w}V${h}H0Z`;
  const night = between(
    'headNight',
    [0, 0, w, 0],
    [
      [0.4, '#14110e', 0],
      [0.7, '#14110e', 0.88],
    ],
  );
  return `<defs>${night}</defs>${within(shape, drawing + rect(0, 0, w, h, use('headNight')))}`;
};
const treasure = one(({ w, h }) =>
  head(
    w,
    h,
    rect(0, 0, w, h, '#2b2118') +
      ellipse(150, 40, 330, 90, use('lamp'), 'opacity=".7"') +
      heap(150, 78, 470, 62, 17, 44),
  ),
);
const boards = (w: number, h: number) =>
  rect(0, 0, w, h, '#4a3826') +
  Array.from(
    { length: 16 },
    (_, i) => seam(`M${i * 46},0V${h}`, 0.35) + seam(`M${i * 46 + 3},0V${h}`, 0.09, 2, '#ffe2ae'),
  ).join('');
const chest = limb('M0,-46H72V0H0Z', '#8a6a48', {
  ...EDGE,
  inside: seam('M0,-30H72M0,-14H72', 0.55) + path('M0,-46h14v46h-14zM58,-46h14v46h-14z', '#a9b4b4'),
});
const CLERK = {
  Gender: 1,
  Avatars: [],
  Nielian: [1, 1105, 2, 2101, 3, 3101, 4, 4103, 5, 5102],
  Equips: [10101, 10301, 10701],
};
/** The clerk of the depot, and his shelf. */
const depot = one(({ w, h }) => {
  const goods = [bread(), bottle(), bottle(), firstAid(), bread()];
  const shelf = goods.map((thing, i) => group(`translate(${232 + i * 42},${h}) scale(.95)`, thing)).join('');
  const light = ellipse(150, 34, 330, 120, use('lamp'), 'opacity=".55"');
  const clerk = group('translate(-74,-20) scale(.68)', bust(CLERK, 142));
  return head(w, h, boards(w, h) + light + group(`translate(148,${h})`, chest) + shelf + clerk);
});

// Ways to pay, as signs of our own: real ones belong to the payment services.

const SIGNS = [
  ['#9a6226', 'M12,20H42V42H12V16L36,13V20M34,31H36'],
  ['#59646a', 'M13,13H23V23H13ZM33,13H43V23H33ZM13,33H23V43H13ZM34,34H35M42,34V42H34'],
  ['#5b7da0', 'M19,12H37V44H19ZM27,38H29'],
  ['#6f7f52', 'M12,18H44V40H12ZM12,25H44'],
  ['#8a4a34', 'M13,16H43V40H13ZM13,16L28,30L43,16'],
];
const payment = one(({ index, w, h }) => {
  const [ground, sign] = SIGNS[index];
  const body = path(cut(2, 2, w - 4, h - 4, 10, 4), ground, inked(3));
  return (
    body +
    line(sign, colour.void, 8, 'opacity=".35" stroke-linecap="round"') +
    line(sign, '#ffffff', 4.5, 'stroke-linecap="round" stroke-linejoin="round"')
  );
});

/** Pictures in the folder "recharge/icon". */
export const shop: Row[] = [
  ['caps1 caps2 caps3 caps4 caps5 caps6', 160, 150, caps],
  ['monthcard', 160, 150, monthCard],
  ['heap', 718, 60, treasure],
  ['depot', 718, 84, depot],
  ['pay_a pay_w pay_i pay_h pay_gg', 56, 56, payment],
];
