/*
 * Announces a newly unlocked look: the figure in a niche, and below it the kind of pet and a tip
 * on a dark strip. The strip runs from 376 to 586 and so holds both labels, which end at 440 and
 * 560.
 */
import { box, Dialog, label, layout } from 'engine';
import { dialogFrame, FOOT, ground } from 'ui/common/parts';
import { textColor } from 'ui/textColor';
import { footStrip, niche } from './parts';

/**
 * Centres both labels on the strip; their sizes and positions differ and stay with each label.
 */
const words = { align: 'center', valign: 'middle' } as const;

export class PetUnlockOutlookTipDialogUI extends layout(
  Dialog,
  { width: 750, height: 700 },
  {
    ...dialogFrame(750, 700, '恭喜你解锁了新的宠物外观', { ui_confirmBtn: '确 定' }),
    ui_ground: ground(750, 700, FOOT),
    ui_niche: niche(246, 96, 259, 261),
    ui_outlookPH: box({ x: 254, y: 106, width: 243, height: 239 }),
    ui_band: box({ x: 24, width: 702, height: 606 }, { ui_strip: footStrip(376, 702, 210) }),
    ui_petType: label({
      ...words,
      x: 44,
      y: 396,
      width: 661,
      height: 44,
      text: '所属宠物类型',
      fontSize: 26,
      bold: true,
      color: textColor.accent,
    }),
    ui_tip: label({
      ...words,
      x: 44,
      y: 456,
      width: 661,
      height: 104,
      text: '提示',
      fontSize: 24,
      leading: 8,
      color: textColor.title,
      wordWrap: true,
    }),
  },
) {}
