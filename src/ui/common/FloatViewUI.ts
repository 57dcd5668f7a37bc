import { html, image, layout, registerView, View } from 'engine';

declare module 'engine' {
  interface Views {
    'ui.common.FloatViewUI': typeof FloatViewUI;
  }
}

/** A line that floats over the scene. It stands in the middle of the view, however high it is. */
export class FloatViewUI extends layout(
  View,
  { width: 400, height: 100, anchorX: 0.5, anchorY: 0.5 },
  {
    m_icon: image({ x: 20, y: 20, width: 60, height: 60, visible: false }),
    m_html: html({ x: 99, y: 50, width: 301, height: 30, anchorY: 0.5, style: { valign: 'middle', stroke: 3 } }),
  },
) {}
registerView('ui.common.FloatViewUI', FloatViewUI);
