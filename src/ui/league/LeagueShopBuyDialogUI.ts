/*
 * Lays out the dialog for buying a shop item. The upper part shows the item and its purchase
 * limit; the lower part either sets the count and shows the price, or says why buying is
 * impossible.
 */
import { box, button, Dialog, html, image, label, layout } from 'engine';
import { countSlider, dialogFrame, FOOT, ground, itemName, thumbArea } from 'ui/common/parts';
import { stretched } from 'ui/skins';
import { textColor } from 'ui/textColor';

/**
 * Captions stand 30 above their amounts, and each pair shares an x: 150 for the count, 420 for the
 * price.
 */
const caption = { y: 14, fontSize: 20, color: textColor.label } as const;
/**
 * The text 999 is only a filler until the real count and price are set.
 */
const amount = { y: 44, text: '999', fontSize: 34, bold: true, color: '#f5ecc5' } as const;
/**
 * Both lower views get this one rectangle, so only one may be shown at a time. It ends at 214 +
 * 252 = 466, the full height of ui_middle.
 */
const middle = { y: 214, width: 694, height: 252 } as const;

/**
 * ui_priceIcon has no x, since it depends on how wide the price turns out.
 */
export class LeagueShopBuyDialogUI extends layout(
  Dialog,
  { width: 750, height: 660 },
  {
    ...dialogFrame(750, 660, '购买物品', { ui_buyBtn: '购 买', ui_cacnelBtn: '取 消' }),
    ui_ground: ground(750, 660, FOOT),
    ui_middle: box(
      { x: 28, y: 91, width: 694, height: 466 },
      {
        ui_itemGround: image({ width: 694, height: 200, ...stretched('p_117') }),
        ui_iconPH: box({ x: 14, y: 16, width: 100, height: 100 }),
        ui_name: itemName(134, 14, 339),
        ui_buyLimit: label({ x: 134, y: 50, fontSize: 20, color: textColor.accent }),
        ui_des: html({ x: 134, y: 86, width: 508, height: 72 }),
        ui_canBuyView: box(middle, {
          ui_countCaption: label({ x: 150, ...caption, text: '购买数量' }),
          ui_buyCount: label({ x: 150, ...amount }),
          ui_priceCaption: label({ x: 420, ...caption, text: '价格' }),
          ui_price: label({ x: 420, ...amount }),
          ui_priceIcon: image({ y: 43, width: 41, height: 43 }),
          ui_btnSub: button({ x: 64, y: 138, skin: 'ui/btn_sub.png' }, { ui_subArea: thumbArea(-8) }),
          ui_countSlider: countSlider(150, 146, 396),
          ui_btnAdd: button({ x: 572, y: 138, skin: 'ui/btn_add.png' }, { ui_addArea: thumbArea(-8) }),
        }),
        ui_cantBuyView: box(middle, {
          ui_cantBuyText: label({
            width: 694,
            height: 252,
            text: '无法购买:贡献点或剩余可购买次数不足',
            fontSize: 24,
            bold: true,
            color: '#d8482e',
            align: 'center',
            valign: 'middle',
          }),
        }),
      },
    ),
  },
) {}
