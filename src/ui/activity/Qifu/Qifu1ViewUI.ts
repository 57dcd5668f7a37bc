import { image, layout, View } from 'engine';
import { praying, remainingCount, remainingName } from 'ui/activity/festival';

export class Qifu1ViewUI extends layout(
  View,
  { width: 710, height: 1000 },
  {
    ui_bg: image({ skin: 'ui/hdhb_2.png' }),
    ...praying(501, ['赶1次', '赶10次'], 399),
    ui_remainNameLabel: remainingName(501, '剩余xx:'),
    ui_remainCountLabel: remainingCount(501),
  },
) {}
