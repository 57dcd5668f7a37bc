/*
 * Lays out one line of goods for sale: name and seller at the left, price in the middle, buy
 * button at the right.
 */
import { button, image, label, layout, View } from 'engine';
import { itemName, plate } from 'ui/common/parts';
import { stretched } from 'ui/skins';
import { textColor } from 'ui/textColor';

/**
 * The seller is cut off at 88 + 196 = 284, so that a long name can't run into the price at 290.
 * The button keeps 11 above and below, 11 + 58 + 11 = 80, and 10 at the right.
 */
export class BMartBuyViewItemUI extends layout(
  View,
  { width: 548, height: 80 },
  {
    ui_ground: image({ ...stretched('p_117'), width: 548, height: 80 }),
    ui_name: itemName(88, 10, 200),
    ui_seller: label({
      x: 88,
      y: 46,
      width: 196,
      height: 26,
      fontSize: 18,
      color: textColor.quiet,
      overflow: 'hidden',
    }),
    ui_price: label({ x: 290, height: 80, fontSize: 24, bold: true, color: '#f5ecc5', valign: 'middle' }),
    ui_priceIcon: image({ y: 22, width: 36, height: 36, skin: 'ui/wallet_1.png' }),
    ui_buyBtn: button({ x: 426, y: 11, ...plate('main', 112, '购 买', 58) }),
  },
) {}
