/*
 * Draws a ruined shopping hall in one-point perspective and sets a tree, an escalator, vines and a
 * kiosk in it. `back` pulls a point of the front opening towards `VANISHING`; `panel` and `runs`
 * build surfaces and lines from it, and walls, roof and floor tiles are made of those. The things
 * standing in the hall are drawn flat, with fixed coordinates, so they don't follow when the
 * perspective changes. `mall` joins everything from back to front.
 */
import { at, circle, ellipse, line, path, random, rect } from '../draw/svg';
import { foot } from './homes';
import { inMood, mood } from './mood';
import { depth, ground, haze, lamp } from './nature';
import { crown } from './wilds';

/** Everything runs towards this point. */
const VANISHING = { x: 385, y: 322 };
/**
 * Size of the far wall compared with the front opening. The opening is 770 wide, so the wall is
 * 231 and runs from x = 266.5 to 497.5.
 */
const END = 0.3;
/** A point of the hall's front opening, seen at a share of its size further back. */
const back = (x: number, y: number, size: number): string =>
  `${(VANISHING.x + (x - VANISHING.x) * size).toFixed(1)},${(VANISHING.y + (y - VANISHING.y) * size).toFixed(1)}`;
/** A piece of a side wall or of the roof: between two lines that run back, from one distance to another. */
const panel = ([ax, ay]: number[], [bx, by]: number[], near: number, far: number): string =>
  `M${back(ax, ay, near)}L${back(ax, ay, far)}L${back(bx, by, far)}L${back(bx, by, near)}Z`;
/**
 * A line from front to back. A start above 1 begins nearer than the front opening, which the floor
 * tiles need to reach the lower edge.
 */
const runs = (x: number, y: number, from = 1, to = END): string => `M${back(x, y, from)}L${back(x, y, to)}`;

/** Three floors of shops. */
function shops(x: number): string {
  // Five edges make four shop fronts, so this list is one longer than the row. Each size is about
  // three quarters of the one before, which makes the fronts narrower with distance.
  const depths = [1, 0.73, 0.54, 0.405, 0.31];
  // Top and bottom of each floor as measured at the front opening. The gaps at 150 and 360 are
  // covered by the galleries.
  const floors = [
    [-60, 150],
    [190, 360],
    [400, 560],
  ];
  const fronts = floors.flatMap(([top, bottom], floor) =>
    [0, 1, 2, 3].map(i => {
      const [near, far] = [depths[i], depths[i + 1]];
      const front = path(panel([x, top], [x, bottom], near, far), ['#1a261d', '#213025', '#1c2a20'][(i + floor) % 3]);
      const sign = panel([x, top + 24], [x, top + 64], near, far);
      // Gives a sign to four of the twelve fronts: the first and last on the top floor, the second
      // on the middle one and the third on the lowest.
      return (i * 2 + floor) % 3
        ? front
        : front + path(sign, ['#8f4a30', '#b99a4e', '#4d7a68'][(i + floor) % 3], 'opacity=".8"');
    }),
  );
  // `y` is the walkway's height. A slab of 44 hangs below it and covers the gap of 40 between two
  // floors; glass rises 50 above it up to the handrail.
  const galleries = [150, 360].map(
    y =>
      path(panel([x, y], [x, y + 44], 1, END), depth(0.42)) +
      path(panel([x, y], [x, y + 7], 1, END), mood.rim) +
      path(panel([x, y - 50], [x, y], 1, END), '#cfe0b0', 'opacity=".13"') +
      line(runs(x, y - 50), mood.rim, 3, 'opacity=".6"'),
  );
  // The plain wall comes first and the galleries last, because they overlap the fronts below them.
  // The same code serves both sides, since `back` moves any `x` towards the middle.
  return path(panel([x, -80], [x, 600], 1, END), depth(0.66)) + fronts.join('') + galleries.join('');
}

const BEAM = '#263426';
/**
 * The broken panes take their corners from the beams' positions and sizes, so they sit inside the
 * grid. Change one list and the other must follow. Cross beams get thinner with distance, from 8
 * to about 2.6.
 */
const glassRoof = () =>
  path(panel([150, -80], [620, -80], 1, END), '#f0ecb4') +
  path(panel([150, -80], [620, -80], 1, END), '#9fb86a', 'opacity=".35"') +
  line([150, 244, 338, 432, 526, 620].map(x => runs(x, -80)).join(''), BEAM, 6) +
  [1, 0.8, 0.64, 0.51, 0.41, 0.33]
    .map(size => line(`M${back(150, -80, size)}L${back(620, -80, size)}`, BEAM, 8 * size))
    .join('') +
  // Broken panes.
  [
    [244, 338, 0.8, 0.64],
    [432, 526, 0.64, 0.51],
    [150, 244, 0.64, 0.51],
    [526, 620, 0.98, 0.8],
  ]
    .map(([a, b, near, far]) =>
      path(
        `M${back(a, -80, near)}L${back(b, -80, near)}L${back((a + b) / 2, -80, (near + far) / 2)}L${back(a, -80, far)}Z`,
        '#2f4232',
        'opacity=".75"',
      ),
    )
    .join('');

/**
 * The long hand points straight up and the short one 12 right and 7 down: four o'clock.
 */
const clock = (x: number, y: number) =>
  circle(x, y, 30, '#e9e2b4', 'stroke="#3a4c35" stroke-width="5"') +
  line(`M${x},${y}V${y - 20}M${x},${y}l12,7`, '#3a4c35', 4);

/**
 * Both sets of lines use the height 640, so they lie in one plane. The cross lines run from -200
 * to 950 to pass the side walls.
 */
const tiles = () =>
  line([60, 210, 360, 510, 660].map(x => runs(x, 640, 1.3)).join(''), '#1d2a1e', 2, 'opacity=".5"') +
  line(
    [0.36, 0.46, 0.6, 0.8, 1.05].map(size => `M${back(-200, 640, size)}L${back(950, 640, size)}`).join(''),
    '#1d2a1e',
    2,
    'opacity=".45"',
  );

/**
 * The nine steps shrink from 86 wide at the bottom to about 53 at the top, because their left ends
 * move faster to the right than their right ends.
 */
const escalator = () =>
  path('M520,560L612,590L742,392L690,380Z', '#2c3a2e') +
  path('M520,560L690,380V352L510,534Z', '#8d9a68') +
  path('M612,590L742,392L746,360L612,560Z', '#49593f') +
  line(
    Array.from(
      { length: 9 },
      (_, i) => `M${528 + i * 18.5},${552 - i * 19.6}L${614 + i * 14.4},${580 - i * 21.6}`,
    ).join(''),
    '#a9b37a',
    2.4,
    'opacity=".6"',
  );

/**
 * The trunk's foot ends within the soil, and the crowns come last to hide the tips of the
 * branches. The middle crown lies over the other two.
 */
const tree = () =>
  ellipse(330, 588, 150, 20, '#0e150f', 'opacity=".6"') +
  path('M190,586Q200,556 262,556H402Q460,556 470,586Q460,606 330,608Q200,606 190,586Z', '#9ba07a') +
  path('M206,580Q216,566 264,566H400Q446,566 454,580Q440,592 330,593Q220,592 206,580Z', '#2c2417') +
  path(
    'M296,584Q322,500 312,420Q300,360 250,318L262,308Q306,336 326,372Q332,320 316,262L330,258Q348,316 346,372Q372,322 424,300L430,312Q376,346 360,420Q352,500 378,584Z',
    '#4b3b26',
  ) +
  path(
    'M296,584Q322,500 312,420Q300,360 250,318L256,313Q312,356 324,424Q330,510 312,584Z',
    '#b39a5c',
    'opacity=".75"',
  ) +
  crown(3, 244, 282, 82, '#44652f', '#a9bd58') +
  crown(8, 430, 270, 84, '#3d5c2c', '#9db552') +
  crown(5, 336, 206, 104, '#557a38', '#c8d46c');

function vine(seed: number, x: number, y: number, l: number): string {
  const r = random(seed);
  // One leaf for every 9 of length, rounded down: 96 gives ten.
  const leaves = Array.from({ length: Math.floor(l / 9) }, (_, i) => {
    // The sign puts odd leaves on the right and even ones on the left. It carries through all
    // sideways numbers of the leaf's path.
    const out = (i % 2 ? 1 : -1) * (9 + r() * 6);
    // The second curve undoes the first, so the leaf closes where it began. With `out` = 10 its
    // tip is 13 to the side and 5 down.
    const d = `M${x + 2},${y + 6 + i * 9}q${out},-6 ${out * 1.3},5q${-out * 0.6},7 ${-out * 1.3},-5z`;
    return path(d, i % 3 ? '#56793c' : '#7c9c4a');
  });
  return line(`M${x},${y}q8,${l / 2} -2,${l}`, '#2f4426', 3) + leaves.join('');
}

/** A kiosk that sells tea, where the ticket desk was. */
const kiosk = () =>
  at(
    78,
    604,
    ellipse(60, 0, 88, 9, '#000000', 'opacity=".45"') +
      rect(0, -96, 120, 96, '#6d4a2c') +
      rect(0, -40, 120, 40, '#8d5f36') +
      rect(8, -88, 104, 46, '#f6bd5c') +
      rect(8, -88, 104, 20, '#ffe09a') +
      path('M30,-42v-16q0,-10 10,-10t10,10v16z', '#4a2f17') +
      circle(40, -74, 8, '#4a2f17') +
      path('M78,-42v-22h8v22zM92,-42v-14h10v14z', '#7c3f22') +
      path('M-14,-92L4,-122H116L134,-92Z', '#b5452c') +
      path('M-14,-92L4,-122H116L119,-117H8L-8,-92Z', '#f0b884'),
  ) + lamp(138, 536, 130);

/** A tree took over the hall of a department store. */
export const mall = inMood('green', (w, h) =>
  [
    rect(0, 0, w, h, '#2a3b2c'),
    glassRoof(),
    path(`M${back(-10, -80, END)}L${back(760, -80, END)}L${back(760, 600, END)}L${back(-10, 600, END)}Z`, depth(0.3)),
    clock(VANISHING.x, VANISHING.y - 50),
    haze(w, 190, 230, 0.4),
    shops(-10),
    shops(760),
    ground(w, h, VANISHING.y + 74, '#a5a768', '#18221a'),
    tiles(),
    path(`M300,0H430L580,${h}H270Z`, '#f6f0b0', 'opacity=".15"'),
    path(`M470,0H530L752,${h}H620Z`, '#f6f0b0', 'opacity=".1"'),
    escalator(),
    tree(),
    vine(3, 14, 164, 90),
    vine(4, 60, 176, 60),
    vine(5, 120, 190, 96),
    vine(6, 700, 170, 110),
    vine(7, 640, 188, 70),
    vine(8, 730, 376, 84),
    vine(9, 24, 386, 70),
    kiosk(),
    foot(12, w, h, { rise: t => 20 + 44 * Math.abs(t - 0.5), weeds: 2.4, y: 670 }),
  ].join(''),
);
