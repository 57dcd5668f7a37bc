import { image, label, layout, View } from 'engine';

/** The skill that a fighter is about to use. */
export class BattleActionViewUI extends layout(
  View,
  { width: 100, height: 30 },
  {
    ui_strip: image({ x: 50, y: 20, anchorX: 0.5, anchorY: 0.5, scaleX: -1, skin: 'ui/battle_action.png' }),
    ui_name: label({
      y: 3,
      width: 100,
      height: 26,
      text: '移动',
      fontSize: 20,
      bold: true,
      color: '#ffff00',
      stroke: 4,
      strokeColor: '#771311',
      align: 'center',
      valign: 'middle',
    }),
  },
) {}

/** The special weapon that a fighter uses. */
export class BattleSPWActionViewUI extends layout(
  View,
  { width: 300, height: 66 },
  {
    ui_bg: image({ x: 149, y: 17, anchorX: 0.5, skin: 'ui/bg_battle_spw.png' }),
    ui_iconBg: image(
      { x: 29, skin: 'ui/bg_special_weapon_little.png' },
      { ui_icon: image({ x: 14, y: 14, width: 28, height: 28 }) },
    ),
    ui_name: label({
      x: 78,
      y: 12,
      width: 205,
      height: 24,
      text: '自制榴弹发射器',
      fontSize: 24,
      bold: true,
      italic: true,
      color: '#fed329',
      stroke: 4,
      strokeColor: '#410000',
    }),
  },
) {}
