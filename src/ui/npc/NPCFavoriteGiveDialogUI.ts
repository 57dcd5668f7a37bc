/*
 * Lays out the dialog for giving a gift in a chosen number: the gift on top, the cost in the
 * middle, the slider below. The pieces from tradeParts give it the same build as the dialog for
 * buying goods.
 */
import { box, Dialog, html, label, layout, panel } from 'engine';
import { dialogFrame, ground, titleText } from 'ui/common/parts';
import { textColor } from 'ui/textColor';
import { costParts, countParts, goodsGround } from './tradeParts';

/**
 * ui_goodsGround comes before ui_goodsPanel because later parts are drawn over earlier ones; the
 * other way round it would cover the gift. The panel scrolls, so a long ui_desHTML may run past
 * the height of 183.
 */
export class NPCFavoriteGiveDialogUI extends layout(
  Dialog,
  { width: 745, height: 800 },
  {
    ...dialogFrame(745, 800, '', { ui_giveBtn: '赠送', ui_cancelBtn: '取 消' }),
    ui_titleLabel: titleText(745, '--', 78, 4),
    ui_ground: ground(745, 800, 94),
    ui_goodsGround: goodsGround(),
    ui_goodsPanel: panel(
      { x: 40, y: 94, width: 675, height: 183, barV: { skin: 'ui/vscroll.png' } },
      {
        ui_icon: box({ x: 4, y: 8, width: 100, height: 100 }),
        ui_name: label({ x: 126, y: 8, text: '--', fontSize: 26, bold: true, color: textColor.name }),
        ui_rsAdd: label({
          x: 430,
          y: 12,
          width: 226,
          text: '--',
          fontSize: 20,
          color: textColor.accent,
          align: 'right',
        }),
        ui_npcStatusHTML: html({ x: 126, y: 48, width: 530 }),
        ui_desHTML: html({ x: 126, y: 82, width: 530 }),
      },
    ),
    ...costParts(),
    ...countParts('赠送数量'),
  },
) {}
