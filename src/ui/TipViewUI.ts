import { image, label, layout, View } from 'engine';
import { stretched } from './skins';

export class TipViewUI extends layout(
  View,
  { width: 400, height: 150, anchorX: 0.5, anchorY: 0.5 },
  {
    ui_bg: image({ ...stretched('tip'), width: 400, height: 150 }),
    ui_label: label({
      x: 200,
      y: 75,
      width: 357,
      anchorX: 0.5,
      anchorY: 0.5,
      wordWrap: true,
      leading: 5,
      fontSize: 20,
      stroke: 3,
    }),
  },
) {}
