import { box, button, image, label, layout, View } from 'engine';
import { stretched } from 'ui/skins';
import { textColor } from 'ui/textColor';

const line = (y: number, fontSize: number, color: string, bold = false) =>
  label({ x: 8, y, width: 224, height: fontSize * 1.25, fontSize, color, bold, align: 'center', overflow: 'hidden' });

export class RoleListItemUI extends layout(
  View,
  { width: 240, height: 222 },
  {
    ui_itemBg: image({ ...stretched('p_120'), width: 240, height: 222 }),
    m_hasPH: box(
      { width: 240, height: 222, visible: false },
      {
        ui_hasBG: box({ x: 55, y: 14, width: 130, height: 130 }),
        ui_name: line(150, 24, textColor.name, true),
        ui_lv: line(184, 20, textColor.label),
        ui_roleLock: image({ x: 14, y: 14, skin: 'ui/lock_102.png', visible: false }),
      },
    ),
    m_nonePH: box(
      { width: 240, height: 222, visible: false },
      {
        m_createBtn: button({ x: 55, y: 46, skin: 'ui/btn8.png' }),
        ui_createSign: image({ x: 80, y: 71, skin: 'ui/create_role.png' }),
      },
    ),
  },
) {}
