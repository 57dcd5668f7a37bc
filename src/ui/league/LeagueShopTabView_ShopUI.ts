/*
 * Lays out the shop page for goods: a framed, scrolling list and a place for the wallet.
 */
import { box, image, layout, panel, View } from 'engine';
import { stretched } from 'ui/skins';

/**
 * ui_lcPH lies above the page's top edge: with the page at y 176 of the dialog, it stands at 176 -
 * 66 = 110.
 */
export class LeagueShopTabView_ShopUI extends layout(
  View,
  { width: 678, height: 947 },
  {
    ui_frame: image({ width: 678, height: 835, ...stretched('p_117') }),
    ui_itemPanel: panel(
      { x: 3, y: 6, width: 672, height: 823, barV: { skin: 'ui/vscroll.png' } },
      { ui_itemList: box({ width: 672, height: 823 }) },
    ),
    // The wallet stands beside the tabs of the dialog.
    ui_lcPH: box({ x: 530, y: -66, width: 150, height: 50 }),
  },
) {}
