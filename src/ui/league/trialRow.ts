import { box, image, label } from 'engine';
import { textColor } from 'ui/textColor';

/** A place in a ranking of the trial: number, name, score. The titles above it stand at the same places. */
const PLACES = { order: { x: 20, width: 80 }, points: { width: 150 } };
/** Names of leagues leave room for their flag. */
export const NAME_X = { role: 150, league: 196 };

export const trialRow = (width: number, height: number, nameX: number) => ({
  ui_bg: box({ width, height }),
  /** Medals of the first three places. */
  ui_medal: image({ x: 35, y: (height - 56) / 2 }),
  ui_order: label({
    ...PLACES.order,
    height,
    fontSize: 24,
    bold: true,
    color: textColor.label,
    align: 'center',
    valign: 'middle',
  }),
  ui_name: label({
    x: nameX,
    width: 300,
    height,
    fontSize: 24,
    bold: true,
    color: textColor.name,
    valign: 'middle',
    overflow: 'hidden',
  }),
  ui_rank: label({
    ...PLACES.points,
    x: width - 180,
    height,
    fontSize: 24,
    bold: true,
    color: '#f5ecc5',
    align: 'right',
    valign: 'middle',
  }),
});

const title = (x: number, y: number, text: string, width?: number, align?: 'center' | 'right') =>
  label({ x, y, width, text, fontSize: 22, color: textColor.quiet, align });
export const trialTitles = (x: number, y: number, rowWidth: number, nameX: number, name: string, points: string) => ({
  ui_rank: title(x + PLACES.order.x, y, '排名', PLACES.order.width, 'center'),
  ui_leagueName: title(x + nameX, y, name),
  ui_points: title(x + rowWidth - 180, y, points, PLACES.points.width, 'right'),
});
