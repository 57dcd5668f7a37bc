/*
 * Paints a whole map from a Land: ground, river, roads, standing things, folds, notes, shade and
 * fog, in that order. One random stream, seeded by the land, passes through nearly all the steps,
 * so the same land gives the same picture, and an extra call to it anywhere changes whatever is
 * drawn later. The river is drawn as a smooth curve, but bridges and free space are worked out
 * from the straight pieces between its points. Things that stand up are collected with the y of
 * their foot and sorted before they are joined.
 */
import { group, line, mix, type Point, path, polyline, radial, random, rect, use } from '../draw/svg';
import { fog } from './fog';
import { seen } from './slanted';
import { field, hill, INK, landmarks, masts, notes, ruin, stone, tree, wreck } from './standing';

/** The ground of a map: a painted sheet, warm in the middle, dark at its rim. All places are in map pixels. */

type Oval = [x: number, y: number, rx: number, ry: number];
export interface Painting {
  river?: Point[];
  woods?: Oval[];
  /** Each with the height of its tallest house. */
  towns?: [...Oval, tall: number][];
  fields?: [x: number, y: number, columns: number, rows: number][];
  /** Each with x and y of the left end of the foot's middle. */
  hills?: Oval[];
  masts?: Point[];
  notes?: [x: number, y: number, note: keyof typeof notes][];
  landmarks?: [x: number, y: number, what: keyof typeof landmarks, scale: number][];
}
export type Road = [from: Point, to: Point];
/**
 * A Painting is the part that may be left out; the rest is needed to draw at all.
 */
export interface Land extends Painting {
  w: number;
  h: number;
  seed: number;
  /** Places that players can go to; nothing else stands there. */
  places: Point[];
  roads: Road[];
  /** Where roads leave the map. */
  gaps: Point[];
}
type Chance = () => number;

const SHEET = '#b9a06c';
const ROAD = { lane: '#d9c594', edge: '#7b6540' };
const WATER = '#5f9196';

/** A smooth curve through the points. */
function curve(points: Point[], closed = false): string {
  const n = points.length;
  // A closed curve takes its neighbours from round the corner, an open one repeats its first or
  // last point. At least one point is needed.
  const point = (i: number) => (closed ? points[(i + n) % n] : points[Math.max(0, Math.min(n - 1, i))]);
  const text = (x: number, y: number) => `${x.toFixed(1)},${y.toFixed(1)}`;
  let d = `M${text(...points[0])}`;
  for (let i = 0; i < n - (closed ? 0 : 1); i++) {
    const [before, from, to, after] = [point(i - 1), point(i), point(i + 1), point(i + 2)];
    // Each handle is a sixth of the line between the point's two neighbours. With 0,0, 60,0 and
    // 120,60 the curve leaves the middle point towards 80,10. The arriving handle uses the same
    // line, so the pieces join without a kink.
    const leave = text(from[0] + (to[0] - before[0]) / 6, from[1] + (to[1] - before[1]) / 6);
    const arrive = text(to[0] - (after[0] - from[0]) / 6, to[1] - (after[1] - from[1]) / 6);
    d += `C${leave} ${arrive} ${text(...to)}`;
  }
  return closed ? `${d}Z` : d;
}

/** The uneven oval of a wood, a lake or a field. */
function patch(chance: Chance, [x, y, rx, ry]: Oval, rough = 0.16, corners = 11): string {
  const points = Array.from({ length: corners }, (_, i): Point => {
    const angle = (i / corners) * 2 * Math.PI;
    // With the usual roughness each corner lies between 0.84 and 1.16 of the radius.
    const out = 1 - rough + chance() * rough * 2;
    return [x + Math.cos(angle) * rx * out, y + Math.sin(angle) * ry * out];
  });
  return curve(points, true);
}

/** How far a point lies from a road. */
function away([x, y]: Point, [[a, b], [c, d]]: Road): number {
  // The share of the road at which the point's foot falls. The two ends must differ, or this is
  // not a number.
  const t = ((x - a) * (c - a) + (y - b) * (d - b)) / ((c - a) ** 2 + (d - b) ** 2);
  // Beyond an end the distance is taken to that end: for a road from 0,0 to 100,0 the point 130,40
  // gives 1.3, is held at 1 and lies 50 away.
  const on = Math.max(0, Math.min(1, t));
  return Math.hypot(x - a - on * (c - a), y - b - on * (d - b));
}

/** A point on a road, `along` from its start and `aside` to its right. */
function onRoad([[a, b], [c, d]]: Road, along: number, aside = 0): Point {
  const length = Math.hypot(c - a, d - b);
  const [right, down] = [(c - a) / length, (d - b) / length];
  // The direction turned by a quarter gives the side step. On a road to the right, a positive
  // aside goes down.
  return [a + right * along - down * aside, b + down * along + right * aside];
}
const lengthOf = ([[a, b], [c, d]]: Road): number => Math.hypot(c - a, d - b);

function sheet(chance: Chance, { w, h, woods = [], towns = [], fields = [] }: Land): string {
  const wash = () => {
    const shape = patch(chance, [chance() * w, chance() * h, 70 + chance() * 150, 50 + chance() * 100]);
    return path(shape, chance() < 0.5 ? '#c9b17b' : '#a58c5b', 'opacity=".34"');
  };
  const heightLines = () => {
    // The rings each restart from this seed, so they share one wobble and nest like contour lines
    // instead of crossing at random.
    const [x, y, size, seed] = [chance() * w, chance() * h, 60 + chance() * 90, Math.ceil(chance() * 1e6)];
    const rings = [0, 1, 2, 3].map(i => patch(random(seed), [x, y, size * (1.5 - i * 0.33), size * (1.1 - i * 0.25)]));
    return line(rings.join(''), INK, 1.4, 'stroke-opacity=".16"');
  };
  const repeat = (count: number, draw: () => string) => Array.from({ length: count }, draw).join('');
  // The soil reaches a little beyond the oval, so the outermost trees and houses still stand on
  // it.
  const soil = (colour: string, [x, y, rx, ry]: Oval) =>
    path(patch(chance, [x, y, rx * 1.1, ry * 1.12]), colour, 'opacity=".6"');
  return (
    rect(0, 0, w, h, SHEET) +
    repeat(16, wash) +
    repeat(7, heightLines) +
    woods.map(wood => soil('#7d8449', wood)).join('') +
    towns.map(([x, y, rx, ry]) => soil('#83704c', [x, y, rx, ry])).join('') +
    fields.map(place => field(chance, ...place)).join('')
  );
}

function river(course: Point[]): string {
  // The curve needs a first point, so a map without a river stops here.
  if (!course.length) return '';
  const d = curve(course);
  const waves = '#d7dcb8';
  return (
    line(d, ROAD.edge, 66, 'opacity=".35"') +
    line(d, '#3f5d5f', 54) +
    line(d, WATER, 46) +
    line(d, mix(WATER, '#ffe2a6', 0.16), 22, 'opacity=".8"') +
    line(d, waves, 2.4, 'stroke-dasharray="26 46 12 60" opacity=".7"') +
    line(d, waves, 2, 'stroke-dasharray="14 70" stroke-dashoffset="40" opacity=".5" transform="translate(11,5)"')
  );
}

/** Where a road crosses a straight piece of the river, measured from the road's start. */
function crossing(way: Road, bank: Road): number | undefined {
  const [[a, b], [c, d]] = way;
  const [[p, q], [r, s]] = bank;
  // Zero for parallel lines; the shares below are then infinite or not a number, fail the test and
  // give undefined.
  const across = (c - a) * (s - q) - (d - b) * (r - p);
  const onWay = ((p - a) * (s - q) - (q - b) * (r - p)) / across;
  const onBank = ((p - a) * (d - b) - (q - b) * (c - a)) / across;
  // The bank's end is left out because the next piece starts there, so a crossing at a bend counts
  // once. A road from 0,0 to 100,0 and a bank from 40,-10 to 40,30 give 0.4 and 0.25, so the
  // result is 40.
  if (onWay > 0 && onWay < 1 && onBank >= 0 && onBank < 1) return onWay * lengthOf(way);
}

function road(chance: Chance, way: Road, banks: Road[]): string {
  let drawing = '';
  // Sand has eaten into the edges.
  for (let along = 80; along < lengthOf(way) - 70; along += 50 + chance() * 70) {
    // 9 to the side is just within the lane's border at 9.5, so the patch in the sheet's colour
    // bites into the edge.
    const [x, y] = onRoad(way, along, chance() < 0.5 ? 9 : -9);
    drawing += path(patch(chance, [x, y, 5 + chance() * 9, 3 + chance() * 4], 0.35, 7), SHEET);
  }
  for (const bank of banks) {
    const bridge = crossing(way, bank);
    // A crossing is greater than 0 when there is one, so this skips just the undefined ones.
    if (!bridge) continue;
    // The road is already painted over the water; two rails make it a bridge. They follow its
    // borders and reach 40 to either side of the crossing, past the river's 33.
    for (const side of [-12, 12]) {
      const rail = [onRoad(way, bridge - 40, side), onRoad(way, bridge + 40, side)];
      drawing +=
        polyline(rail, INK, 5) +
        polyline(
          rail.map(([x, y]): Point => [x, y - 1.5]),
          '#c9a368',
          2,
        );
    }
  }
  return drawing;
}

/** Everything that stands on the ground, far things first. */
function standing(chance: Chance, land: Land, banks: Road[]): string {
  const { w, h, places, roads, woods = [], towns = [], hills = [] } = land;
  const things: [y: number, drawing: string][] = masts(land.masts ?? []);
  // Keeps a foot clear of roads, river and places. The free space round a place is centred 14
  // below its point. From the river it is 46, which leaves room for the curve to stray from the
  // straight pieces.
  const isFree = (x: number, y: number, fromRoad: number, fromPlace: number) =>
    roads.every(way => away([x, y], way) > fromRoad) &&
    banks.every(bank => away([x, y], bank) > 46) &&
    places.every(([a, b]) => Math.hypot((x - a) * 0.9, (y - b - 14) * 1.06) > fromPlace);

  for (const [x, y, width, height] of hills) things.push([y, hill(chance, x - width / 2, y, width, height)]);
  for (const [x, y, rx, ry, tall] of towns) {
    for (let i = -30; i < 30; i++) {
      for (let j = -30; j < 30; j++) {
        // Houses stand on a slanted grid, turned into map pixels here. Each fourth row is shifted
        // by 7, which breaks the even spacing.
        const [right, down] = seen(i * 31 + (i % 4 ? 0 : 7), j * 29);
        // The limit varies from 0.85 to 1.15 for each house, which frays the edge of the town.
        const isInside = (right / rx) ** 2 + (down / ry) ** 2 < 0.85 + chance() * 0.3;
        if (isInside && chance() > 0.14 && isFree(x + right, y + down + 12, 31, 74))
          things.push([y + down + 20, ruin(chance, x + right, y + down, tall)]);
      }
    }
  }
  for (const [x, y, rx, ry] of woods) {
    // The number of tries follows the area: 100 by 62 gives 100. Tries on taken ground are
    // dropped, so the wood thins out there.
    for (let i = 0; i < (rx * ry) / 62; i++) {
      // The root spreads the trees evenly over the oval; without it they would crowd in the
      // middle.
      const [angle, out] = [chance() * 2 * Math.PI, Math.sqrt(chance())];
      const [a, b] = [x + Math.cos(angle) * rx * out, y + Math.sin(angle) * ry * out];
      if (isFree(a, b - 6, 22, 70)) things.push([b, tree(chance, a, b)]);
    }
  }
  for (const way of roads) {
    for (let i = 0; i < 3; i++) {
      const [x, y] = onRoad(way, lengthOf(way) * (0.22 + chance() * 0.56), chance() < 0.5 ? 9 : -9);
      // Wrecks stand on the road itself, where isFree would refuse them, so just the distance to
      // places is tested.
      if (places.every(([a, b]) => Math.hypot(x - a, y - b - 14) > 88)) things.push([y, wreck(chance, x, y - 6)]);
    }
  }
  for (const [x, y, what, scale] of land.landmarks ?? [])
    things.push([y, group(`translate(${x},${y}) scale(${scale})`, landmarks[what])]);
  // One try for 16000 square pixels: a map of 1600 by 1000 gets 100.
  for (let i = 0; i < (w * h) / 16000; i++) {
    const [x, y] = [Math.round(chance() * w), Math.round(chance() * h)];
    const isEmpty = (land.landmarks ?? []).every(([a, b]) => Math.hypot(x - a, y - b) > 80);
    if (isEmpty && isFree(x, y, 24, 70)) things.push([y, chance() < 0.6 ? tree(chance, x, y) : stone(x, y)]);
  }
  // A smaller y is further away and must be painted first, so that nearer things cover it.
  return things
    .sort(([a], [b]) => a - b)
    .map(([, drawing]) => drawing)
    .join('');
}

/** The sheet was folded twice across and once down. */
function folds(w: number, h: number): string {
  const [light, shade] = [`M${w / 3},0V${h}M${(w * 2) / 3},0V${h}M0,${h / 2}H${w}`, 'translate(2.5,2.5)'];
  return (
    line(light, '#fff2cc', 2, 'stroke-opacity=".22"') +
    line(light, '#3a2c18', 3, `stroke-opacity=".2" transform="${shade}"`)
  );
}

/** Shade over the corners: its oval reaches beyond the sheet's sides. */
function dusk(w: number, h: number): string {
  const veil = radial('dusk', [
    [0, '#ffd487', 0.2],
    [0.42, '#d79a4c', 0.04],
    [0.72, '#2a1c10', 0.3],
    [1, '#120d0a', 0.68],
  ]);
  return `<defs>${veil}</defs>${rect(-w * 0.16, -h * 0.18, w * 1.32, h * 1.32, use('dusk'))}`;
}

export function drawLand(land: Land): string {
  const { w, h, roads } = land;
  const chance = random(land.seed);
  const course = land.river ?? [];
  // Pairs each point with the one before it; a single point gives no piece.
  const banks = course.slice(1).map((to, i): Road => [course[i], to]);
  // Called for the edges of the whole network before the lanes, so no dark border cuts across a
  // junction.
  const surface = (colour: string, width: number) =>
    roads.map(way => polyline(way, colour, width, 'stroke-linecap="round"')).join('');
  // Painted after the folds but before dusk and fog, which therefore darken the writing too.
  const pencil = (land.notes ?? []).map(([x, y, note]) =>
    group(`translate(${x},${y}) rotate(-8)`, line(notes[note], '#a8301c', 5, 'opacity=".85" stroke-linecap="round"')),
  );
  return (
    sheet(chance, land) +
    river(course) +
    surface(ROAD.edge, 25) +
    surface(ROAD.lane, 19) +
    roads.map(way => road(chance, way, banks)).join('') +
    standing(chance, land, banks) +
    folds(w, h) +
    pencil.join('') +
    dusk(w, h) +
    fog(chance, w, h, land.gaps)
  );
}
