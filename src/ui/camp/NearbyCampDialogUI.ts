import { box, Dialog, layout, panel } from 'engine';
import { dialogFrame, inset } from 'ui/common/parts';

export class NearbyCampDialogUI extends layout(
  Dialog,
  { width: 750, height: 1175 },
  {
    ...dialogFrame(750, 1175, '营地入口'),
    ui_ground: inset(14, 77, 722, 1064),
    ui_listPanel: panel(
      { x: 31, y: 97, width: 700, height: 1024, barV: { skin: 'ui/vscroll.png' } },
      { ui_listView: box({ width: 690, height: 965 }) },
    ),
  },
) {}
