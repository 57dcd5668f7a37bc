import { layout, View } from 'engine';
import { listPanel, noneText } from 'ui/common/parts';

export class QuestNormalViewUI extends layout(
  View,
  { width: 678, height: 792 },
  {
    ui_listPanel: listPanel({ width: 655, height: 792 }),
    ui_none: noneText(0, 0, 666, 792, ''),
  },
) {}
