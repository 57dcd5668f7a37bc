/*
 * An icon with a count in its lower right corner. The icon has a centred anchor and no size, so
 * pictures of different sizes all stand in the middle.
 */
import { image, label, layout, View } from 'engine';

export class WalletItemUI extends layout(
  View,
  { width: 100, height: 100 },
  {
    ui_bg: image({ width: 100, height: 100, skin: 'ui/skin_q1.png' }),
    ui_icon: image({ x: 50, y: 50, anchorX: 0.5, anchorY: 0.5 }),
    ui_count: label({
      x: 6,
      y: 74,
      width: 87,
      height: 20,
      text: '999',
      fontSize: 20,
      color: '#FFFFFF',
      stroke: 3,
      align: 'right',
      valign: 'bottom',
    }),
  },
) {}
