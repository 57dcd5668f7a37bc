import { box, layout } from 'engine';
import { CoverDialogUI } from 'ui/common/CoverDialogUI';
import { actionButton } from 'ui/common/parts';
import { passwordByCode } from './parts';

export class BindMobileDialogUI extends layout(
  CoverDialogUI,
  {},
  {
    ui_dlg: box(
      { x: 44, y: 190, width: 662, height: 412 },
      { ...passwordByCode('绑定手机号'), m_bindBtn: actionButton('main', 121, 322, 200, '立即绑定') },
    ),
  },
) {}
