import { box, Dialog, label, layout, panel } from 'engine';
import { dialogFrame, ground } from 'ui/common/parts';
import { textColor } from 'ui/textColor';

/** The rewards of members, by the rank of their league. */
export class SLRankRewardDialogUI extends layout(
  Dialog,
  { width: 616, height: 516 },
  {
    ...dialogFrame(616, 516, '排名奖励'),
    ui_ground: ground(616, 516),
    ui_rank: label({ x: 58, y: 92, fontSize: 24, bold: true, color: textColor.title }),
    ui_rewardsPanel: panel(
      { x: 58, y: 136, width: 536, height: 352, barV: { skin: 'ui/vscroll.png' } },
      { ui_rewards: box() },
    ),
  },
) {}
