/*
 * A page that is one scrolling list, 640 wide in a panel of 655, which leaves 15 for the bar.
 */
import { box, layout, panel, View } from 'engine';

export class FurnFuncEnterViewUI extends layout(
  View,
  { width: 710, height: 681 },
  {
    ui_listPanel: panel(
      { x: 35, y: 0, width: 655, height: 681, barV: { skin: 'ui/vscroll.png' } },
      { m_listView: box({ width: 640, height: 485 }) },
    ),
  },
) {}
