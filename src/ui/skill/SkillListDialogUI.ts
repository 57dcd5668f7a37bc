import { box, Dialog, layout, panel } from 'engine';
import { dialogFrame, inset } from 'ui/common/parts';

export class SkillListDialogUI extends layout(
  Dialog,
  { width: 750, height: 1000, closeEffect: false },
  {
    ...dialogFrame(750, 1000, '--'),
    ui_ground: inset(16, 77, 718, 889),
    ui_listPanel: panel(
      { x: 48, y: 90, width: 670, height: 863, barV: { skin: 'ui/vscroll.png' } },
      { ui_listView: box({ width: 655 }) },
    ),
  },
) {}
