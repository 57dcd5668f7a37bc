import { box, Dialog, layout } from 'engine';
import { actionButton, dialogFrame, inset } from 'ui/common/parts';

export class QuestDialogUI extends layout(
  Dialog,
  { width: 750, height: 1175 },
  {
    ...dialogFrame(750, 1175, '任务列表'),
    ui_tabPH: box({ x: 30, y: 94 }),
    ui_ground: inset(14, 152, 722, 846),
    ui_stackPH: box({ x: 42, y: 178, width: 678, height: 793 }),
    ui_closeBtn1: actionButton('other', 255, 1054, 240, '关 闭'),
  },
) {}
