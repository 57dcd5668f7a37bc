/*
 * Lays out the gear page of a role. ui_petPH and ui_rolePH share one point, and the role comes
 * later, so it stands in front of the pet. The root has mouseThrough: taps that hit neither gear
 * nor button go on to what lies below.
 */
import { box, button, checkBox, image, layout, View } from 'engine';
import { stretched } from 'ui/skins';
import { textColor } from 'ui/textColor';

/**
 * Takes 0 to 3: the table has four places, and the same index picks the skin. With both anchors at
 * 0.5, x and y mean the button's middle, so planButton(1) is centred at 252 + 96 = 348 on the
 * page.
 */
const planButton = (index: number) =>
  button({ x: [30, 96, 162, 227][index], y: 40, anchorX: 0.5, anchorY: 0.5, skin: `ui/btn_yjhz_${index}.png` });

/** Figure, pet and vehicle stand before the slots of gear; buttons lie over both. */
export class TabViewEquipUI extends layout(
  View,
  { width: 750, height: 1334, mouseThrough: true },
  {
    ui_propertyBg: image({ ...stretched('p_116'), x: 6, y: 930, width: 738, height: 186 }),
    ui_propertyPH: box({ y: 933, width: 750, height: 180 }),
    ui_zaijuPH: box({ x: 335, y: 773 }),
    ui_petPH: box({ x: 403, y: 548 }),
    ui_rolePH: box({ x: 403, y: 548 }),
    ui_slotPH: box({ y: 208, width: 750, height: 674 }),
    ui_specialWeaponBtn: button({ x: 150, y: 220, skin: 'ui/btn_special_weapon.png' }),
    ui_zaijuBtn: button({ x: 528, y: 220, skin: 'ui/btn6.png' }),
    ui_dressBtn: button({ x: 189, y: 831, anchorX: 0.5, anchorY: 0.5, skin: 'ui/btn_dress.png' }),
    ui_planView: box(
      { x: 252, y: 868, width: 260, height: 81 },
      {
        ui_planBtn0: planButton(0),
        ui_planBtn1: planButton(1),
        ui_planBtn2: planButton(2),
        ui_planBtn3: planButton(3),
      },
    ),
    ui_autoThrowCHK: checkBox({
      y: 889,
      anchorX: 0.5,
      height: 42,
      skin: 'ui/checkbox_02.png',
      label: '自动',
      labelSize: 24,
      labelBold: false,
      labelColors: textColor.title,
    }),
  },
) {}
