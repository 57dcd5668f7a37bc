import { createView } from 'engine';
import { G2ViewMgr } from 'g2/ViewMgr';
import type { AccountFormUI } from 'ui/account/AccountFormUI';
import { G2AccountMgr } from './AccountMgr';
import { AGREE_FIRST, OtherLoginBtnsView } from './OtherLoginBtnsView';
import { Privacy } from './Privacy';

/**
 * Gives the layout of a form its agreement box, which starts ticked, links to the agreements, and the outside logins.
 */
export function accountForm<Layout extends new (...args: any[]) => AccountFormUI>(formLayout: Layout) {
  return class AccountFormView extends formLayout {
    readonly m_otherLogBtnsView = new OtherLoginBtnsView(() => this.isAgreed());

    constructor(...args: any[]) {
      super(...args);
      this.ui_agreementCheck.on('click', this, this.onAgreementCheckClick);
      this.ui_agreement.on('click', this, this.onAgreementClick);
      this.ui_privacy.on('click', this, this.onPrivacyClick);
      this.ui_delAccount.on('click', this, this.onDelAccountClick);
      this.m_otherLogBtnsView.anchorX = 0.5;
      this.m_otherLogBtnsView.x = this.ui_otherLogView.width / 2;
      this.ui_otherLogView.addChild(this.m_otherLogBtnsView);
    }

    isAgreed(): boolean {
      return this.ui_agreementCheck1.visible;
    }
    /** Tells the player what is missing when the box isn't ticked. */
    checkAgreed(): boolean {
      if (!this.isAgreed()) G2ViewMgr.inst().tip(AGREE_FIRST);
      return this.isAgreed();
    }

    onAgreementCheckClick(): void {
      this.ui_agreementCheck1.visible = !this.ui_agreementCheck1.visible;
    }
    onAgreementClick(): void {
      showText('游戏用户协议', Privacy.USER_PROTOCOL);
    }
    onPrivacyClick(): void {
      showText('隐私保护协议', Privacy.PRIVACY_PROTOCOL);
    }
    onDelAccountClick(): void {
      G2AccountMgr.inst().unregShowProtocalDialog();
    }
  };
}

function showText(title: string, markup: string): void {
  const dialog = createView('g2.view.common.HtmlDialog');
  dialog.set(title, markup);
  G2ViewMgr.inst().showDialog(dialog, true, null, false);
}
