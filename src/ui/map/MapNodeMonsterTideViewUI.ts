import { image, label, layout, View } from 'engine';
import { textColor } from 'ui/textColor';

/** A tide's sign over a place on the map. Its tip points at the place. */
export class MapNodeMonsterTideViewUI extends layout(
  View,
  { width: 220, height: 84, anchorX: 0.5, anchorY: 1 },
  {
    ui_frame: image({ skin: 'ui/tide_bg.png' }),
    ui_icon: image({ width: 74, height: 74 }),
    m_labelName: label({ x: 82, y: 12, text: '尸潮来袭...', fontSize: 22, bold: true, color: textColor.title }),
    m_labelTime: label({ x: 82, y: 39, text: '尸潮来袭...', fontSize: 20, bold: true, color: textColor.accent }),
  },
) {}
