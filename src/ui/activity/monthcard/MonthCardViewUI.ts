/*
 * Lays out the month card page as an offerPage with one more line for the days that remain. That
 * line, at y 496, fits between the panel's top at 478 and the offer text, which starts at 736 -
 * 192 = 544.
 */
import { label, layout, View } from 'engine';
import { offerPage } from 'ui/activity/offerPage';
import { textColor } from 'ui/textColor';

export class MonthCardViewUI extends layout(
  View,
  { width: 720, height: 1000 },
  {
    ...offerPage('ui/monthcard_bg.jpg', 478, 192, '前往购买'),
    ui_remainDaysLabel: label({
      x: 40,
      y: 496,
      width: 640,
      text: '月卡剩余时间:30天',
      fontSize: 26,
      bold: true,
      color: textColor.accent,
      align: 'center',
    }),
  },
) {}
