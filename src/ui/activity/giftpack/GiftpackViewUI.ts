/*
 * Lays out a page that is one tall list, with a payment hint that stays hidden until it is
 * switched on. The hint at y 950 is declared later and overlaps the list, which runs down to 26 +
 * 958 = 984.
 */
import { label, layout, View } from 'engine';
import { listPanel } from 'ui/common/parts';
import { textColor } from 'ui/textColor';

export class GiftpackViewUI extends layout(
  View,
  { width: 720, height: 1000 },
  {
    ui_listPanel: listPanel({ x: 12, y: 26, width: 704, height: 958 }),
    ui_chargeTip4IosLabel: label({
      x: 12,
      y: 950,
      width: 692,
      text: '充值不到账时，可以尝试再点击一次对应充值档的购买按钮。',
      fontSize: 20,
      color: textColor.quiet,
      align: 'center',
      visible: false,
    }),
  },
) {}
