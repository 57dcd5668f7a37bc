/*
 * Lays out the page of level rewards: a line of explanation, the list below it and a picture at
 * the foot. The list ends at 62 + 836 = 898, just above the picture at 900.
 */
import { image, label, layout, View } from 'engine';
import { listPanel } from 'ui/common/parts';
import { textColor } from 'ui/textColor';

export class LVRewardViewUI extends layout(
  View,
  { width: 678, height: 906 },
  {
    ui_des: label({
      x: 42,
      y: 20,
      text: 'LV(末日生存经验)达到指定等级，即可领取对应奖励',
      fontSize: 24,
      color: textColor.label,
    }),
    ui_listPanel: listPanel({ x: 42, y: 62, width: 655, height: 836 }),
    ui_growth: image({ x: 2, y: 900, skin: 'ui/lvreward_growth.png' }),
  },
) {}
