import { box, layout, panel, View } from 'engine';
import { inset } from 'ui/common/parts';

export class TabViewKnowledgeUI extends layout(
  View,
  { width: 750, height: 1130 },
  {
    ui_ground: inset(8, 190, 734, 916),
    ui_tabPH: box({ x: 22, y: 212 }),
    ui_listPanel: panel(
      { x: 48, y: 288, width: 675, height: 798, barV: { skin: 'ui/vscroll.png' } },
      { ui_listView: box({ width: 655, height: 788 }) },
    ),
  },
) {}
