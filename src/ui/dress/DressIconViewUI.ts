import { image, label, layout, View } from 'engine';
import { stretched } from 'ui/skins';
import { textColor } from 'ui/textColor';

/** One thing that a slot of the figure can show, with its name on a dark strip. */
export class DressIconViewUI extends layout(
  View,
  { width: 128, height: 128 },
  {
    ui_frame: image({ ...stretched('common_bg'), width: 128, height: 128 }),
    ui_slotBG: image({ x: 2, y: 1, width: 124, height: 126, visible: false }),
    ui_icon: image({ x: 12, y: 3, width: 104, height: 104 }),
    ui_lock: image(
      { x: 2, y: 2, skin: 'ui/lock_mask.png', width: 124, height: 124, visible: false },
      { ui_padlock: image({ x: 106, y: 24, anchorX: 0.5, anchorY: 0.5, skin: 'ui/lock_102.png' }) },
    ),
    ui_nameGround: image({ x: 2, y: 98, ...stretched('bg_black'), width: 124, height: 28, alpha: 0.55 }),
    ui_name: label({ x: 2, y: 101, width: 124, fontSize: 18, color: textColor.name, align: 'center' }),
    ui_select: image({ ...stretched('select'), width: 128, height: 128, visible: false }),
  },
) {}
