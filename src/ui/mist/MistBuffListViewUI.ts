import { layout, View } from 'engine';
import { inset, listPanel, noneText } from 'ui/common/parts';

export class MistBuffListViewUI extends layout(
  View,
  { width: 680, height: 915 },
  {
    ui_ground: inset(0, 0, 680, 915),
    ui_listPanel: listPanel({ x: 30, y: 30, width: 625, height: 855 }),
    ui_noneText: noneText(30, 30, 625, 855, '还没有这样的状态。'),
  },
) {}
