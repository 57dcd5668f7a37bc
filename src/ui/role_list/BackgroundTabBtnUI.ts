import { button, image, layout, View } from 'engine';
import { stretched } from 'ui/skins';
import { textColor } from 'ui/textColor';

export class BackgroundTabBtnUI extends layout(
  View,
  { width: 115, height: 63 },
  {
    ui_btn: button({
      width: 115,
      height: 63,
      ...stretched('tab_108'),
      labelColors: textColor.tab,
      touch: 'off',
    }),
    ui_lock: image({ x: 94, y: 4, width: 17, height: 19, skin: 'ui/lock_102.png', alpha: 0.4 }),
  },
) {}
