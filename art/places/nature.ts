/*
 * Builds the shared scenery as SVG strings, which the places join from back to front. Colours come
 * from mood at the moment of the call, so these functions belong inside a running scene. Shapes
 * are drawn from a generator made from a seed, and the order of the draws is part of the result:
 * an added or moved r() call changes what follows it. The gradients of sky, haze and ground travel
 * with the markup, whereas lamp brings no definition and needs a 'lamp' fill in the document.
 */
import { between, circle, down, ellipse, line, mix, path, radial, random, rect, type Stop, use } from '../draw/svg';
import { mood } from './mood';

/** Air, ground and growth of places: flat layers, far ones drowned in warm haze, near ones nearly black. */

/** The colour of a layer: 0 at the horizon, 1 before one's feet. */
export function depth(t: number): string {
  // The cap of 0.9999 keeps i + 1 inside the list: with six colours, t = 1 gives 4.9995, so i is 4
  // and the mix ends just short of the last colour.
  const at = Math.min(0.9999, Math.max(0, t)) * (mood.depth.length - 1);
  const i = Math.floor(at);
  return mix(mood.depth[i], mood.depth[i + 1], at - i);
}

export interface Sun {
  x: number;
  y: number;
  r: number;
}

/**
 * Places of the five sky colours between the top (0) and the horizon (1), matched by index.
 */
const SKY_STOPS = [0, 0.32, 0.6, 0.82, 1];

/**
 * The gradient ends at the horizon and its last colour carries on below, though the rectangle
 * covers the full height. Without a sun, neither disc nor glow is drawn. The ids are fixed, so a
 * picture calls this once.
 */
export function sky(w: number, h: number, horizon: number, sun?: Sun): string {
  const colours = mood.sky.map((c, i): Stop => [SKY_STOPS[i], c]);
  const glow: Stop[] = [
    [0, mood.sun, 0.9],
    [0.3, mood.sky[4], 0.5],
    [1, mood.sky[3], 0],
  ];
  return (
    `<defs>${between('sky', [0, 0, 0, horizon], colours)}${radial('glow', glow)}</defs>` +
    rect(0, 0, w, h, use('sky')) +
    (sun ? circle(sun.x, sun.y, sun.r * 3.6, use('glow')) + circle(sun.x, sun.y, sun.r, mood.sun) : '')
  );
}

/** Long thin clouds, some lit from below. */
export function clouds(seed: number, w: number, top: number, bottom: number, count: number): string {
  const r = random(seed);
  return Array.from({ length: count }, () => {
    const x = r() * w * 1.2 - w * 0.1;
    const y = top + r() * (bottom - top);
    const l = 90 + r() * 260;
    const t = 3 + r() * 9;
    // The three curves close on themselves: across 0.55 + 0.45 - 1, and down -0.4 + 0.5 - 0.1,
    // both come to 0.
    const d = `M${x},${y}q${l * 0.3},${-t * 1.6} ${l * 0.55},${-t * 0.4}q${l * 0.3},${-t * 0.6} ${l * 0.45},${t * 0.5}q${-l * 0.5},${t * 0.9} ${-l},${-t * 0.1}z`;
    return path(d, r() > 0.5 ? mood.rim : mood.sky[0], `opacity="${0.14 + r() * 0.22}"`);
  }).join('');
}

/** A veil between two layers, thickest at its foot. */
export function haze(w: number, y: number, h: number, thick = 0.5, colour = mood.haze): string {
  // Thickness and colour go into the id so that different veils in a picture keep their own
  // gradients; equal ones merely repeat the same definition. The slice drops the # of the colour,
  // which would break a reference.
  const id = `haze${thick * 100}${colour.slice(1)}`;
  const veil = down(id, [
    [0, colour, 0],
    [0.75, colour, thick],
    [1, colour, thick * 0.8],
  ]);
  return `<defs>${veil}</defs>${rect(0, y, w, h, use(id))}`;
}

export function ground(w: number, h: number, y: number, far: string, near = mood.near): string {
  const fall = between(
    'ground',
    [0, y, 0, h],
    [
      [0, far],
      [0.25, mix(far, near, 0.55)],
      [1, near],
    ],
  );
  return `<defs>${fall}</defs>${rect(0, y, w, h - y, use('ground'))}`;
}

export const puddle = (x: number, y: number, rx: number, ry: number, opacity = 0.55): string =>
  ellipse(x, y, rx, ry, '#e3b273', `opacity="${opacity}"`) +
  ellipse(x - rx * 0.1, y + ry * 0.25, rx * 0.8, ry * 0.6, '#56686a', `opacity="${opacity}"`);

/** Broken ground: a ridge of rubble with weeds standing out of it. `rise` lifts it along the width (0 to 1). */
export function rubble(
  seed: number,
  w: number,
  y: number,
  rise: (t: number) => number,
  colour: string,
  { step = 26, weeds = 1, floor = 1400 } = {},
): string {
  const r = random(seed);
  const ridge = [`-10,${floor}`];
  // Steps run from 0.4 to 1.4 of step, and the second point lies 0.2 on, so the outline does not
  // double back. x starts before 0 and passes w, so rise must also cope with values slightly
  // outside 0 to 1.
  for (let x = -10; x <= w + 20; x += step * (0.4 + r())) {
    ridge.push(
      `${x},${y - rise(x / w) - r() * step * 0.45}`,
      `${x + step * 0.2},${y - rise(x / w) - r() * step * 0.3}`,
    );
  }
  ridge.push(`${w + 20},${floor}`);
  const blades = Array.from({ length: Math.floor((w / 16) * weeds) }, () => {
    const x = r() * w;
    // Four units below the lowest the outline can be at this x, so that blades grow out of the
    // rubble and do not float.
    const foot = y - rise(x / w) + 4;
    const l = 8 + r() * 26;
    const b = (r() - 0.5) * 16;
    return path(`M${x},${foot}q${b * 0.2},${-l * 0.6} ${b},${-l}q${-b * 0.3},${l * 0.5} ${3 - b},${l}z`, colour);
  });
  return `<polygon points="${ridge.join(' ')}" fill="${colour}"/>${blades.join('')}`;
}

export function deadTree(seed: number, x: number, y: number, h: number, colour: string): string {
  const r = random(seed);
  const arm = (x0: number, y0: number, angle: number, l: number, width: number): string => {
    // Branches shrink to at most 0.8 of their parent, so from 0.32 * h a limb has at most seven
    // segments before this stops it. h must be above 0: at 0 the test would not become true.
    if (l < h * 0.07) return '';
    const x1 = x0 + Math.cos(angle) * l;
    const y1 = y0 + Math.sin(angle) * l;
    return (
      line(`M${x0},${y0}L${x1},${y1}`, colour, width, 'stroke-linecap="round"') +
      arm(x1, y1, angle - 0.25 - r() * 0.5, l * (0.6 + r() * 0.2), width * 0.62) +
      arm(x1, y1, angle + 0.2 + r() * 0.55, l * (0.55 + r() * 0.2), width * 0.6)
    );
  };
  return arm(x, y, -Math.PI / 2 + (r() - 0.5) * 0.2, h * 0.32, h * 0.045);
}

/** A fir: a few ragged skirts, light on the side of the sun. */
export function fir(seed: number, x: number, y: number, h: number, colour: string, sunSide = 1): string {
  const r = random(seed);
  const half = h * 0.17;
  const side = (dir: number) =>
    Array.from({ length: 7 }, (_, i) => {
      const t = (i + 1) / 7;
      const out = half * t * (0.8 + r() * 0.35);
      return `L${x + dir * out},${y - h * (1 - t) + h * 0.03}L${x + dir * out * 0.5},${y - h * (1 - t) - h * 0.01}`;
    });
  const right = side(1);
  const left = side(-1);
  // May be the same array as left, which is why the outline reverses a copy: reverse works in
  // place, and the light line below would otherwise take the lowest three skirts instead of the
  // top three.
  const lit = sunSide > 0 ? right : left;
  return (
    path(`M${x},${y - h}${right.join('')}L${x + 3},${y}H${x - 3}${[...left].reverse().join('')}Z`, colour) +
    line(`M${x},${y - h}${lit.slice(0, 3).join('')}`, mix(colour, '#ffd9a0', 0.4), 1.4, 'opacity=".5"')
  );
}

/** A row of firs along a ridge. */
export function forest(seed: number, w: number, y: number, low: number, high: number, t: number, sunX: number): string {
  const r = random(seed);
  let trees = '';
  // Trees stand 0.1 to 0.32 of low apart, 4 to 12.8 for a low of 40, so they overlap. low must be
  // above 0 or x would not advance.
  for (let x = -10; x < w + 20; x += low * (0.1 + r() * 0.22)) {
    trees += fir(
      Math.floor(r() * 1e6) + 1,
      x,
      y + r() * 6,
      low + r() * (high - low),
      depth(t + r() * 0.04),
      x < sunX ? 1 : -1,
    );
  }
  return trees;
}

export function birds(seed: number, x: number, y: number, w: number, h: number, count: number, colour: string): string {
  const r = random(seed);
  return Array.from({ length: count }, () => {
    const a = x + r() * w;
    const b = y + r() * h;
    const s = 4 + r() * 7;
    const d = `M${a - s},${b - s * 0.4}q${s * 0.7},${-s * 0.1} ${s},${s * 0.5}q${s * 0.4},${-s * 0.7} ${s},${-s * 0.6}`;
    return line(d, colour, 1.4 + s * 0.08);
  }).join('');
}

/** The one lamp of a picture: somebody lives here. */
export const lamp = (x: number, y: number, r: number): string =>
  circle(x, y, r, use('lamp')) + circle(x, y, Math.max(2, r * 0.07), '#fff3cf');
