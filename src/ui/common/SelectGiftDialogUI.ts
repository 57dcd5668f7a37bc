import { box, Dialog, html, label, layout } from 'engine';
import { actionButton, closeButton, frame, inset, itemName, titleBar } from 'ui/common/parts';
import { textColor } from 'ui/textColor';

/** Laid out for one row of choices; more of them push down what is below. */
export class SelectGiftDialogUI extends layout(
  Dialog,
  { width: 740, height: 514 },
  {
    ui_bg1: frame(740, 514),
    ui_top: titleBar(740, '高级自选礼包'),
    ui_closeBtn: closeButton(670),
    ui_bg2: inset(14, 77, 712, 337),
    ui_bg3: inset(28, 95, 684, 150),
    ui_itemView: box({ x: 42, y: 120 }),
    ui_itemDes: box(
      { x: 42, y: 270, width: 656, height: 130 },
      {
        ui_iconPH: box({ width: 100, height: 100 }),
        ui_name: itemName(130, 0, 500),
        ui_des: html({ x: 130, y: 40, width: 500 }),
        ui_selectTip: label({
          width: 656,
          height: 110,
          text: '请点击选择你想要的物品',
          fontSize: 24,
          color: textColor.quiet,
          align: 'center',
          valign: 'middle',
        }),
      },
    ),
    ui_bottom: box(
      { y: 429, width: 740, height: 70 },
      {
        ui_fetchBtn: actionButton('main', 150, 0, 200, '领 取'),
        ui_cancalBtn: actionButton('other', 390, 0, 200, '取 消'),
      },
    ),
  },
) {}
