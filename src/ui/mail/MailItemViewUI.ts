import { image, label, layout, View } from 'engine';
import { stretched } from 'ui/skins';
import { textColor } from 'ui/textColor';

const LEFT = 100;
const small = { height: 24, fontSize: 20, overflow: 'hidden' } as const;

export class MailItemViewUI extends layout(
  View,
  { width: 659, height: 119 },
  {
    ui_bg: image({ ...stretched('p_117'), width: 659, height: 119 }),
    m_titleImage: image({ x: 22, y: 37, skin: 'ui/unread.png' }),
    m_titleLabel: label({
      x: LEFT,
      y: 14,
      width: 530,
      text: '邮件标题',
      fontSize: 24,
      bold: true,
      color: textColor.name,
    }),
    ui_senderName: label({ x: LEFT, y: 51, width: 530, ...small, text: '发件人:XXX', color: textColor.label }),
    ui_sendTime: label({ x: LEFT, y: 81, width: 290, ...small, text: '发送时间:', color: textColor.quiet }),
    ui_leftTimeCaption: label({ x: 400, y: 81, ...small, text: '过期时间:', color: textColor.quiet }),
    m_leftTime: label({ x: 495, y: 81, width: 150, ...small, text: '14天', color: textColor.label }),
  },
) {}
