import { box, Dialog, label, layout, panel } from 'engine';
import { dialogFrame, FOOT, ground } from 'ui/common/parts';
import { textColor } from 'ui/textColor';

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
    ui_noneShopTip: label({
      x: 20,
      y: 98,
      width: 710,
      height: 764,
      text: '你还没有添加任何商品到快捷交易列表中',
      fontSize: 24,
      color: textColor.quiet,
      align: 'center',
      valign: 'middle',
      visible: false,
    }),
  },
) {}
