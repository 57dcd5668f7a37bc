/*
 * Frames an empty view of 629 x 345 for the action modes, with buttons to confirm or cancel.
 */
import { Dialog, layout, view } from 'engine';
import { dialogFrame, FOOT, ground } from 'ui/common/parts';

export class PetSetAIDialogUI extends layout(
  Dialog,
  { width: 745, height: 645 },
  {
    ...dialogFrame(745, 645, '设置行动模式', { ui_confirmBtn: '确认', ui_cancelBtn: '取消' }),
    ui_ground: ground(745, 645, FOOT),
    ui_listView: view({ x: 68, y: 141, width: 629, height: 345 }),
  },
) {}
