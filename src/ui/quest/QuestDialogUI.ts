import { box, Dialog, layout } from 'engine';
import { actionButton, closeButton, frame, inset, titleBar } from 'ui/common/parts';

export class QuestDialogUI extends layout(
  Dialog,
  { width: 750, height: 1175 },
  {
    ui_frame: frame(750, 1175),
    ui_titleBar: titleBar(750, '任务列表'),
    ui_closeBtn: closeButton(680),
    ui_tabPH: box({ x: 30, y: 94 }),
    ui_ground: inset(14, 152, 722, 846),
    ui_stackPH: box({ x: 42, y: 178, width: 678, height: 793 }),
    ui_closeBtn1: actionButton('other', 255, 1054, 240, '关 闭'),
  },
) {}
