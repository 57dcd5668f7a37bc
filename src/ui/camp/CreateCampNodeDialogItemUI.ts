import { image, layout, View } from 'engine';
import { stretched } from 'ui/skins';

/** A kind of room to build. */
export class CreateCampNodeDialogItemUI extends layout(
  View,
  { width: 210, height: 130 },
  {
    ui_bgUnSelect: image({ x: -3, y: -3, ...stretched('p_120'), width: 258, height: 163 }),
    ui_thumb: image({ width: 210, height: 130, scaleX: 1.2, scaleY: 1.2, skin: 'node/bg_thumb/1.png' }),
    ui_bgSelect: image({ x: -13, y: -12, ...stretched('select'), width: 278, height: 181, visible: false }),
  },
) {}
