/*
 * Lays out the quick trade list, with one button to trade all of it.
 */
import { box, Dialog, layout, panel } from 'engine';
import { dialogFrame, FOOT, ground, noneText } from 'ui/common/parts';

/**
 * ui_noneShopTip fills nearly the same area as the list, and its text fits only an empty one.
 */
export class NPCShopBuyPlanDialogUI extends layout(
  Dialog,
  { width: 750, height: 980 },
  {
    ...dialogFrame(750, 980, '快捷交易列表', { ui_exChangeBtn: '一键兑换' }),
    ui_ground: ground(750, 980, FOOT),
    ui_listPanel: panel(
      { x: 22, y: 98, width: 721, height: 764, barV: { skin: 'ui/vscroll.png' } },
      { ui_listView: box({ x: 8 }) },
    ),
    ui_noneShopTip: noneText(20, 98, 710, 764, '你还没有添加任何商品到快捷交易列表中'),
  },
) {}
