/*
 * Lays out a touchable banner with an icon and a name on a background. The background is 356 wide
 * and the view 330, so it sticks out by 26 on the right.
 */
import { image, label, layout, View } from 'engine';

export class TBattleBannerViewUI extends layout(
  View,
  { width: 330, height: 44, touch: 'on' },
  {
    /** Reaches as far as the countdown that lies on it. */
    ui_bg: image({ width: 356, height: 44, skin: 'ui/p_111.png' }),
    ui_icon: image({ x: 25, y: 4, width: 36, height: 36, skin: 'ui/tbattle_status.png' }),
    ui_name: label({
      x: 66,
      height: 44,
      text: '--',
      fontSize: 24,
      bold: true,
      color: '#f5ecc5',
      stroke: 2,
      valign: 'middle',
    }),
  },
) {}
