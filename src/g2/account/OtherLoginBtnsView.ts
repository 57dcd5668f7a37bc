import { Button, Dictionary, HBox } from 'engine';
import { Log } from 'g/common/Log';
import { GDevice } from 'g/device/GDevice';
import { Const } from 'g2/define/Const';
import { G2EventMgr } from 'g2/EventMgr';
import { G2ViewMgr } from 'g2/ViewMgr';
import { OtherLoginMgr } from './OtherLoginMgr';

export const AGREE_FIRST = '请仔细阅读游戏用户协议、隐私保护协议，并确认勾选框处于勾选状态.';

/** A button for each outside login that the device offers. The view is as large as its buttons. */
export class OtherLoginBtnsView extends HBox {
  /** The button for a WeChat code that the player scans with another phone. */
  static readonly BTN_TYPE_QR = 6;
  static readonly PADDING = 10;

  private readonly m_buttonDic = new Dictionary<number, Button>();

  /** The function tells whether the player has ticked the agreement box; without one every button works at once. */
  constructor(private readonly m_privacyAgreeHandler: (() => boolean) | null = null) {
    super();
    this.space = OtherLoginBtnsView.PADDING;
    this.on('display', this, this.refreshBtns);
    this.listen(G2EventMgr.inst(), G2EventMgr.EVENT_ID_DEVICE_INFO, this.refreshBtns);
  }

  private refreshBtns(): void {
    this.destroyChildren();
    this.m_buttonDic.clear();
    for (const kind of GDevice.getOtherLogins().array()) {
      const button = new Button(`ui/btn_other_login${kind}.png`);
      button.on('click', this, () => this.onBtnClick(kind));
      this.m_buttonDic.set(kind, button);
      this.addChild(button);
    }
  }

  private onBtnClick(kind: number): void {
    if (this.m_privacyAgreeHandler && !this.m_privacyAgreeHandler()) return G2ViewMgr.inst().tip(AGREE_FIRST);
    if (kind === Const.ACCOUNT_LOGIN_TYPE_WX) OtherLoginMgr.wxLogin();
    else if (kind === Const.ACCOUNT_LOGIN_TYPE_QQ) OtherLoginMgr.qqLogin();
    else if (kind === Const.ACCOUNT_LOGIN_TYPE_APL) OtherLoginMgr.appleLogin();
    else if (kind === OtherLoginBtnsView.BTN_TYPE_QR) this.showQRChoice();
  }
  /** Asks the view's owner to show the choice above the button. */
  private showQRChoice(): void {
    const button = this.m_buttonDic.get(OtherLoginBtnsView.BTN_TYPE_QR);
    if (!button) return Log.error("OtherLoginBtnsView.onBtnClick: can't find btn with btnType:6");
    G2EventMgr.inst().event(
      G2EventMgr.EVENT_ID_OTHER_QR_LOGIN_BTN_CLICK,
      button.toStage({ x: button.width / 2, y: 0 }),
    );
  }
}
