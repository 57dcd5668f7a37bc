import { bolt } from '../draw/materials';
import { circle, down, line, path, rect, use } from '../draw/svg';
import { colour } from '../draw/tokens';
import { clouds, haze, rubble, sky } from './nature';
import { pylon, skyline, wires } from './ruins';

/** The hole in the wall behind the figure; the floor begins at its foot. */
const GATE = { x: 148, y: 197, w: 454, h: 545 };
const [FLOOR, TABLE, TABS] = [GATE.y + GATE.h, 934, 1126];

/** The road out of town, seen from inside, where it is darker. */
function outside(): string {
  const { x, y, w, h } = GATE;
  const horizon = h - 44;
  const sun = { x: 356, y: horizon - 190, r: 44 };
  const pole = '#4a4636';
  return [
    `<svg x="${x}" y="${y}" width="${w}" height="${h}" viewBox="0 0 ${w} ${h}">`,
    sky(w, h, horizon, sun),
    clouds(7, w, 70, 300, 9),
    skyline(31, w, horizon + 10, 60, 190, 0.12, { wide: 52, sunX: sun.x, unit: 11 }),
    haze(w, horizon - 130, 150, 0.55),
    skyline(12, w, horizon + 14, 30, 110, 0.34, { wide: 74, sunX: sun.x, gap: 1.5, unit: 12 }),
    pylon(66, horizon + 10, 250, pole),
    wires(-10, horizon - 176, 70, horizon - 208, 14, pole),
    wires(70, horizon - 208, 470, horizon - 150, 40, pole),
    rect(0, horizon + 6, w, 60, '#7d6340'),
    rubble(9, w, horizon + 22, t => 10 + 8 * Math.sin(t * 7), '#5b4a31', { step: 30, floor: 700 }),
    rubble(4, w, horizon + 40, t => 4 + 10 * Math.abs(t - 0.5), '#3d3426', { step: 34, floor: 700 }),
    rect(0, 0, w, h, use('indoors')),
    circle(sun.x, sun.y, sun.r, '#fbe3b0', 'opacity=".8"'),
    '</svg>',
  ].join('');
}

/** A gate that rolls up, and stands open. */
function gate(): string {
  const { x, y, w } = GATE;
  const [right, slat] = [x + w, 13];
  const slats = Array.from(
    { length: 5 },
    (_, i) =>
      rect(x, y + i * slat, w, slat, i % 2 ? '#2b2820' : '#37332a') +
      rect(x, y + i * slat + slat - 2, w, 2, '#000000', 'opacity=".5"'),
  );
  return [
    ...slats,
    rect(x, y + 65, w, 9, '#8a6a3c') + rect(x, y + 74, w, 3, colour.void),
    path(`M0,${y}H${x - 12}V${TABLE}H0ZM${right + 12},${y}H750V${TABLE}H${right + 12}Z`, '#191712'),
    path(`M${x - 12},${y}h12V${FLOOR}l-12,30ZM${right},${y}h12V${FLOOR + 30}l-12,-30Z`, '#3b3529'),
    line(`M${x - 1.5},${y + 65}V${FLOOR}M${right + 1.5},${y + 65}V${FLOOR}`, '#d99e58', 3, 'opacity=".75"'),
  ].join('');
}

/** Evening light falls in through the gate. */
const floor = (): string =>
  path(`M0,${FLOOR}H750V${TABLE}H0Z`, use('floor')) +
  path(`M${GATE.x},${FLOOR}H${GATE.x + GATE.w}L700,${TABLE}H50Z`, '#f0b768', 'opacity=".16"') +
  line(`M0,${FLOOR}H750`, '#000000', 3, 'stroke-opacity=".5"') +
  [-250, -120, 120, 250]
    .map(d => line(`M${375 + d * 0.8},${FLOOR}L${375 + d * 1.5},${TABLE}`, '#000000', 3, 'stroke-opacity=".22"'))
    .join('');

/** Plain steel below the room, for tables and for the tabs, which begin right of a bolted end. */
const foot = (): string =>
  rect(0, TABLE - 44, 750, 44, use('shadeUp')) +
  rect(0, TABLE, 750, 400, '#1b1814') +
  line(`M0,${TABLE + 1}H750`, '#000000', 3) +
  rect(0, TABS - 8, 750, 74, colour.contour) +
  path(`M0,${TABS}H126L108,${TABS + 56}H0Z`, colour.void) +
  path(`M0,${TABS + 2}H123L106,${TABS + 54}H0Z`, use('deepEdge')) +
  path(`M0,${TABS + 4}H120L104,${TABS + 52}H0Z`, use('deep')) +
  bolt(24, TABS + 28);

/** Where the role gets ready: dusk behind the figure, dark walls at its sides for what the player chooses. */
export const garage = (w: number, h: number): string =>
  [
    `<defs>${down('floor', [
      [0, '#6b553a'],
      [0.3, '#3f3528'],
      [0.8, '#1f1b16'],
      [1, '#171410'],
    ])}${down('indoors', [
      [0, '#0f1414', 0.5],
      [0.6, '#0f1414', 0.22],
      [1, '#0f1414', 0.1],
    ])}</defs>`,
    rect(0, 0, w, h, '#1e1b16'),
    outside(),
    floor(),
    gate(),
    foot(),
  ].join('');
