/*
 * Builds pieces of landscape as SVG strings from a seed, a place and colours, for scenes to stack
 * from back to front. Shapes take their chance values from `random(seed)` one after another, so
 * adding, dropping or reordering a call to `r()` changes everything drawn after it. In `ridge` and
 * `spruces` the number `t` is turned into a colour by `depth`; `water` has its own `t`, which
 * places a wave between the far and the near edge.
 */
import { between, circle, ellipse, line, mix, type Point, path, polygon, random, rect, use } from '../draw/svg';
import { mood } from './mood';
import { depth } from './nature';

/** Mountains, trees and water, lit from the side of the sun. */

export function ridge(seed: number, w: number, y: number, high: number, t: number, sunX: number, step = 74): string {
  const r = random(seed);
  const colour = depth(t);
  const lit = mix(colour, mood.rim, 0.42);
  const tops: Point[] = [];
  // Peaks sit at even indices and valleys at odd ones. A peak rises 0.25 to 1 of `high`, a valley
  // at most 0.3. The next peak is at least 0.6 of a step away and the valley only 0.4, so the
  // outline never folds back.
  for (let x = -60; x < w + 90; x += step * (0.6 + r() * 0.8))
    tops.push([x, y - high * (0.25 + r() * 0.75)], [x + step * 0.4, y - high * r() * 0.3]);
  const flanks = tops.map(([x, top], i) => {
    // The lit flank goes down to the valley on the side of the sun: the right one for a peak left
    // of `sunX`, else the left one. The first peak has no valley to its left and may stay unlit.
    const side = x < sunX ? 1 : -1;
    const foot = tops[i + side];
    if (i % 2 || !foot || !tops[i + 1]) return '';
    // Two points on the way back to the peak make a ragged edge between light and shade. With the
    // top at 100 and the valley at 200 they lie at 248 and 160.
    const broken: Point[] = [
      [x + side * step * 0.16, top + (foot[1] - top) * 1.3 + 18],
      [x + side * step * 0.05, top + (foot[1] - top) * 0.6],
    ];
    return polygon([[x, top], foot, ...broken], lit, 'opacity=".75"');
  });
  return polygon([[-80, y + 300], ...tops, [w + 90, y + 300]], colour) + flanks.join('');
}

/** A fir of four skirts. */
export function spruce(x: number, y: number, h: number, colour: string, { lit = '', snow = '' } = {}): string {
  // Skirts go from the lowest and widest up, each covering the tip of the one below. For `h` 100
  // their feet are 10, 30, 50 and 70 above `y`, their half widths 25, 20, 15 and 10, and the tip
  // ends at 102.
  const skirts = [0, 1, 2, 3].map(i => {
    const foot = y - h * (0.1 + i * 0.2);
    const w = h * (0.25 - i * 0.05);
    const top = foot - h * 0.32;
    const fall = `M${x},${top}L${x + w * 0.8},${foot - h * 0.06}L${x + w * 0.3},${foot - h * 0.09}`;
    return (
      path(`M${x},${top}L${x + w},${foot}Q${x},${foot - h * 0.05} ${x - w},${foot}Z`, colour) +
      (lit ? path(`M${x},${top}L${x - w},${foot}L${x - w * 0.5},${foot - h * 0.03}Z`, lit, 'opacity=".75"') : '') +
      (snow
        ? path(
            `${fall}L${x},${foot - h * 0.05}L${x - w * 0.4},${foot - h * 0.1}L${x - w * 0.8},${foot - h * 0.06}Z`,
            snow,
          )
        : '')
    );
  });
  return rect(x - h * 0.03, y - h * 0.2, h * 0.06, h * 0.2, colour) + skirts.join('');
}

export function spruces(
  seed: number,
  w: number,
  y: number,
  [low, high]: [number, number],
  t: number,
  count: number,
  snow = '',
): string {
  const r = random(seed);
  return Array.from({ length: count }, (_, i) => {
    // Each tree has its own slot and strays over at most 0.9 of it, so trees stay in order from
    // left to right, between -40 and `w + 50`.
    const x = Math.round(((i + r() * 0.9) / count) * (w + 90) - 40);
    return spruce(x, Math.round(y + r() * 10), Math.round(low + r() * (high - low)), depth(t), { snow });
  }).join('');
}

/** Leaves of a broad tree, lit from above; `fruit` hangs in it. */
export function crown(
  seed: number,
  x: number,
  y: number,
  size: number,
  colour: string,
  lit: string,
  fruit = '',
): string {
  const r = random(seed);
  const short = (n: number) => Math.round(n * 10) / 10;
  const around = Array.from({ length: 11 }, (_, i) => {
    const angle = (i / 11) * 2 * Math.PI;
    return [x + Math.cos(angle) * size * 0.68, y + Math.sin(angle) * size * 0.52, size * (0.36 + r() * 0.12)].map(
      short,
    );
  });
  // Angles grow downwards on the screen, so balls 0 to 5 form the lower half and 6 to 10, from
  // about 196 to 327 degrees, the upper one. Only those five get a lit cap. Another number of
  // balls needs another cut here.
  const light = around.slice(6).map(([a, b, q]) => {
    const arc = `M${a - q * 0.9},${b - q * 0.1}A${q * 0.92},${q * 0.92} 0 0 1 ${a + q * 0.7},${b - q * 0.58}`;
    return path(`${arc}Q${a - q * 0.1},${b - q * 0.6} ${a - q * 0.9},${b - q * 0.1}Z`, lit, 'opacity=".7"');
  });
  // The highlights are scattered before the fruit, so a seed gives the same leaves with fruit or
  // without.
  const scatter = (count: number, draw: (a: number, b: number) => string) =>
    Array.from({ length: count }, () => draw(short(x + (r() - 0.5) * size * 1.5), short(y + (r() - 0.45) * size))).join(
      '',
    );
  return (
    [...around, [x, y, size * 0.7]].map(([a, b, q]) => circle(a, b, q, colour)).join('') +
    light.join('') +
    scatter(7, (a, b) => ellipse(a, b, size * 0.13, size * 0.06, lit, 'opacity=".35"')) +
    (fruit
      ? scatter(
          13,
          (a, b) =>
            circle(a, b, size * 0.085, fruit) + circle(a - size * 0.025, b - size * 0.03, size * 0.03, '#ffd9a0'),
        )
      : '')
  );
}

/** The sky again, with thin bright lines on it. */
export function water(seed: number, w: number, y: number, bottom: number, far: string, near: string): string {
  const r = random(seed);
  const waves = Array.from({ length: 34 }, () => {
    // The power crowds the waves towards the far edge: 0.5 becomes about 0.33. A small `t` also
    // makes them shorter and flatter, as distance would.
    const t = r() ** 1.6;
    const l = 20 + t * 150 * r();
    const wave = `M${(r() * w).toFixed()},${(y + 4 + t * (bottom - y)).toFixed(1)}q${l / 2},${-1.5 - t * 3} ${l},0q${-l / 2},${1 + t * 2} ${-l},0z`;
    return path(wave, r() > 0.4 ? mood.rim : near, `opacity="${(0.14 + r() * 0.25).toFixed(2)}"`);
  });
  // The gradient's name carries the seed, so two waters in one picture need different seeds.
  const face = between(
    `water${seed}`,
    [0, y, 0, bottom],
    [
      [0, far],
      [0.3, mix(far, near, 0.5)],
      [1, near],
    ],
  );
  return `<defs>${face}</defs>${rect(0, y, w, bottom - y, use(`water${seed}`))}${waves.join('')}`;
}

/** A light's broken pillar on water. */
export function glimmer(x: number, y: number, h: number, wide = 16, colour = '#ffc45a'): string {
  const r = random(Math.round(x + y));
  return Array.from({ length: Math.round(h / 9) }, (_, i) => {
    const w = wide * (0.7 + i * 0.09) * (0.6 + r() * 0.8);
    const left = x - w / 2 + (r() - 0.5) * wide;
    // Bars fade on their way down. With `h` 90 there are ten, from 0.85 to 0.13; the floor of 0.08
    // matters only for tall pillars, such as the last bar at `h` 500.
    const opacity = Math.max(0.08, 0.85 - ((i * 9) / h) * 0.8);
    return rect(
      Math.round(left),
      y + i * 9,
      Math.round(w),
      3 + i * 0.12,
      colour,
      `rx="2" opacity="${opacity.toFixed(2)}"`,
    );
  }).join('');
}

export const stars = (seed: number, w: number, h: number, count: number): string => {
  const r = random(seed);
  return Array.from({ length: count }, () => {
    const [x, y, size] = [Math.round(r() * w), Math.round(r() * h), (0.8 + r() * 1.5).toFixed(1)];
    return circle(x, y, Number(size), '#e8f0da', `opacity="${(0.25 + r() * 0.65).toFixed(2)}"`);
  }).join('');
};

/** Bars with a rail above and below. */
export function railing(from: number, to: number, y: number, h: number, colour: string, step = 26): string {
  let d = `M${from},${y}H${to}M${from},${y - h * 0.5}H${to}M${from},${y - h}H${to}`;
  // A bar stands at `to` only if the distance is a multiple of `step`: over 256 with a step of 20
  // the last bar is at 240. `step` must be above zero, or the loop doesn't end.
  for (let x = from; x <= to; x += step) d += `M${x},${y}v${-h}`;
  return line(d, colour, 2.6);
}
