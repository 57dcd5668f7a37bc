/*
 * Lays out one message row: a check box and the message as HTML.
 */
import { html, image, layout, View } from 'engine';

/**
 * The tick is a child of its box and starts hidden.
 */
export class JubaoMsgItemViewUI extends layout(
  View,
  { width: 670, height: 49 },
  {
    ui_checkBg: image(
      { x: 14, y: 8, skin: 'ui/check_1.png' },
      { ui_checkPoint: image({ skin: 'ui/check_2.png', visible: false }) },
    ),
    ui_msg: html({ x: 68, y: 10, width: 577 }),
  },
) {}
