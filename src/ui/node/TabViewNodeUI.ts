import { image, layout, View, view } from 'engine';

export class TabViewNodeUI extends layout(
  View,
  { width: 750, height: 1334 },
  {
    m_nodeLayer: view({ width: 750, height: 1334, mouseThrough: true }),
    ui_msgBg: image({ y: 197, skin: 'ui/main_msg_bg_102.png' }),
    m_mapPH: view({ y: 197, width: 750, height: 992, mouseThrough: true }),
  },
) {}
