import { Dialog, layout } from 'engine';
import { dialogFrame, FOOT, ground } from 'ui/common/parts';
import { caption, digitsField } from './parts';

export class SecondPwdVerifyDialogUI extends layout(
  Dialog,
  { width: 678, height: 270 },
  {
    ...dialogFrame(678, 270, '此操作需要验证二级密码', { ui_confirmBtn: '确 定' }),
    ui_ground: ground(678, 270, FOOT),
    ui_caption: caption(0, '二级密码'),
    ui_secondPwdInput: digitsField(0, '请输入现有二级密码'),
  },
) {}
