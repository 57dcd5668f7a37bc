/*
 * Lays out the points of each member in a scrolling list under two titles.
 */
import { box, Dialog, layout, panel } from 'engine';
import { dialogFrame, ground } from 'ui/common/parts';
import { NAME_X, trialTitles } from './trialRow';

/**
 * Titles and panel both start at x 34 and are 680 wide, the width of SLMemberRankItemViewUI, which
 * keeps the columns in line.
 */
export class SLMemberRankDialogUI extends layout(
  Dialog,
  { width: 748, height: 915 },
  {
    ...dialogFrame(748, 915, '成员积分详情'),
    ui_ground: ground(748, 915),
    ...trialTitles(34, 108, 680, NAME_X.role, '角色名', '获得积分'),
    ui_rankListPanel: panel(
      { x: 34, y: 158, width: 680, height: 677, barV: { skin: 'ui/vscroll.png' } },
      { ui_rankListView: box() },
    ),
  },
) {}
