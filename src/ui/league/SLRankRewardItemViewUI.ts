/*
 * Lays out the reward for one rank, with a hidden frame that can mark the row.
 */
import { image, label, layout, View, view } from 'engine';
import { stretched } from 'ui/skins';
import { textColor } from 'ui/textColor';

/**
 * The reward place is scaled to 100 * 0.65 = 65, which leaves 5 above and below in the 75 of the
 * row.
 */
export class SLRankRewardItemViewUI extends layout(
  View,
  { width: 500, height: 75 },
  {
    ui_bg: image({ ...stretched('p_117'), width: 500, height: 75 }),
    ui_mine: image({ ...stretched('select'), width: 500, height: 75, visible: false }),
    ui_rank: label({ x: 24, height: 75, fontSize: 26, bold: true, color: textColor.title, valign: 'middle' }),
    ui_rewardPH: view({ x: 150, y: 5, width: 100, height: 100, scaleX: 0.65, scaleY: 0.65 }),
  },
) {}
