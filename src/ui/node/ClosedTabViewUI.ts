import { box, image, label, layout, View } from 'engine';
import { stretched } from 'ui/skins';
import { textColor } from 'ui/textColor';

const line = { width: 366, align: 'center' } as const;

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
        ui_name: label({ ...line, y: 36, text: '--', fontSize: 30, bold: true, color: textColor.onPaper }),
        ui_hint: label({ ...line, y: 94, text: '这里还没有开放，以后再来吧。', fontSize: 20, color: '#000000' }),
      },
    ),
  },
) {}
