import { box, image, layout } from 'engine';
import { stretched } from 'ui/skins';
import { CoverDialogUI } from './CoverDialogUI';
import { buttonRow, closeButton, frame, inset, longText, titleBar } from './parts';

/** Laid out for a short text; the dialog fits the frames to its own. */
export class InfoDialogUI extends layout(
  CoverDialogUI,
  {},
  {
    ui_dlg: box(
      { x: 375, y: 667, width: 678, height: 256, anchorX: 0.5, anchorY: 0.5 },
      {
        ui_frame1: frame(678, 256),
        ui_frame2: inset(14, 77, 650, 100),
        ui_frame3: image({
          x: 20,
          y: 87,
          ...stretched('bg_black'),
          width: 638,
          height: 75,
          alpha: 0.4,
          visible: false,
        }),
        ui_top: titleBar(678, 'TITLE'),
        ui_middle: box({ y: 80, width: 678, height: 100 }, { ui_inner: longText(50) }),
        ui_bottom: box({ y: 180, width: 678, height: 76 }, buttonRow(678, 4, { ui_yesBtn: 'YES' })),
        ui_closeBtn: closeButton(608),
      },
    ),
  },
) {}
