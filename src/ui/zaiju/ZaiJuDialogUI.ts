/*
 * Lays out the dialog of a vehicle on the shared showcase: a place for its picture, a label, the
 * ways to unlock it and a row of buttons. The ground of the cost comes before the unlock boxes, so
 * it lies under them.
 */
import { box, Dialog, image, label, layout } from 'engine';
import { showcase, showcaseCost } from 'ui/common/showcase';
import { textColor } from 'ui/textColor';

/**
 * The three boxes share this spot and start hidden, so whoever shows one must hide the one shown
 * before. Its middle, 194 + 510 / 2 = 449, is the x of `ui_btns`, whose anchor keeps the buttons
 * centred below at whatever width.
 */
const unlockPlace = { x: 194, y: 764, width: 510, height: 210, visible: false } as const;

export class ZaiJuDialogUI extends layout(
  Dialog,
  { width: 745, height: 1140 },
  {
    ...showcase(745, '载具', 'ui/bg_zaiju.jpg', { ui_picPH: box({ x: 277, y: 230 }) }),
    ui_tankerLabel: label({ x: 194, fontSize: 22, color: '#f5ecc5' }),
    ui_unlockGround: showcaseCost(),
    /** Ways to get the vehicle: one of the three is shown. */
    ui_unlockByCap: box(unlockPlace, {
      ui_capTitle: label({ height: 50, text: '解锁消耗：', fontSize: 20, color: textColor.label, valign: 'middle' }),
      ui_cap: image({ x: 104, skin: 'ui/wallet_1.png', scaleX: 0.7, scaleY: 0.7 }),
      ui_unlockByCapLabel: label({ x: 164, height: 50, fontSize: 24, bold: true, color: '#f5ecc5', valign: 'middle' }),
    }),
    ui_unlockByCost: box(unlockPlace, {
      ui_costTitle: label({ y: -8, text: '解锁消耗：', fontSize: 20, color: textColor.label }),
    }),
    ui_unlockByTotalRecharge: box(unlockPlace, {
      ui_unlockByTotalRechargeLabel: label({
        width: 510,
        height: 210,
        fontSize: 24,
        color: textColor.title,
        align: 'center',
        valign: 'middle',
      }),
    }),
    ui_btns: box({ x: 449, y: 1036, height: 64, anchorX: 0.5 }),
  },
) {}
