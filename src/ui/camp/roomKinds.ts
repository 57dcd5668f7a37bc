import { box, label, panel } from 'engine';
import { actionButton, allTab, dialogFrame, inset } from 'ui/common/parts';
import { textColor } from 'ui/textColor';

/** Shared by the dialogs in which a kind of room is chosen and paid. Each describes the chosen kind in its own way. */
export const roomKinds = (title: string) => ({
  ...dialogFrame(750, 1175, title),
  ui_tabPH: box({ x: 25, y: 88 }, { ui_tab: allTab(0, 0) }),
  ui_listGround: inset(14, 146, 722, 412),
  ui_listPanel: panel(
    { x: 58, y: 178, width: 628, height: 362, barV: { skin: 'ui/vscroll.png' } },
    { ui_listView: box({ x: 34, width: 558, height: 362 }) },
  ),
  ui_detail: inset(14, 572, 722, 190),
  ui_name: label({ x: 55, y: 596, width: 360, fontSize: 26, bold: true, color: textColor.accent }),
  ui_costGround: inset(14, 776, 722, 246),
  ui_costPH: box({ x: 55, y: 800, width: 640, height: 200 }),
  ui_createBtn: actionButton('main', 255, 1066, 240, '创 建'),
});
