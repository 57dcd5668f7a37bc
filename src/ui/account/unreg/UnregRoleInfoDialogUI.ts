import { box, Dialog, label, layout, panel, view } from 'engine';
import { dialogFrame, FOOT, ground, inset } from 'ui/common/parts';
import { textColor } from 'ui/textColor';
import { column } from './parts';

const [WIDTH, HEIGHT] = [745, 870];
const CONDITIONS = `账号注销需满足以下条件——
1、账号下的所有角色不在联盟内
2、账号下的所有角色没有好友
3、账号下的所有角色处于离线状态，且不在任何队伍之中`;

export class UnregRoleInfoDialogUI extends layout(
  Dialog,
  { width: WIDTH, height: HEIGHT },
  {
    ...dialogFrame(WIDTH, HEIGHT, '账号信息确认', { ui_nextBtn: '下一步' }),
    ui_ground: ground(WIDTH, HEIGHT, FOOT),
    ui_conditions: label({ x: 38, y: 106, text: CONDITIONS, fontSize: 24, leading: 20, color: textColor.title }),
    ui_rolesLabel: label({
      x: 38,
      y: 356,
      text: '您要注销的账号包含以下角色：',
      fontSize: 24,
      color: textColor.title,
    }),
    ui_heads: box(
      { x: 30, y: 404, width: 686, height: 48 },
      {
        ui_serverHead: column('server', 48, '区服'),
        ui_roleHead: column('role', 48, '角色名'),
        ui_levelHead: column('level', 48, '角色等级'),
        ui_statusHead: column('status', 48, '状态'),
      },
    ),
    ui_listGround: inset(26, 452, 694, 258),
    ui_roleListPannel: panel(
      { x: 30, y: 456, width: 686, height: 250, barV: { skin: 'ui/vscroll.png' } },
      { ui_roleListView: view({ width: 686, height: 250 }) },
    ),
  },
) {}
