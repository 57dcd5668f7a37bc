import { button, label, layout, View } from 'engine';

/** A road sign. */
export class MapRegionView_AdjacentUI extends layout(
  View,
  { width: 186, height: 65, anchorX: 0.5, anchorY: 0.5 },
  {
    m_btn: button({ width: 186, height: 65, skin: 'ui/btn_map_adjacent_region.png' }),
    m_name: label({
      width: 186,
      height: 56,
      text: '郊外营地',
      fontSize: 24,
      bold: true,
      align: 'center',
      valign: 'middle',
      stroke: 3,
      touch: 'off',
    }),
  },
) {}
