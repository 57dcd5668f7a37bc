/*
 * Draws overlays of rain, storm, snow, fog and night as SVG strings, each a flat tint with or
 * without shapes on it. Shapes that drift go through `repeated`, which reads the picture's entry
 * in `weatherDrift` and adds shifted copies, so that whatever is cut off at one edge comes in at
 * the opposite one. Night is an even tint and needs no copies.
 */
import { weatherDrift } from '../../src/ui/node/weatherDrift';
import { at, circle, ellipse, faded, line, radial, random, rect, use } from '../draw/svg';

/** Weather lies over a place's picture, which stays as it is, and drifts: its pictures repeat without a seam. */

/** Draws things again wherever the repeated picture shows them a second time. */
const repeated = (name: string, w: number, h: number, things: string): string => {
  // A row of copies is moved sideways by `x` as well as down by `h`, so the pattern repeats along
  // the slanting drift. Without a `y` there is one row of three copies, otherwise nine copies.
  const { x = 0, y = 0 } = weatherDrift[`ui/weather/${name}.png`];
  const rows = y ? [-1, 0, 1] : [0];
  return rows.flatMap(row => [-1, 0, 1].map(column => at(column * w + row * x, row * h, things))).join('');
};

const falling = (name: string, w: number, h: number, count: number, dark: number): string => {
  const r = random(4);
  const { x = 0, y = 1 } = weatherDrift[`ui/weather/${name}.png`];
  const drops = Array.from({ length: count }, () => {
    const l = 16 + r() * 38;
    // The streak has the slope of the drift, `x / y`, so drops seem to fall along their own
    // length.
    return `M${(r() * w).toFixed()},${(r() * h).toFixed()}l${((l * x) / y).toFixed(1)},${l.toFixed()}`;
  });
  const all = line(drops.join(''), '#b9d2d2', 1.6, 'opacity=".42"');
  return rect(0, 0, w, h, '#12201f', `opacity="${dark}"`) + repeated(name, w, h, all);
};
export const rain = (w: number, h: number): string => falling('rain', w, h, 170, 0.34);
export const storm = (w: number, h: number): string => falling('storm', w, h, 380, 0.5);

export function snow(w: number, h: number): string {
  const r = random(9);
  const flakes = Array.from({ length: 170 }, () =>
    circle(Math.round(r() * w), Math.round(r() * h), 1 + r() * 3.4, '#f2f4ee'),
  );
  return rect(0, 0, w, h, '#b9c4c4', 'opacity=".16"') + faded(0.8, repeated('snow', w, h, flakes.join('')));
}

export function fog(w: number, h: number): string {
  const air = radial('air', [
    [0, '#d0d2c0', 0.62],
    [0.55, '#c9cbb8', 0.4],
    [1, '#c9cbb8', 0],
  ]);
  // The last bank is centred at 0.95 of the width with a radius of 0.44, so it reaches 1.39; its
  // copy one width to the left fills the first 0.39. The gradient is defined once, outside the
  // copies that refer to it.
  const banks = [0.3, 0.42, 0.54, 0.66, 0.78, 0.9].map((y, i) =>
    ellipse(w * ((i * 0.37 + 0.1) % 1), h * y, w * (0.34 + 0.05 * (i % 3)), h * 0.1, use('air')),
  );
  return `<defs>${air}</defs>${repeated('fog', w, h, banks.join(''))}${rect(0, 0, w, h, '#b4b6a4', 'opacity=".2"')}`;
}

export const night = (w: number, h: number): string => rect(0, 0, w, h, '#060b12', 'opacity=".56"');
