import { html, image, label, layout, View } from 'engine';
import { rowEnd, rowGround } from 'ui/common/chooser';
import { actionButton } from 'ui/common/parts';
import { textColor } from 'ui/textColor';

/** A specialisation, with the button that fits its state. */
export class SkillInfoZJItemViewUI extends layout(
  View,
  { width: 680, height: 116 },
  {
    ui_ground: rowGround(680, 116),
    ui_end: rowEnd(530, 150, 116),
    m_icon: image({ x: 10, y: 11, width: 93, height: 93 }),
    ui_lock: image({ x: 42, y: 40, skin: 'ui/lock_102.png' }),
    m_txtName: label({ x: 117, y: 10, fontSize: 22, bold: true, color: textColor.name }),
    ui_lv: label({ x: 365, y: 11, width: 150, fontSize: 20, color: '#f5ecc5', align: 'right' }),
    ui_htmlDes: html({ x: 117, y: 44, width: 404 }),
    ui_upgradeBtn: actionButton('other', 545, 26, 120, '升级'),
    ui_lvStatus: label({
      x: 530,
      width: 150,
      height: 116,
      fontSize: 24,
      bold: true,
      align: 'center',
      valign: 'middle',
      visible: false,
    }),
  },
) {}
