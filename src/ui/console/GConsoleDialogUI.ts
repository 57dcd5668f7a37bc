import { Dialog, layout, list } from 'engine';
import { actionButton, closeButton, frame, inset, textField } from 'ui/common/parts';

/** Over the upper half, so that the game below stays in sight, and the field above the phone's keyboard. */
export class GConsoleDialogUI extends layout(
  Dialog,
  { width: 750, height: 660 },
  {
    ui_frame: frame(750, 660),
    ui_ground: inset(14, 14, 658, 552),
    ui_list: list({ x: 28, y: 24, width: 636, height: 532, barV: { skin: 'ui/vscroll.png' } }),
    ui_closeBtn: closeButton(680),
    ui_input: textField({ x: 14, y: 580, width: 570, prompt: 'help' }, {}),
    ui_sendBtn: actionButton('main', 594, 579, 142, '执 行'),
  },
) {}
