import { box, button, image, layout, tabStrip, View } from 'engine';
import { inset, plate, textField, thumbArea } from 'ui/common/parts';
import { stretched } from 'ui/skins';
import { textColor } from 'ui/textColor';

/** Opens over the strip and all that lies below it. Taps outside the frame reach the button under it. */
export class MsgFullViewUI extends layout(
  View,
  { width: 750, height: 1334 },
  {
    ui_closeBtn: button({ width: 750, height: 1332 }),
    m_bg: image(
      { y: 197, width: 750, height: 992, ...stretched('p_003'), touch: 'on' },
      {
        m_tab: tabStrip({
          x: 20,
          y: 27,
          direction: 'vertical',
          space: 25,
          skin: 'ui/tab_110.png',
          labels: ['综 合', '电 台', '附 近', '私 聊', '队 伍', '联 盟'],
          labelColors: textColor.tab,
        }),
        ui_msgGround: inset(152, 20, 578, 835),
        ui_msgPanelPH: box({ x: 180, y: 34, width: 536, height: 807 }),
        m_input: textField({
          x: 20,
          y: 895,
          width: 408,
          height: 50,
          fontSize: 20,
          maxChars: 80,
          prompt: '请输入聊天内容',
        }),
        m_sendBtn: button({ x: 446, y: 884, ...plate('main', 128, '发 送', 71) }),
        m_closeBtn: button(
          { x: 660, y: 942, skin: 'ui/btn_chat_blue.png', scaleY: -1 },
          { ui_closeArea: thumbArea(-3, -8) },
        ),
      },
    ),
  },
) {}
