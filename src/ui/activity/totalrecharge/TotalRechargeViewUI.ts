import { box, label, layout, panel, View } from 'engine';
import { textColor } from 'ui/textColor';

export class TotalRechargeViewUI extends layout(
  View,
  { width: 720, height: 1000 },
  {
    ui_des: label({
      x: 32,
      y: 22,
      text: '累计充值达到指定额度，即可领取对应奖励',
      fontSize: 24,
      color: textColor.label,
    }),
    ui_listPanel: panel(
      { x: 12, y: 66, width: 704, height: 920, barV: { skin: 'ui/vscroll.png' } },
      { ui_listView: box({ width: 692, height: 920 }) },
    ),
  },
) {}
