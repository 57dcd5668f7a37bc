import { registerView } from 'engine';
import { G2AccountMgr } from 'g2/account/AccountMgr';
import { Common } from 'g2/common/Common';
import { UnregAgreementDialogUI } from 'ui/account/unreg/UnregAgreementDialogUI';
import { showAgreement, TERMS } from './terms';

/** Tells the consequences of deleting an account. The next step needs the player's agreement. */
export class UnregAgreementDialog extends UnregAgreementDialogUI {
  constructor() {
    super();
    Common.safeSetInnerHTML(this.ui_terms, TERMS);
    this.ui_agreementLabel.y = this.ui_terms.y + this.ui_terms.height;
    this.ui_nextBtn.disabled = true;
    this.ui_closeBtn.on('click', this, this.close);
    this.ui_agreementLabel.on('click', null, showAgreement);
    this.ui_agreementCheck.on('click', this, this.onAgreementCheckClick);
    this.ui_nextBtn.on('click', this, this.onNextBtnClick);
  }

  private onAgreementCheckClick(): void {
    this.ui_agreementCheck1.visible = !this.ui_agreementCheck1.visible;
    this.ui_nextBtn.disabled = !this.ui_agreementCheck1.visible;
  }
  private onNextBtnClick(): void {
    this.close(); // first, because the next dialog only opens if no screen has opened or closed since the request
    G2AccountMgr.inst().unregShowRoleInfoDialog();
  }
}
registerView('g2.account.unreg.UnregAgreementDialog', UnregAgreementDialog);
