import { box, image, label, layout, View } from 'engine';
import { stretched } from 'ui/skins';

const line = (y: number, fontSize: number, color: string, text: string) =>
  label({ y, width: 366, text, fontSize, bold: fontSize === 30, color, align: 'center' });

/** A note on the wall of the shelter. */
export class ClosedTabViewUI extends layout(
  View,
  { width: 750, height: 1334 },
  {
    ui_bg: image({ skin: 'role_list/bg.png', width: 750, height: 1334 }),
    ui_frame: image({ y: 197, width: 750, height: 992, ...stretched('mask') }),
    ui_note: box(
      { x: 56, y: 430, width: 370, height: 170 },
      {
        ui_paper: image({ width: 370, height: 170, ...stretched('talk_6') }),
        ui_name: line(36, 30, '#463c30', '--'),
        ui_hint: line(94, 20, '#000000', '这里还没有开放，以后再来吧。'),
      },
    ),
  },
) {}
