import { box, Dialog, layout } from 'engine';
import { actionButton, closeButton, frame, inset, titleBar } from 'ui/common/parts';

export class QuestDialogUI extends layout(
  Dialog,
  { width: 750, height: 1175 },
  {
    ui_frame: frame(750, 1175),
    ui_titleBar: titleBar(750, '任务列表'),
    ui_closeBtn: closeButton(680),
    ui_tabPH: box({ x: 36, y: 86 }),
    ui_ground: inset(14, 150, 722, 914),
    ui_stackPH: box({ x: 36, y: 168, width: 678, height: 878 }),
    ui_closeBtn1: actionButton('other', 275, 1082, 200, '关 闭'),
  },
) {}
