import { html, image, label, layout, View } from 'engine';
import { stretched } from 'ui/skins';
import { textColor } from 'ui/textColor';

/** One level of access, to be chosen. */
export class CampNodeAuthItemUI extends layout(
  View,
  { width: 690, height: 110 },
  {
    ui_ground: image({ ...stretched('p_117'), width: 690, height: 110 }),
    ui_box: image({ x: 20, y: 38, skin: 'ui/check_1.png' }),
    m_check: image({ x: 20, y: 38, skin: 'ui/check_2.png' }),
    m_name: label({ x: 74, y: 18, width: 590, fontSize: 24, bold: true, color: textColor.name }),
    m_desHtml: html({ x: 74, y: 60, width: 590 }),
  },
) {}
