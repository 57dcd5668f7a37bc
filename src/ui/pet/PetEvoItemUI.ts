import { box, image, label, layout, View } from 'engine';
import { textColor } from 'ui/textColor';
import { niche } from './parts';

/** One of the figures on the way: an arrow leads to it from the one before. */
export class PetEvoItemUI extends layout(
  View,
  { width: 226.6, height: 291 },
  {
    ui_niche: niche(4, 0, 218, 232),
    ui_outlookPH: box({ width: 227, height: 232 }),
    ui_arrow: image({ x: -12, y: 248, skin: 'ui/pet_evo_arrow.png', visible: false }),
    ui_desLabel: label({
      y: 237,
      width: 226.6,
      height: 44,
      text: '初始形态',
      fontSize: 22,
      bold: true,
      color: textColor.title,
      align: 'center',
      valign: 'middle',
    }),
  },
) {}
