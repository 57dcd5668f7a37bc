import { html, image, layout, View } from 'engine';

export class ScrollMsgViewUI extends layout(
  View,
  { width: 750, height: 1334, mouseThrough: true },
  {
    m_imgBg: image({ y: 113, skin: 'ui/scroll_msg_bg.png', touch: 'off', visible: false }),
    m_htmlMsg: html({ x: 750, y: 128, height: 30, touch: 'off' }),
  },
) {}
