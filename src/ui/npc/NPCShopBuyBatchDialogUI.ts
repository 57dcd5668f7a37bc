/*
 * Lays out the dialog for buying a chosen number of one item: the goods with two count labels on
 * top, then the cost, then the slider.
 */
import { box, Dialog, html, label, layout, panel } from 'engine';
import { dialogFrame, ground } from 'ui/common/parts';
import { textColor } from 'ui/textColor';
import { costParts, countParts, goodsGround } from './tradeParts';

/**
 * The three blocks must not overlap: the goods take y 84 to 288, the cost 298 to 494 and the count
 * 512 to 688. What is left below holds the two buttons.
 */
export class NPCShopBuyBatchDialogUI extends layout(
  Dialog,
  { width: 745, height: 800 },
  {
    ...dialogFrame(745, 800, '购买物品', { ui_buyBtn: '购 买', ui_cancelBtn: '取 消' }),
    ui_ground: ground(745, 800, 94),
    ui_goodsGround: goodsGround(),
    ui_goodsPanel: panel(
      { x: 40, y: 94, width: 675, height: 183, barV: { skin: 'ui/vscroll.png' } },
      {
        ui_shopItemView: box({ x: 4, y: 8, width: 100, height: 100 }),
        ui_name: label({ x: 126, y: 8, fontSize: 26, bold: true, color: textColor.name }),
        ui_remainCount: label({ x: 126, y: 48, fontSize: 20, color: textColor.accent }),
        ui_buyCount: label({ x: 300, y: 48, fontSize: 20, color: textColor.label }),
        ui_desHTML: html({ x: 126, y: 78, width: 530 }),
      },
    ),
    ...costParts(),
    ...countParts('购买数量'),
  },
) {}
