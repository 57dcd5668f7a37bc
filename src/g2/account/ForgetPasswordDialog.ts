import { registerView } from 'engine';
import { Const } from 'g2/define/Const';
import { G2ViewMgr } from 'g2/ViewMgr';
import { ForgetPasswordDialogUI } from 'ui/account/ForgetPasswordDialogUI';
import { G2AccountMgr } from './AccountMgr';
import { codeForm } from './CodeFormView';

const ResetForm = codeForm(
  ForgetPasswordDialogUI,
  Const.ACCOUNT_VALID_CODE_USAGE_RESET_PASSWORD,
  'resetPasswordVCMinIssueTime',
);

/** A new password for the account of a mobile number. */
export class ForgetPasswordDialog extends ResetForm {
  constructor() {
    super();
    this.m_resetBtn.on('click', this, this.onResetBtnClick);
    this.m_closeBtn.on('click', this, this.onCloseBtnClick);
    this.ui_closeBtn.on('click', this, this.onCloseBtnClick);
  }

  onResetBtnClick(): void {
    const input = this.checkedInput('手机号格式不正确', '校验码格式不正确');
    if (!input) return;
    G2AccountMgr.inst().resetPassword(input.mobile, input.code, input.password, true, () => {
      G2ViewMgr.inst().tip('密码修改成功');
      this.close();
    });
  }
  onCloseBtnClick(): void {
    this.close();
  }
}
registerView('g2.account.ForgetPasswordDialog', ForgetPasswordDialog);
