import { box, image, label, layout, View } from 'engine';
import { stretched } from 'ui/skins';
import { textColor } from 'ui/textColor';

const line = { width: 155, align: 'center', bold: true, color: textColor.title } as const;

export class Day7ItemViewUI extends layout(
  View,
  { width: 155, height: 233 },
  {
    m_bg: image({ ...stretched('p_119'), width: 155, height: 233 }),
    m_dayLabel: label({ ...line, y: 14, text: '第1日', fontSize: 24 }),
    ui_itemPH: box({ x: 23.5, y: 60, width: 108, height: 108 }),
    m_nameLabel: label({ ...line, y: 192, text: '物品名称', fontSize: 22 }),
    m_fetchedImg: image({
      x: 77,
      y: 114,
      anchorX: 0.5,
      anchorY: 0.5,
      rotation: -20,
      skin: 'ui/day7_feteched.png',
      visible: false,
    }),
  },
) {}
