/*
 * Lists the role's properties in an empty box, 675 wide like a RolePropertyDialogItemUI row. There
 * are two buttons to close it, in the corner and at the foot.
 */
import { box, button, Dialog, layout } from 'engine';
import { actionButton, frame, inset, thumbArea, titleBar } from 'ui/common/parts';

export class RolePropertyDialogUI extends layout(
  Dialog,
  { width: 750, height: 675 },
  {
    ui_frame: frame(750, 675),
    ui_ground: inset(15, 75, 721, 490),
    ui_titleBar: titleBar(750, '角色状态'),
    ui_closeBtn: button({ x: 683, y: 3, skin: 'ui/dlg_close_btn_1.png' }, { ui_closeArea: thumbArea(-12) }),
    ui_listView: box({ x: 39, y: 94, width: 675, height: 354 }),
    ui_closeBtn1: actionButton('other', 275, 570, 200, '关 闭'),
  },
) {}
