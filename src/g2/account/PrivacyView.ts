import { registerView } from 'engine';
import { Log } from 'g/common/Log';
import { Common } from 'g2/common/Common';
import { PrivacyMgr } from 'g2/privacy/PrivacyMgr';
import { G2Theme } from 'g2/Theme';
import { PrivacyViewUI } from 'ui/account/PrivacyViewUI';
import { Privacy } from './Privacy';

declare module 'engine' {
  interface Views {
    'g2.account.PrivacyView': typeof PrivacyView;
  }
}

/** Asks for the player's consent. Agreement closes it, refusal doesn't. */
export class PrivacyView extends PrivacyViewUI {
  /** Set by who shows the view. */
  callback: ((agreed: boolean) => unknown) | null = null;

  constructor() {
    super();
    G2Theme.initHtmlDivElement(this.ui_content);
    Object.assign(this.ui_content.style, { fontSize: 20, leading: 15 });
    Common.safeSetInnerHTML(this.ui_content, Privacy.PRIVACY_PROTOCOL);
    this.ui_contentPanel.refresh();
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
