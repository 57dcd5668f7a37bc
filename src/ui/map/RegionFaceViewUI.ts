import { image, layout, View } from 'engine';

/** Its tip stands where the role is. */
export class RegionFaceViewUI extends layout(
  View,
  { width: 98, height: 145, anchorX: 0.5, anchorY: 1, flat: true },
  {
    m_bg: image({ width: 98, height: 98, skin: 'ui/map_face_bg.png' }),
    ui_front: image({ skin: 'ui/map_face_front2.png' }),
    ui_zaiju: image({ x: 62, y: 62, skin: 'ui/map_face_zaiju.png', visible: false }),
  },
) {}
