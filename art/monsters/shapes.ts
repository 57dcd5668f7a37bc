import { circle, ellipse, group, use } from '../draw/svg';
import { limb, type Shading } from '../figures/limb';

/** Outlines of monsters are few points, joined softly. */

type Point = [x: number, y: number, corner: boolean];
const round = (value: number) => Math.round(value * 10) / 10;

function join(points: Point[]): string {
  const at = (i: number) => points[(i + points.length) % points.length];
  const curves = points.map((from, i) => {
    const [before, to, after] = [at(i - 1), at(i + 1), at(i + 2)];
    /** Curves leave a point in the direction from its one neighbour to the other; corners have none. */
    const bend = ([x, y, corner]: Point, a: Point, b: Point) =>
      corner ? [x, y] : [x + (b[0] - a[0]) / 6, y + (b[1] - a[1]) / 6];
    const numbers = [...bend(from, before, to), ...bend(to, after, from), to[0], to[1]].map(round);
    return `C${numbers.join(' ')}`;
  });
  return `M${round(points[0][0])},${round(points[0][1])}${curves.join('')}Z`;
}

const numbers = (text: string) => text.split(' ').map(entry => entry.split(',').map(Number.parseFloat));

/** An outline through points "x,y"; those with a "!" are corners. */
export function soft(text: string): string {
  const corners = text.split(' ').map(entry => entry.endsWith('!'));
  return join(numbers(text).map(([x, y], i) => [x, y, corners[i]]));
}

/** The outline of a limb along points "x,y,thickness", round at its start. */
export function tube(text: string, roundEnd = false): string {
  const points = numbers(text);
  const last = points.length - 1;
  const direction = (i: number) => {
    const [from, to] = [points[Math.max(0, i - 1)], points[Math.min(last, i + 1)]];
    const length = Math.hypot(to[0] - from[0], to[1] - from[1]);
    return [(to[0] - from[0]) / length, (to[1] - from[1]) / length];
  };
  const side = (sign: number) =>
    points.map(([x, y, thickness], i): Point => {
      const [dx, dy] = direction(i);
      const r = (sign * thickness) / 2;
      return [x - dy * r, y + dx * r, i === last && !roundEnd];
    });
  const tip = (i: number, sign: number): Point => {
    const [[x, y, thickness], [dx, dy]] = [points[i], direction(i)];
    return [x + sign * dx * thickness * 0.42, y + sign * dy * thickness * 0.42, false];
  };
  return join([...side(-1), ...(roundEnd ? [tip(last, 1)] : []), ...side(1).reverse(), tip(0, -1)]);
}

/** An arm, a leg, a neck. */
export const along = (points: string, colour: string, shading: Shading = {}): string =>
  limb(tube(points), colour, shading);
export const put = (x: number, y: number, angle: number, drawing: string, scale = 1): string =>
  group(`translate(${x},${y}) rotate(${angle}) scale(${scale})`, drawing);
/** Joins drawings, the one at the back first. */
export const pile = (...parts: string[]): string => parts.join('');

/** Pale in a dark socket: the dead and the beasts have them. */
export const eye = (x: number, y: number, width: number, height: number): string =>
  ellipse(x, y, width, height, '#171c16') +
  ellipse(x + 0.8, y + 0.8, width * 0.7, height * 0.65, '#f6ee8e') +
  circle(x + width * 0.27, y + 0.8, width * 0.2, '#3a1a12');

export const BONE = '#e6dfbd';
export const WOUND = '#7a2a22';
export const RAW = '#a5453a';

export const boil = (x: number, y: number, r: number): string =>
  circle(x, y, r * 1.35, '#5c6a34', 'opacity=".6"') +
  circle(x, y, r, '#c9cf62', 'stroke="#0f0d0b" stroke-width="3"') +
  circle(x - r * 0.3, y - r * 0.35, r * 0.3, '#fffbd0');

export const shadow = (rx = 170, x = 238): string => ellipse(x, 654, rx, rx * 0.16, use('soft'));
