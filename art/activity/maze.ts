import { icon } from '../draw/icons';
import { one, type Row } from '../draw/picture';
import { at, circle, ellipse, group, line, mix, path, random, rect, use } from '../draw/svg';
import { colour } from '../draw/tokens';
import { CONTOUR, limb, seam } from '../figures/limb';
import { type Looks, wholeFigure } from '../pictures/people';
import type { Scene } from '../places/mood';

/** The institute: a hall of doors, what stands for an ending, and the paper on which one reads. */

// The hall hangs on one vanishing point: across (-1 to 1), down (-1 ceiling, 1 floor), and away, with 1 near.
type Place = [across: number, down: number, away: number];
const VANISHING = [358, 172];
const project = ([u, v, z]: Place): string =>
  `${(VANISHING[0] + (u * 434) / z).toFixed(1)},${(VANISHING[1] + (v * (v < 0 ? 250 : 236)) / z).toFixed(1)}`;
const face = (corners: Place[], fill: string, more = '') => path(`M${corners.map(project).join('L')}Z`, fill, more);

interface Span {
  from: number;
  to: number;
}
/** A part of the left (-1) or right (1) wall. */
const wall = (side: number, { from, to }: Span, top: number, bottom: number, fill: string, more = '') =>
  face(
    [
      [side, top, from],
      [side, top, to],
      [side, bottom, to],
      [side, bottom, from],
    ],
    fill,
    more,
  );
/** A part of the floor (1) or the ceiling (-1). */
const flat = (down: number, left: number, right: number, { from, to }: Span, fill: string, more = '') =>
  face(
    [
      [left, down, from],
      [right, down, from],
      [right, down, to],
      [left, down, to],
    ],
    fill,
    more,
  );
const faded = (paint: string, away: number) => mix(paint, '#2b3f3a', Math.min(1, (away - 1) / 5) * 0.55);

type DoorState = 'chained' | 'lit' | 'dark';
const LINTEL = -0.36;

function sideDoor(side: number, from: number, state: DoorState): string {
  const to = from * 1.36;
  const share = (a: number, b: number): Span => ({ from: from + (to - from) * a, to: from + (to - from) * b });
  const height = (t: number) => LINTEL + (1 - LINTEL) * t;
  const part = (a: number, b: number, top: number, bottom: number, fill: string, more = '') =>
    wall(side, share(a, b), height(top), height(bottom), fill, more);
  const chain = (start: number, end: number) => {
    const d = `M${project([side, height(start), share(0, 0).from])}L${project([side, height(end), to])}`;
    return line(d, '#e0a020', 9 / from) + line(d, '#14110e', 9 / from, `stroke-dasharray="${10 / from} ${16 / from}"`);
  };
  const frame = wall(side, { from: from * 0.965, to: to * 1.03 }, LINTEL - 0.07, 1, faded('#1b2522', from));
  if (state === 'lit') {
    const leaf = share(0.8, 0.98);
    return (
      frame +
      part(0, 1, 0, 1, '#ffd27a') +
      part(0, 0.5, 0, 1, '#fff0b8', 'opacity=".6"') +
      flat(1, side * 0.3, side, { from: from * 1.02, to }, '#ffc45a', 'opacity=".42"') +
      face(
        [
          [side, LINTEL, leaf.to],
          [side * 0.74, LINTEL + 0.02, leaf.from],
          [side * 0.74, 1, leaf.from],
          [side, 1, leaf.to],
        ],
        faded('#5b7468', from),
      )
    );
  }
  if (state === 'dark') {
    const eyes = [0.42, 0.62].map(t => {
      const [x, y] = project([side, 0.1, share(t, t).from])
        .split(',')
        .map(Number);
      const r = 8 / from;
      return (
        circle(x, y, r * 2.6, use('lamp'), 'opacity=".6"') +
        ellipse(x, y, r * 0.62, r, '#ffe98a') +
        circle(x, y, r * 0.34, '#120c0a')
      );
    });
    return frame + part(0, 1, 0, 1, '#070b0b') + part(0, 0.1, 0, 1, faded('#3c5048', from)) + eyes.join('');
  }
  const [x, y] = project([side, height(0.53), share(0.5, 0.5).from])
    .split(',')
    .map(Number);
  return (
    frame +
    part(0, 1, 0, 1, faded('#5b7468', from)) +
    part(0, 1, 0, 0.02, faded('#8fae9c', from)) +
    part(0.26, 0.74, 0.1, 0.36, '#16211f') +
    part(0.3, 0.46, 0.12, 0.34, '#ffffff', 'opacity=".1"') +
    part(0.12, 0.88, 0.72, 0.93, '#000000', 'opacity=".18"') +
    chain(0.44, 0.62) +
    chain(0.62, 0.44) +
    icon(x - 20 / from, y - 20 / from, 44 / from, 'padlock', 'iron', { contour: 40 })
  );
}

const pumpkin = (x: number, y: number, scale: number) =>
  circle(x, y - 16 * scale, 84 * scale, use('lamp'), 'opacity=".85"') +
  group(
    `translate(${x},${y}) scale(${scale})`,
    limb('M-30,-18C-34,-40 -14,-44 0,-38C14,-44 34,-40 30,-18C28,-2 14,1 0,0C-14,1 -28,-2 -30,-18Z', '#d9742a', {
      contour: 4,
      top: 3,
      inside: seam('M-12,-40Q-20,-20 -12,0M12,-40Q20,-20 12,0M0,-38V0', 0.3, 2.4),
    }) +
      limb('M-4,-38Q-4,-50 6,-52L9,-46Q4,-44 5,-38Z', '#6f7f42', { contour: 3 }) +
      path(
        'M-19,-22L-12,-32L-5,-22ZM19,-22L12,-32L5,-22ZM-21,-15Q0,-9 21,-15Q16,-4 9,-5L6,-9L1,-4L-4,-9L-9,-5Q-16,-4 -21,-15Z',
        '#ffe48c',
        `stroke="${CONTOUR}" stroke-width="2.4" stroke-linejoin="round"`,
      ),
  );
const handLamp = (x: number, y: number) =>
  at(
    x,
    y,
    line('M-8,4Q0,-14 8,4', CONTOUR, 6) +
      line('M-8,4Q0,-14 8,4', '#c9a04f', 2.4) +
      limb('M-9,4H9L12,11H-12Z', '#3f6a5c', { contour: 3 }) +
      limb('M-10,11H10V33H-10Z', '#ffd985', { contour: 3, inside: path('M-5,33q-2,-12 5,-18q7,6 5,18z', '#fff6d8') }) +
      limb('M-12,33H12L15,39H-15Z', '#3f6a5c', { contour: 3 }),
  );

const SEEKER: Looks = {
  Gender: 2,
  Avatars: [],
  Nielian: [1, 1202, 2, 2213, 3, 3201, 4, 4203, 5, 5201],
  Equips: [504, 10701, 10901],
};
/** Where the hall changes its tiles. */
const JOINTS = [0.8, 1.05, 1.4, 1.85, 2.45, 3.25, 4.3, 5.7, 7.6];
const SECTIONS: Span[] = JOINTS.slice(1).map((to, i) => ({ from: JOINTS[i], to }));

const walls = () =>
  [-1, 1].flatMap(side =>
    SECTIONS.map(
      (span, i) =>
        wall(side, span, -1, 1, faded(i % 2 ? '#6f8578' : '#687e72', span.from)) +
        wall(side, span, 0.24, 1, faded(i % 2 ? '#3d5a50' : '#395449', span.from)) +
        wall(side, span, 0.21, 0.25, faded('#c9b98a', span.from)) +
        wall(side, { from: span.from, to: span.from * 1.012 }, -1, 1, '#000000', 'opacity=".25"'),
    ),
  );
const floorAndCeiling = () =>
  SECTIONS.flatMap((span, i) => [
    ...[-1, -0.6, -0.2, 0.2, 0.6].map((u, k) =>
      flat(1, u, u + 0.4, span, faded((i + k) % 2 ? '#8a8f78' : '#5f6a5c', span.from)),
    ),
    flat(-1, -1, 1, span, faded(i % 2 ? '#37443f' : '#323e39', span.from)),
    i % 2 ? flat(-1, -0.24, 0.24, { from: span.from * 1.05, to: span.to * 0.96 }, i === 3 ? '#5a655c' : '#f3eec8') : '',
  ]);
/** Painted arrows, chalk crosses before doors that are none, and the thread that leads out. */
function marks(): string {
  const arrow = (u: number, z: number) =>
    flat(1, u - 0.05, u + 0.05, { from: z * 0.98, to: z * 1.22 }, '#e8c25a', 'opacity=".9"') +
    face(
      [
        [u - 0.15, 1, z * 1.22],
        [u, 1, z * 1.46],
        [u + 0.15, 1, z * 1.22],
      ],
      '#e8c25a',
      'opacity=".9"',
    );
  const cross = (u: number, z: number) => {
    const [near, far] = [z * 0.93, z * 1.1];
    const strokes = [
      [u - 0.13, u + 0.13],
      [u + 0.13, u - 0.13],
    ].map(([a, b]) => `M${project([a, 1, near])}L${project([b, 1, far])}`);
    return seam(strokes.join(''), 0.9, 11 / z, '#f1ead6');
  };
  const way: [number, number][] = [
    [0.04, 7.2],
    [0.3, 5],
    [-0.4, 3.6],
    [0.02, 2.8],
    [0.42, 1.9],
    [0.24, 1.52],
  ];
  const [start, c1, c2, middle, c3, end] = way.map(([u, z]) => project([u, 1, z]));
  const thread = `M${start}C${c1} ${c2} ${middle}S${c3} ${end}`;
  return (
    arrow(-0.06, 2.5) +
    arrow(-0.02, 1.62) +
    cross(0.62, 1.34) +
    cross(0.66, 3.6) +
    seam(thread, 0.35, 6) +
    seam(thread, 1, 3.4, '#d0452c')
  );
}
function papersOnTheFloor(): string[] {
  const r = random(8);
  return Array.from({ length: 9 }, () => {
    const z = 1.3 + r() * 2.6;
    const [x, y] = project([(r() - 0.5) * 1.5, 1, z]).split(',');
    const q = 15 / z;
    const sheet = `M${-q},${-q * 0.4}L${q * 0.8},${-q * 0.5}L${q},${q * 0.4}L${-q * 0.8},${q * 0.5}Z`;
    return group(`translate(${x},${y}) rotate(${(r() * 60 - 30).toFixed(0)})`, path(sheet, '#e8dfc0', 'opacity=".8"'));
  });
}

/** Lit, chained and dark doors; the last one is open. */
export const hall: Scene = (w, h) => {
  const [vx, vy] = VANISHING;
  const end = JOINTS[JOINTS.length - 1];
  return [
    rect(0, 0, w, h, '#141d1b'),
    ...walls(),
    ...floorAndCeiling(),
    face(
      [
        [-1, -1, end],
        [1, -1, end],
        [1, 1, end],
        [-1, 1, end],
      ],
      '#3f5750',
    ),
    path(`M${vx - 17},${vy + 31}V${vy - 18}H${vx + 17}V${vy + 31}Z`, '#ffd987'),
    path(`M${vx - 1.5},${vy - 18}h3v49h-3z`, '#6b4a22'),
    circle(vx, vy + 4, 130, use('lamp'), 'opacity=".95"'),
    flat(1, -0.3, 0.3, { from: 1.5, to: end }, '#ffd27a', 'opacity=".16"'),
    sideDoor(-1, 3.1, 'lit'),
    sideDoor(1, 3.3, 'chained'),
    sideDoor(-1, 1.86, 'chained'),
    sideDoor(1, 1.98, 'dark'),
    sideDoor(-1, 1.12, 'lit'),
    sideDoor(1, 1.16, 'chained'),
    marks(),
    ...papersOnTheFloor(),
    pumpkin(158, 318, 0.86),
    pumpkin(596, 326, 1),
    pumpkin(276, 226, 0.34),
    ellipse(436, 336, 120, 18, use('soft')),
    circle(500, 258, 150, use('lamp'), 'opacity=".85"'),
    group('translate(430,338) scale(.4) translate(-238,-656)', wholeFigure(SEEKER)),
    handLamp(462, 199),
    rect(0, 0, w, 20, use('shadeDown')),
    rect(0, h - 110, w, 110, use('shadeUp')),
    rect(0, h - 60, w, 60, use('shadeUp')),
  ].join('');
};

/** The door to an ending, 92 x 120. */
function door(state: 'locked' | 'reached' | 'claimed'): string {
  const frame = limb('M4,118V8Q4,2 10,2H82Q88,2 88,8V118Z', '#2f3a36', { contour: 5 });
  if (state === 'locked') {
    const leaf = limb('M14,118V12H78V118Z', '#54695f', {
      contour: 4,
      top: 3,
      inside: path('M28,24H64V50H28Z', '#16211f'),
    });
    return frame + leaf + icon(18, 48, 56, 'padlock', 'amber', { contour: 40 });
  }
  const isOpen = state === 'reached';
  return (
    frame +
    path('M14,118V12H78V118Z', isOpen ? '#ffd27a' : '#0c1110') +
    (isOpen ? path('M14,118V12H46V118Z', '#fff2c4', 'opacity=".7"') : '') +
    limb('M54,14L84,4V124L54,116Z', isOpen ? '#5b7468' : '#3c4a45', {
      contour: 5,
      top: 2,
      inside: path('M62,30L76,26V56L62,57Z', '#16211f'),
    }) +
    circle(60, 72, 4, '#d0ab5c', `stroke="${CONTOUR}" stroke-width="2.4"`) +
    (isOpen ? '' : seam('M18,66L34,84L66,40', 1, 16, CONTOUR) + seam('M18,66L34,84L66,40', 1, 8, '#7cc46a'))
  );
}
const doorSign = (state: Parameters<typeof door>[0]) => one(({ w }) => group(`scale(${w / 92})`, door(state)));

/** A dark sheet under a clip. It is plain, because the text scrolls over it. */
const paper = one(({ w, h }) => {
  const [right, top] = [w - 4, 26];
  const holes = [0.12, 0.5, 0.88].map(t => circle(15, top + (h - top) * t, 6, '#0d0b09'));
  return (
    path(`M6,${top + 6}H${right - 26}L${w},${top + 36}V${h}H6Z`, '#000000', 'opacity=".5"') +
    path(`M0,${top}H${right - 30}L${right},${top + 30}V${h - 4}H0Z`, '#312b22') +
    path(`M0,${top}H${right - 30}V${top + 2}H0Z`, '#fff0cf', 'opacity=".25"') +
    path(`M${right - 30},${top}L${right},${top + 30}H${right - 30}Z`, '#5a4f3c') +
    holes.join('') +
    rect(28, top, 1.6, h - top - 4, '#b8402a', 'opacity=".4"') +
    at(
      w / 2,
      28,
      limb('M-54,6Q-54,-8 -40,-8H-18Q-16,-24 0,-24T18,-8H40Q54,-8 54,6V18H-54Z', '#8d979a', { contour: 4, top: 3 }) +
        circle(0, -10, 5, CONTOUR),
    )
  );
});

export const maze: Row[] = [
  // The sign of an ending, by its status.
  ['maze_door_1', 28, 36, doorSign('locked')],
  ['maze_door_2', 28, 36, doorSign('reached')],
  ['maze_door_3', 28, 36, doorSign('claimed')],
  ['maze_lock', 34, 34, one(({ w }) => icon(0, 0, w, 'padlock', 'dim', { contour: 0 }))],
  [
    'maze_pointer',
    26,
    40,
    one(() => path('M2,2L24,20L2,38Z', colour.accent, `stroke="${CONTOUR}" stroke-width="3" stroke-linejoin="round"`)),
  ],
  ['maze_paper', 500, 800, paper],
];
