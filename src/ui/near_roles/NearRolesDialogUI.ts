/*
 * Lays out the list of players nearby, with a refresh button and a search by name at the foot.
 * ui_noneText fills the same height as the list, to stand in for an empty one.
 */
import { Dialog, layout } from 'engine';
import { actionButton, dialogFrame, inset, listPanel, noneText, textField } from 'ui/common/parts';

export class NearRolesDialogUI extends layout(
  Dialog,
  { width: 750, height: 998 },
  {
    ...dialogFrame(750, 998, '附近'),
    ui_ground: inset(14, 77, 722, 809),
    ui_listPanel: listPanel({ x: 48, y: 94, width: 686, height: 775 }),
    ui_noneText: noneText(17, 94, 717, 775, '没有找到其他玩家'),
    ui_refreshBtn: actionButton('other', 48, 907, 163, '刷 新'),
    m_roleNameInput: textField({ x: 241, y: 908, width: 267, prompt: '请输入对方角色名' }),
    ui_findBtn: actionButton('main', 539, 907, 163, '搜 索'),
  },
) {}
