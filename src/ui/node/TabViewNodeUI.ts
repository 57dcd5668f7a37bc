import { html, image, label, layout, View, view } from 'engine';
import { textColor } from 'ui/textColor';

export class TabViewNodeUI extends layout(
  View,
  { width: 750, height: 1334 },
  {
    m_nodeLayer: view({ width: 750, height: 1334, mouseThrough: true }),
    ui_placeBg: image({ y: 197, skin: 'ui/main_msg_bg_102.png' }),
    ui_placeName: label({ x: 24, y: 244, text: '--', fontSize: 30, bold: true, color: textColor.title }),
    ui_placeDes: html({ x: 24, y: 304, width: 702 }),
    ui_weatherDes: label({ x: 24, y: 386, text: '--', fontSize: 24, color: textColor.quiet }),
    m_mapPH: view({ y: 197, width: 750, height: 992, mouseThrough: true }),
  },
) {}
