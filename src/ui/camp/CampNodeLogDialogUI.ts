import { box, Dialog, layout, panel } from 'engine';
import { actionButton, dialogFrame, FOOT, ground } from 'ui/common/parts';

export class CampNodeLogDialogUI extends layout(
  Dialog,
  { width: 678, height: 1100 },
  {
    ...dialogFrame(678, 1100, '房间日志'),
    ui_ground: ground(678, 1100, FOOT),
    ui_listPanel: panel(
      { x: 34, y: 99, width: 622, height: 885, barV: { skin: 'ui/vscroll.png' } },
      { ui_listView: box({ width: 622, height: 885 }) },
    ),
    ui_closeBtn1: actionButton('other', 239, 1021, 200, '关 闭'),
  },
) {}
