/*
 * A 104-unit place for gear, built by `gearCell` with its default sign.
 */
import { layout, View } from 'engine';
import { gearCell } from './gearCell';

export class EquipSlotViewUI extends layout(View, { width: 104, height: 104 }, gearCell()) {}
