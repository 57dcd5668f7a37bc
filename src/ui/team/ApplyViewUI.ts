import { box, layout, panel, View } from 'engine';
import { inset } from 'ui/common/parts';

export class ApplyViewUI extends layout(
  View,
  { width: 719, height: 850 },
  {
    ui_ground: inset(0, 0, 720, 832),
    ui_listPanel: panel(
      { x: 33, y: 8, width: 683, height: 790, barV: { skin: 'ui/vscroll.png' } },
      { ui_listView: box({ width: 648, height: 790 }) },
    ),
  },
) {}
