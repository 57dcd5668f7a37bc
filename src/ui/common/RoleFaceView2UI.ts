/*
 * A place for a face with a half-transparent band along its lower edge. The name wraps at 90
 * units, so a long one takes several lines.
 */
import { box, image, label, layout, View } from 'engine';
import { stretched } from 'ui/skins';

export class RoleFaceView2UI extends layout(
  View,
  { width: 94, height: 94 },
  {
    ui_facePH: box({ width: 94, height: 94 }),
    ui_nameBg: image({ y: 70, width: 94, height: 25, ...stretched('bg_black'), alpha: 0.5 }),
    ui_name: label({ x: 2, width: 90, fontSize: 18, color: '#ffdbac', stroke: 2, align: 'center', wordWrap: true }),
  },
) {}
