/*
 * Lays out the selling side of a market: the player's offers in a scrolling list, and below it a
 * table with the sale limit and the sell button.
 */
import { button, image, label, layout, panel, View, view } from 'engine';
import { inset, noneText, plate } from 'ui/common/parts';

/**
 * The list panel starts hidden and must be shown once there are offers. Its inner view is 637
 * wide, the width of an offer row.
 */
export class BMartSellViewUI extends layout(
  View,
  { width: 720, height: 840 },
  {
    ui_ground: inset(0, 0, 717, 835),
    ui_listPanel: panel(
      { x: 18, y: 4, width: 694, height: 723, barV: { skin: 'ui/vscroll.png' }, visible: false },
      { ui_listView: view({ x: 16, width: 637, height: 783 }) },
    ),
    ui_noneText: noneText(18, 4, 681, 723, '你还没有出售任何东西。'),
    ui_table: image({ x: 2, y: 727, width: 713, height: 106, skin: 'ui/bmart_table.jpg' }),
    ui_bmartMax: label({
      x: 24,
      y: 727,
      height: 106,
      text: '最大物品出售数:X',
      fontSize: 24,
      color: '#f0dfb6',
      stroke: 2,
      valign: 'middle',
    }),
    ui_sellBtn: button({ x: 494, y: 746, ...plate('main', 200, '出 售', 70), labelSize: 30 }),
  },
) {}
