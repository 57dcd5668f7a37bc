import { image, label, layout, View } from 'engine';
import { stretched } from 'ui/skins';
import { textColor } from 'ui/textColor';

export class SpecialWeaponSlotViewUI extends layout(
  View,
  { width: 100, height: 100 },
  {
    ui_quality: image({ skin: 'ui/skin_q4.png', width: 100, height: 100 }),
    ui_icon: image({ x: 5, y: 5, width: 90, height: 90 }),
    ui_lock: image(
      { ...stretched('bg_black'), width: 100, height: 100, alpha: 0.7 },
      { ui_padlock: image({ x: 50, y: 50, anchorX: 0.5, anchorY: 0.5, skin: 'ui/lock_102.png' }) },
    ),
    ui_isUsing: label({
      x: 4,
      y: 76,
      text: '使用中',
      fontSize: 18,
      bold: true,
      stroke: 3,
      color: textColor.accent,
      visible: false,
    }),
  },
) {}
