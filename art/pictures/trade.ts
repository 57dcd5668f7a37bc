/*
 * Draws three pictures for a shop as strings of SVG markup: an awning, a price tag and a counter
 * laden with goods. Helpers return fragments that are simply joined, so whatever comes later in a
 * sum is painted over what came before. The counter's helpers draw straight in its own coordinates
 * and rest on a common base at y = 128. The rows at the end pair the finished drawings with a name
 * and a size.
 */
import { one, type Row } from '../draw/picture';
import { at, circle, ellipse, line, path, rect, use } from '../draw/svg';
import { colour } from '../draw/tokens';
import { CONTOUR, limb, seam } from '../figures/limb';

/** A stall around somebody's goods. */

const SCALLOPS = 20;
/** The hem of an awning: rows scroll away beneath it. */
const awning = one(({ w }) => {
  // At the row's width of 718 a scallop is 35.9 wide; the twenty fill the width exactly, whatever
  // it is.
  const s = w / SCALLOPS;
  const scallops = Array.from({ length: SCALLOPS }, (_, i) => {
    // The t mirrors the control point of the q before it, so both halves of the rounded end match.
    // A scallop falls straight for 16 and reaches 34 at its middle.
    const edge = `M${i * s},0h${s}v16q0,18 ${-s / 2},18t${-s / 2},-18z`;
    const light = path(`M${i * s},0h${s}v5h${-s}z`, '#ffffff', 'opacity=".2"');
    return path(edge, i % 2 ? '#d8c8a0' : '#a4432c') + light + line(edge, CONTOUR, 2.5);
  });
  // The shadow goes first, so it shows between and below the rounded ends, down to y = 50, without
  // dimming the cloth.
  return rect(0, 20, w, 30, '#000000', 'opacity=".35"') + scallops.join('');
});

/** Paper on a string. The price stands on light leather: its letters are white and red with black edges. */
const priceTag = one(
  () =>
    line('M2,30Q16,20 36,42', CONTOUR, 6) +
    line('M2,30Q16,20 36,42', '#b89a62', 2.5) +
    path('M28,44L44,2H212V93H44Z', CONTOUR) +
    path('M31,44L46,5H209V90H46Z', '#d9cba6') +
    rect(54, 34, 150, 51, '#a08a62') +
    rect(54, 34, 150, 4, '#000000', 'opacity=".6"') +
    circle(42, 44, 5, CONTOUR, 'stroke="#b89a62" stroke-width="2.5"'),
);

const BRASS = '#c9a04f';
/**
 * x is the left edge. With h = 62 the sides of the glass start at 66, the content at 76 and the
 * lid at 50, so the whole jar stands h + 16 = 78 tall.
 */
const jar = (x: number, w: number, h: number, content: string, lid = BRASS) => {
  const top = 128 - h;
  const inside =
    path(`M${x},${top + 10}H${x + w}V130H${x}Z`, content) +
    path(`M${x + 5},${top - 2}h5v${h - 8}h-5z`, '#ffffff', 'opacity=".35"');
  const glass = `M${x},${top}Q${x},${top - 6} ${x + 6},${top - 6}H${x + w - 6}Q${x + w},${top - 6} ${x + w},${top}V128H${x}Z`;
  return (
    limb(glass, '#8fb0a6', { contour: 4, inside }) +
    limb(`M${x + 2},${top - 16}h${w - 4}v11h${4 - w}z`, lid, { contour: 4, top: 2 })
  );
};

/**
 * The right pan hangs at 91 and the left at 83, though the beam is symmetric: the side with the
 * weights is lower. Strings, pan and load are separate shapes with matching numbers, so move them
 * together.
 */
const scales = () =>
  limb('M66,128Q66,112 84,110H120Q138,112 138,128Z', '#8a3a26', { contour: 4, top: 2 }) +
  limb('M96,48H108V112H96Z', BRASS, { contour: 4 }) +
  line('M46,56Q102,34 158,56', CONTOUR, 10) +
  line('M46,56Q102,34 158,56', '#e0b95e', 4.5) +
  line('M46,56L28,84H64ZM158,56L140,92H176Z', CONTOUR, 2.6) +
  limb('M22,83H70Q66,98 46,98T22,83Z', '#d9b45c', { contour: 4, top: 2 }) +
  limb('M134,91H182Q178,106 158,106T134,91Z', '#d9b45c', { contour: 4, top: 2 }) +
  limb('M146,76h11v15h-11zM159,68h14v23h-14z', '#6f7674', { contour: 3 }) +
  [
    [36, 76],
    [50, 77],
    [43, 67],
  ]
    .map(([x, y]) => circle(x, y, 7.5, '#c9432b', `stroke="${CONTOUR}" stroke-width="3"`))
    .join('');

/** The cat that owns the place. */
const cat = () => {
  const tail = 'M566,118Q604,124 604,96T586,66';
  const stripes = 'M470,68q8,22 2,40l12,0q6,-22 0,-42zM500,66q10,24 4,44l12,0q6,-24 -2,-44zM530,70q12,22 8,44l12,0z';
  const face = path('M420,70h6l-1,18h-3zM431,70h6l-2,18h-3z', '#8f5226') + ellipse(428, 114, 18, 12, '#f0dcb4');
  return (
    line(tail, CONTOUR, 19, 'stroke-linecap="round"') +
    line(tail, '#c07b3c', 12, 'stroke-linecap="round"') +
    limb('M410,128Q404,96 440,82Q486,60 540,74Q582,88 580,128Z', '#cc8744', {
      top: 4,
      inside: path(stripes, '#8f5226', 'opacity=".85"'),
    }) +
    limb('M392,100L388,62L410,76Q426,70 444,76L464,60L464,100Q464,124 428,125Q392,124 392,100Z', '#d6924c', {
      top: 3,
      inside: face,
    }) +
    seam('M401,97q8,6 15,0M440,97q8,6 15,0M428,111v4M428,115q-5,5 -10,1M428,115q5,5 10,1', 1, 3, CONTOUR) +
    path('M423,105h10l-5,6z', '#8a3a26') +
    seam('M404,110L384,106M404,115L386,118M452,110L472,106M452,115L470,118', 0.8, 1.8, '#fff0cf') +
    limb('M440,128Q438,112 456,112H478Q490,114 488,128Z', '#dba05c', { contour: 4, top: 3 })
  );
};

const lantern = () =>
  line('M642,28Q664,-2 686,28', CONTOUR, 9) +
  line('M642,28Q664,-2 686,28', BRASS, 4) +
  limb('M638,46H690V104H638Z', '#ffd985', {
    contour: 4,
    inside: path('M650,104q-4,-30 14,-46q18,16 14,46z', '#fff6d8'),
  }) +
  seam('M652,46V104M676,46V104', 1, 3, CONTOUR) +
  limb('M640,28H688L696,46H632ZM628,104H700L706,128H622Z', '#3f6a5c', { contour: 4, top: 2 });

/**
 * The glow is centred on x = 664, the middle of the lantern, and comes before the goods so that it
 * lies behind them. The cat moves down by 2 to meet the lower edge at 130.
 */
const counter = one(
  ({ w, h }) =>
    rect(0, h * 0.3, w, h * 0.7, colour.void, 'opacity=".75"') +
    ellipse(664, 66, 180, 64, use('lamp'), 'opacity=".75"') +
    scales() +
    jar(204, 40, 62, '#c9432b') +
    jar(250, 34, 46, '#d9a24e', '#7c8a60') +
    jar(290, 42, 74, '#7a9a48') +
    at(0, 2, cat()) +
    lantern(),
);

export const trade: Row[] = [
  ['shop_awning', 718, 50, awning],
  ['shop_price', 214, 96, priceTag],
  ['shop_counter', 750, 130, counter],
];
