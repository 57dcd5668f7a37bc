/*
 * A help text in a framed dialog, with a button to confirm below it.
 */
import { box, Dialog, layout } from 'engine';
import { actionButton, closeButton, frame, inset, longText, titleBar } from 'ui/common/parts';

/**
 * The text's place ends at y 222, where ui_bottom starts. For 100 more of text, the dialog, ui_bg,
 * its frame and inset, and ui_middle grow by 100, and ui_bottom moves to 322.
 */
export class HelpDialogUI extends layout(
  Dialog,
  { width: 750, height: 300 },
  {
    ui_bg: box({ width: 750, height: 300 }, { ui_bg1: frame(750, 300), ui_bg2: inset(14, 86, 722, 194) }),
    ui_top: titleBar(750, '帮助'),
    ui_closeBtn: closeButton(680),
    ui_middle: box({ x: 36, y: 102, width: 678, height: 120 }, { ui_inner: longText(60) }),
    ui_bottom: box({ y: 222, width: 750, height: 56 }, { ui_confirmBtn: actionButton('main', 275, 0, 200, '确 定') }),
  },
) {}
