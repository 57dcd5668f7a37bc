/*
 * Draws two battle grounds as SVG text, each from a Field. battlefield() turns a Field into a
 * function without arguments, and each call of that paints the layers from back to front under a
 * mask. Floor and weeds take their places from one seeded row of numbers, so the count and order
 * of calls to chance() decide where whatever comes later lands. The cover is built once, when the
 * module loads, but the fighters anew for each drawing.
 */
import { ellipse, group, line, type Point, path, polygon, radial, random, rect, use } from '../draw/svg';
import { monsters } from '../monsters/monsters';
import { cover, fire, outlined } from './things';

// The ground of a battle, 738 x 566. It melts into the place's picture above and is dark at its foot, under the buttons.

const [W, H] = [738, 566];
const MIDDLE: Point = [W * 0.46, H * 0.46];
const TILE = 58;
/**
 * From the flat ground to the picture: x runs right and down, y left and down, and (0, 0) is
 * MIDDLE. One tile along x, seenAt(58, 0), moves 50.46 right and 29 down.
 */
const seenAt = (x: number, y: number): Point => [MIDDLE[0] + (x - y) * 0.87, MIDDLE[1] + (x + y) * 0.5];

type Chance = () => number;
interface Field {
  seed: number;
  /** Colours from the middle to the edge. */
  ground: [string, string, string];
  floor: (chance: Chance) => string;
  /**
   * Opacity of the weeds, from 0 to 1, not their number.
   */
  weeds: number;
  /** Cover for both sides, with its place: x, y, scale. */
  things: [x: number, y: number, scale: number, thing: string][];
  fires: Point[];
}

/** Stone tiles: some are gone, some lifted. */
function tiles(chance: Chance): string {
  let drawing = '';
  const quad = (x: number, y: number, size: number, colour: string, opacity: number) =>
    polygon(
      [seenAt(x, y), seenAt(x + size, y), seenAt(x + size, y + size), seenAt(x, y + size)],
      colour,
      `fill-opacity="${opacity}"`,
    );
  for (let i = -9; i < 9; i++) {
    for (let j = -9; j < 9; j++) {
      const [x, y] = seenAt(i * TILE, j * TILE);
      // Drawn before the tile can be skipped, so the floor takes 18 x 18 = 324 numbers whatever is
      // in the picture. Below the skip, it would shift the later tiles and all weeds.
      const fate = chance();
      if (x < 0 || x > W || y < 0 || y > H) continue;
      // An odd sum below zero leaves -1, which also counts as true, so the chequers go on across
      // the middle.
      if ((i + j) % 2) drawing += quad(i * TILE, j * TILE, TILE, '#e9e2b4', 0.07);
      // Below 0.1 the tile is a dark hole, up to 0.17 it is lighter, up to 0.24 darker, and above
      // that plain: 0.15 lightens, 0.2 darkens.
      if (fate < 0.1) drawing += quad(i * TILE + 3, j * TILE + 3, TILE - 6, '#2b2a1c', 0.55);
      else if (fate < 0.24)
        drawing += quad(i * TILE + 2, j * TILE + 2, TILE - 4, fate < 0.17 ? '#fff4c4' : '#1b2418', 0.13);
    }
  }
  // 18 tiles need 19 joints each way, from -9 * 58 = -522 to 522.
  const joints = Array.from({ length: 19 }, (_, k) => {
    const at = (k - 9) * TILE;
    return `M${seenAt(at, -400).join()}L${seenAt(at, 400).join()}M${seenAt(-400, at).join()}L${seenAt(400, at).join()}`;
  });
  return drawing + line(joints.join(''), '#2b3322', 2, 'stroke-opacity=".55"');
}
/** Trodden earth, and a track that leads to the shaft. */
function earth(chance: Chance): string {
  const patches = Array.from({ length: 26 }, () => {
    const [x, y, r] = [60 + chance() * (W - 120), 40 + chance() * (H - 80), 30 + chance() * 50];
    return ellipse(x, y, r, r * 0.34, chance() > 0.5 ? '#e0bf82' : '#2a1f14', 'fill-opacity=".13"');
  });
  const sleepers = Array.from({ length: 18 }, (_, i) => {
    const [x, y] = seenAt(-12, 120 + i * 17);
    return `M${x - 4},${y - 2}l34,20l-7,4l-34,-20z`;
  });
  const rails = [-8, 9].map(x => `M${seenAt(x, 120).join()}L${seenAt(x, 420).join()}`).join('');
  // The wide dark line goes first, so that 1.5 of it shows on each side of the pale rail.
  return patches.join('') + path(sleepers.join(''), '#4c3a26') + line(rails, '#15110c', 6) + line(rails, '#a9aa9a', 3);
}

/**
 * Things are painted in the order of the list. Keep y rising, so that nearer things cover those
 * behind them.
 */
const HALL: Field = {
  seed: 17,
  ground: ['#a0a374', '#6a7150', '#2a3126'],
  floor: tiles,
  weeds: 0.85,
  things: [
    [548, 74, 1.35, cover.shelf()],
    [60, 168, 1.5, cover.booth('#b5482b')],
    [640, 196, 1.4, cover.booth('#5d8a82')],
    [556, 214, 1.5, cover.sacks(6)],
    [96, 268, 1.6, cover.sacks(7)],
    [640, 300, 1.6, cover.shelf()],
    [54, 330, 1.5, cover.shelf()],
    [498, 372, 1.5, cover.sacks(5)],
    [130, 392, 1.7, cover.camp('#5d8a82')],
    [600, 398, 1.7, cover.camp('#b5482b')],
    [258, 428, 1.5, cover.sacks(5)],
  ],
  fires: [
    [76, 452],
    [664, 456],
  ],
};
const MINE: Field = {
  seed: 23,
  ground: ['#b3925c', '#7d6240', '#2f261c'],
  floor: earth,
  weeds: 0.6,
  things: [
    [560, 84, 1.6, cover.rocks()],
    [220, 110, 1.5, cover.cart()],
    [80, 150, 1.6, cover.rocks()],
    [570, 220, 1.5, cover.sacks(6)],
    [110, 268, 1.6, cover.sacks(7)],
    [660, 300, 1.7, cover.cart()],
    [50, 320, 1.6, cover.rocks()],
    [498, 372, 1.5, cover.sacks(5)],
    [192, 396, 1.7, cover.camp('#5d8a82')],
    [600, 398, 1.7, cover.camp('#b5482b')],
  ],
  fires: [
    [262, 446],
    [664, 456],
  ],
};

/**
 * Takes three numbers a weed. The colour goes by i and takes none.
 */
function weed(chance: Chance, i: number, opacity: number): string {
  const [x, y, r] = [20 + chance() * (W - 40), 50 + chance() * (H - 70), 7 + chance() * 10];
  const blades = `M${x},${y}q${-r * 0.7},${-r * 0.4} ${-r * 0.8},${-r}q${r * 0.7},${r * 0.1} ${r * 0.7},${r * 0.5}q0,${-r} ${r * 0.5},${-r * 1.3}q${r * 0.3},${r * 0.7} ${-r * 0.1},${r}q${r * 0.4},${-r * 0.6} ${r},${-r * 0.5}q${-r * 0.2},${r * 0.7} ${-r * 0.9},${r * 0.8}z`;
  return path(blades, ['#5d7a3c', '#7f9448', '#3f5530'][i % 3], `fill-opacity="${opacity}"`);
}

/**
 * Transforms work from the right: the point (208, 656) of a monster's drawing comes to the origin,
 * is shrunk and mirrored, then lands on x, y. A point 100 to the right of it ends up 12 to the
 * left.
 */
const fighters = (): string =>
  [
    ['gunner', 566, 286],
    ['brute', 516, 352],
  ]
    .map(([name, x, y]) =>
      group(`translate(${x},${y}) scale(-.12,.12) translate(-208,-656)`, monsters[name as string]()),
    )
    .join('');

const battlefield =
  ({ seed, ground, floor, weeds, things, fires }: Field) =>
  (): string => {
    // Made anew for each drawing, so that a second call does not go on with the numbers of the
    // first.
    const chance = random(seed);
    const face = radial('fieldFace', [
      [0, ground[0]],
      [0.5, ground[1]],
      [1, ground[2]],
    ]);
    // Black in a mask hides and white shows, so the ground fades in over the top fifth, about 113
    // of 566.
    const fade =
      '<linearGradient id="fieldFade" x1="0" y1="0" x2="0" y2="1"><stop offset="0" stop-color="#000"/><stop offset=".2" stop-color="#fff"/></linearGradient>' +
      `<mask id="fieldMask"><rect width="${W}" height="${H}" fill="url(#fieldFade)"/></mask>`;
    // The terms are worked out from left to right, which lets the floor draw its numbers before
    // the weeds. The two shades overlap, so the lowest 130 are darkened twice.
    const all =
      rect(0, 0, W, H, ground[2]) +
      ellipse(...MIDDLE, MIDDLE[0], 250, use('fieldFace')) +
      floor(chance) +
      Array.from({ length: 46 }, (_, i) => weed(chance, i, weeds)).join('') +
      things.map(([x, y, scale, thing]) => outlined(x, y, scale, thing)).join('') +
      fires.map(([x, y]) => fire(x, y, 0.5)).join('') +
      fighters() +
      ellipse(MIDDLE[0], MIDDLE[1] + 20, 330, 180, use('lamp'), 'fill-opacity=".3"') +
      rect(0, H - 190, W, 190, use('shadeUp')) +
      rect(0, H - 130, W, 130, use('shadeUp'));
    return `<defs>${face}${fade}</defs><g mask="url(#fieldMask)">${all}</g>`;
  };
export const hall = battlefield(HALL);
export const mine = battlefield(MINE);
