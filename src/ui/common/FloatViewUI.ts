import { html, image, layout, registerView, View } from 'engine';
import { stretched } from 'ui/skins';

/** A line that floats over the scene. It stands in the middle of the view, however high it is. */
export class FloatViewUI extends layout(
  View,
  { width: 400, height: 100, anchorX: 0.5, anchorY: 0.5 },
  {
    ui_bg: image({
      x: -14,
      y: 50,
      anchorY: 0.5,
      width: 428,
      height: 56,
      ...stretched('skin_title'),
    }),
    m_icon: image({ x: 28, y: 28, width: 44, height: 44, visible: false }),
    m_html: html({ x: 99, y: 50, width: 301, height: 30, anchorY: 0.5, style: { valign: 'middle', stroke: 3 } }),
  },
) {}
registerView('ui.common.FloatViewUI', FloatViewUI);
