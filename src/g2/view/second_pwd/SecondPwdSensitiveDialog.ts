import { registerView } from 'engine';
import { TEXT } from 'g2/lang/LangMgr';
import { G2SecondPwdMgr } from 'g2/SecondPwdMgr';
import { G2ViewMgr } from 'g2/ViewMgr';
import { SecondPwdSensitiveDialogUI } from 'ui/second_pwd/SecondPwdSensitiveDialogUI';
import { chosenFuncs, funcBoxes } from './funcBoxes';

/** Chooses the actions that the second password guards. */
export class SecondPwdSensitiveDialog extends SecondPwdSensitiveDialogUI {
  constructor() {
    super();
    this.ui_closeBtn.on('click', this, this.close);
    this.ui_saveBtn.on('click', this, this.onSaveBtnClick);
    this.on('display', this, this.refreshView);
  }

  refreshView(): void {
    const guarded = G2SecondPwdMgr.inst().getRoleSecondPwdInfo()?.funcs;
    for (const [box, func] of funcBoxes(this)) box.selected = !!guarded?.contain(func);
  }
  private onSaveBtnClick(): void {
    G2SecondPwdMgr.inst().rpcSetFuncs(this.ui_secondPwdInput.text, chosenFuncs(this), () => {
      G2ViewMgr.inst().tip(TEXT('@C_FUNC_SETTING_OK'));
      this.close();
    });
  }
}
registerView('g2.view.second_pwd.SecondPwdSensitiveDialog', SecondPwdSensitiveDialog);
