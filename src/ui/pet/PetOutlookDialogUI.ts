import { box, Dialog, image, label, layout, panel, view } from 'engine';
import { actionButton, dialogFrame, inset } from 'ui/common/parts';
import { textColor } from 'ui/textColor';
import { footStrip } from './parts';

/** The chosen look in the yard, all looks below. */
export class PetOutlookDialogUI extends layout(
  Dialog,
  { width: 745, height: 1000 },
  {
    ...dialogFrame(745, 1000, '更换外观'),
    ui_outlook: view(
      { x: 16, y: 82, width: 713, height: 508 },
      {
        ui_outlookGround: inset(0, 0, 713, 508),
        ui_yard: image({ x: 144, y: 14, skin: 'ui/pet_yard.jpg', width: 424, height: 480 }),
        ui_outlookPH: box({ x: 223, y: 109, width: 340, height: 340, scaleX: 0.8, scaleY: 0.8 }),
        ui_desBg: box({ x: 144, width: 424, height: 508, visible: false }, { ui_desStrip: footStrip(424, 424, 70) }),
        ui_unlockDes: label({
          x: 154,
          y: 424,
          width: 404,
          height: 70,
          text: '解锁条件',
          fontSize: 22,
          color: textColor.accent,
          wordWrap: true,
          align: 'center',
          valign: 'middle',
          visible: false,
        }),
      },
    ),
    ui_itemGround: inset(16, 602, 713, 288),
    ui_itemPanel: panel(
      { x: 32, y: 620, width: 684, height: 252, barV: { skin: 'ui/vscroll.png' } },
      { ui_itemList: view({ width: 680, height: 250 }) },
    ),
    ui_saveBtn: actionButton('main', 222, 912, 300, '保存'),
  },
) {}
