/*
 * Lays out the conditions for unlocking a look as four boxes on one spot, and a dialog that
 * contains them. Every box starts hidden, so the code that fills a dialog has to show the one that
 * applies. The boxes are spread among the dialog's own children, so their place is given in the
 * dialog's coordinates.
 */
import { box, image, type Label, label, type Sprite } from 'engine';
import { dialogFrame, inset } from 'ui/common/parts';
import { textColor } from 'ui/textColor';

// Conditions for a look of a role, a room or a piece of furniture.

/** One of the four conditions is shown. */
export interface UnlockConditions {
  ui_unlockByCap: Sprite;
  ui_unlockCap: Label;
  /**
   * Built without children, while the other three bring a label to write to.
   */
  ui_unlockByCost: Sprite;
  ui_unlockByTotalRecharge: Sprite;
  ui_unlockTotalRecharge: Label;
  ui_unlockByCustom: Sprite;
  ui_unlockCustom: Label;
}

interface Place {
  x: number;
  y: number;
  width: number;
  height: number;
}
export function unlockConditions(place: Place, align: 'left' | 'center' = 'left') {
  // One place for all four: two shown at once would lie on top of each other.
  const condition = { ...place, visible: false };
  const text = { fontSize: 24, bold: true, color: textColor.title };
  const line = { ...text, width: place.width, align, wordWrap: true, leading: 10 };
  // Left edge of icon and amount. Centred in a width of 676 it is 676 / 2 - 60 = 278, with the
  // amount at 340; it does not follow the length of the amount.
  const capX = align === 'left' ? 0 : place.width / 2 - 60;
  return {
    ui_unlockByCap: box(condition, {
      ui_unlockCap: label({ ...text, x: capX + 62, y: 10, fontSize: 28 }),
      ui_capIcon: image({ x: capX, skin: 'ui/wallet_1.png', scaleX: 0.7, scaleY: 0.7 }),
    }),
    ui_unlockByCost: box(condition),
    ui_unlockByTotalRecharge: box(condition, { ui_unlockTotalRecharge: label(line) }),
    ui_unlockByCustom: box(condition, { ui_unlockCustom: label(line) }),
  };
}

/** Dialogs about one look of a room or a piece of furniture, which is shown in `ui_thumbPH`. */
export const skinUnlocking = (title: string) => ({
  ...dialogFrame(745, 700, title, { ui_unlockBtn: '立即解锁' }),
  ui_skinGround: inset(14, 77, 717, 243),
  ui_thumbPH: box({ x: 38, y: 101, width: 305, height: 195 }),
  ui_name: label({ x: 372, y: 140, width: 340, fontSize: 28, bold: true, color: textColor.name }),
  ui_describe: label({
    x: 372,
    y: 198,
    width: 340,
    text: '此外观还未解锁',
    fontSize: 24,
    bold: true,
    color: '#d8482e',
  }),
  ui_conditionGround: inset(14, 334, 717, 268),
  ui_conditionTitle: label({
    x: 34,
    y: 362,
    width: 676,
    text: '解锁条件',
    fontSize: 24,
    bold: true,
    color: textColor.label,
    align: 'center',
  }),
  ...unlockConditions({ x: 34, y: 436, width: 676, height: 106 }, 'center'),
});
