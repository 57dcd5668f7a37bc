/*
 * Lays out the choice of who may enter a room, with a separate tick for making it the default
 * entrance.
 */
import { box, Dialog, image, label, layout } from 'engine';
import { dialogFrame, FOOT, ground } from 'ui/common/parts';
import { textColor } from 'ui/textColor';

/**
 * ui_listView is a plain box without a scroll bar. Three levels of 110 fit its height of 384, but
 * a fourth would reach y = 580 and run into ui_entrySelect at 540.
 */
export class CampNodeAuthSetDialogUI extends layout(
  Dialog,
  { width: 750, height: 724 },
  {
    ...dialogFrame(750, 724, '设置房间权限', { ui_confirmBtn: '确 认', ui_cancelBtn: '取 消' }),
    ui_ground: ground(750, 724, FOOT),
    ui_hint: label({ x: 40, y: 98, text: '设置联盟成员对此房间的访问权限', fontSize: 22, color: textColor.label }),
    ui_listView: box({ x: 30, y: 140, width: 690, height: 384 }),
    ui_entrySelect: box(
      { x: 30, y: 540, width: 690, height: 76 },
      {
        ui_entryBox: image({ x: 20, y: 21, skin: 'ui/check_1.png' }),
        ui_entrySelectCheck: image({ x: 20, y: 21, skin: 'ui/check_2.png', visible: false }),
        ui_entryLabel: label({
          x: 74,
          height: 76,
          text: '设置为默认进入节点',
          fontSize: 24,
          color: textColor.title,
          valign: 'middle',
        }),
      },
    ),
  },
) {}
