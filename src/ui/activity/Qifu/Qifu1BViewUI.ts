import { image, layout, View } from 'engine';
import { praying, remainingCount, remainingName } from 'ui/activity/festival';

export class Qifu1BViewUI extends layout(
  View,
  { width: 710, height: 1000 },
  {
    ui_bg: image({ x: -7, y: -3, skin: 'ui/hdhb_4.jpg' }),
    ...praying(342, ['祈福1次', '祈福10次'], 552),
    ui_remainName: remainingName(342, '剩余花灯:'),
    ui_remainLanternLabel: remainingCount(342),
  },
) {}
