/*
 * A talent icon on its slot picture; the name hangs 30 below the view's own height of 100.
 */
import { image, layout, View } from 'engine';
import { nameBelow } from './parts';

export class PetTalentSlotViewUI extends layout(
  View,
  { width: 100, height: 100 },
  {
    ui_slot: image({ skin: 'ui/bg_activity1.png', width: 100, height: 100 }),
    ui_icon: image({ width: 100, height: 100 }),
    ui_name: nameBelow('--'),
  },
) {}
