import { Common } from 'g/common/Common';
import { G2ViewMgr } from 'g2/ViewMgr';
import { AccountLoginViewUI } from 'ui/account/AccountLoginViewUI';
import { accountForm } from './AccountFormView';
import { G2AccountMgr } from './AccountMgr';

/** Login by mobile number and password. */
export class AccountLoginView extends accountForm(AccountLoginViewUI) {
  constructor() {
    super();
    this.m_loginBtn.repeats = true; // an answer may have got lost
    this.m_loginBtn.on('click', this, this.onLoginBtnClick);
    this.m_forgetBtn.on('click', this, this.onForgetBtnClick);
  }

  /** The password goes out as typed: the server judges it. */
  onLoginBtnClick(): void {
    if (!this.checkAgreed()) return;
    const [mobile, password] = [this.m_mobileInput.text, this.m_passwordInput.text];
    if (!Common.checkMobile(mobile)) return G2ViewMgr.inst().tip('手机号码格式不正确');
    G2AccountMgr.inst().login(G2AccountMgr.makePasswordLoginReq(mobile, password));
  }
  onForgetBtnClick(): void {
    G2AccountMgr.inst().showForgetPasswordDialog();
  }
}
