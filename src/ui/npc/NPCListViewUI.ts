/*
 * Lays out the page that lists people, with a button for quick trade above the list.
 */
import { image, layout, View } from 'engine';
import { listPanel } from 'ui/common/parts';
import { stretched } from 'ui/skins';
import { rowAction } from './goodsRow';

/**
 * The list is 625 wide, just enough for a row of NPCListItemUI at 620.
 */
export class NPCListViewUI extends layout(
  View,
  { width: 750, height: 1116 },
  {
    ui_frame: image({ y: 150, width: 750, height: 942, ...stretched('p_010') }),
    ui_inner: image({ x: 10, y: 187, width: 730, height: 870, ...stretched('p_009') }),
    ui_showBuyPlanBtn: rowAction('other', 62, '快捷交易', 210),
    ui_listPanel: listPanel({ x: 62, y: 296, width: 625, height: 730 }),
  },
) {}
