import { image, layout, View } from 'engine';
import { ROW_HEIGHT, rowButton, rowFetched, rowGround, rowName, rowRewards } from 'ui/activity/rewardRow';

const width = 692;

export class MazeRewardItemViewUI extends layout(
  View,
  { width, height: ROW_HEIGHT },
  {
    ...rowGround(width),
    ui_door: image({ x: 16, y: 2, width: 28, height: 36 }),
    ui_name: rowName('', 54),
    ui_rewardPH: rowRewards(487),
    ui_fetchBtn: rowButton(width, '领取奖励'),
    ui_fetched: rowFetched(width),
  },
) {}
