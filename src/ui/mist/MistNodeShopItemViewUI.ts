/*
 * Lays out one article of a shop: card, icon in its rim, name, description and a button that
 * carries the price.
 */
import { button, image, label, layout, View } from 'engine';
import { plate } from 'ui/common/parts';
import { buffIcon, buffName, buffRim, buffText, card } from './parts';

/**
 * The texts end at 126 + 370 = 496, 12 short of the button. The card is 15 narrower than the row,
 * which leaves a free strip on the right.
 */
export class MistNodeShopItemViewUI extends layout(
  View,
  { width: 685, height: 135 },
  {
    ui_ground: card(670, 135),
    ui_iconBg: buffRim(18, 22, 92),
    ui_icon: buffIcon(20, 24, 88),
    ui_name: buffName(126, 12, 370),
    ui_desHtml: buffText(126, 46, 370, 84),
    ui_buyBtn: button(
      { x: 508, y: 36, ...plate('main', 150, '') },
      {
        ui_buyBtnIcon: image({ x: 22, y: 14, skin: 'ui/icon_mist_explore_point.png' }),
        ui_buyBtnLabel: label({
          x: 58,
          width: 80,
          height: 64,
          fontSize: 26,
          bold: true,
          color: '#ffffff',
          stroke: 2,
          align: 'center',
          valign: 'middle',
        }),
      },
    ),
  },
) {}
