/*
 * Lays out the shop page for perks: a scrolling list with a notice for when the league holds no
 * place, a description below, and a band naming the league level that is needed.
 */
import { box, html, image, label, layout, panel, View } from 'engine';
import { noneText } from 'ui/common/parts';
import { stretched } from 'ui/skins';

/**
 * The level band covers y 300 to 440 and the item panel reaches 432, so the two overlap. The
 * band's width and height come after the stretched skin, so they win over any size that brings.
 */
export class LeagueShopTabView_PerkUI extends layout(
  View,
  { width: 678, height: 947 },
  {
    ui_lvLimitView: image(
      { y: 300, ...stretched('bg_black'), width: 678, height: 140, alpha: 0.7 },
      {
        ui_lvLimitLabel: label({
          x: 147,
          width: 384,
          height: 140,
          text: '联盟等级需要达到LV.3',
          fontSize: 28,
          bold: true,
          color: '#d8482e',
          align: 'center',
          valign: 'middle',
          wordWrap: true,
        }),
      },
    ),
    ui_itemPanel: box(
      { x: 6, width: 663, height: 432 },
      {
        ui_frame: image({ width: 663, height: 432, ...stretched('p_117') }),
        ui_scrollPanel: panel(
          { x: 3, y: 4, width: 657, height: 424, barV: { skin: 'ui/vscroll.png' } },
          { ui_itemList: box({ width: 657, height: 424 }) },
        ),
        ui_noneText: noneText(0, 0, 663, 432, '联盟还没有占领任何地点。'),
      },
    ),
    ui_desHTML: html({ x: 26, y: 452, width: 623, height: 100 }),
  },
) {}
