import { box, button, Dialog, hbox, html, label, layout } from 'engine';
import { closeButton, divider, frame, inset, itemName, thumbArea, titleBar } from 'ui/common/parts';

/** The dialog puts its parts below each other, from the head down, and is as high as they are. */
export class ItemDialogUI extends layout(
  Dialog,
  { width: 750, height: 558 },
  {
    ui_bg1: frame(750, 558),
    ui_top: titleBar(750, '物品信息'),
    ui_dropBtn: button({ x: 604, y: 6, skin: 'ui/btn_del.png', visible: false }, { ui_dropArea: thumbArea(-10) }),
    ui_closeBtn: closeButton(680),
    ui_middle: box(
      { y: 77, width: 750, height: 380 },
      {
        ui_bg2: inset(14, 0, 722, 380),
        ui_content: box(
          { x: 42, y: 30, width: 666, height: 170 },
          {
            ui_iconPH: box({ width: 100, height: 100 }),
            ui_name: itemName(130, 0, 500),
            ui_des: html({ x: 130, y: 36, width: 500 }),
            ui_line: divider(0, 0, 654),
            ui_equipLvLimit: label({ fontSize: 20, color: '#ff0400', visible: false }),
            ui_embed: box({ width: 674, height: 100, visible: false }),
          },
        ),
      },
    ),
    ui_bottom: box(
      { y: 457, width: 750, height: 101 },
      { ui_buttonBox: hbox({ x: 375, y: 18, anchorX: 0.5, space: 5 }) },
    ),
  },
) {}
