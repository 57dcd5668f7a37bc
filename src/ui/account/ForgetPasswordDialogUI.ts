import { box, layout } from 'engine';
import { CoverDialogUI } from 'ui/common/CoverDialogUI';
import { actionButton } from 'ui/common/parts';
import { passwordByCode } from './parts';

export class ForgetPasswordDialogUI extends layout(
  CoverDialogUI,
  {},
  {
    ui_dlg: box(
      { x: 44, y: 190, width: 662, height: 412 },
      { ...passwordByCode('忘记密码'), m_resetBtn: actionButton('main', 121, 322, 200, '修改密码') },
    ),
  },
) {}
