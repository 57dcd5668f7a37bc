import { between, line, mix, path, rect, use } from '../draw/svg';
import { depth, rubble } from './nature';

/** Signs that somebody lives here, and the dark foot that every place ends in. */

const FRAME = '#1a1610';

/** A window somebody sits behind. */
export const pane = (x: number, y: number, w: number, h: number): string =>
  rect(x, y, w, h, '#f6bd5c') +
  rect(x, y, w, h * 0.45, '#ffdf92', 'opacity=".7"') +
  line(`M${x},${y}h${w}v${h}h${-w}zM${x + w / 2},${y}v${h}M${x},${y + h * 0.45}h${w}`, FRAME, Math.max(2.5, w * 0.07));

/** Light on the ground, strong at its source and gone at its end. */
export function pool(d: string, from: number, to: number, strength = 0.42): string {
  const id = `pool${from}-${to}`;
  const light = between(
    id,
    [0, from, 0, to],
    [
      [0, '#f9bb52', strength],
      [1, '#f9bb52', 0],
    ],
  );
  return `<defs>${light}</defs>${path(d, use(id))}`;
}

/** Washing on a line, each piece at its left upper corner. */
export const washing = (pieces: [x: number, y: number, colour: string][]): string =>
  pieces
    .map(
      ([x, y, colour]) =>
        path(`M${x},${y}h28l2,40h-32z`, colour) + path(`M${x + 17},${y}h11l2,40h-12z`, '#000000', 'opacity=".2"'),
    )
    .join('');

interface Foot {
  rise?: (t: number) => number;
  weeds?: number;
  y?: number;
}
/** Dark ground before one's feet: buttons lie on it. */
export const foot = (seed: number, w: number, h: number, { rise, weeds = 2.2, y = 650 }: Foot = {}): string =>
  rubble(seed, w, y, rise ?? (t => 18 * Math.sin(t * 8) + 40 * Math.abs(t - 0.5)), mix(depth(1), '#000000', 0.2), {
    step: 34,
    weeds,
    floor: h,
  }) + rect(0, h - 130, w, 130, use('shadeUp'));
