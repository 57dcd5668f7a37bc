import { image, label } from 'engine';
import { stretched } from 'ui/skins';
import { textColor } from 'ui/textColor';

/** The ground of one place of a leaderboard, with its number at the left of a dark strip. */
export const placeGround = (width: number, height: number, strip: number) => ({
  ui_inner: image({ width, height, ...stretched('p_117') }),
  ui_strip: image({ x: 3, y: 3, width: width - 6, height: strip - 3, ...stretched('bg_black'), alpha: 0.4 }),
  ui_ranking: label({
    x: 16,
    width: 160,
    height: strip,
    text: 'NO.1',
    fontSize: 24,
    bold: true,
    color: textColor.accent,
    valign: 'middle',
  }),
});
