/*
 * Builds the parts shared by the rows of the shop and of the quick trade list. Each call makes new
 * parts, so no two rows share one, and the callers choose the keys for icon, name and price.
 */
import { box, html, image, label } from 'engine';
import { actionButton } from 'ui/common/parts';
import { stretched } from 'ui/skins';
import { textColor } from 'ui/textColor';

/** A row of 680 x 146: the goods, their name, and the price on a tag. */
export const goodsRow = () => ({
  m_bg: image({ ...stretched('p_117'), width: 680, height: 146 }),
  ui_tag: image({ x: 110, y: 46, skin: 'ui/shop_price.png' }),
  ui_priceCaption: label({ x: 168, y: 54, text: '价格:', fontSize: 18, color: textColor.onPaper }),
});
export const goodsIcon = () => box({ x: 12, y: 24, width: 100, height: 100 });
export const goodsName = () => html({ x: 128, y: 10, width: 545 });
/**
 * The scale of 1.1 makes this box take 330 by 55 in the row.
 */
export const goodsPrice = () => box({ x: 170, y: 83, width: 300, height: 50, scaleX: 1.1, scaleY: 1.1 });

/**
 * The default y fits the goods rows; callers with another layout pass their own, such as 38 or
 * 210.
 */
export const rowAction = (kind: 'main' | 'other', x: number, text: string, y = 52) =>
  actionButton(kind, x, y, 155, text);
