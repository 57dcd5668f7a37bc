import { box, layout, panel, View } from 'engine';

export class QuestNormalViewUI extends layout(
  View,
  { width: 678, height: 792 },
  {
    ui_listPanel: panel({ width: 655, height: 792, barV: { skin: 'ui/vscroll.png' } }, { ui_listView: box({}) }),
  },
) {}
