import { image, label, layout, View } from 'engine';

/** The way out of a camp. */
export class CampMapExitNodeViewUI extends layout(
  View,
  { width: 80, height: 80, anchorX: 0.5, anchorY: 0.5 },
  {
    ui_sign: image({ skin: 'ui/out.png' }),
    /** The name stands at the right, because the map opens with that part of the cell in sight. */
    m_name: label({ x: 28, y: 82, width: 170, fontSize: 24, color: '#ffffff', stroke: 3, touch: 'on' }),
  },
) {}
