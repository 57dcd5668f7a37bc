/*
 * A place for gear like `EquipSlotViewUI`, but with a sign of its own.
 */
import { layout, View } from 'engine';
import { gearCell } from './gearCell';

export class ThrowSlotViewUI extends layout(View, { width: 104, height: 104 }, gearCell('ui/slot_cell_bg_12.png')) {}
