import { box, image, label, layout, View } from 'engine';
import { actionButton } from 'ui/common/parts';
import { stretched } from 'ui/skins';
import { cover } from './parts';

const wing = (x: number, scaleX: number) => image({ x, scaleX, skin: 'ui/mist_end_banner.png' });

export class MistEndViewUI extends layout(
  View,
  { width: 750, height: 1334 },
  {
    ...cover(0.5),
    /** Grows about its middle. */
    ui_bg: image({ x: 375, y: 683, anchorX: 0.5, anchorY: 0.5, ...stretched('p_003'), width: 750, height: 355 }),
    ui_succeedBg: image({ x: 55, y: 196, width: 640, height: 500 }),
    ui_top: box(
      { y: 146, width: 750, height: 66 },
      {
        ui_leftWing: wing(0, 1),
        ui_rightWing: wing(750, -1),
        ui_titleLabel: label({
          x: 70,
          width: 610,
          height: 66,
          fontSize: 32,
          bold: true,
          color: '#ffe2a0',
          stroke: 3,
          align: 'center',
          valign: 'middle',
          overflow: 'hidden',
        }),
      },
    ),
    ui_desLabel: label({ y: 705, width: 750, height: 60, valign: 'middle', fontSize: 26, bold: true, align: 'center' }),
    ui_endBtn: actionButton('main', 255, 769, 240, '确 定'),
  },
) {}
