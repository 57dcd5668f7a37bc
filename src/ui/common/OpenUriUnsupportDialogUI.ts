import { box, label, layout } from 'engine';
import { textColor } from 'ui/textColor';
import { CoverDialogUI } from './CoverDialogUI';
import { actionButton, frame, textField, titleBar } from './parts';

/** Shows a link that can only be copied. */
export class OpenUriUnsupportDialogUI extends layout(
  CoverDialogUI,
  {},
  {
    ui_frame: box(
      { x: 36, y: 447, width: 678, height: 440 },
      {
        ui_frameBg: frame(678, 440),
        ui_titleBar: titleBar(678, '问卷调查'),
        ui_tipLabel: label({
          x: 29,
          y: 86,
          width: 620,
          text: '欢迎参与本次问卷调查，由于当前游戏版本较低，无法直接跳转到问卷页面。请更新游戏版本后再尝试或复制下方链接到浏览器参与问卷。谢谢！',
          fontSize: 24,
          color: textColor.title,
          wordWrap: true,
          leading: 5,
        }),
        ui_input: textField({
          x: 29,
          y: 228,
          width: 620,
          height: 106,
          padding: '14,14,14,14',
          multiline: true,
          align: 'center',
          fontSize: 20,
        }),
        ui_closeBtn: actionButton('other', 239, 350, 200, '关闭'),
      },
    ),
  },
) {}
