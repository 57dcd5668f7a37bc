import { layout } from 'engine';
import { actionButton } from 'ui/common/parts';
import { AccountFormUI } from './AccountFormUI';
import { codeButtonPlace, codeField, mobileField, passwordField } from './parts';

export class AccountRegViewUI extends layout(
  AccountFormUI,
  {},
  {
    m_mobileInput: mobileField(22),
    m_validCodeInput: codeField(94),
    m_getValidCodeBtnPH: codeButtonPlace(94),
    m_passwordInput: passwordField(166),
    m_regBtn: actionButton('main', 26, 240, 610, '注 册 账 号'),
  },
) {}
