import { Dialog, label, layout, view } from 'engine';
import { dialogFrame, inset, textField } from 'ui/common/parts';
import { textColor } from 'ui/textColor';

export class PetChangeNameDialogUI extends layout(
  Dialog,
  { width: 678, height: 300 },
  {
    ...dialogFrame(678, 300, '修改名字', { ui_confirmBtn: '确 定' }),
    ui_middle: view(
      { x: 14, y: 77, width: 650, height: 126 },
      {
        ui_ground: inset(0, 0, 650, 126),
        ui_caption: label({
          x: 30,
          y: 32,
          height: 62,
          text: '新的名字',
          fontSize: 24,
          color: textColor.title,
          valign: 'middle',
        }),
        ui_nameInput: textField({ x: 150, y: 32, width: 470, prompt: '请输入新的名字', maxChars: 8, align: 'center' }),
      },
    ),
  },
) {}
