/*
 * Tells the player that the connection is lost, with one button to confirm. The box stands in the
 * middle of the 750 x 1334 stage: 95 + 560 + 95 and 517 + 300 + 517.
 */
import { box, label, layout } from 'engine';
import { textColor } from 'ui/textColor';
import { CoverDialogUI } from './CoverDialogUI';
import { buttonRow, frame } from './parts';

/**
 * As wide as the frame, so centred text is in the middle of the frame too.
 */
const line = (y: number, text: string) =>
  label({ y, width: 560, text, fontSize: 24, color: textColor.title, align: 'center' });

/**
 * With a single name `buttonRow` makes the button min(200, 532) = 200 wide and puts it at (560 -
 * 240 + 40) / 2 = 180, the middle of the frame.
 */
export class NetCloseDialogUI extends layout(
  CoverDialogUI,
  {},
  {
    ui_middle: box(
      { x: 95, y: 517, width: 560, height: 300 },
      {
        ui_frame: frame(560, 300),
        ui_lost: line(74, '您的网络连接已经断开.'),
        ui_hint: line(118, '点击确定将返回登录界面.'),
        ...buttonRow(560, 204, { ui_confirmBtn: '确 定' }),
      },
    ),
  },
) {}
