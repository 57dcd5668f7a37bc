import { box, layout, panel, View, view } from 'engine';
import { actionButton, note } from 'ui/common/parts';
import { FIGURE_Y, shelter } from './parts';

export class RoleListSceneUI extends layout(
  View,
  { width: 750, height: 1334 },
  {
    ...shelter('角色列表'),
    ui_note: note('还没有角色', '点右边的加号，创建一个吧。'),
    ui_figurePH: box({ x: 252, y: FIGURE_Y }),
    ui_rolesPanel: panel(
      { x: 486, y: 136, width: 250, height: 1046, barV: { skin: 'ui/vscroll.png' } },
      { m_listView: view() },
    ),
    m_backBtn: actionButton('other', 20, 1230, 200, '返回'),
    m_nextBtn: actionButton('main', 530, 1230, 200, '继续'),
  },
) {}
