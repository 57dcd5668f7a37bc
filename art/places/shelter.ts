/*
 * Paints an underground room: concrete wall, half-boarded window, two shelves, pipe, barrel, crate
 * and a hanging lamp. The returned markup starts with gradient definitions, which the wall and the
 * floor then fill from. After that, fragments follow from back to front, and two shadows at top
 * and bottom go over everything, so new objects belong before them. Shelf contents come from seeds
 * and stay the same on every drawing.
 */
import { at, between, circle, ellipse, line, mix, path, random, rect, use } from '../draw/svg';
import { clouds, lamp, sky } from './nature';
import { barrel, skyline } from './ruins';

/**
 * Wall and floor meet here, both in their gradients and in their rectangles. Barrel and crate
 * stand a little lower, on the floor.
 */
const FLOOR = 930;

/** A window to the dusk, half boarded. */
const window = (x: number, y: number) => {
  const [w, h] = [214, 250];
  const sun = { x: 150, y: 176, r: 26 };
  // The view is drawn in the window's own coordinates, from 0 to 214 and 0 to 250, and the nested
  // svg cuts off whatever runs past them. This is why the sun's position does not change when the
  // window is moved.
  const view =
    sky(w, h, 230, sun) + clouds(3, w, 20, 150, 6) + skyline(16, w, h, 30, 130, 0.3, { wide: 40, unit: 9, sunX: 150 });
  // Frame and bars come after the view, and the boards last, so they lie across both. Each board
  // is two paths: the full plank, then a thin light strip along its upper edge.
  return (
    rect(x - 14, y - 14, w + 28, h + 28, '#15130f') +
    `<svg x="${x}" y="${y}" width="${w}" height="${h}" viewBox="0 0 ${w} ${h}">${view}</svg>` +
    line(`M${x + w / 2},${y}V${y + h}M${x},${y + h * 0.42}H${x + w}`, '#1b1a15', 9) +
    line(`M${x},${y}H${x + w}V${y + h}H${x}Z`, '#2c2a22', 8) +
    path(`M${x - 22},${y + 26}L${x + w + 20},${y - 2}V${y + 28}L${x - 22},${y + 56}Z`, '#5e452c') +
    path(`M${x - 22},${y + 26}L${x + w + 20},${y - 2}V${y + 3}L${x - 22},${y + 31}Z`, '#a47a4b') +
    path(`M${x - 18},${y + h - 40}L${x + w + 16},${y + h - 22}V${y + h + 6}L${x - 18},${y + h - 12}Z`, '#4f3a26') +
    path(`M${x - 18},${y + h - 40}L${x + w + 16},${y + h - 22}V${y + h - 18}L${x - 18},${y + h - 36}Z`, '#93693f')
  );
};

/** Concrete cast in boards: rows of joints, bolts where they met. */
const wall = (w: number) => {
  const joints =
    [150, 330, 510, 690].map(y => `M0,${y}H${w}`).join('') + [190, 380, 570].map(x => `M${x},0V${FLOOR}`).join('');
  // Bolts sit 22 to either side of each upright joint and halfway between the rows, as 240 lies
  // between 150 and 330. That makes 24 in all.
  const holes = [190, 380, 570].flatMap(x =>
    [240, 420, 600, 780].flatMap(y => [circle(x - 22, y, 4, '#1c1b16'), circle(x + 22, y, 4, '#1c1b16')]),
  );
  return line(joints, '#23221c', 3) + holes.join('');
};

const shelf = (x: number, y: number, seed: number) => {
  const r = random(seed);
  const colours = ['#7a3b26', '#4e5a50', '#86754f', '#5f6f72', '#6b4e31', '#8a7a58'];
  let things = '';
  // The name at hides the imported helper inside this loop. The limit applies to where a thing
  // starts, so the last one, up to 36 wide, can reach past the end of the 204 wide board. Each
  // turn moves on by at least 19, so the loop ends.
  for (let at = x + 8; at < x + 184; ) {
    const wide = 16 + r() * 20;
    const high = 26 + r() * 36;
    // Draws come in a fixed order: width, height, colour, gap. Another draw in between would
    // rearrange the rest of the shelf.
    const colour = colours[Math.floor(r() * colours.length)];
    things +=
      rect(at, y - high, wide, high, colour, 'rx="3"') +
      rect(at, y - high, wide, 3, mix(colour, '#ffe0a8', 0.45), 'rx="1"');
    things += rect(at + 2, y - high * 0.62, wide - 4, high * 0.3, '#000000', 'opacity=".22"');
    at += wide + 3 + r() * 8;
  }
  // Things stand with their foot at y, and the board starts there, so y is the top of the board.
  return (
    things +
    rect(x, y, 204, 9, '#4a3826') +
    rect(x, y, 204, 3, '#a47a4b') +
    path(`M${x + 16},${y + 9}v26l-4,0v-26zM${x + 188},${y + 9}v26h4v-26z`, '#1c1b16')
  );
};

/**
 * Here y is the lower rim of the shade. The glow goes first so that the shade stays dark against
 * it, and the bulb comes last to show below the rim.
 */
const hangingLamp = (x: number, y: number) =>
  line(`M${x},0V${y - 26}`, '#0f0e0b', 3) +
  lamp(x, y, 250) +
  path(`M${x - 40},${y}Q${x - 34},${y - 26} ${x},${y - 28}Q${x + 34},${y - 26} ${x + 40},${y}Z`, '#2b2a20') +
  path(
    `M${x - 40},${y}Q${x - 34},${y - 26} ${x},${y - 28}L${x},${y - 24}Q${x - 28},${y - 22} ${x - 33},${y}Z`,
    '#85775f',
  ) +
  circle(x, y + 3, 11, '#fff3cf');

/** A room under ground with all that one owns: where roles stand and are made. */
export function shelter(w: number, h: number): string {
  // The defs element opens in this entry and closes in the next, so the two must stay together and
  // in this order.
  return [
    `<defs>${between(
      'wall',
      [0, 0, 0, FLOOR],
      [
        [0, '#26261f'],
        [0.5, '#3a382c'],
        [1, '#2c2b22'],
      ],
    )}`,
    `${between(
      'floor',
      [0, FLOOR, 0, h],
      [
        [0, '#3b3426'],
        [0.3, '#231f18'],
        [1, '#0f0e0b'],
      ],
    )}</defs>`,
    rect(0, 0, w, h, use('wall')),
    wall(w),
    window(470, 250),
    shelf(494, 640, 5),
    shelf(494, 740, 9),
    line(`M0,${196}H420Q440,${196} 440,${176}V0`, '#1b1a15', 17),
    line(`M0,${192}H418Q436,${192} 436,${174}V0`, '#6f6550', 3),
    rect(0, FLOOR, w, h - FLOOR, use('floor')),
    rect(0, FLOOR - 12, w, 14, '#1a1914'),
    ellipse(240, FLOOR + 74, 300, 52, use('lamp'), 'opacity=".4"'),
    barrel(636, FLOOR + 40, 1.7, '#4e5a50'),
    at(
      500,
      FLOOR + 36,
      path('M0,-84H116V0H0Z', '#4f3a26') +
        path('M0,-84H116V-78H0Z', '#a47a4b') +
        line('M0,-56H116M0,-28H116', '#2a1f15', 4) +
        path('M6,-80H22V0H6ZM94,-80H110V0H94Z', '#3d2c1c'),
    ),
    hangingLamp(240, 250),
    rect(0, 0, w, 120, use('shadeDown')),
    rect(0, h - 420, w, 420, use('shadeUp')),
  ].join('');
}
