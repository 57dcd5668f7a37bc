import { registerView } from 'engine';
import { Log } from 'g/common/Log';
import { Const } from 'g2/define/Const';
import { G2ViewMgr } from 'g2/ViewMgr';
import { BindMobileDialogUI } from 'ui/account/BindMobileDialogUI';
import { G2AccountMgr } from './AccountMgr';
import { codeForm } from './CodeFormView';

const BindForm = codeForm(BindMobileDialogUI, Const.ACCOUNT_VALID_CODE_USAGE_BIND_MOBILE, 'regMobileVCMinIssueTime');

/** Gives a guest a mobile number and a password, with which the account works on every device. */
export class BindMobileDialog extends BindForm {
  constructor() {
    super();
    this.m_bindBtn.on('click', this, this.onBindBtnClick);
    this.m_closeBtn.on('click', this, this.onCloseBtnClick);
    this.ui_closeBtn.on('click', this, this.onCloseBtnClick);
  }

  onBindBtnClick(): void {
    const input = this.checkedInput('手机格式输入不正确', '校验码格式不正确');
    if (!input) return;
    const account = G2AccountMgr.inst().getAccountInfo();
    if (!account) return Log.error('null loginAccount');
    G2AccountMgr.inst().bindMobile(account.id, input.mobile, input.code, input.password, () => {
      G2ViewMgr.inst().tip('绑定手机号成功');
      this.close();
    });
  }
  onCloseBtnClick(): void {
    this.close();
  }
}
registerView('g2.account.BindMobileDialog', BindMobileDialog);
