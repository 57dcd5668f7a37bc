import { at, between, circle, cut, down, even, line, mix, path, radial, rect, slant, use } from './svg';
import { colour, face, ink, quality } from './tokens';

/** Gradients that every picture may use by name. */
export const definitions = [
  ...Object.entries(face).map(([name, colours]) => down(name, even(colours))),
  ...Object.entries(ink).map(([name, colours]) => between(`ink-${name}`, [160, 0, 300, 512], even(colours))),
  ...quality.map((c, i) =>
    radial(`quality${i + 1}`, [
      [0, mix(mix(c, '#6b6558', 0.25), '#0e0c0a', 0.2)],
      [1, mix(mix(c, '#6b6558', 0.2), '#0e0c0a', 0.76)],
    ]),
  ),
  down('shadeDown', [
    [0, '#000000', 0.6],
    [1, '#000000', 0],
  ]),
  down('shadeUp', [
    [0, '#000000', 0],
    [1, '#000000', 0.6],
  ]),
  down('lit', [
    [0, colour.accentHigh, 0.5],
    [1, colour.accent, 0],
  ]),
  radial('lamp', [
    [0, '#ffdc8c', 0.95],
    [0.22, '#f8b73a', 0.5],
    [0.5, '#f4ac14', 0.19],
    [0.78, '#f2a900', 0.05],
    [1, '#f2a900', 0],
  ]),
  radial('soft', [
    [0, '#000000', 0.75],
    [0.6, '#000000', 0.4],
    [1, '#000000', 0],
  ]),
].join('');

export type Tone = 'steel' | 'deep' | 'rust' | 'paper';

/** A plate: dark rim, lit bevel, face. Everything solid is made of this. */
export function plate(w: number, h: number, { tone = 'steel' as Tone, k = 12, r = 4, lip = 2, x = 0, y = 0 } = {}) {
  const inner = 2 + lip;
  return (
    path(cut(x, y, w, h, k, r), colour.void) +
    path(cut(x + 2, y + 2, w - 4, h - 4, k - 1, r - 1), use(`${tone}Edge`)) +
    path(cut(x + inner, y + inner, w - 2 * inner, h - 2 * inner, k - 2, r - 2), use(tone))
  );
}

export const bolt = (x: number, y: number) =>
  at(
    x,
    y,
    circle(0, 0, 6, colour.void) + circle(0, 0, 4.6, use('steelEdge')) + line('M-3,2.2L3,-2.2', colour.void, 1.8),
  );

/** Paint chipped off near a corner; the only wear there is. */
const chips = (x: number, y: number) =>
  path(
    'M0,0h26l-5,3-8-.8-3,2.6-7-1.6zM36,0h11l-4,2.2zM54,0h4l-1,1.4z',
    colour.edge,
    `opacity=".7" transform="translate(${x},${y})"`,
  );

/** Small frames keep their paint: the chips would lie where they stretch. */
export const frame = (w: number, h: number) =>
  plate(w, h, { k: 18, r: 5 }) + (w > 200 ? chips(22, 4) : '') + bolt(w - 17, 17) + bolt(17, h - 17);

/** A sunken field: shade under the top edge, light on the bottom edge. */
export const inset = (x: number, y: number, w: number, h: number, k = 8) =>
  path(cut(x, y, w, h, k, 3), colour.contour) +
  path(cut(x + 1.5, y + 1.5, w - 3, h - 2.5, k - 1, 2), colour.inset) +
  path(`M${x + k},${y + 2}H${x + w - 2}V${y + 14}H${x + 2}V${y + k}Z`, use('shadeDown'), 'opacity=".7"') +
  line(`M${x + 4},${y + h - 0.5}H${x + w - k}`, '#fff2d0', 1, 'stroke-opacity=".16"');

/** Three strokes of amber paint: the sign at the head of a dialog. */
export const strokes = (x: number, y: number, h: number) =>
  [0, 1, 2]
    .map(i => path(`M${x + 10 + i * 13},${y}h7l-10,${h}h-7z`, colour.accent, `opacity="${1 - i * 0.3}"`))
    .join('');

export const head = (w: number, h: number, painted = true) =>
  path(`M16,0H${w}V${h}H0V16Z`, use('deep')) +
  line(`M2,${h - 1}H${w - 2}`, '#000000', 2) +
  line(`M16,1H${w - 4}`, '#fff0cf', 1, 'stroke-opacity=".18"') +
  (painted ? strokes(20, h / 2 - 13, 26) : '');

/** The states of a skin's bands, from top to bottom. */
export const NORMAL = 0;
export const PRESSED = 1;
export const SELECTED = 2;

/** Light on a face's upper edge; sits on every plate that can be pressed. */
const gloss = (w: number, k = 10) => line(`M${k + 4},5.5H${w - 8}`, '#fff3d6', 1, 'stroke-opacity=".35"');

/** Light or shade that a press or a choice adds to a plate of this size. */
export function state(w: number, h: number, band: number, k = 10) {
  const over = cut(2, 2, w - 4, h - 4, k - 1, 3);
  if (band === PRESSED)
    return path(over, '#000000', 'opacity=".38"') + rect(4, 4, w - 8, Math.min(10, h / 4), use('shadeDown'));
  if (band === SELECTED)
    return (
      path(over, 'none', `stroke="${colour.accent}" stroke-width="3"`) +
      rect(5, 5, w - 10, h * 0.6, use('lit'), 'opacity=".5"')
    );
  return '';
}

export const pressable = (w: number, h: number, tone: Tone, band: number, k = 10) =>
  plate(w, h, { tone, k }) + (band === PRESSED ? '' : gloss(w, k)) + state(w, h, band, k);

export const bannerTab = (w: number, h: number, on: boolean) =>
  path(slant(0, 0, w, h), colour.void) +
  path(slant(3, 2, w - 6, h - 4, 17), use(on ? 'paperEdge' : 'steelEdge')) +
  path(slant(5.4, 4, w - 10.8, h - 8, 16), use(on ? 'paper' : 'steel'));

export const cell = (w: number, h: number) =>
  path(cut(0, 0, w, h, 11, 4), colour.line) +
  path(cut(1.5, 1.5, w - 3, h - 3, 10, 3), colour.cell) +
  path(`M11,2H${w - 2}V16H2V11Z`, use('shadeDown'), 'opacity=".8"');

/** The frame of an item: bright edge, dark glow and one filled corner in its quality's colour. */
export function qualityFrame(size: number, q: number) {
  const bright = mix(quality[q - 1], '#ffffff', 0.2);
  const s = size;
  return (
    path(cut(0, 0, s, s, 14, 5), colour.void) +
    path(cut(2, 2, s - 4, s - 4, 13, 4), bright) +
    path(cut(2, s * 0.28, s - 4, s * 0.72 - 2, 0, 4), '#000000', 'opacity=".25"') +
    path(cut(5, 5, s - 10, s - 10, 11, 3), '#0f0d0b') +
    path(cut(5, 5, s - 10, s - 10, 11, 3), use(`quality${q}`)) +
    path('M5,16L16,5H40L5,40Z', '#ffffff', 'opacity=".10"') +
    path(`M${s - 2},${s - 24}L${s - 24},${s - 2}H${s - 2}Z`, mix(quality[q - 1], '#ffffff', 0.3))
  );
}

/** Round control: the same steel, one colour for what it does. */
export function disc(d: number, tone: Tone, ring = '') {
  const r = d / 2;
  return (
    circle(r, r, r, colour.void) +
    circle(r, r, r - 2, use(`${tone}Edge`)) +
    circle(r, r, r - 5, colour.void) +
    circle(r, r, r - 7, use(tone)) +
    (ring ? circle(r, r, r - 3.5, 'none', `stroke="${ring}" stroke-width="5"`) : '')
  );
}

/** A bar's filling: one flat colour with a lit upper part. */
export const filling = (w: number, h: number, fill: string) =>
  rect(0, 0, w, h, fill) + rect(0, 0, w, Math.min(8, h * 0.4), '#ffffff', 'opacity=".22"');
export const track = (w: number, h: number) =>
  rect(0, 0, w, h, colour.void) + rect(0.5, 0.5, w - 1, h - 1, 'none', `stroke="${colour.line}"`);
