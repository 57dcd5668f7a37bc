import { box, Dialog, image, label, layout } from 'engine';
import { actionButton, dialogFrame, inset } from 'ui/common/parts';
import { unlockConditions } from 'ui/common/unlocking';
import { textColor } from 'ui/textColor';

/** The conditions that unlock a dress. */
export class DressUnlockDialogUI extends layout(
  Dialog,
  { width: 745, height: 700 },
  {
    ...dialogFrame(745, 700, '外观解锁'),
    ui_dressGround: inset(14, 77, 717, 190),
    ui_iconFrame: image({ x: 130, y: 118, skin: 'ui/skin_q1.png' }),
    ui_icon: image({ x: 134, y: 122, width: 100, height: 100 }),
    ui_name: label({ x: 266, y: 130, width: 440, fontSize: 26, bold: true, color: textColor.name }),
    ui_status: label({ x: 266, y: 182, text: '此外观尚未解锁', fontSize: 24, bold: true, color: '#d8482e' }),
    ui_conditionGround: inset(14, 281, 717, 310),
    ui_conditionTitle: label({ x: 130, y: 316, text: '解锁条件', fontSize: 24, bold: true, color: textColor.label }),
    ...unlockConditions({ x: 130, y: 384, width: 485, height: 100 }),
    ui_buttonBar: box(
      { x: 34, y: 614, width: 677, height: 64 },
      {
        ui_previewBtn: actionButton('other', 76, 0, 163, '预 览'),
        ui_unlockBtn: actionButton('main', 438, 0, 163, '解 锁'),
      },
    ),
  },
) {}
