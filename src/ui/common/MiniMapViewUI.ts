import { image, label, layout, View } from 'engine';

/** A scrap of a map, to be tapped for the whole one. */
export class MiniMapViewUI extends layout(
  View,
  { width: 104, height: 112, touch: 'on' },
  {
    ui_ground: image({ skin: 'ui/mini_map_bg.png', alpha: 0 }),
    ui_front: image({ skin: 'ui/mini_map_front.png' }),
    ui_band: image({ skin: 'ui/mini_map_bg2.png' }),
    m_nameLabel: label({
      x: -10,
      y: 84,
      width: 124,
      text: '位置',
      fontSize: 20,
      bold: true,
      align: 'center',
      stroke: 3,
    }),
  },
) {}
