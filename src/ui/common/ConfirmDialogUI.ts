import { box, layout } from 'engine';
import { CoverDialogUI } from './CoverDialogUI';
import { buttonRow, closeButton, frame, inset, longText, titleBar } from './parts';

/** Laid out for a short text; the dialog fits the frame to its own. */
export class ConfirmDialogUI extends layout(
  CoverDialogUI,
  {},
  {
    ui_dlg: box(
      { x: 375, y: 667, width: 678, height: 335, anchorX: 0.5, anchorY: 0.5 },
      {
        ui_bg: frame(678, 329),
        ui_bg2: inset(14, 77, 650, 160),
        ui_top: titleBar(678, 'TITLE'),
        ui_middle: box({ y: 80, width: 678, height: 150 }, { ui_inner: longText(75) }),
        ui_bottom: box({ y: 230, width: 678, height: 102 }, buttonRow(678, 20, { ui_yesBtn: 'YES', ui_noBtn: 'NO' })),
        ui_closeBtn: closeButton(608),
      },
    ),
  },
) {}
