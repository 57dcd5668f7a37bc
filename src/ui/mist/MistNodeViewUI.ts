import { box, image, label, layout, View } from 'engine';
import { stretched } from 'ui/skins';

/** Its centre stands on the node's point of the map. */
export class MistNodeViewUI extends layout(
  View,
  { width: 200, height: 200, anchorX: 0.5, anchorY: 0.5 },
  {
    ui_pic: image({ x: 100, y: 100, anchorX: 0.5, anchorY: 0.5 }),
    ui_strip: image({ y: 166, ...stretched('bg_black'), width: 200, height: 34, alpha: 0.4 }),
    ui_nameLabel: label({
      y: 166,
      width: 200,
      height: 34,
      fontSize: 22,
      color: '#ffffff',
      stroke: 3,
      align: 'center',
      valign: 'middle',
    }),
    ui_icon: image({ x: 8, y: 112, width: 50, height: 50 }),
    ui_statusView: box(
      { x: 128, y: 132, width: 68, height: 31 },
      {
        ui_statusBg: image({ ...stretched('bg_black'), width: 68, height: 31, alpha: 0.6 }),
        ui_statusIcon: image({ x: 5, y: 2, width: 27, height: 27 }),
        ui_remainRoundLabel: label({
          x: 32,
          width: 34,
          height: 31,
          fontSize: 22,
          bold: true,
          stroke: 2,
          align: 'center',
          valign: 'middle',
        }),
      },
    ),
    ui_id: label({ fontSize: 20, color: '#ffffff', visible: false }),
  },
) {}
