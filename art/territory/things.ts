/*
 * Builds barricades, cover and fires as SVG text, for battle grounds and strongholds alike. Small
 * helpers turn places in the slanted view into shapes, and cover joins such shapes into things
 * that start near (0, 0), to be moved and scaled later. outlined() does that and writes the body
 * twice: the copy with the thick stroke lies below, so only its outer part shows, and the one with
 * fine lines on top. As nothing is sorted by depth, callers must add shapes from back to front.
 */
import { circle, group, line, mix, path, use } from '../draw/svg';
import { blot, pole, tank, tent } from '../map/props';
import { box, dim, face, lit, onLeft, seen } from '../map/slanted';

// Barricades of leagues, in the slanted view of the map.

const DARK = '#15110c';

/** Sandbags along an edge, so many in a row. */
export function sacks(x: number, y: number, count: number, along: 'x' | 'y' = 'x', rows = 2): string {
  // A sack is 6.4 long and 4.6 deep; along y the two change places.
  const [w, d] = along === 'x' ? [6.4, 4.6] : [4.6, 6.4];
  return Array.from({ length: rows }, (_, row) =>
    Array.from({ length: count - (row % 2) }, (_, i) => {
      // Sacks lie 7 apart. Each odd row has one less and starts half a step on, so it rests on the
      // gaps below: a count of 4 gives 0, 7, 14, 21 and then 3.5, 10.5, 17.5.
      const shift = i * 7 + (row % 2) * 3.5;
      const [left, back] = along === 'x' ? [x + shift, y] : [x, y + shift];
      // The row's step of 3.8 leaves 0.2 above a sack of 3.6. The shares 0, 0.13 and 0.26 take
      // turns, so that neighbours differ in colour.
      return box(left, back, row * 3.8, w, d, 3.6, mix('#b39a68', '#6f5c3a', ((i + row) % 3) * 0.13));
    }).join(''),
  ).join('');
}
/** Boards or posts on a wall, one beside the other. */
export const bars = (
  wall: typeof onLeft,
  at: number,
  along: number,
  z: number,
  { count, gap, h, colour, w = 1.6 }: { count: number; gap: number; h: number; colour: string; w?: number },
): string =>
  Array.from({ length: count }, (_, i) => wall(at, along + (wall === onLeft ? gap : -gap) * i, z, w, h, colour)).join(
    '',
  );
/**
 * Stacked from the ground up, so that each tyre covers the top of the one below.
 */
export const tyres = (x: number, y: number, count: number): string =>
  Array.from({ length: count }, (_, i) => tank(x, y, i * 4.2, 4.6, 3.8, ['#35332d', '#2a2924'][i % 2])).join('');

export type Spot = [x: number, y: number, z: number];
/**
 * Only the ends go through the slanted view. The width is measured in the picture and stays the
 * same in every direction.
 */
export function beam(from: Spot, to: Spot, colour: string, width = 2.6): string {
  const [[x1, y1], [x2, y2]] = [seen(...from), seen(...to)];
  return line(`M${x1},${y1}L${x2},${y2}`, colour, width, 'stroke-linecap="round"');
}
export function wheel(x: number, y: number, z: number, r: number): string {
  // Only the hub is placed in the slanted view; the wheel itself stays a full circle that faces
  // the viewer.
  const [a, b] = seen(x, y, z);
  // About the cosine of 45 degrees, so that the slanting spokes end at the rim, too: for r = 14
  // they reach 9.8 each way, 13.9 in all.
  const s = r * 0.7;
  const spokes = `M${a - r},${b}H${a + r}M${a},${b - r}V${b + r}M${a - s},${b - s}L${a + s},${b + s}M${a + s},${b - s}L${a - s},${b + s}`;
  return (
    circle(a, b, r, 'none', `stroke="${DARK}" stroke-width="5"`) +
    circle(a, b, r, 'none', 'stroke="#a9aa9a" stroke-width="2.6"') +
    line(spokes, '#a9aa9a', 1.5) +
    circle(a, b, 2.6, '#c7452c')
  );
}

/** A thing with a dark outline round all of it and fine ones between its faces. */
export const outlined = (x: number, y: number, scale: number, body: string, rim = ''): string =>
  group(
    `translate(${x},${y}) scale(${scale})`,
    rim +
      group('', body, `stroke="${DARK}" stroke-width="4.4"`) +
      group('', body, `stroke="${DARK}" stroke-width=".7" stroke-opacity=".75"`),
    'stroke-linejoin="round"',
  );

/** Things to take cover behind. */
export const cover = {
  // Three rows instead of two make the wall 2 * 3.8 + 3.6 = 11.2 high.
  sacks: (count: number) => sacks(0, 0, count, 'x', 3),
  shelf: () =>
    box(0, 0, 0, 34, 9, 15, '#7f5a36', '#a87a48') +
    bars(onLeft, 9, 2.5, 2, { count: 3, gap: 10.4, h: 11, colour: '#2b1f15', w: 8 }) +
    box(6, 2, 15, 7, 5, 5, '#b5482b') +
    box(20, 2, 15, 9, 5, 4, '#5d8a82'),
  // The roof falls from 30 at the back to 21 in front and is painted after the poles, to cover
  // their tops. The pale stripe lies in the same plane, so it must follow the roof.
  booth: (colour: string) =>
    pole(0, 20, 0, 24, '#4a3d2c', 2.4) +
    box(2, 3, 0, 20, 15, 10, '#8a6238') +
    pole(25, 22, 0, 20, '#4a3d2c', 2.4) +
    face(lit(colour, 0.15), [-2, -2, 30], [27, -2, 30], [27, 24, 21], [-2, 24, 21]) +
    face('#f0dfb2', [6, -2, 30], [13, -2, 30], [13, 24, 21], [6, 24, 21]) +
    face(dim(colour, 0.3), [27, -2, 30], [27, 24, 21], [27, 24, 17], [27, -2, 26]),
  camp: (colour: string) =>
    tent(0, 0, 30, 24, 24, colour) + box(36, 8, 0, 9, 8, 7, '#9a6a38') + box(38, 18, 0, 7, 7, 5, '#7d8a63'),
  cart: () => box(0, 0, 4, 24, 14, 11, '#6f7674', '#4a3a2a') + blot(12, 7, 16, 10, 4.5, '#8a7d5e'),
  rocks: () => box(0, 0, 0, 12, 10, 9, '#6e6451', '#94866a') + box(10, 5, 0, 9, 9, 6, '#7d7059', '#a3937a'),
};

/**
 * The origin is at the foot of the fire, so scaling keeps it on its spot. The flames go from the
 * largest to the smallest, each leaving a border of the one before.
 */
export const fire = (x: number, y: number, scale: number): string =>
  group(
    `translate(${x},${y}) scale(${scale})`,
    circle(0, -14, 34, use('lamp'), 'opacity=".8"') +
      path('M-15,2Q-22,-18 -8,-32Q-7,-20 -2,-24Q-4,-44 8,-54Q9,-38 17,-28Q25,-12 15,2Z', '#d9532a') +
      path('M-9,2Q-13,-12 -4,-21Q0,-15 3,-20Q3,-32 8,-37Q9,-25 13,-18Q16,-6 9,2Z', '#f6a02e') +
      path('M-4,2Q-6,-9 2,-16Q9,-7 5,2Z', '#fff0b5'),
  );
