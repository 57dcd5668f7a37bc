import { registerView } from 'engine';
import { G2AccountMgr } from 'g2/account/AccountMgr';
import { Common } from 'g2/common/Common';
import { TEXT } from 'g2/lang/LangMgr';
import { G2ViewMgr } from 'g2/ViewMgr';
import { UnregConfirmDialogUI } from 'ui/account/unreg/UnregConfirmDialogUI';
import { MAIN_TERMS, showAgreement } from './terms';

/** The last question before the deletion is sent. */
export class UnregConfirmDialog extends UnregConfirmDialogUI {
  /** The texts as the player has just typed them. */
  override userData = { identity: '', realName: '' };

  constructor() {
    super();
    Common.safeSetInnerHTML(this.ui_terms, MAIN_TERMS);
    this.ui_closeBtn.on('click', this, this.close);
    this.ui_cancelBtn.on('click', this, this.close);
    this.ui_agreementLabel.on('click', null, showAgreement);
    this.ui_unregConfirmBtn.on('click', this, this.onUnregConfirmBtnClick);
  }

  private onUnregConfirmBtnClick(): void {
    const { identity, realName } = this.userData;
    G2AccountMgr.inst().unreg(identity, realName, () => {
      const [title, content] = [TEXT('@C_CONFIRM_TITLE'), TEXT('@C_UNRGCONFIRMDIALOG_CONTENT')];
      G2ViewMgr.inst().showInfoDialog(title, content, TEXT('@C_CONFIRM_SURE'));
      this.close();
    });
  }
}
registerView('g2.account.unreg.UnregConfirmDialog', UnregConfirmDialog);
