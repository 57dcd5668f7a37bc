/*
 * Lays out the league notice, either as plain text or as an editable field of up to 255
 * characters. Label and field both start hidden, so the code that opens the dialog must show one.
 */
import { button, Dialog, label, layout } from 'engine';
import { dialogFrame, FOOT, ground, plate, textField } from 'ui/common/parts';
import { textColor } from 'ui/textColor';

/**
 * Shared by the close and save buttons, which lie on top of each other. Only close is visible at
 * first; showing save means hiding close.
 */
const BUTTON = { x: 275, y: 574 };

/** For reading and for writing: the dialog shows one text and one button. */
export class LeagueMemoDialogUI extends layout(
  Dialog,
  { width: 750, height: 653 },
  {
    ...dialogFrame(750, 653, '公告'),
    ui_ground: ground(750, 653, FOOT),
    ui_memoLabel: label({
      x: 58,
      y: 121,
      width: 633,
      height: 367,
      wordWrap: true,
      fontSize: 24,
      leading: 5,
      color: textColor.name,
      overflow: 'hidden',
      visible: false,
    }),
    ui_memoEdit: textField({
      x: 41,
      y: 105,
      width: 667,
      height: 399,
      multiline: true,
      padding: '16,17,16,17',
      prompt: '请输入公告内容',
      maxChars: 255,
      visible: false,
    }),
    ui_closeBtn1: button({ ...BUTTON, ...plate('other', 200, '关 闭') }),
    ui_saveBtn: button({ ...BUTTON, ...plate('main', 200, '保存'), visible: false }),
  },
) {}
