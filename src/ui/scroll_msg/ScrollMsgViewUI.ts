import { html, image, layout, View } from 'engine';

export class ScrollMsgViewUI extends layout(
  View,
  { width: 750, height: 1334, mouseThrough: true },
  {
    /**
     * The announcement runs on the edge of the screen, where it hides neither titles of dialogs nor the role's values.
     */
    m_imgBg: image({ skin: 'ui/scroll_msg_bg.png', touch: 'off', visible: false }),
    m_htmlMsg: html({ x: 750, y: 15, height: 30, touch: 'off' }),
  },
) {}
