/*
 * Lays out the round explore button by stacking its pictures, with the energy cost on a small
 * plate at the foot. The hidden ring picture lies between dial and lens; both it and the lens are
 * anchored at their middle on 80.5, 80, so turning or scaling them keeps them centred.
 */
import { image, label, layout, View } from 'engine';

export class ExploreBtnUI extends layout(
  View,
  { width: 161, height: 162, touch: 'on' },
  {
    ui_dial: image({ skin: 'ui/explore_btn_1.png' }),
    m_explore_btn_3: image({
      x: 80.5,
      y: 80,
      anchorX: 0.5,
      anchorY: 0.5,
      skin: 'ui/explore_btn_3.png',
      visible: false,
    }),
    ui_lens: image({ x: 80.5, y: 80, anchorX: 0.5, anchorY: 0.5, skin: 'ui/explore_btn_2.png' }),
    ui_plate: image({ x: 42, y: 130, skin: 'ui/explore_btn_4.png' }),
    m_engCostLabel: label({
      x: 66,
      y: 133,
      width: 50,
      height: 26,
      text: '- 5',
      fontSize: 22,
      bold: true,
      align: 'center',
      valign: 'middle',
      stroke: 3,
    }),
  },
) {}
