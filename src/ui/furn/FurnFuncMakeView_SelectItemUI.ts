import { image, label, layout, View } from 'engine';
import { stretched } from 'ui/skins';
import { textColor } from 'ui/textColor';

export class FurnFuncMakeView_SelectItemUI extends layout(
  View,
  { width: 147, height: 223 },
  {
    m_bg: image({ ...stretched('p_120'), width: 147, height: 223 }),
    ui_well: image({ x: 9, y: 10, ...stretched('p_116'), width: 129, height: 144 }),
    m_icon: image({ x: 23, y: 32, width: 100, height: 100 }),
    ui_lock: image(
      { x: 9, y: 10, ...stretched('bg_black'), width: 129, height: 144, alpha: 0.75, visible: false },
      { ui_padlock: image({ x: 64, y: 72, anchorX: 0.5, anchorY: 0.5, skin: 'ui/lock_102.png' }) },
    ),
    m_name: label({
      x: 4,
      y: 164,
      width: 139,
      height: 46,
      text: '物品名称',
      fontSize: 22,
      bold: true,
      color: textColor.name,
      align: 'center',
      valign: 'middle',
      overflow: 'hidden',
    }),
  },
) {}
