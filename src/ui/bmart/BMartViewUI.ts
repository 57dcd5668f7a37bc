/*
 * Lays out the market's outer frame with empty boxes for the tabs, the wallet and the current
 * page.
 */
import { box, image, layout, View } from 'engine';
import { stretched } from 'ui/skins';

/**
 * ui_stackPH measures 717 by 835, like the ground of the buying and selling views.
 */
export class BMartViewUI extends layout(
  View,
  { width: 750, height: 980 },
  {
    ui_frame: image({ y: 2, ...stretched('p_010'), width: 750, height: 968 }),
    ui_stackPH: box({ x: 16, y: 74, width: 717, height: 835 }),
    ui_tabPH: box({ x: 24, y: 16 }),
    ui_walletPH: box({ x: 530, y: 8, width: 200, height: 63 }),
  },
) {}
