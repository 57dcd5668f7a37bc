/*
 * Shows a piece of furniture as a card. The icon is anchored at its middle, so pictures of
 * different sizes stay centred on the same point above the name.
 */
import { image, label, layout, View } from 'engine';
import { stretched } from 'ui/skins';
import { textColor } from 'ui/textColor';

export class CreateFurnDialogItemUI extends layout(
  View,
  { width: 146, height: 226 },
  {
    ui_bg: image({ ...stretched('p_120'), width: 146, height: 226 }),
    ui_icon: image({ x: 69, y: 70, anchorX: 0.5, anchorY: 0.5 }),
    ui_name: label({
      x: 4,
      y: 140,
      width: 138,
      height: 70,
      fontSize: 22,
      bold: true,
      color: textColor.name,
      align: 'center',
      valign: 'middle',
    }),
  },
) {}
