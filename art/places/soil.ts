/*
 * Builds a square tile of earth as one string of SVG shapes, painted from back to front. Grass
 * comes first, then the soil, whose layers run from shallow to deep because each fills everything
 * down to the bottom. Roots, stones and buried things lie on top, and a darkening gradient goes
 * over them last, so they fade with depth too. What touches the left and right sides has to match
 * there, since copies of the tile stand side by side.
 */
import { at, circle, down, group, line, path, random, rect, use } from '../draw/svg';

/** The soil under a camp: a tile whose sides fit together. Grass, humus, clay with remains of the old world, night. */

export const [SOIL_WIDTH, SOIL_HEIGHT] = [1000, 1000];
/** The ground line; grass stands out of it. */
const TOP = 48;

/**
 * Blades start every 7 units and are 9 wide at the foot, so neighbours overlap by 2 and leave no
 * gap. Tips rise 10 to 30 above TOP. The soil drawn afterwards begins 6 above TOP and hides the
 * feet, so even the shortest blade still shows 4 units.
 */
const grass = () => {
  const r = random(12);
  let blades = '';
  for (let x = 0; x < SOIL_WIDTH; x += 7) {
    const l = 10 + r() * 20;
    const b = (r() - 0.5) * 14;
    const blade = `M${x - 3},${TOP}Q${x + b * 0.3},${TOP - l * 0.6} ${x + b},${TOP - l}Q${x + b * 0.3 + 4},${TOP - l * 0.4} ${x + 6},${TOP}Z`;
    blades += path(blade, ['#5d6b35', '#79803f', '#9b9748'][Math.floor(r() * 3)]);
  }
  return blades;
};

/** A layer of soil from a depth down; `waves` of them fit into the tile. */
const layer = (y: number, colour: string, waves: number) => {
  // The wave is sampled at 17 points, and 16 steps of 62.5 land exactly on 1000. `waves` must be a
  // whole number, or the two sides end at different heights and the tile shows a seam. With y 190
  // and 2 waves, x 62.5 gives sin(π/4) * 9, so 196.4.
  let edge = `M0,${y}`;
  for (let x = 0; x <= SOIL_WIDTH; x += 62.5)
    edge += `L${x},${(y + Math.sin((x / SOIL_WIDTH) * 2 * Math.PI * waves) * 9).toFixed(1)}`;
  return path(`${edge}V${SOIL_HEIGHT}H0Z`, colour);
};

/**
 * A `side` of -1 mirrors the root around its own x. The opacity sits on the group, so thick and
 * thin strands do not darken where they cross.
 */
const root = (x: number, side: number) =>
  group(
    `translate(${x},54) scale(${side},1)`,
    line('M0,0q10,26 2,52t-14,66', '#7d6040', 5) +
      line('M6,26q26,6 44,34M2,52q-26,8 -44,2M-4,78q20,12 24,44M30,38q16,-2 26,4', '#7d6040', 3),
    'stroke-linecap="round" opacity=".6"',
  );

type Stone = [x: number, y: number, size: number];
const stone = ([x, y, s]: Stone, i: number) =>
  at(
    x,
    y,
    path(
      `M${-s},${s * 0.2}L${-s * 0.6},${-s * 0.6}L${s * 0.3},${-s * 0.7}L${s},${-s * 0.1}L${s * 0.6},${s * 0.6}L${-s * 0.4},${s * 0.7}Z`,
      i % 3 ? '#6b5a44' : '#7a6a52',
    ) +
      path(
        `M${-s},${s * 0.2}L${-s * 0.6},${-s * 0.6}L${s * 0.3},${-s * 0.7}L${s * 0.1},${-s * 0.3}L${-s * 0.5},${-s * 0.2}Z`,
        '#fff0cf',
        'opacity=".2"',
      ),
  );
/**
 * Each stone keeps its whole width inside the tile, because one that crossed a side would be cut
 * off there. The position in the list also picks the shade: the first, fourth, seventh and so on
 * are lighter, so inserting a stone recolours those after it.
 */
const STONES: Stone[] = [
  [40, 160, 13],
  [120, 240, 20],
  [262, 150, 11],
  [470, 226, 17],
  [380, 300, 22],
  [210, 390, 15],
  [70, 440, 24],
  [450, 430, 13],
  [330, 500, 18],
  [150, 590, 22],
  [420, 620, 26],
  [260, 690, 16],
  [560, 200, 18],
  [690, 262, 12],
  [770, 150, 14],
  [880, 236, 22],
  [960, 330, 12],
  [600, 420, 20],
  [730, 470, 14],
  [860, 424, 26],
  [540, 560, 14],
  [680, 610, 24],
  [930, 560, 18],
];

/**
 * The pipe spans the full width and runs on into the next tile; its sleeves keep clear of the
 * sides.
 */
const waterPipe = () =>
  rect(0, 356, SOIL_WIDTH, 16, '#6f5038') +
  rect(0, 356, SOIL_WIDTH, 4, '#b07d4c') +
  [90, 350, 640, 880].map(x => rect(x, 350, 18, 28, '#8a5f3f')).join('');
const bottle = () =>
  group(
    'translate(300,236) rotate(24)',
    path('M-8,-26H8V-12Q16,-6 16,4V28H-16V4Q-16,-6 -8,-12Z', '#5f7f6a') +
      rect(-12, 6, 6, 18, '#ffffff', 'opacity=".35"'),
  );
/**
 * The diagonal spokes end 19 across and 19 down from the hub, which is 26.9 away and so on the rim
 * of radius 27. A new radius needs new spoke ends.
 */
const wheel = () =>
  circle(790, 560, 27, 'none', 'stroke="#8d7a5a" stroke-width="7"') +
  line('M790,533V587M763,560H817M771,541L809,579M809,541L771,579', '#8d7a5a', 3);
/** A fish that turned to stone. */
const fish = () =>
  group(
    'translate(150,500) rotate(-12)',
    line('M-40,0H36M-26,-12L-18,12M-12,-15L-4,15M2,-14L10,14M16,-10L22,10M36,0L52,-14V14Z', '#b3a37c', 4) +
      circle(-48, 0, 10, 'none', 'stroke="#b3a37c" stroke-width="4"'),
    'opacity=".75"',
  );

export const soil = (): string =>
  [
    grass(),
    rect(0, TOP - 6, SOIL_WIDTH, SOIL_HEIGHT, '#5b4a2c'),
    rect(0, TOP - 6, SOIL_WIDTH, 8, '#8f8a45'),
    layer(78, '#54402a', 1),
    layer(190, '#634a2f', 2),
    layer(330, '#4f3c2b', 1),
    layer(520, '#5a4330', 2),
    layer(720, '#43342a', 1),
    root(84, 1),
    root(330, -1),
    root(606, -1),
    root(902, 1),
    STONES.map(stone).join(''),
    waterPipe(),
    bottle(),
    wheel(),
    fish(),
    `<defs>${down('soilNight', [
      [0, '#000000', 0],
      [0.35, '#000000', 0.3],
      [0.86, '#000000', 0.9],
      [1, '#000000', 1],
    ])}</defs>`,
    rect(0, TOP + 2, SOIL_WIDTH, SOIL_HEIGHT - TOP - 2, use('soilNight')),
  ].join('');
