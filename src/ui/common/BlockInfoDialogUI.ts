import { box, layout } from 'engine';
import { CoverDialogUI } from './CoverDialogUI';
import { frame, inset, longText, titleBar } from './parts';

/** The panel grows downwards with its text, and the frame with it. */
export class BlockInfoDialogUI extends layout(
  CoverDialogUI,
  {},
  {
    ui_frame: box({ x: 36, y: 452, width: 678 }, { ui_frameBg: frame(678, 191), ui_titleBar: titleBar(678, 'TITLE') }),
    ui_middle: box(
      { x: 36, y: 529, width: 678, height: 100 },
      { ui_ground: inset(14, 0, 650, 100), ui_inner: longText(50) },
    ),
  },
) {}
