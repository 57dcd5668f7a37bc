import { layout } from 'engine';
import { actionButton } from 'ui/common/parts';
import { AccountFormUI } from './AccountFormUI';
import { mobileField, passwordField } from './parts';

export class AccountLoginViewUI extends layout(
  AccountFormUI,
  {},
  {
    m_mobileInput: mobileField(22),
    m_passwordInput: passwordField(94),
    m_forgetBtn: actionButton('other', 432, 166, 204, '忘记密码'),
    m_loginBtn: actionButton('main', 26, 240, 610, '登录'),
  },
) {}
