import { box, Dialog, image, label, layout } from 'engine';
import { actionButton, dialogFrame, inset } from 'ui/common/parts';
import { textColor } from 'ui/textColor';

const condition = { x: 130, y: 384, width: 485, height: 100, visible: false } as const;
const value = { fontSize: 24, bold: true, color: textColor.title } as const;

/** What a dress wants before it can be worn. One of the four conditions is shown. */
export class DressUnlockDialogUI extends layout(
  Dialog,
  { width: 745, height: 700 },
  {
    ...dialogFrame(745, 700, '外观解锁'),
    ui_dressGround: inset(14, 77, 717, 190),
    ui_iconFrame: image({ x: 130, y: 118, skin: 'ui/skin_q1.png' }),
    ui_icon: image({ x: 134, y: 122, width: 100, height: 100 }),
    ui_name: label({ x: 266, y: 130, width: 440, fontSize: 26, bold: true, color: textColor.name }),
    ui_status: label({ x: 266, y: 182, text: '此外观尚未解锁', fontSize: 24, bold: true, color: '#b41b16' }),
    ui_conditionGround: inset(14, 281, 717, 310),
    ui_conditionTitle: label({ x: 130, y: 316, text: '解锁条件', fontSize: 24, bold: true, color: textColor.label }),
    ui_unlockByCap: box(condition, {
      ui_unlockCap: label({ ...value, x: 62, y: 10, fontSize: 28 }),
      ui_capIcon: image({ skin: 'ui/wallet_1.png', scaleX: 0.7, scaleY: 0.7 }),
    }),
    ui_unlockByCost: box(condition),
    ui_unlockByTotalRecharge: box(condition, { ui_unlockTotalRecharge: label(value) }),
    ui_unlockByCustom: box(condition, {
      ui_unlockCustom: label({ ...value, width: 482, wordWrap: true, leading: 10 }),
    }),
    ui_previewBtn: actionButton('other', 76, 614, 163, '预 览'),
    ui_unlockBtn: actionButton('main', 438, 614, 163, '解 锁'),
  },
) {}
