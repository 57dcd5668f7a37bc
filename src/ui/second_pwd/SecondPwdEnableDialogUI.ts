import { Dialog, layout } from 'engine';
import { dialogFrame, FOOT, ground } from 'ui/common/parts';
import { caption, digitsField, funcBoxes } from './parts';

export class SecondPwdEnableDialogUI extends layout(
  Dialog,
  { width: 678, height: 530 },
  {
    ...dialogFrame(678, 530, '开启二级密码验证', { ui_openBtn: '开  启' }),
    ui_ground: ground(678, 530, FOOT),
    ui_caption: caption(0, '二级密码'),
    ui_secondPwdInput: digitsField(0, '请输入6位数字'),
    ui_againCaption: caption(1, '再次输入'),
    ui_secondPwdAgain: digitsField(1, '再次输入新密码'),
    ...funcBoxes(258, true),
  },
) {}
