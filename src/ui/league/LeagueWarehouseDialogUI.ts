import { Dialog, layout } from 'engine';
import { allTab, dialogFrame, ground, listPanel } from 'ui/common/parts';

export class LeagueWarehouseDialogUI extends layout(
  Dialog,
  { width: 678, height: 1054 },
  {
    ...dialogFrame(678, 1054, '营地仓库'),
    ui_ground: ground(678, 1054),
    // Rows that are scrolled up lie over the tab.
    ui_tab: allTab(39, 96),
    ui_listPanel: listPanel({ x: 39, y: 91, width: 600, height: 887 }),
  },
) {}
