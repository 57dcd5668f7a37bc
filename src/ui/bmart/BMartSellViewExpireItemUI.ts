/*
 * Lays out the row of an offer whose time has run out, adding a red notice and a button to take
 * the goods back to the shared offerRow.
 */
import { button, label, layout, View } from 'engine';
import { plate } from 'ui/common/parts';
import { offerRow } from './offerRow';

/**
 * Has the 637 by 123 size of the ground in offerRow.
 */
export class BMartSellViewExpireItemUI extends layout(
  View,
  { width: 637, height: 123 },
  {
    ...offerRow(),
    ui_expired: label({
      x: 340,
      width: 120,
      height: 123,
      text: '已超时',
      fontSize: 24,
      bold: true,
      color: '#d8482e',
      align: 'center',
      valign: 'middle',
    }),
    ui_retriveBtn: button({ x: 477, y: 30, ...plate('other', 146, '撤回', 62) }),
  },
) {}
