import { box, html, layout, panel, View } from 'engine';
import { divider, itemName, noneText } from 'ui/common/parts';

/** All gear with slots, the chosen piece, and its slots. */
export class EmbedModifyViewUI extends layout(
  View,
  { width: 678, height: 975 },
  {
    ui_equipPanel: panel(
      { x: 8, width: 670, height: 262, barV: { skin: 'ui/vscroll.png' } },
      { m_equipIconsView: box() },
    ),
    ui_details: box(
      { y: 272, width: 678, height: 703 },
      {
        ui_line: divider(0, 0, 678),
        ui_name: itemName(14, 18, 650),
        ui_des: html({ x: 14, width: 650 }),
        ui_properties: box({ x: 14, width: 650 }),
        ui_slotPanel: panel(
          { x: -4, y: 206, width: 690, height: 497, barV: { skin: 'ui/vscroll.png' } },
          { ui_slotView: box() },
        ),
      },
    ),
    ui_empty: box(
      { y: 272, width: 678, height: 703, visible: false },
      { ui_emptyText: noneText(0, 0, 678, 400, '没有可改装装备') },
    ),
  },
) {}
