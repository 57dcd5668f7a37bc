import { box, label, layout, View } from 'engine';
import { textColor } from 'ui/textColor';
import { placeGround } from './parts';

export class RankingItem_FBJSUI extends layout(
  View,
  { width: 526, height: 174 },
  {
    ...placeGround(526, 174, 47),
    ui_time: label({
      x: 310,
      width: 196,
      height: 47,
      text: '88秒',
      fontSize: 24,
      color: textColor.title,
      align: 'right',
      valign: 'middle',
    }),
    ui_membersPH: box({ x: 12, y: 63, width: 502, height: 94 }),
  },
) {}
