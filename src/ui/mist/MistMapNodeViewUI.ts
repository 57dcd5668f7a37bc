import { image, label, layout, View } from 'engine';
import { stretched } from 'ui/skins';

/** A zone of the mist on the map of its region. */
export class MistMapNodeViewUI extends layout(
  View,
  { width: 200, height: 200, anchorX: 0.5, anchorY: 0.5, mouseThrough: true },
  {
    ui_icon: image({ x: 100, y: 100, anchorX: 0.5, anchorY: 0.5, skin: 'mist/map_icons/mist_1.png', touch: 'on' }),
    ui_nameBg: image(
      { x: 100, y: 172, anchorX: 0.5, ...stretched('common_bg'), height: 36, touch: 'on' },
      { ui_nameLabel: label({ x: 12, y: 3, text: '迷雾节点', fontSize: 24, bold: true, stroke: 2, color: '#dfeee6' }) },
    ),
  },
) {}
