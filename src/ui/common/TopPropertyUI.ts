/*
 * Shows one property in a row: its icon, a count above a progress bar, and its name at the right.
 */
import { image, label, layout, View } from 'engine';
import { stretched } from 'ui/skins';
import { textColor } from 'ui/textColor';

/**
 * The bar is a child of its ground and moves with it. The count ends at 2 + 18 = 20 and the ground
 * of the bar starts at 23, so they stay apart. The dark background runs from -12 to 227, past both
 * ends of the view.
 */
export class TopPropertyUI extends layout(
  View,
  { width: 220, height: 30 },
  {
    ui_bg: image({
      x: -12,
      y: 8,
      width: 239,
      height: 24,
      ...stretched('bg_black'),
      alpha: 0.28,
    }),
    ui_icon: image({ width: 27, height: 30 }),
    ui_progressBg: image(
      { x: 33, y: 23, width: 130, ...stretched('progress_101_new') },
      {
        ui_progressBar: image({
          y: 2,
          width: 125,
          height: 7,
          ...stretched('progress_101_common_bar'),
        }),
      },
    ),
    ui_count: label({
      x: 36,
      y: 2,
      width: 122,
      height: 18,
      text: '---/---',
      fontSize: 18,
      stroke: 3,
      valign: 'middle',
    }),
    ui_name: label({ x: 180, y: 3, text: '生命', fontSize: 18, color: textColor.label }),
  },
) {}
