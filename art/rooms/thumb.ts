import { rect, use } from '../draw/svg';
import { pieces } from '../furniture/pieces';
import { HEIGHT, WIDTH } from './fittings';

/** CampFurn id, level, place in the room. */
export type Placed = [id: number, lv: number, x: number, y: number];

/** A room with furniture in it, nearer things over farther ones. */
export const furnished = (room: string, list: Placed[]): string =>
  room +
  [...list]
    .sort((a, b) => a[3] - b[3])
    .map(([id, lv, x, y]) => {
      const { pivot, draw } = pieces[id];
      return `<g transform="translate(${x - pivot[0]},${y - pivot[1]})">${draw(lv)}</g>`;
    })
    .join('');

/** The middle of a furnished room, as lists of rooms show it. */
export const thumb = (width: number, height: number, scene: string): string => {
  const w = 660;
  const h = (w * height) / width;
  return (
    `<svg width="${width}" height="${height}" viewBox="${(WIDTH - w) / 2} ${HEIGHT - h - 160} ${w} ${h}">${scene}</svg>` +
    rect(0, height * 0.75, width, height * 0.25, use('shadeUp'), 'opacity=".6"')
  );
};
