import { box, checkBox, Dialog, image, label, layout } from 'engine';
import { actionButton } from 'ui/common/parts';
import { showcase, showcaseCost } from 'ui/common/showcase';
import { textColor } from 'ui/textColor';

export class SpecialWeaponDialogUI extends layout(
  Dialog,
  { width: 740, height: 1140 },
  {
    ...showcase(740, '特殊武器', 'ui/bg_specialweapon.jpg', {
      ui_pic: image({ x: 277, y: 236, anchorX: 0.5, anchorY: 0.5 }),
    }),
    ui_costView: showcaseCost(),
    ui_unlockByCost: box(
      { x: 194, y: 764, width: 510, height: 210 },
      { ui_costTitle: label({ y: -8, text: '解锁消耗：', fontSize: 20, color: textColor.label }) },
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
