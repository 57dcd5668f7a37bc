/*
 * Supplies the ruined things that other scenes place: buildings, pylons, wires, lane marks, cars
 * and barrels, each returned as SVG markup. A skyline walks from left to right and calls block for
 * every building, handing over its own random generator so that one seed fixes the whole row.
 * Because draws are taken in sequence, adding or removing one changes every later shape in that
 * row. Nothing is stored between calls, and colours come either from the caller or from a depth
 * value.
 */
import { circle, ellipse, group, line, mix, type Point, path, polygon, random, rect } from '../draw/svg';
import { depth } from './nature';

/** What people built, and what is left of it. */

/** One ruined block: torn top, bared floors on one side, dead windows, a lit edge towards the sun. */
export function block(
  seed: number | (() => number),
  x: number,
  base: number,
  w: number,
  h: number,
  t: number,
  sunSide = 1,
  unit = 13,
): string {
  // A number starts a fresh sequence, so the block looks the same each time; a function continues
  // the caller's sequence, as skyline needs.
  const r = typeof seed === 'number' ? random(seed) : seed;
  const colour = depth(t);
  const hole = depth(t + (t < 0.5 ? 0.16 : 0.12));
  const top = base - h;
  const tornRight = r() > 0.5;
  // The bite takes between 0.2 and 0.5 of the width, so at least half of the roof stays whole. The
  // roof objects further down rely on that.
  const bite = w * (0.2 + r() * 0.3);
  const drop = h * (0.1 + r() * 0.34);

  // From the shoulder down the torn side, floor by floor.
  const floors = Math.max(2, Math.round(drop / (unit * 1.5)));
  const edge: Point[] = [];
  for (let i = 0; i <= floors; i++) {
    const y = top + (drop * i) / floors;
    const out = bite * (i / floors) * (0.55 + r() * 0.45);
    // Four points make one bared floor: the slab juts out, drops a little and returns to 0.9 of
    // its depth, which gives a stepped profile.
    edge.push([out, y + 2], [out + 4 + r() * bite * 0.22, y + 3], [out + 3 + r() * 5, y + 6], [out * 0.9, y + 7]);
  }
  // Five points span the whole part of the roof; the second and fourth sink by up to 7, so the top
  // looks broken.
  const teeth = [0, 1, 2, 3, 4].map((i): Point => [((w - bite) * i) / 4, top + (i % 2 ? r() * 7 : 0)]);
  // The shape is always built with its damage on the right. The clamp to bite keeps jutting slabs
  // inside the block's width.
  const outline: Point[] = [
    [0, base],
    ...teeth,
    ...edge.map(([out, y]): Point => [w - bite + Math.min(bite, out), y]),
    [w, top + drop + 8],
    [w, base],
  ];
  // For damage on the left, x is mirrored as w - px. The window test and the lit edge must follow
  // the same flag.
  const placed = outline.map(([px, py]): Point => [x + (tornRight ? px : w - px), py]);
  let drawing = polygon(placed, colour);

  const columns = Math.floor((w - 10) / unit);
  const rows = Math.floor((h - 14) / (unit * 1.5));
  // Centres the grid: with w = 70 and unit = 13 there are 4 columns, which take 52 and leave 9 on
  // each side. Blocks too small for a window give zero or negative counts, and the loops simply
  // don't run.
  const left = (w - columns * unit) / 2;
  for (let i = 0; i < rows; i++) {
    for (let j = 0; j < columns; j++) {
      const wx = left + j * unit + unit * 0.2;
      const wy = top + 12 + i * unit * 1.5;
      const fromBite = tornRight ? w - wx - unit : wx;
      // Skips windows that would hang in the torn corner, and about a fifth of the others. The
      // random draw happens only outside the corner, so a change to the first test also shifts all
      // later draws.
      if ((wy < top + drop + 12 && fromBite < bite + 3) || r() < 0.2) continue;
      const big = r() < 0.06;
      drawing += rect(
        x + wx,
        wy,
        unit * (big ? 0.95 : 0.56),
        unit * (big ? 1.2 : 0.8),
        hole,
        `opacity="${0.55 + r() * 0.4}"`,
      );
    }
  }

  const lit = sunSide > 0 ? x + w - 3 : x;
  // Comparison binds tighter than equality, so this asks whether the sun's side is the torn side.
  // If so, the bright strip starts below the missing corner and not in the air.
  const litTop = sunSide > 0 === tornRight ? top + drop + 8 : top;
  drawing += rect(lit, litTop, 3, base - litTop, mix(colour, '#ffd9a0', 0.42), 'opacity=".8"');

  // Both positions lie on the whole part of the roof, away from the bite.
  const roof = tornRight ? x + w * 0.2 : x + w * 0.7;
  // Half of the blocks get a mast, a quarter a tank and a quarter nothing.
  const hasMast = r() < 0.5;
  if (hasMast) {
    const mast = `M${roof},${top + 2}V${top - 18 - r() * 34}`;
    drawing += line(mast, colour, 2) + line(`M${roof - 5},${top - 12}H${roof + 5}`, colour, 1.5);
  } else if (r() < 0.5) {
    const tank = `M${roof - 9},${top - 14}h18v12h-18zM${roof - 7},${top - 2}v4M${roof + 7},${top - 2}v4`;
    drawing += path(tank, colour, `stroke="${colour}" stroke-width="2"`);
  }
  return drawing;
}

/**
 * Block widths run from 0.6 to 1.5 times wide. The gap is a share of the block's width measured
 * from its left edge, so values below 1 let neighbours overlap.
 */
interface Skyline {
  wide?: number;
  gap?: number;
  unit?: number;
  sunX: number;
}
/** A row of blocks between a lowest and a highest height. */
export function skyline(
  seed: number,
  w: number,
  base: number,
  low: number,
  high: number,
  t: number,
  options: Skyline,
): string {
  const { wide = 70, gap = 0.9, unit = 13, sunX } = options;
  const r = random(seed);
  let drawing = '';
  for (let x = -20; x < w + 20; ) {
    const width = wide * (0.6 + r() * 0.9);
    // Multiplying two draws makes low blocks common and tall ones rare. With low 30 and high 130
    // the height can come close to 180, so high is not a hard limit. Blocks left of the sun are
    // lit on their right edge, the others on their left.
    drawing += block(r, x, base, width, low + r() * r() * (high - low) * 1.5, t, x < sunX ? 1 : -1, unit);
    // The loop header has no step, so this line alone moves it on. With a gap of zero or less it
    // might never end.
    x += width * (gap + r() * 0.35);
  }
  return drawing;
}

export function pylon(x: number, base: number, h: number, colour: string): string {
  const w = h * 0.2;
  const legs = `M${x - w / 2},${base}L${x - w * 0.12},${base - h * 0.72}L${x},${base - h}L${x + w * 0.12},${base - h * 0.72}L${x + w / 2},${base}`;
  const braces = [0, 1, 2, 3, 4].map(i => {
    const [a, b] = [(i / 5) * 0.7, ((i + 1) / 5) * 0.7];
    // The factor 1.08 fits the braces to the legs: at 0.7 of the height the half width is about
    // 0.12 w, which is where the legs bend.
    const [wa, wb] = [(w / 2) * (1 - a * 1.08), (w / 2) * (1 - b * 1.08)];
    return `M${x - wa},${base - h * a}L${x + wb},${base - h * b}H${x - wb}L${x + wa},${base - h * a}`;
  });
  const arms = [0.7, 0.82].map((v, i) => {
    const out = w * (0.8 - i * 0.2);
    return `M${x - out},${base - h * v}L${x},${base - h * (v + 0.04)}L${x + out},${base - h * v}`;
  });
  // The fixed part of each width keeps small, distant pylons from fading to hairlines.
  return (
    line(legs, colour, h * 0.014 + 0.6) +
    line(braces.join(''), colour, h * 0.008 + 0.4) +
    line(arms.join(''), colour, h * 0.012 + 0.5)
  );
}

/**
 * Sag moves the curve's control point, so the wire itself dips only half as far: 40 gives about 20
 * in the middle.
 */
export const wires = (x0: number, y0: number, x1: number, y1: number, sag: number, colour: string, count = 3): string =>
  Array.from({ length: count }, (_, i) =>
    line(`M${x0},${y0 + i * 9}Q${(x0 + x1) / 2},${(y0 + y1) / 2 + sag + i * 10} ${x1},${y1 + i * 9}`, colour, 1.4),
  ).join('');

/** Marks of a lane that run to the horizon at (x, y), each from one distance to another. */
export const lane = (x: number, y: number, lean: number, marks: [number, number][]): string =>
  marks
    .map(([a, b]) =>
      polygon(
        [
          [x + a * lean - 2 - a * 0.03, y + a],
          [x + a * lean + 2 + a * 0.03, y + a],
          [x + b * lean + 2 + b * 0.05, y + b],
          [x + b * lean - 2 - b * 0.05, y + b],
        ],
        '#d8b15e',
        'opacity=".5"',
      ),
    )
    .join('');

/** An abandoned car seen from the side; the boot faces left. */
export function car(
  x: number,
  y: number,
  scale: number,
  colour: string,
  { lit = '#c8a06a', glass = '#2f3a3a', flip = 1 } = {},
): string {
  const wheel = (c: number) =>
    path(`M${c - 23},-8A23,23 0 0 1 ${c + 23},-8Z`, '#0a0b0a') +
    circle(c, -8, c > 100 ? 15 : 17, '#0c0d0c') +
    circle(c, -8, 7, '#4c4a42');
  // The car spans 0 to 200 to the right of x. A flip of -1 mirrors it around x, so it then lies to
  // the left and x needs adjusting.
  return group(
    `translate(${x},${y}) scale(${scale * flip},${scale})`,
    ellipse(100, 2, 112, 8, '#000000', 'opacity=".45"') +
      path(
        'M2,-14L4,-38Q8,-46 26,-48L54,-72Q60,-77 72,-77H122Q132,-77 138,-71L160,-49L188,-43Q198,-40 199,-28V-12L184,-6H12Z',
        colour,
      ) +
      path('M46,-50L62,-69Q64,-71 70,-71H92V-50ZM98,-71H120Q126,-71 130,-67L147,-50H98Z', glass) +
      path('M104,-50L116,-71H121L110,-50Z', '#ffffff', 'opacity=".12"') +
      path(
        'M26,-48L54,-72Q60,-77 72,-77H122Q132,-77 138,-71L141,-68Q134,-74 124,-74H74Q62,-74 56,-69L31,-47L8,-42Z',
        lit,
        'opacity=".75"',
      ) +
      path('M160,-49L188,-43L192,-40L150,-46Z', lit, 'opacity=".6"') +
      line('M12,-26H190', '#000000', 3, 'stroke-opacity=".3"') +
      line('M95,-48V-12', '#000000', 2, 'stroke-opacity=".35"') +
      wheel(40) +
      wheel(156) +
      path('M190,-36l8,3v8h-8z', '#8d8263') +
      path('M60,-40q12,-6 20,2q9,12 -4,14q-18,2 -16,-16M128,-20q14,-8 24,-2l-2,8h-22z', '#5b2f17', 'opacity=".55"'),
  );
}

/**
 * The origin is the lower left corner of a body 40 wide and 54 high before scaling.
 */
export const barrel = (x: number, y: number, scale: number, colour: string): string =>
  group(
    `translate(${x},${y}) scale(${scale})`,
    ellipse(20, 0, 26, 6, '#000000', 'opacity=".5"') +
      path('M0,-54V-3Q20,5 40,-3V-54Z', colour) +
      path('M26,-54V1Q34,0 40,-3V-54Z', '#000000', 'opacity=".35"') +
      ellipse(20, -54, 20, 6, mix(colour, '#ffe0a8', 0.4)) +
      line('M0,-36Q20,-29 40,-36M0,-18Q20,-11 40,-18', '#000000', 3, 'stroke-opacity=".4"'),
  );
