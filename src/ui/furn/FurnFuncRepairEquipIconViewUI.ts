/*
 * A place for a gear icon, 100 by 100, with an outlined mark for worn gear over it.
 */
import { box, label, layout, View } from 'engine';

export class FurnFuncRepairEquipIconViewUI extends layout(
  View,
  { width: 100, height: 100 },
  {
    ui_itemPH: box({ width: 100, height: 100 }),
    m_equipedLabel: label({ x: 12, y: 32, text: '已装备', fontSize: 18, bold: true, color: '#ffffff', stroke: 3 }),
  },
) {}
