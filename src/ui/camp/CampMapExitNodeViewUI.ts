import { image, label, layout, View } from 'engine';

/** The way out of a camp. */
export class CampMapExitNodeViewUI extends layout(
  View,
  { width: 80, height: 80, anchorX: 0.5, anchorY: 0.5 },
  {
    ui_sign: image({ skin: 'ui/out.png' }),
    m_name: label({ x: -80, y: 82, width: 240, fontSize: 24, color: '#ffffff', align: 'center', stroke: 3 }),
  },
) {}
