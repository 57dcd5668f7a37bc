import { type Callback, call, registerView } from 'engine';
import { GErrors } from 'g/define/GErrors';
import { Common } from 'g2/common/Common';
import { G2ViewMgr } from 'g2/ViewMgr';
import { SecondPwdVerifyDialogUI } from 'ui/second_pwd/SecondPwdVerifyDialogUI';

/** Asks for the second password. The server checks it together with the guarded request. */
export class SecondPwdVerifyDialog extends SecondPwdVerifyDialogUI {
  constructor(private readonly m_callback: Callback) {
    super();
    this.ui_closeBtn.on('click', this, this.close);
    this.ui_confirmBtn.on('click', this, this.onConfirmBtnClick);
  }

  private onConfirmBtnClick(): void {
    const password = this.ui_secondPwdInput.text;
    const error = Common.checkSecondPwd(password);
    if (error !== GErrors.OK) {
      this.ui_secondPwdInput.text = '';
      return G2ViewMgr.inst().tipError(error);
    }
    call(this.m_callback, password);
    this.close();
  }
}
registerView('g2.view.second_pwd.SecondPwdVerifyDialog', SecondPwdVerifyDialog);
