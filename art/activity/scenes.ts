import { circle, cut, down, ellipse, group, line, path, random, rect, use } from '../draw/svg';
import { colour } from '../draw/tokens';
import { CONTOUR, limb, seam, within } from '../figures/limb';
import { dog } from '../monsters/beasts';
import { bust, type Looks, wholeFigure } from '../pictures/people';
import type { Scene } from '../places/mood';
import { birds, clouds, ground, haze, sky } from '../places/nature';
import { skyline } from '../places/ruins';
import { glint, looseCaps, supplyBox } from './goods';

/** A figure of 520 x 780, standing with its feet at a point. */
const standing = (x: number, y: number, scale: number, figure: string, flip = 1) =>
  group(`translate(${x},${y}) scale(${scale * flip},${scale}) translate(-238,-656)`, figure);

const lanternPost = (x: number, y: number, s: number, glow: number) =>
  circle(x, y - 62 * s + 14, 70 * s, use('lamp'), `opacity="${glow}"`) +
  path(`M${x - 3 * s},${y + 12}V${y - 66 * s}h${6 * s}V${y + 12}Z`, '#17130e') +
  path(`M${x - 3 * s},${y - 64 * s}h${20 * s}v${4 * s}h${-20 * s}z`, '#17130e') +
  group(
    `translate(${x + 13 * s},${y - 18 * s}) scale(${s * 0.62})`,
    limb('M-16,-60H16L21,-48H-21Z', '#3f6a5c', { contour: 3.4 }) +
      limb('M-17,-48H17V-10H-17Z', '#ffd985', {
        contour: 3.4,
        inside: path('M-9,-10q-3,-20 9,-32q12,12 9,32z', '#fff6d8'),
      }) +
      line('M-7,-48V-10M7,-48V-10', CONTOUR, 2.4) +
      limb('M-22,-10H22L26,0H-26Z', '#3f6a5c', { contour: 3.4 }),
  );

/** Seven lanterns on the way home, each larger than the last; the seventh stands at a lit door. */
export const homeRoad: Scene = (w, h) => {
  const y = h - 34;
  const lanterns = Array.from({ length: 7 }, (_, i) =>
    lanternPost(34 + i * 91 - i * i * 0.6, y, 0.62 + i * 0.075, 0.55 + i * 0.06),
  );
  return [
    sky(w, h, y, { x: 560, y: 70, r: 30 }),
    clouds(5, w, 10, 60, 7),
    skyline(23, w, y, 24, 74, 0.3, { wide: 44, unit: 9, sunX: 560 }),
    haze(w, y - 60, 70, 0.5),
    skyline(8, w * 0.7, y + 6, 10, 34, 0.6, { wide: 50, unit: 9, sunX: 560 }),
    path(`M0,${y + 2}Q${w / 2},${y - 12} ${w},${y - 2}V${h}H0Z`, '#2a2a20'),
    path(`M-20,${h}Q260,${y + 8} ${w - 60},${y + 2}L${w},${y + 4}Q420,${y + 18} 210,${h}Z`, '#6e5b3c'),
    path(`M612,${y + 4}V${y - 40}L664,${y - 68}L722,${y - 40}V${y + 4}Z`, '#191711'),
    path(`M604,${y - 36}L664,${y - 72}L728,${y - 36}L724,${y - 30}L664,${y - 62}L608,${y - 30}Z`, '#3a2c1c'),
    path(`M650,${y + 4}v-34h24v34zM686,${y - 24}h18v14h-18z`, '#ffd27a'),
    ellipse(662, y, 90, 46, use('lamp'), 'opacity=".9"'),
    ...lanterns,
    rect(0, 0, w, 16, use('shadeDown')),
    line(`M0,${h - 1}H${w}`, '#000000', 3),
  ].join('');
};

/** The prize of the seventh day: a lit stand for its card, with the open box beside it. */
export const prize: Scene = (w, h) => {
  const rays = Array.from({ length: 16 }, (_, i) => {
    const end = (turn: number) => `${250 + 300 * Math.cos(turn)},${140 + 300 * Math.sin(turn)}`;
    const turn = (i / 16) * Math.PI * 2;
    return path(`M250,140L${end(turn)}L${end(turn + 0.2)}Z`, '#f2b02c', 'opacity=".17"');
  });
  return (
    path(cut(0, 0, w, h, 16), colour.void) +
    path(cut(2, 2, w - 4, h - 4, 15), use('rustEdge')) +
    within(
      cut(5, 5, w - 10, h - 10, 13, 3),
      rect(0, 0, w, h, '#4a2c12') +
        rays.join('') +
        circle(250, 128, 150, use('lamp'), 'opacity=".95"') +
        rect(160, 206, w, h, '#2a1809') +
        rect(160, 206, w, 5, '#c98a3c', 'opacity=".7"'),
    ) +
    group('translate(174,84) scale(.63)', supplyBox()) +
    looseCaps([190, 222, 12], [312, 226, 12], [296, 216, 10], [212, 230, 11]) +
    glint(196, 60, 11) +
    glint(306, 46, 8) +
    glint(318, 104, 6)
  );
};

/** Six gores from a top at (cx, y), their lines running together at (lx, ly). */
function canopy(cx: number, y: number, w: number, h: number, lx: number, ly: number): string {
  const hem = (i: number) => {
    const u = -Math.cos((Math.PI * i) / 6);
    return [cx + (u * w) / 2, y + h - Math.abs(u) * h * 0.2 + u * 14];
  };
  /** Control points of a gore's edge, from the top down. */
  const edge = (i: number) => {
    const [x, bottom] = hem(i);
    return [`${cx + (x - cx) * 0.66},${y + 2}`, `${x},${y + (bottom - y) * 0.42}`, `${x},${bottom}`];
  };
  const lines = Array.from({ length: 7 }, (_, i) => {
    const d = `M${hem(i)}L${lx},${ly}`;
    return line(d, CONTOUR, 4.5) + line(d, '#d8c79c', 1.6);
  });
  const gores = [0, 5, 1, 4, 2, 3].map(i => {
    const [a, b, [x0, y0], [x1, y1]] = [edge(i), edge(i + 1), hem(i), hem(i + 1)];
    const d = `M${cx},${y}C${a.join(' ')}Q${(x0 + x1) / 2},${(y0 + y1) / 2 - 20} ${x1},${y1}C${b[1]} ${b[0]} ${cx},${y}Z`;
    const shade = i > 3 ? path(`M${cx},${y}H${x1 + 40}V${y + h + 20}H${cx}Z`, '#000000', 'opacity=".2"') : '';
    return limb(d, i % 2 ? '#e2cd98' : '#c9562f', { contour: 4, top: 3, inside: shade });
  });
  return lines.join('') + gores.join('');
}

const GIRL: Looks = {
  Gender: 2,
  Avatars: [],
  Nielian: [1, 1202, 2, 2213, 3, 3201, 4, 4203, 5, 5201],
  Equips: [504, 10701, 10901],
};

/** The place where goods of a page come down: the town behind, the ground dark under the page's panel. */
function landing(w: number, h: number, goods: string): string {
  const y = 340;
  return [
    sky(w, 420, y, { x: 560, y: 250, r: 46 }),
    clouds(12, w, 40, 220, 12),
    skyline(31, w, y, 60, 190, 0.2, { sunX: 560 }),
    haze(w, y - 150, 170, 0.55),
    skyline(17, w, y + 6, 30, 110, 0.48, { sunX: 560 }),
    haze(w, y - 60, 90, 0.4),
    ground(w, h, y - 2, '#8c7a4e', '#14130f'),
    birds(4, 60, 50, 160, 60, 5, '#26302c'),
    ellipse(352, 420, 420, 130, use('lamp'), 'opacity=".55"'),
    goods,
    rect(0, 0, w, 18, use('shadeDown')),
  ].join('');
}
const CAPS: [number, number, number][] = [
  [222, 456, 13],
  [508, 462, 13],
  [486, 448, 12],
];

/** A box of supplies has come down at the camp. */
export const airDrop: Scene = (w, h) =>
  landing(
    w,
    h,
    canopy(330, 18, 430, 150, 352, 262) +
      standing(612, 452, 0.55, wholeFigure(GIRL), -1) +
      group('translate(206,206) scale(1.22)', supplyBox()) +
      standing(120, 462, 0.47, dog()) +
      looseCaps(...CAPS) +
      glint(250, 246, 11) +
      glint(452, 232, 9),
  );

const PEDDLER: Looks = {
  Gender: 1,
  Avatars: [],
  Nielian: [1, 1103, 2, 2106, 3, 3101, 4, 4101, 5, 5102, 6, 6103],
  Equips: [502, 10701, 10901, 801, 105],
};
const NEWCOMER: Looks = {
  ...GIRL,
  Nielian: [1, 1203, 2, 2201, 3, 3203, 4, 4202, 5, 5202],
  Equips: [10501, 701, 10901, 10801],
};
/** First purchase: a trader gives more than was asked for. */
export const firstTrade: Scene = (w, h) =>
  landing(
    w,
    h,
    standing(120, 458, 0.56, wholeFigure(PEDDLER)) +
      standing(606, 456, 0.55, wholeFigure(NEWCOMER), -1) +
      group('translate(216,220) scale(1.14)', supplyBox()) +
      looseCaps(...CAPS) +
      glint(250, 254, 11) +
      glint(452, 240, 9),
  );

/** A paper bag over a flame, its foot at (x, y). Near ones have a contour. */
function skyLantern(x: number, y: number, s: number, turn: number, contour = 0): string {
  const bag = 'M-15,0L-25,-44Q-28,-74 0,-76Q28,-74 25,-44L15,0Z';
  const edge = contour
    ? path(bag, CONTOUR, `stroke="${CONTOUR}" stroke-width="${contour / s}" stroke-linejoin="round"`)
    : '';
  return (
    circle(x, y - 30 * s, 74 * s, use('lamp'), 'opacity=".75"') +
    group(
      `translate(${x},${y}) rotate(${turn}) scale(${s})`,
      edge +
        path(bag, use('skyLantern')) +
        path('M4,-76Q28,-74 25,-44L15,0H7L12,-46Q13,-70 4,-76Z', '#a8401c', 'opacity=".35"') +
        path('M-6,0L-10,-46Q-10,-68 -2,-76Q-22,-72 -20,-44L-12,0Z', '#fff0b4', 'opacity=".28"') +
        rect(-15, -3, 30, 5, '#6b3516') +
        path('M-4,2q-1,-9 4,-14q5,5 4,14z', '#fff8dc'),
      contour ? '' : `opacity="${Math.min(1, 0.55 + s)}"`,
    )
  );
}

/** Lanterns over the river, and three people who have sent theirs. */
export const lanternNight: Scene = (w, h) => {
  const y = 262;
  const r = random(14);
  const far = Array.from({ length: 34 }, () => {
    const near = r();
    return {
      x: 30 + r() * (w - 40),
      y: 20 + r() * 196 * (1 - near * 0.35),
      s: 0.12 + near * near * 0.36,
      turn: (r() - 0.5) * 16,
    };
  }).sort((a, b) => a.s - b.s);
  const paper = down('skyLantern', [
    [0, '#c4572a'],
    [0.45, '#f09a3e'],
    [0.85, '#ffdc86'],
    [1, '#fff4cc'],
  ]);
  const night = down('night', [
    [0, '#0e1b22'],
    [0.3, '#1b333b'],
    [0.52, '#6a6a55'],
    [0.62, '#c98d4e'],
    [1, '#c98d4e'],
  ]);
  const water = down('water', [
    [0, '#a8763f'],
    [0.2, '#3f4a43'],
    [1, '#0d1719'],
  ]);
  /** Broken light below each lantern. */
  const mirrored = far.flatMap(({ x, s }) =>
    Array.from({ length: 7 }, (_, i) =>
      rect(
        x - s * 24 + (r() - 0.5) * 8,
        y + 6 + i * 9 + s * 40,
        s * 48 + r() * 10,
        2.4,
        '#ffc36a',
        `rx="1.2" opacity="${0.6 - i * 0.085}"`,
      ),
    ),
  );
  const planks = Array.from({ length: 13 }, (_, i) => seam(`M${i * 58 + 8},${h - 104 + i}L${i * 64 - 36},${h}`, 0.5));
  return [
    `<defs>${paper}${night}${water}</defs>`,
    rect(0, 0, w, h, use('night')),
    skyline(11, w, y, 40, 130, 0.46, { wide: 50, unit: 9, sunX: 300 }),
    haze(w, y - 110, 112, 0.42, '#e39a4e'),
    skyline(27, w, y + 2, 10, 62, 0.74, { wide: 58, unit: 9, sunX: 300 }),
    rect(0, y, w, h - y, use('water')),
    ...mirrored,
    ...far.map(each => skyLantern(each.x, each.y + 46 * each.s, each.s, each.turn)),
    path(`M0,${h - 106}L${w},${h - 92}V${h}H0Z`, '#1a140d'),
    path(`M0,${h - 106}L${w},${h - 92}V${h - 86}L0,${h - 99}Z`, '#b97c42'),
    ...planks,
    ellipse(430, h - 96, 240, 60, use('lamp'), 'opacity=".55"'),
    standing(250, h - 84, 0.385, wholeFigure(GIRL)),
    standing(126, h - 88, 0.385, wholeFigure(PEDDLER)),
    standing(344, h - 80, 0.3, dog()),
    skyLantern(478, 220, 1.5, 6, 5),
    skyLantern(628, 140, 1.02, -7, 4.4),
    rect(0, 0, w, 18, use('shadeDown')),
    rect(0, h - 120, w, 120, use('shadeUp')),
  ].join('');
};

const POOR: Looks = { Gender: 1, Avatars: [], Nielian: [1, 1103, 2, 2101, 3, 3105, 4, 4102, 5, 5102], Equips: [] };
/** The same person at three levels. */
const GROWTH: Looks[] = [POOR, { ...POOR, Equips: [10501, 601] }, { ...POOR, Equips: [10301, 10601, 104, 602] }];

export const growth: Scene = (w, h) => {
  const people = GROWTH.map(
    (looks, i) =>
      circle(128 + i * 230, 60, 70 + i * 26, use('lamp'), `opacity="${0.2 + i * 0.28}"`) +
      group(`translate(${128 + i * 230},58) scale(.66) translate(-238,-98)`, bust(looks, 142)),
  );
  const arrows = [0, 1].flatMap(i =>
    [0, 1, 2].map(k =>
      path(
        `M${206 + i * 230 + k * 26},34h12l16,18l-16,18h-12l16,-18z`,
        colour.accent,
        `opacity="${0.4 + k * 0.3}" stroke="${CONTOUR}" stroke-width="3" paint-order="stroke"`,
      ),
    ),
  );
  return within(
    `M0,0H${w}V${h - 12}L${w - 12},${h}H0Z`,
    [
      sky(w, h, h, { x: 560, y: 78, r: 34 }),
      skyline(9, w, h + 4, 12, 46, 0.3, { wide: 44, unit: 9, sunX: 560 }),
      haze(w, h - 60, 70, 0.5),
      rect(0, 0, w, h, '#0d0b09', 'opacity=".28"'),
      ...people,
      ...arrows,
      rect(0, 0, w, 16, use('shadeDown')),
      rect(0, 0, w, 3, '#000000'),
    ].join(''),
  );
};
