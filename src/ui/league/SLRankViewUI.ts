/*
 * Lays out the ranking of leagues as a scrolling list under two titles.
 */
import { box, layout, panel, View } from 'engine';
import { inset } from 'ui/common/parts';
import { NAME_X, trialTitles } from './trialRow';

/**
 * Titles and panel share x 16 and the width 690 of SLRankItemViewUI, so columns line up.
 */
export class SLRankViewUI extends layout(
  View,
  { width: 724, height: 950 },
  {
    ui_ground: inset(-4, 0, 728, 950),
    ...trialTitles(16, 32, 690, NAME_X.league, '联盟名', '积分'),
    ui_rankListPanle: panel(
      { x: 16, y: 86, width: 690, height: 831, barV: { skin: 'ui/vscroll.png' } },
      { ui_rankListView: box() },
    ),
  },
) {}
