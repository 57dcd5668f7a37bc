import { image, label, layout, View } from 'engine';
import { stretched } from 'ui/skins';

export class LeagueMaterialIconViewUI extends layout(
  View,
  { width: 100, height: 100 },
  {
    ui_frame: image({ x: 6, y: 6, width: 88, height: 88, skin: 'ui/skin_q1.png' }),
    ui_icon: image({ width: 100, height: 100 }),
    /** The count has a ground of its own: its colours are hard to read on a picture. */
    ui_countGround: image({ x: 7, y: 65, ...stretched('bg_black'), width: 86, height: 28, alpha: 0.9, visible: false }),
    ui_count: label({ y: 68, width: 100, fontSize: 18, bold: true, color: '#FFFFFF', stroke: 2, align: 'center' }),
  },
) {}
