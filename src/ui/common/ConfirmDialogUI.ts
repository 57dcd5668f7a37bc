import { box, html, layout } from 'engine';
import { CoverDialogUI } from './CoverDialogUI';
import { actionButton, closeButton, frame, inset, titleBar } from './parts';

/** Laid out for a short text; the dialog fits the frame to its own. */
export class ConfirmDialogUI extends layout(
  CoverDialogUI,
  {},
  {
    ui_dlg: box(
      { x: 375, y: 667, width: 678, height: 335, anchorX: 0.5, anchorY: 0.5 },
      {
        ui_bg: frame(678, 329),
        ui_bg2: inset(14, 79, 650, 160),
        ui_top: titleBar(678, 'TITLE'),
        ui_middle: box(
          { y: 80, width: 678, height: 150 },
          { ui_inner: box({ x: 28, y: 75, width: 621, anchorY: 0.5 }, { ui_content: html({ y: 4, width: 621 }) }) },
        ),
        ui_bottom: box(
          { y: 230, width: 678, height: 102 },
          {
            ui_yesBtn: actionButton('main', 119, 22, 200, 'YES'),
            ui_noBtn: actionButton('other', 359, 22, 200, 'NO'),
          },
        ),
        ui_closeBtn: closeButton(610),
      },
    ),
  },
) {}
