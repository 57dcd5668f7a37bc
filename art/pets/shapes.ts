import { ellipse, type Point, path, use } from '../draw/svg';
import { CONTOUR, darker, lighter, seam, within } from '../figures/limb';
import { soft, tube } from '../monsters/shapes';

/** One of the parts that share an outer contour: inside a body lie only thin lines, so coats stay calm. */
export interface Part {
  outline: string;
  colour: string;
  /** Width of the light on upper edges. */
  top?: number;
  /** Painted inside the part's outline. */
  inside?: string;
  /** Drawn on top of the part. */
  over?: string;
}
export const part = (outline: string, colour: string, more: Partial<Part> = {}): Part => ({ outline, colour, ...more });

export const stroke = (d: string, width = 3, opacity = 0.5, colour = '#1a0e0a'): string =>
  seam(d, opacity, width, colour);

export function solid(parts: Part[], contour = 6): string {
  const edge = `stroke="${CONTOUR}" stroke-width="${contour * 2 - 2}" stroke-linejoin="round"`;
  const face = ({ outline, colour, top = 0, inside = '', over = '' }: Part) =>
    within(
      outline,
      path(outline, top ? lighter(colour, 0.4) : colour) +
        (top ? path(outline, colour, `transform="translate(0,${top})"`) : '') +
        inside,
    ) + over;
  return parts.map(({ outline }) => path(outline, CONTOUR, edge)).join('') + parts.map(face).join('');
}

export const ground = (rx: number, x = 250): string => ellipse(x, 654, rx, rx * 0.14, use('soft'));

type Joint = [x: number, y: number, thickness: number];
export const joints = (text: string): Joint[] =>
  text.split(' ').map(joint => joint.split(',').map(Number.parseFloat) as Joint);
const round = (value: number) => Math.round(value * 10) / 10;

/** A line through points, from `from` steps along them on. */
function curve(points: Point[], from: number): string {
  const [i, t] = [Math.floor(from), from % 1];
  const [a, b] = [points[i], points[i + 1]];
  const start: Point[] = t ? [[a[0] + (b[0] - a[0]) * t, a[1] + (b[1] - a[1]) * t]] : [a];
  const list = [...start, ...points.slice(i + 1)];
  const at = (k: number) => list[Math.max(0, Math.min(list.length - 1, k))];
  const bends = list.slice(1).map((to, k) => {
    const [own, before, after] = [list[k], at(k - 1), at(k + 2)];
    const [x1, y1] = [own[0] + (to[0] - before[0]) / 6, own[1] + (to[1] - before[1]) / 6];
    const [x2, y2] = [to[0] - (after[0] - own[0]) / 6, to[1] - (after[1] - own[1]) / 6];
    return `C${[x1, y1, x2, y2, ...to].map(round).join(' ')}`;
  });
  return `M${round(list[0][0])},${round(list[0][1])}${bends.join('')}`;
}

/**
 * A leg, thick at the hip, with lines only below it, so that thigh and body are one. The lines begin so many steps
 * along it.
 */
function leg(text: string, colour: string, begins: [back: number, front: number], side: number, inside = ''): Part {
  const points = joints(text);
  const rim = (sign: number): Point[] =>
    points.map(([x, y, thickness], i) => {
      const [a, b] = [points[Math.max(0, i - 1)], points[Math.min(points.length - 1, i + 1)]];
      const r = (sign * thickness) / 2 / Math.hypot(b[0] - a[0], b[1] - a[1]);
      return [x - (b[1] - a[1]) * r, y + (b[0] - a[0]) * r];
    });
  const lit = points.map(([x, y, thickness]) => [x - side * 0.55, y, thickness].join()).join(' ');
  const shade = side ? path(tube(text) + tube(lit), '#0a0510', 'fill-rule="evenodd" opacity=".2"') : '';
  const edges = begins.map((from, i) => stroke(curve(rim(i ? -1 : 1), from), 3.4, 0.9, CONTOUR));
  return part(tube(text), colour, { inside: inside + shade, over: edges.join('') });
}

export type Foot = (x: number, colour: string, scale: number) => Part;
const paw: Foot = (x, colour, s) =>
  part(
    soft(
      [
        [-19, 640],
        [-16, 628],
        [12, 626],
        [27, 638],
        [31, 650],
        [24, 657],
        [-14, 657],
        [-21, 651],
      ]
        .map(([dx, y]) => `${x + dx * s},${y}`)
        .join(' '),
    ),
    colour,
    { over: stroke(`M${x + 10 * s},656v-9M${x + 20 * s},655v-8`, 2.8, 0.75) },
  );
export const hoof = (x: number, w = 18, colour = '#3a312a'): Part =>
  part(`M${x - w},628H${x + w * 0.8}L${x + w * 1.35},657H${x - w * 1.1}Z`, colour, {
    over: stroke(`M${x + w * 0.3},638V656`, 3, 0.9, CONTOUR) + stroke(`M${x - w},629H${x + w * 0.8}`, 3.4, 1, CONTOUR),
  });

interface Body {
  coat: string;
  belly?: string;
  /** Where the belly begins; without it the coat goes all round. */
  bellyAt?: number;
  trunk: string;
  /** The far hind leg, the far fore leg, then the near ones. */
  legs: string[];
  tail?: Part[];
  neck?: Part;
  foot?: Foot;
  feet?: number;
  /** The colour of the feet. */
  sock?: string;
  marks?: string;
}
/** A body on four legs. */
export function four(body: Body): string {
  const { coat, belly = lighter(coat, 0.5), bellyAt = 0, trunk, tail = [], neck, marks = '' } = body;
  const { foot = paw, feet = 1, sock } = body;
  const [farHind, farFore, nearHind, nearFore] = body.legs;
  const footOf = (text: string, colour: string) => foot(joints(text).at(-1)![0] + 2, colour, feet);
  const far = (text: string) => [leg(text, darker(coat, 0.3), [1, 1], 0), footOf(text, darker(sock ?? coat, 0.3))];
  const socks = (y: number) => (sock ? path(`M0,${y}H520V700H0Z`, sock) : '');
  const under = bellyAt
    ? path(`M0,${bellyAt}Q150,${bellyAt - 22} 240,${bellyAt + 6}T520,${bellyAt - 40}V700H0Z`, belly)
    : '';
  return solid([
    ...tail,
    ...far(farHind),
    ...far(farFore),
    part(soft(trunk), coat, { top: 5, inside: under + marks }),
    ...(neck ? [neck] : []),
    leg(nearHind, coat, [1.3, 0.55], -22, socks(600)),
    footOf(nearHind, sock ?? coat),
    leg(nearFore, coat, [0.8, 0.7], -16, socks(596)),
    footOf(nearFore, sock ?? coat),
  ]);
}
