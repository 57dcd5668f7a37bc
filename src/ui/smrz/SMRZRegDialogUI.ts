import { box, label, layout } from 'engine';
import { CoverDialogUI } from 'ui/common/CoverDialogUI';
import { buttonRow, FOOT, frame, ground, titleBar } from 'ui/common/parts';
import { textColor } from 'ui/textColor';
import { caption, identityField, nameField } from './parts';

const HEIGHT = 554;
const EXPLANATION = `根据国家相关规定,移动游戏必须进行实名认证; 未进行实名认证的用户无法登录游戏,请如实填写!
您填写的信息将仅用于实名认证,绝不会移作他用.`;

const text = { x: 34, width: 610, wordWrap: true, fontSize: 22, leading: 8 };

export class SMRZRegDialogUI extends layout(
  CoverDialogUI,
  {},
  {
    ui_dlg: box(
      { x: 36, y: 390, width: 678, height: HEIGHT },
      {
        ui_frame: frame(678, HEIGHT),
        ui_titleBar: titleBar(678, '实名认证'),
        ui_ground: ground(678, HEIGHT, FOOT),
        ui_explanation: label({ ...text, y: 94, text: EXPLANATION, color: textColor.label }),
        ui_hint: label({
          ...text,
          y: 204,
          text: '提示：如果遇到身份证无法输入X的情况，请尝试切换输入法',
          color: '#ff4141',
        }),
        ui_nameCaption: caption(288, '真实姓名'),
        ui_realName: nameField(288, '请输入真实姓名'),
        ui_identityCaption: caption(366, '有效身份证'),
        ui_identity: identityField(366, '请输入有效身份号'),
        ...buttonRow(678, HEIGHT - FOOT + 15, { ui_regBtn: '提 交', ui_latterBtn: '稍后认证' }),
      },
    ),
  },
) {}
