import { Const } from 'g2/define/Const';
import { AccountRegViewUI } from 'ui/account/AccountRegViewUI';
import { accountForm } from './AccountFormView';
import { G2AccountMgr } from './AccountMgr';
import { codeForm } from './CodeFormView';

const RegForm = codeForm(AccountRegViewUI, Const.ACCOUNT_VALID_CODE_USAGE_REG_MOBILE, 'regMobileVCMinIssueTime');

/** A new account for a mobile number. */
export class AccountRegView extends accountForm(RegForm) {
  constructor() {
    super();
    this.m_regBtn.repeats = true; // an answer may have got lost
    this.m_regBtn.on('click', this, this.onRegBtnClick);
  }

  onRegBtnClick(): void {
    const input = this.checkAgreed() && this.checkedInput('手机号码格式不正确.', '校验码输入不正确');
    if (input) G2AccountMgr.inst().regMobileAccount(input.mobile, input.code, input.password);
  }
}
