/*
 * Makes the scenery between the places: trees, ruins, hills, wrecks, masts and fields, along with
 * fixed landmarks and pencil marks. Varied things take a chance function and use its numbers for
 * size, colour and damage, one after another, so with a repeatable source an added or dropped call
 * changes everything drawn later. Ruins, cars and fields are built around 0, 0 in slanted space
 * and then moved to their spot, whereas trees, hills, stones and masts are drawn directly in
 * picture coordinates.
 */
import { at, circle, ellipse, group, line, mix, type Point, path, polygon, polyline } from '../draw/svg';
import { box, dim, face, floor, lit, onLeft, onRight, seen, windows } from './slanted';

/**
 * Houses, hills and masts on a region's ground, quieter than places that players can go to. Each has its foot at x, y.
 */

type Chance = () => number;
export const INK = '#4a3a26';
const short = (n: number): string => n.toFixed(1);
/**
 * Needs a chance below 1 and a list that is not empty; otherwise the index misses the list and the
 * result is undefined.
 */
const pick = <T>(chance: Chance, list: T[]): T => list[Math.floor(chance() * list.length)];

const RUST = '#94592f';
export function tree(chance: Chance, x: number, y: number): string {
  // Height from 17 up to just under 30.
  const h = 17 + chance() * 13;
  // A rust tree uses one number here, another tree two, because the second is drawn only for the
  // mix.
  const colour = chance() < 0.12 ? RUST : mix('#56703f', '#8b8440', chance() * 0.6);
  if (chance() < 0.7) {
    // Tip and right edge, shared by the lit whole and the dark half, which closes 1 to the right
    // of the middle.
    const tip = `M${short(x)},${short(y - h)}L${short(x + h * 0.34)},${short(y)}`;
    return (
      path(`${tip}H${short(x - h * 0.34)}Z`, lit(colour, 0.2)) + path(`${tip}H${short(x + 1)}Z`, dim(colour, 0.42))
    );
  }
  // Radius and height of the middle are both 0.36 of h, so the round crown rests on the foot.
  return (
    circle(x, y - h * 0.36, h * 0.36, dim(colour, 0.36)) +
    circle(x - h * 0.08, y - h * 0.43, h * 0.27, lit(colour, 0.22))
  );
}

const WALLS = ['#a48c62', '#988460', '#a3774e', '#8d8468', '#b39a6c'];
/** A house that is whole, torn open, or a heap. */
export function ruin(chance: Chance, x: number, y: number, tall: number): string {
  const wall = pick(chance, WALLS);
  const [w, d] = [17 + chance() * 9, 15 + chance() * 8];
  // One in five is a heap of height 4. For the others the product of two chances favours low
  // houses: with 0.5 twice and tall at 40 the height is 8 + 10 = 18.
  const h = chance() < 0.2 ? 4 : 8 + chance() * chance() * tall;
  const inside = dim(wall, 0.5);
  // Height of the near corner, 0.35 to 0.75 of the whole. Both front walls end on it, so the tear
  // meets at the corner.
  const broken = h * (0.35 + chance() * 0.4);
  // A heap fails the first test and takes no number from chance.
  const isTorn = h > 7 && chance() < 0.72;
  // A torn house shows the inner sides of its two back walls first; the ragged front walls then
  // cover their lower parts.
  const house = isTorn
    ? onLeft(0, 0, 0, w, h, inside) +
      onRight(0, d, 0, d, h, dim(wall, 0.3)) +
      face(
        lit(wall, 0.1),
        [0, d],
        [w, d],
        [w, d, broken],
        [w * 0.7, d, broken * 1.15],
        [w * 0.6, d, h * 0.8],
        [w * 0.3, d, h * 0.86],
        [0, d, h],
      ) +
      face(inside, [w, d], [w, 0], [w, 0, h], [w, d * 0.4, h * 0.8], [w, d * 0.6, broken], [w, d, broken])
    : box(0, 0, 0, w, d, h, lit(wall, 0.1), lit(wall, 0.32));
  // A height of 27 gives two rows, and the lower bound keeps one row for walls under 18.
  const rows = Math.max(1, Math.floor(h / 9) - 1);
  // The gap grows with the wall so that three columns fit: at width 17 it is 5, and the last
  // opening ends at 16.
  const holes = h > 11 ? windows(onLeft, d, 3, 3, [3, rows], '#4f422f', { w: 3, h: 4, gap: w / 3.4, storey: 8 }) : '';
  const shadow = polygon(
    [seen(0, d), seen(w, d), seen(w + 9, d - 6), seen(w + 9, -6), seen(w, 0)],
    '#3a2c1a',
    'opacity=".3"',
  );
  return at(Math.round(x), Math.round(y), shadow + house + holes);
}

/** A mountain: lit flank, dark flank with a broken spine, its foot lost in the sheet. */
export function hill(chance: Chance, x: number, y: number, w: number, h: number): string {
  // Takes fractions of the hill's width and height; a negative height lies below the foot.
  const on = (across: number, up: number): Point => [x + w * across, y - h * up];
  // Shifts a point by up to 0.025 either way. Each call gives a new value, so corners that must
  // match are reused from the arrays.
  const uneven = () => (chance() - 0.5) * 0.05;
  const top = on(0.4 + chance() * 0.14, 1);
  const left = [
    on(0, 0),
    on(0.1, 0.22 + uneven()),
    on(0.17, 0.3 + uneven()),
    on(0.27, 0.62 + uneven()),
    on(0.33, 0.68),
  ];
  const right = [on(0.6 + uneven(), 0.74), on(0.68, 0.66), on(0.78, 0.36 + uneven()), on(0.88, 0.24), on(1, 0)];
  // Listed from the foot upwards, because the dark flank goes from the top down the right side and
  // returns along this line.
  const spine = [on(0.56, -0.05), on(0.5, 0.06), on(0.55, 0.27), on(0.47, 0.44), on(0.56, 0.62), on(0.49, 0.78)];
  const ridge = [...left, top, ...right];
  return (
    polygon([...ridge, on(0.8, -0.07), on(0.56, -0.05), on(0.3, -0.08)], '#c3a56c') +
    polygon([top, ...right, on(0.8, -0.07), ...spine], '#85704b') +
    polygon([left[3], left[4], top, on(0.49, 0.78), on(0.42, 0.7), on(0.39, 0.82), on(0.34, 0.58)], '#e6d2a0') +
    polygon([on(0.17, 0.3), on(0.24, 0.1), on(0.31, -0.02), on(0.2, 0.02)], '#a58b59') +
    polygon([on(0.27, 0.62), on(0.36, 0.36), on(0.33, 0.14), on(0.26, 0.34)], '#a58b59') +
    polyline(ridge, INK, 2, 'opacity=".7" stroke-linejoin="round"')
  );
}

export function stone(x: number, y: number): string {
  // Both shapes end 17 to the right of x on the foot line, the darker one over the paler.
  return path(`M${x},${y}l5,-6l8,1l4,5z`, '#8a7852') + path(`M${x + 6},${y}l3,-7l4,2l4,5z`, '#665639');
}

export function wreck(chance: Chance, x: number, y: number): string {
  const colour = pick(chance, ['#a8583a', '#6f8482', '#8d8464', '#c09a52']);
  const car = box(0, 0, 0, 17, 8, 4, colour) + box(4, 1, 4, 8, 6, 4, dim(colour, 0.35), lit(colour));
  // The mirroring happens before the move, so x, y stays the car's back corner either way.
  return group(`translate(${short(x)},${short(y)}) scale(${chance() < 0.5 ? -1 : 1},1)`, car);
}

/** A line of masts with its wires; y of a mast is its foot. */
export function masts(feet: Point[]): [y: number, drawing: string][] {
  // Every mast after the first also yields its wires as a separate entry, so n feet give 2n - 1
  // entries and an empty list gives none.
  return feet.flatMap(([x, y], i): [number, string][] => {
    const mast =
      line(`M${x - 8},${y}L${x},${y - 46}L${x + 8},${y}`, INK, 2) +
      line(`M${x - 12},${y - 34}H${x + 12}M${x - 9},${y - 26}H${x + 9}`, INK, 2.2) +
      line(`M${x - 5},${y - 14}L${x + 3},${y - 26}L${x - 2},${y - 34}`, INK, 1.2);
    if (!i) return [[y, mast]];
    const [a, b] = feet[i - 1];
    // The offsets repeat the arm ends, 12 out and 34 up, and the tip at 46. The control point lies
    // 22 below the straight line, which makes the wire sag by 11 in its middle.
    const wires = [
      [-12, 34],
      [12, 34],
      [0, 46],
    ].map(([out, up]) => `M${a + out},${b - up}Q${(a + x) / 2 + out},${(b + y) / 2 - up + 22} ${x + out},${y - up}`);
    // The wires get a y just beyond both feet, so painting by growing y puts them over the two
    // masts they join.
    return [
      [y, mast],
      [Math.max(y, b) + 1, line(wires.join(''), INK, 1.2, 'opacity=".8"')],
    ];
  });
}

/** Things that tell a story where the sheet is empty, around 0, 0. */
export const landmarks = {
  plane:
    path('M-46,16Q-14,4 26,8L34,34L22,38L8,18L-40,24ZM44,14L94,22L84,28L46,22Z', '#3a2c1a', 'opacity=".32"') +
    group(
      'rotate(-14)',
      path('M-6,-6L22,-44L34,-43L18,-6Z', '#cfc7aa') +
        path('M-46,0Q-46,-9 -33,-9H20L15,-3L22,2L16,9H-33Q-46,9 -46,0Z', '#ddd5b8') +
        path('M-46,1H21L16,9H-33Q-46,9 -46,1Z', '#8e8a78', 'stroke="none"') +
        path('M-8,6L2,42L13,40L10,33L16,31L14,6Z', '#b5ae94') +
        path('M-42,-4h7v4h-9z', '#2f3a3a') +
        line('M-28,-3H12', '#3d4443', 2.6, 'stroke-dasharray="2.6 4"'),
      'stroke="#33271a" stroke-width="1.4" stroke-linejoin="round"',
    ) +
    group(
      'translate(46,6) rotate(12)',
      path('M0,-8L6,-2L1,3L5,8L38,5L50,0L38,-6Z', '#ddd5b8') +
        path('M3,3L5,8L38,5L50,0Z', '#8e8a78', 'stroke="none"') +
        path('M26,-5L42,-27L52,-27L46,-2Z', '#b5482b') +
        path('M32,3L44,16H52L46,2Z', '#b5ae94'),
      'stroke="#33271a" stroke-width="1.4" stroke-linejoin="round"',
    ),
  crater:
    ellipse(0, 0, 34, 17, '#7d6743') +
    path('M-34,0A34,17 0 0 1 34,0A34,12 0 0 0 -34,0Z', '#4b3a24') +
    ellipse(0, 5, 20, 7, '#6e8c84') +
    line('M-34,0A34,17 0 0 0 34,0', '#e0c692', 2.5),
};

/** Notes that somebody wrote on the sheet with a red pencil. */
export const notes = {
  cross: 'M-13,-12Q0,0 14,13M12,-14Q2,0 -12,13',
  question: 'M-10,-14Q-8,-27 4,-26Q16,-22 10,-10Q2,-2 2,8M2,19l1,2',
  skull: 'M-12,4Q-18,-20 0,-21Q18,-20 13,4L8,6V13H-8V6ZM-6,-6l1,1M6,-6l1,1M-3,13V7M3,13V7',
};

export const field = (chance: Chance, x: number, y: number, columns: number, rows: number): string => {
  let drawing = '';
  for (let i = 0; i < columns * rows; i++) {
    // An empty plot keeps its space, as the position comes from i and not from what was drawn.
    if (chance() < 0.14) continue;
    // Plots of 42 by 36 on steps of 46 and 40 leave paths 4 wide. With three columns, i = 4 lands
    // at 46, 40.
    const [left, top] = [(i % columns) * 46, Math.floor(i / columns) * 40];
    const crop = pick(chance, ['#cfac57', '#a99a55', '#bd9a5a', '#8f8a4e']);
    // Furrows are 38 long, 2 short of the plot at each end, and have to follow the crop's floor to
    // be seen.
    const furrows = [4, 11, 18, 25, 32].map(down => floor(dim(crop, 0.25), left + 2, top + down, 38, 1.6));
    drawing += floor(crop, left, top, 42, 36) + furrows.join('');
  }
  return at(x, y, drawing);
};
