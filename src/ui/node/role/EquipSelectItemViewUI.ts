/*
 * Lays out one piece of gear to wear. gearRow is shared, so don't change its parts here.
 */
import { box, layout, View } from 'engine';
import { GEAR_ROW, gearButton, gearRow } from 'ui/common/gearRow';

export class EquipSelectItemViewUI extends layout(View, GEAR_ROW, {
  ...gearRow,
  ui_propertyPH: box({ x: 130, y: 46, width: 366, height: 88 }),
  ui_wearBtn: gearButton('装备'),
  ui_takeoffAllBtn: gearButton('一键移出', 'bottom'),
}) {}
