import { image, label, layout, View } from 'engine';

/** A room on the map of its camp. */
export class CampMapNodeViewUI extends layout(
  View,
  { width: 331, height: 220, anchorX: 0.5, anchorY: 0.5 },
  {
    m_thumb: image({ width: 300, height: 190, anchorX: 0.5, anchorY: 0.5 }),
    m_bgImg: image(),
    ui_namePlate: image(
      { x: 12, y: 12, skin: 'ui/camp_node_name.png' },
      { m_nameLabel: label({ x: 10, width: 162, height: 36, fontSize: 18, color: '#ffffff', valign: 'middle' }) },
    ),
    ui_authTip1: image({ x: 277, y: 28, skin: 'ui/camp_auth_tip.png' }),
    ui_authTip2: image({ x: 277, y: 56, skin: 'ui/camp_auth_tip.png', visible: false }),
    ui_entryTip: image({ x: 274, y: 25, skin: 'ui/camp_entry.png' }),
  },
) {}
