import { image, label, layout, View } from 'engine';
import { actionButton, listPanel } from 'ui/common/parts';
import { textColor } from 'ui/textColor';

const count = { y: 342, height: 64, valign: 'middle', bold: true, stroke: 3 } as const;

export class MazeRewardViewUI extends layout(
  View,
  { width: 710, height: 1000 },
  {
    ui_bg: image({ x: -7, y: -3, skin: 'ui/hdhb_5.jpg' }),
    ui_unlockName: label({ x: 20, ...count, text: '已解锁真相:', fontSize: 24 }),
    ui_unlockLabel: label({ x: 162, ...count, fontSize: 30, color: textColor.accent }),
    ui_viewBtn: actionButton('other', 510, 342, 184, '查看'),
    ui_listPanel: listPanel({ x: 9, y: 426, width: 701, height: 552 }),
  },
) {}
