import { box, checkBox, Dialog, html, image, label, layout, panel } from 'engine';
import { actionButton, dialogFrame, inset } from 'ui/common/parts';
import { stretched } from 'ui/skins';
import { textColor } from 'ui/textColor';

/** All special weapons in a column, the chosen one beside it. */
export class SpecialWeaponDialogUI extends layout(
  Dialog,
  { width: 740, height: 1140 },
  {
    ...dialogFrame(740, 1140, '特殊武器'),
    ui_slotGround: inset(14, 77, 150, 1048),
    ui_slotListPanel: panel({ x: 22, y: 90, width: 134, height: 1022 }),
    ui_picGround: image(
      { x: 172, y: 82, skin: 'ui/bg_specialweapon.jpg', width: 554, height: 420 },
      {
        ui_pic: image({ x: 277, y: 226, anchorX: 0.5, anchorY: 0.5 }),
        ui_strip: image({ ...stretched('bg_black'), width: 554, height: 52, alpha: 0.6 }),
        ui_name: label({ x: 18, height: 52, fontSize: 26, bold: true, color: textColor.title, valign: 'middle' }),
        ui_lockStatus: label({ x: 336, width: 200, height: 52, fontSize: 20, align: 'right', valign: 'middle' }),
      },
    ),
    ui_desGround: inset(172, 512, 554, 220),
    ui_des: html({ x: 194, y: 532, width: 510 }),
    ui_costView: inset(172, 742, 554, 250),
    ui_unlockByCost: box(
      { x: 194, y: 760, width: 510, height: 210 },
      { ui_costTitle: label({ text: '解锁消耗：', fontSize: 20, color: textColor.label }) },
    ),
    ui_consumeLabel: label({ x: 194, y: 764, fontSize: 22, color: textColor.label }),
    ui_autoCHK: checkBox({
      x: 190,
      y: 1040,
      height: 60,
      skin: 'ui/checkbox_01.png',
      label: '自动',
      labelSize: 24,
      labelBold: false,
      labelColors: textColor.title,
    }),
    ui_unlockBtn: actionButton('main', 350, 1036, 220, '立即解锁'),
    ui_usingBtn: actionButton('main', 350, 1036, 220, '装 备'),
  },
) {}
