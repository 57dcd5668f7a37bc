/*
 * Lays out the row of an offer still on sale, adding the remaining time to the shared offerRow.
 */
import { box, label, layout, View } from 'engine';
import { textColor } from 'ui/textColor';
import { offerRow } from './offerRow';

/**
 * Caption and time box both end at x = 617 (420 + 197 and 492 + 125).
 */
export class BMartSellViewOnlineItemUI extends layout(
  View,
  { width: 637, height: 123 },
  {
    ...offerRow(),
    ui_remainTimeCaption: label({
      x: 420,
      y: 32,
      width: 197,
      text: '剩余时间',
      fontSize: 20,
      color: textColor.quiet,
      align: 'right',
    }),
    ui_remainTimePH: box({ x: 492, y: 64, width: 125, height: 24 }),
  },
) {}
