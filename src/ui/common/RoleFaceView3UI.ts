/*
 * An avatar's layer that holds its own background: removing all children of the layer removes that
 * too.
 */
import { image, layout, panel, View } from 'engine';

export class RoleFaceView3UI extends layout(
  View,
  { width: 114, height: 114 },
  {
    m_avatarLayer: panel({ width: 114, height: 114 }, { ui_faceBg: image({ x: -12, y: -12, skin: 'ui/face_bg.png' }) }),
  },
) {}
