/*
 * Lays out one row of the league shop: icon, name, purchase limit, price and buy button.
 */
import { box, button, image, label, layout, View } from 'engine';
import { itemName } from 'ui/common/parts';
import { textColor } from 'ui/textColor';
import { band, rowButton, rowRefusal } from './shopRow';

/**
 * ui_buyBtn starts hidden, so a row offers nothing until the code that fills it shows the button.
 * ui_priceIcon has no x, as it depends on the width of the price.
 */
export class LeagueShopItemViewUI extends layout(
  View,
  { width: 656, height: 120 },
  {
    ui_band: band(),
    ui_iconPH: box({ x: 10, y: 10, width: 100, height: 100 }),
    ui_name: itemName(126, 10, 300),
    ui_buyLimit: label({ x: 126, y: 46, fontSize: 20, color: textColor.accent }),
    ui_price: label({ x: 126, y: 80, fontSize: 24, color: '#f5ecc5' }),
    ui_priceIcon: image({ y: 74, width: 41, height: 43 }),
    ui_buyBtn: button({ ...rowButton, label: '购买', visible: false }),
    ui_lvLock: rowRefusal('需要联盟等级:--'),
  },
) {}
