import { button, image, layout, View } from 'engine';
import { grid } from 'ui/skins';

export class BackgroundTabBtnUI extends layout(
  View,
  { width: 115, height: 63 },
  {
    ui_btn: button({
      width: 115,
      height: 63,
      skin: 'ui/tab_108.png',
      sizeGrid: grid.tab_108,
      labelColors: '#939075,#939075,#dad3c2,#939075',
      touch: 'off',
    }),
    ui_lock: image({ x: 57.5, y: 31.5, skin: 'ui/lock_102.png', anchorX: 0.5, anchorY: 0.5, alpha: 0.4 }),
  },
) {}
