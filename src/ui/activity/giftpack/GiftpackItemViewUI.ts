/*
 * Lays out one gift pack as a reward row, adding an icon and a time label to the shared row parts.
 * The buy button comes from rowButton and so starts hidden; whoever fills the row must show it.
 */
import { image, label, layout, View } from 'engine';
import { ROW_HEIGHT, rowButton, rowGround, rowName, rowRewards, rowState } from 'ui/activity/rewardRow';
import { textColor } from 'ui/textColor';

/**
 * The row parts count from the right edge with this width: the button starts at 692 - 166 = 526.
 */
const width = 692;

/**
 * The name starts at 72 instead of the default 18, to clear the icon, which ends at 12 + 52 = 64.
 */
export class GiftpackItemViewUI extends layout(
  View,
  { width, height: ROW_HEIGHT },
  {
    ...rowGround(width),
    ui_icon: image({ x: 12, y: -8, width: 52, height: 49 }),
    ui_name: rowName('圣诞特惠礼包', 72),
    ui_expireTime: label({ y: 10, text: '剩余时间', fontSize: 20, color: textColor.accent }),
    ui_buyLimit: rowState(width, '限购'),
    ui_rewardPH: rowRewards(479),
    ui_buyBtn: rowButton(width, '￥999'),
  },
) {}
