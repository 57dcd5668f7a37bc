import { Dialog, layout, list } from 'engine';
import { actionButton, closeButton, frame, inset, textField } from 'ui/common/parts';

/** Above the middle, so that the game below and its tips stay in sight, and the field above the phone's keyboard. */
export class GConsoleDialogUI extends layout(
  Dialog,
  { width: 750, height: 600 },
  {
    ui_frame: frame(750, 600),
    ui_ground: inset(14, 14, 658, 492),
    ui_list: list({ x: 28, y: 24, width: 636, height: 472, barV: { skin: 'ui/vscroll.png' } }),
    ui_closeBtn: closeButton(680),
    ui_input: textField({ x: 14, y: 520, width: 570, prompt: 'help' }, {}),
    ui_sendBtn: actionButton('main', 594, 519, 142, '执 行'),
  },
) {}
