import { image, label, layout, View } from 'engine';
import { textColor } from 'ui/textColor';

/** What the player sees first, until the account screens can be drawn. */
export class AccountLoaderUI extends layout(
  View,
  { width: 750, height: 1334 },
  {
    ui_bg: image({ skin: 'account/bg.png', width: 750, height: 1334 }),
    ui_status: label({
      y: 1180,
      width: 750,
      text: '正在加载...',
      fontSize: 24,
      color: textColor.title,
      align: 'center',
      stroke: 3,
    }),
  },
) {}
