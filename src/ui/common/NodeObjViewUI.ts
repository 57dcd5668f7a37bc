import { image, label, layout, View } from 'engine';

/** A photo, pinned up askew. */
export class NodeObjViewUI extends layout(
  View,
  { width: 111, height: 136, touch: 'on' },
  {
    m_icon: image(
      { x: 55.5, y: 68, width: 111, height: 136, anchorX: 0.5, anchorY: 0.5, rotation: -5 },
      { m_nameLabel: label({ x: -30, y: 106, width: 171, fontSize: 20, bold: true, align: 'center', stroke: 3 }) },
    ),
    m_questTag: image({ x: 92, y: -12, scaleX: 0.7, scaleY: 0.7, rotation: -10, visible: false }),
  },
) {}
