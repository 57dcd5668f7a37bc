import { registerView } from 'engine';
import { GErrors } from 'g/define/GErrors';
import { Common } from 'g2/common/Common';
import { TEXT } from 'g2/lang/LangMgr';
import { G2SecondPwdMgr } from 'g2/SecondPwdMgr';
import { G2ViewMgr } from 'g2/ViewMgr';
import { SecondPwdEnableDialogUI } from 'ui/second_pwd/SecondPwdEnableDialogUI';
import { chosenFuncs } from './funcBoxes';

/** Sets the role's first second password, and chooses the actions that it guards. */
export class SecondPwdEnableDialog extends SecondPwdEnableDialogUI {
  constructor() {
    super();
    this.ui_closeBtn.on('click', this, this.close);
    this.ui_openBtn.on('click', this, this.onOpenBtnClick);
  }

  refreshView(): void {
    this.ui_secondPwdInput.text = this.ui_secondPwdAgain.text = '';
  }
  private onOpenBtnClick(): void {
    const [password, again] = [this.ui_secondPwdInput.text, this.ui_secondPwdAgain.text];
    const error = Common.checkSecondPwd(password);
    if (error !== GErrors.OK) {
      this.refreshView();
      return G2ViewMgr.inst().tipError(error);
    }
    if (again !== password) {
      this.refreshView();
      return G2ViewMgr.inst().tip(TEXT('@C_SECONDPWD_NEWUNLIKE'));
    }
    G2SecondPwdMgr.inst().rpcEnable(password, chosenFuncs(this), () => {
      G2ViewMgr.inst().tip(TEXT('@C_ENABLE_SECONDPWD_OK'));
      this.close();
    });
  }
}
registerView('g2.view.second_pwd.SecondPwdEnableDialog', SecondPwdEnableDialog);
