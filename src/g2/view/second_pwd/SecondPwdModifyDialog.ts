import { registerView } from 'engine';
import { GErrors } from 'g/define/GErrors';
import { Common } from 'g2/common/Common';
import { TEXT } from 'g2/lang/LangMgr';
import { G2SecondPwdMgr } from 'g2/SecondPwdMgr';
import { G2ViewMgr } from 'g2/ViewMgr';
import { confirm } from 'g2/view/common/confirm';
import { SecondPwdModifyDialogUI } from 'ui/second_pwd/SecondPwdModifyDialogUI';

/** Changes the second password, or resets it for players who have forgotten it, which takes days. */
export class SecondPwdModifyDialog extends SecondPwdModifyDialogUI {
  constructor() {
    super();
    this.ui_closeBtn.on('click', this, this.close);
    this.ui_changeBtn.on('click', this, this.onChangeBtnClick);
    this.ui_forcedToResetBtn.on('click', this, this.onForcedToResetBtnClick);
  }

  refreshView(): void {
    for (const input of [this.ui_secondPwdInput, this.ui_newSecondPwdInput, this.ui_newSecondPwdAgainInput]) {
      input.text = '';
    }
  }
  private onChangeBtnClick(): void {
    const [old, password] = [this.ui_secondPwdInput.text, this.ui_newSecondPwdInput.text];
    const error = Common.checkSecondPwd(password);
    if (error !== GErrors.OK) {
      this.refreshView();
      return G2ViewMgr.inst().tipError(error);
    }
    if (this.ui_newSecondPwdAgainInput.text !== password) return this.refuse('@C_SECONDPWD_NEWUNLIKE');
    if (old === password) return this.refuse('@C_SECONDPWD_NEWOLD_SAME');
    G2SecondPwdMgr.inst().rpcModify(old, password, () => this.finish('@C_SECONDPWD_MONDIFY_BINGO'));
  }
  private onForcedToResetBtnClick(): void {
    const reset = () => G2SecondPwdMgr.inst().rpcReset(() => this.finish('@C_RESET_SECONDPWD_OK'));
    confirm('@C_IF_RESET_SECOND_PWD', reset, '@C_RESET_CONFIRM', '@C_CONFIRM_SURE', '@C_CONFIRM_CANCAL');
  }

  private refuse(reason: string): void {
    this.refreshView();
    G2ViewMgr.inst().tip(TEXT(reason));
  }
  private finish(news: string): void {
    G2ViewMgr.inst().tip(TEXT(news));
    this.close();
  }
}
registerView('g2.view.second_pwd.SecondPwdModifyDialog', SecondPwdModifyDialog);
