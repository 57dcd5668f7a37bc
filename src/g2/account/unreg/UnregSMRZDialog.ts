import { createView, registerView } from 'engine';
import { Common } from 'g2/common/Common';
import { G2Errors } from 'g2/define/Errors';
import type { InfoSMRZ } from 'g2/smrz/InfoSMRZ';
import { G2ViewMgr } from 'g2/ViewMgr';
import { UnregSMRZDialogUI } from 'ui/account/unreg/UnregSMRZDialogUI';

/** Checks the real name once more: only the account's owner can have it deleted. */
export class UnregSMRZDialog extends UnregSMRZDialogUI {
  private m_info: InfoSMRZ | null = null;

  constructor() {
    super();
    this.ui_close.on('click', this, this.close);
    this.ui_confirmBtn.on('click', this, this.onConfirmBtnClick);
  }
  setUserData(info: InfoSMRZ): void {
    this.m_info = info;
  }

  private onConfirmBtnClick(): void {
    const [realName, identity] = [this.ui_inputNameBox.text, this.ui_inputIDBox.text];
    const wrong = Common.checkRealName(realName) || Common.checkIdentity(identity);
    if (wrong) return G2ViewMgr.inst().tipError(wrong);
    if (identity !== this.m_info?.identity || realName !== this.m_info.realName) {
      return G2ViewMgr.inst().tipError(G2Errors.ERR_ACCOUNT_UNREG_SMRZ);
    }
    this.close();
    const dialog = createView('g2.account.unreg.UnregConfirmDialog');
    dialog.userData = { identity, realName };
    G2ViewMgr.inst().showDialog(dialog);
  }
}
registerView('g2.account.unreg.UnregSMRZDialog', UnregSMRZDialog);
