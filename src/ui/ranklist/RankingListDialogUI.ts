import { Dialog, layout, tabStrip } from 'engine';
import { dialogFrame, inset, listPanel } from 'ui/common/parts';
import { textColor } from 'ui/textColor';

export class RankingListDialogUI extends layout(
  Dialog,
  { width: 750, height: 1193 },
  {
    ...dialogFrame(750, 1193, '排行榜'),
    ui_tabGround: inset(14, 77, 158, 1102),
    ui_tab: tabStrip({
      x: 28,
      y: 92,
      direction: 'vertical',
      space: 10,
      skin: 'ui/tab_108.png',
      labelSize: 20,
      labelColors: textColor.tab,
    }),
    ui_listGround: inset(180, 77, 556, 1102),
    ui_listPanel: listPanel({ x: 195, y: 106, width: 526, height: 1043 }),
  },
) {}
