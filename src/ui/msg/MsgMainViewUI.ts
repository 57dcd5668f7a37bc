/*
 * Lays out the message strip: background, a place for messages over all of it, and the chat button
 * on top.
 */
import { box, button, image, layout, View } from 'engine';
import { thumbArea } from 'ui/common/parts';

export class MsgMainViewUI extends layout(
  View,
  { width: 750, height: 264 },
  {
    ui_mask: image({ skin: 'ui/main_msg_bg_102.png' }),
    ui_msgPH: box({ width: 750, height: 264 }),
    m_msgBtn: button({ x: 672, y: 220, skin: 'ui/btn_chat_blue.png' }, { ui_msgArea: thumbArea(-3, -16) }),
  },
) {}
