/*
 * Holds an empty 100 x 100 place for an icon.
 */
import { layout, View } from 'engine';
import { placeholder } from './parts';

export class PetRoleSlotUI extends layout(
  View,
  { width: 100, height: 100 },
  { ui_iconPH: placeholder(0, 0, 100, 100) },
) {}
