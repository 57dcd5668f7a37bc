import { image, label, layout, View } from 'engine';

export class LeagueMaterialIconViewUI extends layout(
  View,
  { width: 100, height: 100 },
  {
    ui_frame: image({ x: 6, y: 6, width: 88, height: 88, skin: 'ui/skin_q1.png' }),
    ui_icon: image({ width: 100, height: 100 }),
    ui_count: label({ y: 68, width: 100, fontSize: 18, color: '#FFFFFF', stroke: 2, align: 'center' }),
  },
) {}
