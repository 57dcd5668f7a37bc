/*
 * Shows one slot of a piece of gear as a row, filled or empty. The icon box takes touches itself
 * and holds the plus sign of an empty slot. `ui_hint` overlaps `ui_properties` from `partRow`, so
 * show only one of them.
 */
import { box, html, image, label, layout, View } from 'engine';
import { stretched } from 'ui/skins';
import { textColor } from 'ui/textColor';
import { partButton, partRow } from './partRow';

export class EmbedSlotItemViewUI extends layout(
  View,
  { width: 685, height: 126 },
  {
    ...partRow,
    ui_icon: box(
      { x: 14, y: 13, width: 100, height: 100, touch: 'on' },
      {
        ui_empty: image(
          { ...stretched('p_116'), width: 100, height: 100 },
          {
            ui_plus: label({
              width: 100,
              height: 100,
              text: '+',
              fontSize: 56,
              color: textColor.quiet,
              align: 'center',
              valign: 'middle',
            }),
          },
        ),
      },
    ),
    ui_hint: html({ x: 132, y: 56, width: 390 }),
    ui_takeoffBtn: partButton('卸下'),
  },
) {}
