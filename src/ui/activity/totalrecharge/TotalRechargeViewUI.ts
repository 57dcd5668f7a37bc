/*
 * Lays out the page of recharge totals: one line of explanation above a list, which runs from 66
 * to 986 and so stays within the height of 1000.
 */
import { label, layout, View } from 'engine';
import { listPanel } from 'ui/common/parts';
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
    ui_listPanel: listPanel({ x: 12, y: 66, width: 704, height: 920 }),
  },
) {}
