import { Dialog, layout } from 'engine';
import { actionButton, dialogFrame, FOOT, ground } from 'ui/common/parts';
import { caption, digitsField } from './parts';

export class SecondPwdModifyDialogUI extends layout(
  Dialog,
  { width: 678, height: 426 },
  {
    ...dialogFrame(678, 426, '修改二级密码'),
    ui_ground: ground(678, 426, FOOT),
    ui_caption: caption(0, '二级密码'),
    ui_secondPwdInput: digitsField(0, '请输入现有二级密码'),
    ui_newCaption: caption(1, '新密码'),
    ui_newSecondPwdInput: digitsField(1, '请输入6位数字'),
    ui_againCaption: caption(2, '再次输入'),
    ui_newSecondPwdAgainInput: digitsField(2, '再次输入新密码'),
    ui_forcedToResetBtn: actionButton('other', 119, 347, 200, '强制重置'),
    ui_changeBtn: actionButton('main', 359, 347, 200, '修  改'),
  },
) {}
