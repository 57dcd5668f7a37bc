import { Dialog, layout } from 'engine';
import { dialogFrame, FOOT, ground } from 'ui/common/parts';
import { caption, digitsField, funcBoxes } from './parts';

export class SecondPwdSensitiveDialogUI extends layout(
  Dialog,
  { width: 678, height: 452 },
  {
    ...dialogFrame(678, 452, '敏感操作设置', { ui_saveBtn: '保存设置' }),
    ui_ground: ground(678, 452, FOOT),
    ui_caption: caption(0, '二级密码'),
    ui_secondPwdInput: digitsField(0, '请输入二级密码'),
    ...funcBoxes(180),
  },
) {}
