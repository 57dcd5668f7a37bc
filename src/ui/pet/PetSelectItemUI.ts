import { image, layout, View } from 'engine';
import { chosenFrame, placeholder } from './parts';

/** A face with room around it for the frame of what is chosen, and a box to tick. */
export class PetSelectItemUI extends layout(
  View,
  { width: 116, height: 116 },
  {
    ui_iconPH: placeholder(8, 8, 100, 100),
    ui_select: chosenFrame(116, 116, 6),
    ui_check: image(
      { x: 78, y: 4, skin: 'ui/check_3.png' },
      { ui_checkSpot: image({ skin: 'ui/check_4.png', visible: false }) },
    ),
  },
) {}
