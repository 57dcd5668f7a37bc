import { circle, ellipse, group, line, mix, path, rect, use } from '../draw/svg';
import { CONTOUR, limb, seam } from '../figures/limb';

/** Things that are given away, each drawn about its foot, and the box in which they come. */

export const EDGE = { contour: 3.4, top: 2 };
export const LID = { contour: 3, top: 1 };
export const shade = (x: number, height: number) => rect(x, -height, 30, height + 4, '#000000', 'opacity=".2"');

export const bottle = (): string =>
  limb('M-9,0V-44Q-9,-52 -5,-56V-66H5V-56Q9,-52 9,-44V0Z', '#6fa9b8', {
    ...EDGE,
    inside: rect(-9, -34, 18, 18, '#e6dcc0') + shade(3, 70),
  }) + limb('M-6,-74H6V-65H-6Z', '#c24a2e', LID);
export const bread = (): string =>
  limb('M-15,0Q-22,-40 -8,-66Q0,-76 9,-66Q22,-40 15,0Z', '#cf8a42', {
    ...EDGE,
    inside: seam('M-11,-22L8,-30M-10,-38L8,-46M-6,-54L7,-59', 0.8, 3.4, '#8a4f20'),
  });
export const firstAid = (): string =>
  line('M-12,-38Q0,-56 12,-38', CONTOUR, 10) +
  line('M-12,-38Q0,-56 12,-38', '#8a3120', 4) +
  limb('M-30,0V-34Q-30,-40 -24,-40H24Q30,-40 30,-34V0Z', '#c24a2e', { ...EDGE, inside: shade(16, 44) }) +
  path('M-5,-32H5V-24H13V-14H5V-6H-5V-14H-13V-24H-5Z', '#f3ead2', `stroke="${CONTOUR}" stroke-width="2.6"`);
export const torch = (): string =>
  limb('M-7,0V-40H7V0Z', '#59646a', EDGE) +
  limb('M-7,-40L-13,-58H13L7,-40Z', '#dba039', EDGE) +
  ellipse(0, -58, 13, 4, '#fff0bf', `stroke="${CONTOUR}" stroke-width="3"`);
export const barrel = (): string => limb('M-5,0V-84H5V0Z', '#59646a', EDGE) + limb('M-9,0V-40H9V0Z', '#95592e', EDGE);

const AMBER = '#e0a53a';
const CREAM = '#d8c596';
const RED = '#c24a2e';
/** A bottle cap on the ground: the money of this world. */
const cap = (x: number, y: number, r: number, colour: string, turn: number): string =>
  group(
    `translate(${x},${y}) rotate(${turn}) scale(1,.55)`,
    circle(0, r * 0.35, r * 1.08, mix(colour, '#1a0f08', 0.35), `stroke="${CONTOUR}" stroke-width="3"`) +
      circle(0, 0, r * 0.84, mix(colour, '#fff0c8', 0.5)) +
      circle(0, r * 0.12, r * 0.8, colour) +
      path(
        `M0,${-r * 0.46}L${r * 0.36},${r * 0.1}L0,${r * 0.66}L${-r * 0.36},${r * 0.1}Z`,
        mix(colour, '#fff3d6', 0.62),
      ),
  );
export const looseCaps = (...places: [x: number, y: number, r: number][]): string =>
  places.map(([x, y, r], i) => cap(x, y, r, [AMBER, RED, AMBER, CREAM][i % 4], (i % 3) * 9 - 9)).join('');

const put = (x: number, y: number, turn: number, thing: string, scale: number) =>
  group(`translate(${x},${y}) rotate(${turn}) scale(${scale})`, thing);
const belt = (x: number) =>
  limb(`M${x - 9},96H${x + 9}V200H${x - 9}Z`, '#9a6a3c', {
    contour: 4,
    top: 1,
    inside: seam(`M${x - 4},100V198M${x + 4},100V198`, 0.3, 1.6),
  }) +
  limb(`M${x - 13},126H${x + 13}V148H${x - 13}Z`, '#d8b46a', {
    ...EDGE,
    inside: rect(x - 6, 132, 12, 10, '#5a3d24'),
  });

/** 240 x 210, its ground at 200. The lid stands up, light and goods come out. */
export const supplyBox = (): string =>
  ellipse(120, 198, 130, 21, use('soft')) +
  limb('M30,104L16,34Q16,26 24,26H204Q212,26 212,34L212,104Z', '#4c5a3c', {
    contour: 5,
    top: 2,
    inside: path('M34,100L26,40H200L204,100Z', '#2a3320'),
  }) +
  ellipse(118, 86, 120, 62, use('lamp')) +
  put(186, 118, 14, barrel(), 1.02) +
  put(160, 116, 8, bread(), 1.05) +
  put(52, 114, -8, bottle(), 1.05) +
  put(82, 116, -4, torch(), 1.1) +
  put(120, 116, 3, firstAid(), 1.12) +
  limb('M14,108Q14,102 20,102H214Q220,102 220,108V192Q220,200 212,200H22Q14,200 14,192Z', '#6f7f52', {
    contour: 5,
    top: 3,
    inside:
      rect(178, 96, 48, 110, '#000000', 'opacity=".2"') +
      seam('M14,118H220M14,186H220', 0.35, 3) +
      [0, 1, 2].map(i => path(`M${94 + i * 24},130h13l-19,42h-13z`, '#f2b02c', `opacity="${1 - i * 0.22}"`)).join(''),
  }) +
  belt(44) +
  belt(190);

export const glint = (x: number, y: number, size: number): string => {
  const t = size * 0.22;
  const right = `L${x + t},${y - t}L${x + size},${y}L${x + t},${y + t}`;
  return path(
    `M${x},${y - size}${right}L${x},${y + size}L${x - t},${y + t}L${x - size},${y}L${x - t},${y - t}Z`,
    '#fff3cf',
  );
};
