import { box, Dialog, layout, panel } from 'engine';
import { dialogFrame, inset } from 'ui/common/parts';

/** The scroll bar comes when the list may be scrolled. */
export class SkillSelectDialogUI extends layout(
  Dialog,
  { width: 750, height: 850 },
  {
    ...dialogFrame(750, 850, '选择技能'),
    ui_ground: inset(16, 77, 718, 739),
    ui_listPanel: panel({ x: 27, y: 98, width: 702, height: 698 }, { ui_listView: box({ width: 680 }) }),
  },
) {}
