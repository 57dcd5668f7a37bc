/*
 * Lays out one row of the recharge totals from the shared reward row parts, with progress at the
 * right of its head.
 */
import { layout, View } from 'engine';
import { ROW_HEIGHT, rowButton, rowFetched, rowGround, rowName, rowRewards, rowState } from 'ui/activity/rewardRow';

/**
 * Both buttons and the claimed label land on the same spot, x 692 - 166 = 526 and y 66. They start
 * hidden, so show no more than one at a time.
 */
const width = 692;

export class TotalRechargeItemViewUI extends layout(
  View,
  { width, height: ROW_HEIGHT },
  {
    ...rowGround(width),
    ui_name: rowName('累计充值'),
    ui_progress: rowState(width, '进度: 100/88'),
    ui_rewardPH: rowRewards(487),
    ui_fetchBtn: rowButton(width, '领取'),
    ui_gotoRecharge: rowButton(width, '前往购买', 'other'),
    ui_fetched: rowFetched(width),
  },
) {}
