import { image, label, layout, View } from 'engine';
import { stretched } from 'ui/skins';

/** A place on the map of its region: its centre stands where the place lies. */
export class NodeMapViewUI extends layout(
  View,
  { anchorX: 0.5, anchorY: 0.5 },
  {
    m_icon: image({}, { m_lock: image({ anchorX: 1, anchorY: 1, skin: 'ui/lock_102.png', visible: false }) }),
    ui_bg: image(
      { anchorX: 0.5, ...stretched('common_bg'), touch: 'on' },
      {
        m_name: label({ y: 3, anchorX: 0.5, fontSize: 24, bold: true, stroke: 2 }),
        ui_tbattleOccupy: label({ y: 33, anchorX: 0.5, fontSize: 20, color: '#34de1d' }),
      },
    ),
  },
) {}
