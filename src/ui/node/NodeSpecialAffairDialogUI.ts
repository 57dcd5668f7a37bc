/*
 * Lays out a low band with one text. Frame, ground and panel lie inside each other, and the label
 * takes the panel's exact rectangle, so its text is centred in the dark field.
 */
import { Dialog, image, label, layout } from 'engine';
import { frame, inset } from 'ui/common/parts';
import { stretched } from 'ui/skins';
import { textColor } from 'ui/textColor';

export class NodeSpecialAffairDialogUI extends layout(
  Dialog,
  { width: 750, height: 180 },
  {
    ui_frame: frame(750, 180),
    ui_ground: inset(16, 16, 718, 148),
    ui_panel: image({ x: 24, y: 24, width: 702, height: 132, ...stretched('bg_black'), alpha: 0.3 }),
    ui_label: label({
      x: 24,
      y: 24,
      width: 702,
      height: 132,
      fontSize: 24,
      leading: 5,
      color: textColor.label,
      align: 'center',
      valign: 'middle',
    }),
  },
) {}
