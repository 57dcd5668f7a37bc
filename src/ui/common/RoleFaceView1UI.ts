/*
 * An avatar between a background and a frame. The frame is declared after the avatar's layer, so
 * it covers the avatar's edge.
 */
import { image, layout, panel, View } from 'engine';

export class RoleFaceView1UI extends layout(
  View,
  { width: 118, height: 118 },
  {
    ui_faceBg: image({ x: -10, y: -10, skin: 'ui/face_bg.png' }),
    m_avatarLayer: panel({ x: 59, y: 59, width: 110, height: 110, anchorX: 0.5, anchorY: 0.5 }),
    ui_faceFrame: image({ x: -10, y: -10, skin: 'ui/face_frame.png' }),
  },
) {}
