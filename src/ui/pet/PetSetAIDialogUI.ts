import { Dialog, layout, view } from 'engine';
import { dialogFrame, FOOT, ground } from 'ui/common/parts';

export class PetSetAIDialogUI extends layout(
  Dialog,
  { width: 745, height: 545 },
  {
    ...dialogFrame(745, 545, '设置行动模式', { ui_confirmBtn: '确认', ui_cancelBtn: '取消' }),
    ui_ground: ground(745, 545, FOOT),
    ui_listView: view({ x: 68, y: 102, width: 629, height: 345 }),
  },
) {}
