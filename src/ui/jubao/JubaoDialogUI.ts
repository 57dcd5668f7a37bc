/*
 * Lays out the dialog for reporting a player: the player's name, a list of messages, and a notice
 * for when the list is empty.
 */
import { box, Dialog, label, layout } from 'engine';
import { dialogFrame, FOOT, ground, listPanel, noneText } from 'ui/common/parts';
import { textColor } from 'ui/textColor';

/**
 * listPanel and ui_noneText have the same rectangle, 670 by 683 at 4, 62, so they must move
 * together.
 */
export class JubaoDialogUI extends layout(
  Dialog,
  { width: 750, height: 1000 },
  {
    ...dialogFrame(750, 1000, '举报', { ui_jubaoBtn: '确定举报', ui_cancelBtn: '取 消' }),
    ui_ground: ground(750, 1000, FOOT),
    ui_middle: box(
      { x: 36, y: 108, width: 678, height: 768 },
      {
        ui_roleName: label({ x: 8, text: '举报玩家:xxx', fontSize: 24, bold: true, color: textColor.name }),
        listPanel: listPanel({ x: 4, y: 62, width: 670, height: 683 }),
        ui_noneText: noneText(4, 62, 670, 683, '电台里没有这名玩家的发言'),
      },
    ),
  },
) {}
