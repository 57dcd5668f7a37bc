import { group, type Point, path } from '../draw/svg';
import { CONTOUR } from '../figures/limb';
import { bit, cord, dark, glow, ink, light, oval, type Piece, part, shadow, since } from './shapes';

const PITS = [79, 148, 218, 290];

/** A long box of old boards; a plant stands in each pit. */
const planter: Piece = {
  size: [370, 128],
  pivot: [185, 110],
  levels: 1,
  draw: () =>
    [
      shadow(185, 112, 174, 13),
      part('M30,90H50V112H30ZM320,90H340V112H320Z', '#4d3522'),
      part(
        'M12,26H358L348,96H22Z',
        '#8a6038',
        dark('M0,74H370V100H0Z', 0.2) +
          ink('M14,50H356M18,73H352', 0.45) +
          path('M60,28l30,0l-6,20h-22zM240,52h46l-4,20h-40z', '#4f7a74', 'opacity=".75"'),
      ),
      part('M4,14H366V34H4Z', '#a87443', dark('M4,28H366V36H4Z', 0.2)),
      path(oval(185, 20, 168, 8), '#3a2818', `stroke="${CONTOUR}" stroke-width="3"`),
      PITS.map(x => path(oval(x, 21, 22, 4.5), '#5e4227')).join(''),
      bit('M108,44H122V106H108ZM248,44H262V106H248Z', '#7f8784'),
    ].join(''),
};

const bottle = (x: number, y: number, lv: number) =>
  group(
    `translate(${x},${y})`,
    part(
      'M-10,0H10V12Q34,16 34,30V82Q34,92 24,92H-24Q-34,92 -34,82V30Q-34,16 -10,12Z',
      '#7fa9ad',
      path('M-40,42H40V96H-40Z', '#3f8297') +
        path('M-40,42H40V46H-40Z', '#c9eaf0') +
        ink('M-34,58H34M-34,74H34', 0.25) +
        light('M-26,22H-20V84H-26Z', 0.5, '#ffffff'),
    ) +
      bit('M-38,50H38V60H-38Z', lv < 4 ? '#8a5a34' : '#c9a04f') +
      bit('M26,86H44V94H38V102H30V94H26Z', '#c9a04f'),
  );

/** An umbrella upside down, on the wall. */
const umbrella: Piece = {
  size: [168, 306],
  pivot: [68, 100],
  levels: 4,
  draw: lv =>
    group(
      'translate(0,44)',
      [
        part('M50,70H86V248H50Z', '#6d4b2e', ink('M62,70V248M75,70V248', 0.35)),
        since(
          3,
          lv,
          () =>
            cord('M80,104H132V134', '#8d9796', 7) +
            part('M104,236H160V246H104Z', '#6d4b2e') +
            group('translate(132,136) scale(.8)', bottle(0, 0, lv)) +
            path('', 'none'),
        ),
        bit('M62,84H74V158H62Z', '#8d9796', dark('M69,80H76V160H69Z', 0.3)),
        part(
          'M5,28Q68,-6 131,28Q108,44 68,44Q28,44 5,28Z',
          '#713020',
          path(
            'M68,40L40,14M68,40L68,8M68,40L96,14M68,40L16,24M68,40L120,24',
            'none',
            'stroke="#b9b49c" stroke-width="2.5" opacity=".7"',
          ) + path(oval(68, 37, 34, 7), '#7fb0b8'),
        ),
        cord('M68,38V-20Q68,-36 82,-36Q96,-36 94,-20', '#a06c3c', 5),
        part(
          'M5,28Q20,42 36,36Q52,48 68,39Q84,48 100,36Q116,42 131,28Q124,80 68,98Q12,80 5,28Z',
          '#bb5a35',
          path('M36,36Q52,48 68,39V98Q44,80 36,36ZM100,36Q116,42 131,28Q124,80 68,98Q96,80 100,36Z', '#d9a24e') +
            dark('M0,66Q68,88 136,66V104H0Z', 0.18) +
            ink('M36,36Q44,80 68,98M100,36Q92,80 68,98M68,39V98'),
        ),
        bit('M56,92H80L75,106H61Z', '#8d9796'),
        lv < 2
          ? part(
              'M40,164H96L90,236H46Z',
              '#8d9796',
              ink('M42,180H94M44,220H92', 0.4) + dark('M76,160H100V240H76Z', 0.2),
            ) +
            cord('M42,166Q68,128 94,166', '#b9b49c', 2.5) +
            path(oval(68, 166, 24, 5), '#7fb0b8', `stroke="${CONTOUR}" stroke-width="3"`)
          : bottle(68, 148, lv),
        since(
          4,
          lv,
          () => glow(68, 126, 26, 0.5) + bit('M58,116H78V138H58Z', '#c9a04f', ink('M62,122H74M62,128H74', 0.5)),
        ),
      ].join(''),
    ),
};

export const growing = { planter, umbrella };

const leaf = (x: number, y: number, angle: number, length: number, colour: string) =>
  group(
    `translate(${x},${y}) rotate(${angle})`,
    bit(
      `M0,0Q${length * 0.3},${-length * 0.42} ${length},0Q${length * 0.3},${length * 0.36} 0,0Z`,
      colour,
      ink(`M2,0H${length * 0.8}`, 0.35, 1.2),
    ),
  );
type Leaf = [x: number, y: number, angle: number, length: number];
const leaves = (list: Leaf[], colours: [string, string]) =>
  list.map(([x, y, angle, length], i) => leaf(x, y, angle, length, colours[i % 2])).join('');
const stem = (d: string, colour: string) => cord(d, colour, 3);
const balls = (list: [x: number, y: number, r: number][], colour: string) =>
  list.map(([x, y, r]) => bit(oval(x, y, r), colour, path(oval(x - 2, y - 2.5, 1.8), '#ffe9c0'))).join('');

const YOUNG: Leaf[] = [
  [-1, -14, 200, 24],
  [0, -18, -18, 24],
  [-1, -32, 212, 25],
  [1, -36, -30, 24],
  [2, -48, 232, 20],
  [2, -50, -62, 22],
];
const GROWN: Leaf[] = [
  [-2, -22, 196, 30],
  [-1, -26, -14, 30],
  [-2, -44, 206, 30],
  [0, -48, -26, 30],
  [1, -62, 222, 26],
  [3, -66, -44, 27],
  [3, -72, 262, 22],
];
const BLADES: Leaf[] = [
  [0, -6, 220, 34],
  [0, -8, -42, 34],
  [0, -24, 232, 34],
  [0, -28, -54, 34],
];

/** Drawn around the foot of the stem, by the Plant table: growing and ripe. */
export const PLANT_FOOT: Point = [50, 104];
export const plants: Record<number, [growing: string, ripe: string]> = {
  // Potatoes
  1: [
    stem('M0,2Q-3,-16 2,-30', '#6f8f45') + leaves(YOUNG.slice(0, 4), ['#6f9145', '#8aad52']),
    stem('M0,2Q-5,-30 3,-54', '#5f7f3d') +
      leaves(
        GROWN.slice(0, 6).map(([x, y, a, l]): Leaf => [x, y + 8, a, l]),
        ['#5f823f', '#7da24b'],
      ) +
      balls(
        [
          [-14, -62, 5],
          [6, -66, 6],
          [20, -56, 5],
        ],
        '#ece4f0',
      ) +
      balls(
        [
          [-22, -2, 10],
          [20, -3, 11],
          [2, 0, 8],
        ],
        '#c79a5a',
      ),
  ],
  // Maize
  2: [
    stem('M0,2V-48', '#7da24b') + leaves(BLADES, ['#7da24b', '#8fb257']),
    stem('M0,2V-84', '#6f9145') +
      leaves([...BLADES, [0, -48, 236, 32], [0, -52, -58, 32]], ['#5f823f', '#7da24b']) +
      stem('M0,-84L-8,-98M0,-84V-100M0,-84L8,-98', '#d9c38f') +
      [
        [-13, -40, -16],
        [14, -58, 16],
      ]
        .map(([x, y, a]) =>
          group(
            `translate(${x},${y}) rotate(${a})`,
            bit('M-7,12Q-10,-10 0,-18Q10,-10 7,12Z', '#f0b93c', ink('M-3,-12V10M3,-12V10M-8,-4H8M-8,3H8', 0.3, 1.4)) +
              bit('M-8,14Q-12,0 -5,-2Q0,8 0,14ZM8,14Q12,0 5,-2Q0,8 0,14Z', '#7da24b'),
          ),
        )
        .join(''),
  ],
  // Herbs
  3: [
    stem('M0,2Q-3,-26 2,-50', '#6f8f45') + leaves(YOUNG, ['#6f9145', '#8aad52']),
    stem('M0,2Q-5,-40 3,-72', '#5f7f3d') +
      leaves(GROWN, ['#5f823f', '#7da24b']) +
      balls(
        [
          [-15, -20, 6],
          [15, -30, 6.5],
          [-13, -46, 6],
          [12, -54, 5.5],
          [3, -82, 7],
        ],
        '#c9432b',
      ),
  ],
};
