import { button, checkBox, image, label, layout, View } from 'engine';
import { stretched } from 'ui/skins';
import { textColor } from 'ui/textColor';

export class RechargeSelectItemViewUI extends layout(
  View,
  { width: 685, height: 193 },
  {
    ui_bg: image({ x: 16, y: 5, ...stretched('talk_6'), width: 653, height: 183 }),
    m_icon: image({ x: 52, y: 68, width: 56, height: 56 }),
    m_nameLabel: label({ x: 136, height: 193, text: '???', fontSize: 40, color: textColor.onPaper, valign: 'middle' }),
    m_check: checkBox({ x: 590, y: 79, skin: 'ui/pay_check.png', touch: 'off' }),
    m_click: button({ width: 685, height: 193 }),
  },
) {}
