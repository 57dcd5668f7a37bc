import { registerView } from 'engine';
import { Log } from 'g/common/Log';
import { Common } from 'g2/common/Common';
import { PrivacyMgr } from 'g2/privacy/PrivacyMgr';
import { PrivacyViewUI } from 'ui/account/PrivacyViewUI';
import { Privacy } from './Privacy';

/** Asks for the player's consent. Agreement closes it, refusal doesn't. */
export class PrivacyView extends PrivacyViewUI {
  /** Set by the view's owner. */
  callback: ((agreed: boolean) => unknown) | null = null;

  constructor() {
    super();
    Common.safeSetInnerHTML(this.ui_content, Privacy.PRIVACY_PROTOCOL);
    this.ui_agreeBtn.on('click', this, this.onAgreeBtnClick);
    this.ui_agreeBtn1.on('click', this, this.onAgreeBtnClick);
    this.ui_rejectBtn.on('click', this, () => this.callback?.(false));
    const canReject = PrivacyMgr.inst().supportDelaySdkInit();
    this.ui_btns1.visible = !canReject;
    this.ui_btns2.visible = canReject;
  }

  private onAgreeBtnClick(): void {
    Log.debug('PrivacyView.onAgreeBtnClick 玩家点击同意,执行回调');
    this.callback?.(true);
    this.destroy();
  }
}
registerView('g2.account.PrivacyView', PrivacyView);
