import { Dialog, label, layout } from 'engine';
import { buttonRow, closeButton, FOOT, frame, ground, titleBar } from 'ui/common/parts';
import { caption, identityField, nameField } from 'ui/smrz/parts';
import { textColor } from 'ui/textColor';

const [WIDTH, HEIGHT] = [745, 590];

export class UnregSMRZDialogUI extends layout(
  Dialog,
  { width: WIDTH, height: HEIGHT },
  {
    ui_frame: frame(WIDTH, HEIGHT),
    ui_titleBar: titleBar(WIDTH, '验证账号实名认证登记信息'),
    ui_close: closeButton(WIDTH - 70),
    ui_ground: ground(WIDTH, HEIGHT, FOOT),
    ui_prompt: label({
      x: 34,
      y: 110,
      width: 677,
      text: '亲爱的用户，为确保您的账号安全，请提供您的实名认证时的真实信息以供账号注销校验，该信息仅用于本次验证使用：',
      wordWrap: true,
      fontSize: 24,
      leading: 12,
      color: textColor.title,
    }),
    ui_nameCaption: caption(280, '姓 名'),
    ui_inputNameBox: nameField(280),
    ui_idCaption: caption(370, '身份证'),
    ui_inputIDBox: identityField(370),
    ...buttonRow(WIDTH, HEIGHT - FOOT + 15, { ui_confirmBtn: '验 证' }),
  },
) {}
