/*
 * Lays out the buying side of a market: a search row over the stall picture, tabs at the left, a
 * scrolling list and a pager below it. Positions are fixed pixels and the classes hold no logic,
 * so whoever uses the view fills the list and sets the page text.
 */
import { box, button, image, label, layout, panel, tabStrip, View, view } from 'engine';
import { inset, noneText, plate, textField, thumbArea } from 'ui/common/parts';
import { textColor } from 'ui/textColor';

/**
 * The list is 14 pixels narrower than its panel (548 of 562), which leaves a strip for the scroll
 * bar. ui_noneText covers the same 548 by 518 pixels, so it belongs on screen only while the list
 * is empty.
 */
export class BMartBuyViewUI extends layout(
  View,
  { width: 717, height: 835 },
  {
    ui_ground: inset(0, 0, 717, 835),
    ui_stall: image({ x: 2, y: 2, width: 713, height: 238, skin: 'ui/bmart_stall.jpg' }),
    ui_queryKeyInput: textField({ x: 14, y: 181, width: 540, height: 54, prompt: '请输入搜索关键字', maxChars: 64 }),
    ui_searhBtn: button({ x: 564, y: 180, ...plate('other', 140, '搜 索', 56) }),
    ui_left: box(
      { x: 8, y: 251, width: 130, height: 564 },
      { ui_tabBtnType: tabStrip({ direction: 'vertical', space: 12, skin: 'ui/tab_bmart.png', labelStroke: 1 }) },
    ),
    ui_listPanel: panel(
      { x: 150, y: 246, width: 562, height: 518, barV: { skin: 'ui/vscroll.png' } },
      { ui_listView: view({ width: 548, height: 518 }) },
    ),
    ui_noneText: noneText(150, 246, 548, 518, '现在没有人出售这样的东西。'),
    ui_prePageBtn: button({ x: 244, y: 770, skin: 'ui/btn_page_pre.png' }, { ui_preArea: thumbArea(-8, -1) }),
    ui_pageNum: label({
      x: 324,
      y: 770,
      width: 200,
      height: 58,
      text: '第1页',
      fontSize: 24,
      bold: true,
      color: textColor.title,
      align: 'center',
      valign: 'middle',
    }),
    ui_nextPageBtn: button({ x: 544, y: 770, skin: 'ui/btn_page_next.png' }, { ui_nextArea: thumbArea(-8, -1) }),
  },
) {}
