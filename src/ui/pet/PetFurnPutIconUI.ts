import { image, layout, View } from 'engine';

/** A free place in a nest. */
export class PetFurnPutIconUI extends layout(
  View,
  { width: 110, height: 110 },
  { ui_place: image({ skin: 'ui/pet_put.png', width: 110, height: 110 }) },
) {}
