/*
 * Lays out the dialog that confirms a purchase: the goods with their properties, then price and
 * owner, a warning, and the two buttons of the shared dialog frame.
 */
import { box, Dialog, html, image, label, layout } from 'engine';
import { dialogFrame, FOOT, ground, itemName } from 'ui/common/parts';
import { textColor } from 'ui/textColor';

/**
 * Takes the close button out of the frame, so that it can be added below under the key ui_CloseBtn
 * with a capital C. If it stayed in the spread, the dialog would have two close buttons. The keys
 * given here name the buttons, so code that uses them must keep their exact spelling.
 */
const { ui_closeBtn, ...frame } = dialogFrame(750, 610, '购买确认', {
  ui_buyBtn: '确认购买',
  ui_cacnelBtn: '取消购买',
});

/**
 * The owner ends at 390 + 320 = 710, level with the properties and the warning at 40 + 670. A long
 * owner name is cut off there, while the warning wraps.
 */
export class BMartBuyDialogUI extends layout(
  Dialog,
  { width: 750, height: 610 },
  {
    ...frame,
    ui_CloseBtn: ui_closeBtn,
    ui_ground: ground(750, 610, FOOT),
    ui_iconPH: box({ x: 40, y: 97, width: 100, height: 100 }),
    ui_name: itemName(164, 94, 540),
    ui_des: html({ x: 164, y: 130, width: 540 }),
    ui_propertiesPH: box({ x: 40, y: 228, width: 670, height: 100 }),
    ui_priceCaption: label({
      x: 40,
      y: 352,
      height: 50,
      text: '出售价格:',
      fontSize: 24,
      color: textColor.label,
      valign: 'middle',
    }),
    ui_price: label({ x: 156, y: 352, height: 50, fontSize: 30, bold: true, color: '#f5ecc5', valign: 'middle' }),
    ui_capPriceIcon: image({ y: 352, width: 50, height: 50, skin: 'ui/wallet_1.png' }),
    ui_owner: label({
      x: 390,
      y: 352,
      width: 320,
      height: 50,
      fontSize: 20,
      color: textColor.label,
      align: 'right',
      valign: 'middle',
      overflow: 'hidden',
    }),
    ui_tip: label({
      x: 40,
      y: 424,
      width: 670,
      height: 70,
      fontSize: 24,
      color: '#ff6a4d',
      align: 'center',
      valign: 'middle',
      wordWrap: true,
    }),
  },
) {}
