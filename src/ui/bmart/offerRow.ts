import { box, image, label } from 'engine';
import { itemName } from 'ui/common/parts';
import { stretched } from 'ui/skins';

/** Goods that a player offers, with their price. */
export const offerRow = () => ({
  ui_ground: image({ ...stretched('p_117'), width: 637, height: 123 }),
  ui_iconPH: box({ x: 12, y: 11, width: 100, height: 100 }),
  ui_name: itemName(132, 20, 235),
  ui_price: label({
    x: 132,
    y: 64,
    height: 40,
    text: '10',
    fontSize: 24,
    bold: true,
    color: '#f5ecc5',
    valign: 'middle',
  }),
  ui_priceIcon: image({ y: 59, width: 50, height: 50, skin: 'ui/wallet_1.png' }),
});
