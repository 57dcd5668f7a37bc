import { Dialog, label, layout } from 'engine';
import { dialogFrame, inset, textField } from 'ui/common/parts';
import { textColor } from 'ui/textColor';

export class FurnChangeNameDialogUI extends layout(
  Dialog,
  { width: 678, height: 300 },
  {
    ...dialogFrame(678, 300, '储物箱改名', { ui_confirmBtn: '确 定' }),
    ui_ground: inset(14, 77, 650, 126),
    ui_caption: label({
      x: 44,
      y: 109,
      height: 62,
      text: '新的名字',
      fontSize: 24,
      color: textColor.title,
      valign: 'middle',
    }),
    ui_nameInput: textField({ x: 164, y: 109, width: 470, prompt: '请输入新的名字', maxChars: 6, align: 'center' }),
  },
) {}
