import { image, label, layout, View } from 'engine';
import { textColor } from 'ui/textColor';

/** Stands over the page's own picture of the start, until the account screens can be drawn. */
export class AccountLoaderUI extends layout(
  View,
  { width: 750, height: 1334 },
  {
    ui_bg: image(
      { skin: 'account/bg.png', width: 750, height: 1334, visible: false },
      { ui_logo: image({ x: 140, y: 88 }) },
    ),
    ui_status: label({
      y: 648,
      width: 750,
      text: '正在加载...',
      fontSize: 30,
      color: textColor.title,
      align: 'center',
      stroke: 3,
    }),
  },
) {}
