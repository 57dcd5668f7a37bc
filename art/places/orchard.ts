/*
 * Paints an orchard in low golden light, with an old tree, a ladder and a lantern in front.
 * Everything runs inside the gold mood, because the farmhouse and the far trees take colours from
 * it. Farmhouse, ground, furrows and rows follow one another from far to near. The second haze
 * comes after the rows but before the two larger trees, so it pales the rows and leaves these
 * clear.
 */
import { at, circle, ellipse, group, line, mix, path, rect } from '../draw/svg';
import { foot } from './homes';
import { inMood, mood } from './mood';
import { clouds, depth, ground, haze, lamp, sky } from './nature';
import { crown, ridge } from './wilds';

const Y = 402;
const APPLE = '#c9402a';

/** A tree of a row: near ones show their fruit. */
const treeInRow = (x: number, y: number, size: number, seed: number) => {
  // Share of distance haze in the leaves: size 34 gives about 0.77, size 112 about 0.25, and from
  // 150 up none.
  const far = 1 - Math.min(1, size / 150);
  return (
    path(
      `M${x - size * 0.07},${y}L${x - size * 0.04},${y - size * 0.7}H${x + size * 0.05}L${x + size * 0.08},${y}Z`,
      '#3d2d1a',
    ) +
    ellipse(x, y + 2, size * 0.6, size * 0.08, '#000000', 'opacity=".3"') +
    crown(
      seed,
      x,
      y - size * 0.92,
      size * 0.52,
      mix('#5c7a32', depth(0.2), far),
      mix('#d6cf5c', depth(0.05), 0.25),
      size > 60 ? '#c23a22' : '',
    )
  );
};

/**
 * Its base lies at Y + 8, and the ground drawn later from Y hides those 8 units, which seats the
 * house behind the field.
 */
const farmhouse = () =>
  group(
    `translate(196,${Y + 8}) scale(.8)`,
    rect(0, -46, 96, 46, '#7a5836') +
      path('M-10,-42L18,-84H82L108,-42Z', '#8f4730') +
      path('M82,-84L108,-42H96L74,-84Z', mood.rim) +
      rect(104, -70, 24, 70, '#a58a58') +
      path('M104,-70q12,-18 24,0z', '#6d5a3a'),
  );

/**
 * The strips start close together near x 426, under the sun, and fan out to y 660. Their width
 * there is 0.15 of x: 9 for 60 and 105 for 700.
 */
const furrows = () =>
  [-700, -420, -200, -60, 60, 200, 420, 700]
    .map((x, i) =>
      path(
        `M${426 + x * 0.06},${Y + 2}h6L${430 + x * 1.25},660L${430 + x * 1.1},660Z`,
        i % 2 ? '#8d8438' : '#e2c05c',
        'opacity=".4"',
      ),
    )
    .join('');

const oldTree = () =>
  path(
    'M96,596Q124,520 112,430Q96,374 40,330L54,316Q108,350 128,392Q150,330 214,306L222,320Q160,352 150,432Q146,520 178,596Z',
    '#4a3520',
  ) +
  path(
    'M150,432Q146,520 178,596H160Q136,520 138,430Q148,372 214,306L222,320Q160,352 150,432Z',
    '#d9a654',
    'opacity=".75"',
  ) +
  crown(21, 34, 270, 104, '#4d6b2b', '#b9b84a', APPLE) +
  crown(27, 218, 262, 96, '#55752e', '#d0c552', APPLE) +
  crown(24, 122, 182, 126, '#64863a', '#e6d86a', '#d4472c');

/**
 * Rungs follow the leaning rails: 30 up and 5.2 left at a time, from 34 wide at y 576 to 27 at y
 * 276. The same path is stroked twice, so the dark 11 shows as an outline round the light 5.5.
 */
const ladder = () => {
  const rungs = Array.from({ length: 11 }, (_, i) => `M${242 - i * 5.2},${576 - i * 30}h${34 - i * 0.7}`);
  const d = `M246,600L186,250M282,600L214,246${rungs.join('')}`;
  return line(d, '#2d1f10', 11) + line(d, '#d9a860', 5.5);
};

/**
 * The branch is drawn after the cord and covers its upper end. The glow is centred on the glass,
 * which spans y 378 to 410.
 */
const lantern = () =>
  line('M304,292V372', '#2d1f10', 3) +
  line('M214,300L262,286L310,290', '#4a3520', 9, 'stroke-linejoin="round"') +
  path('M292,378h24v32h-24zM296,372h16v6h-16z', '#ffe6a3', 'stroke="#2d1f10" stroke-width="5"') +
  lamp(304, 394, 150);

/**
 * Four apples lie at -36 and three at -44 between them. The front of the basket follows and hides
 * the bottoms of the lower four.
 */
const basket = (x: number, y: number) =>
  at(
    x,
    y,
    ellipse(28, 1, 38, 6, '#000000', 'opacity=".4"') +
      [8, 20, 32, 44, 14, 26, 38]
        .map((a, i) => [a, i > 3 ? -44 : -36])
        .map(([a, b]) => circle(a + 2, b, 8, APPLE) + circle(a, b - 3, 2.5, '#ffd9a0'))
        .join('') +
      path('M0,-34H56L48,0H8Z', '#a87443') +
      path('M0,-34H56L55,-28H1Z', '#f0cb86') +
      line('M4,-18H52M14,-28L18,0M28,-28V0M42,-28L38,0', '#5c3d20', 2.5),
  );

/**
 * Centre x, drop below Y and size of a tree, in pairs about the sun's x. Keep them from far to
 * near, since later trees cover earlier ones.
 */
const ROWS = [
  [370, 8, 34],
  [492, 8, 34],
  [338, 18, 46],
  [528, 18, 46],
  [294, 36, 64],
  [574, 36, 66],
];

/** Nobody prunes the trees, and they bear all the more. */
export const orchard = inMood('gold', (w, h) => {
  const sun = { x: 430, y: 318, r: 54 };
  return [
    sky(w, h, Y, sun),
    clouds(2, w, 30, 250, 14),
    ridge(3, w, Y + 2, 70, 0.12, sun.x, 130),
    haze(w, Y - 90, 100, 0.6),
    farmhouse(),
    ground(w, h, Y, '#cda650', '#1c2412'),
    furrows(),
    ROWS.map(([x, y, size], i) => treeInRow(x, Y + y, size, i + 2)).join(''),
    haze(w, Y - 70, 100, 0.3),
    treeInRow(222, Y + 68, 106, 11),
    treeInRow(652, Y + 70, 112, 14),
    oldTree(),
    ladder(),
    lantern(),
    basket(316, 588),
    basket(388, 604),
    foot(41, w, h, { rise: t => 12 + 30 * Math.abs(t - 0.5), weeds: 4, y: 668 }),
  ].join('');
});
