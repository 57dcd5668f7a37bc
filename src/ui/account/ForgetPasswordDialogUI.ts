import { box, Dialog, layout } from 'engine';
import { actionButton, blocker, shade } from 'ui/common/parts';
import { passwordByCode } from './parts';

export class ForgetPasswordDialogUI extends layout(
  Dialog,
  { width: 750, height: 1334 },
  {
    ui_shade: shade(),
    block: blocker(),
    ui_dlg: box(
      { x: 44, y: 190, width: 662, height: 412 },
      { ...passwordByCode('忘记密码'), m_resetBtn: actionButton('main', 121, 322, 200, '修改密码') },
    ),
  },
) {}
