/*
 * A square reward icon: the picture covers the background, and a small outlined caption lies over
 * both near the lower edge.
 */
import { image, label, layout, View } from 'engine';

export class DressRewardIconViewUI extends layout(
  View,
  { width: 110, height: 110 },
  {
    ui_bg: image({ width: 110, height: 110, skin: 'ui/skin_q1.png' }),
    ui_icon: image({ width: 110, height: 110 }),
    ui_kind: label({ x: 38, y: 80, text: '(外观)', fontSize: 14, color: '#FFFFFF', stroke: 2 }),
  },
) {}
