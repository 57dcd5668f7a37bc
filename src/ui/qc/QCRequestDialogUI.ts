/*
 * Covers the screen while a challenge waits for the other player's answer: a waiting sign, a text
 * and the countdown. It has no button of its own. The panel is centred for 750 x 1334: 36 + 678 +
 * 36 = 750, and 507 + 160 = 667.
 */
import { box, custom, label, layout } from 'engine';
import { CoverDialogUI } from 'ui/common/CoverDialogUI';
import { frame, inset } from 'ui/common/parts';
import { WaitingSign } from 'ui/common/WaitingSign';
import { textColor } from 'ui/textColor';
import { countdown } from './parts';

export class QCRequestDialogUI extends layout(
  CoverDialogUI,
  {},
  {
    ui_dlg: box(
      { x: 36, y: 507, width: 678, height: 320 },
      {
        ui_frame: frame(678, 320),
        ui_ground: inset(14, 14, 650, 292),
        ui_sign: custom(WaitingSign)({ x: 339, y: 90 }),
        ui_label: label({
          y: 160,
          width: 678,
          text: '正在等待对方响应...',
          fontSize: 28,
          bold: true,
          color: textColor.title,
          align: 'center',
        }),
        ...countdown(216),
      },
    ),
  },
) {}
