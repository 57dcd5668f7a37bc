import { type Point, registerView } from 'engine';
import { ClientTrace } from 'g/clienttrace/ClientTrace';
import { Common as Base } from 'g/common/Common';
import { Log } from 'g/common/Log';
import { GDevice } from 'g/device/GDevice';
import { Tab } from 'g/ui/Tab';
import { ViewStack } from 'g/ui/ViewStack';
import { G2CacheMgr } from 'g2/CacheMgr';
import { Const } from 'g2/define/Const';
import { G2EventMgr } from 'g2/EventMgr';
import { LocalStorageMgr } from 'g2/localstorage/LocalStorageMgr';
import type { Account } from 'g2/localstorage/model/v1/Account';
import { G2ViewMgr } from 'g2/ViewMgr';
import { showAnnouncement } from 'g2/view/common/noticeText';
import { AccountViewUI } from 'ui/account/AccountViewUI';
import { textColor } from 'ui/textColor';
import { AccountLoginView } from './AccountLoginView';
import { G2AccountMgr } from './AccountMgr';
import { AccountRegView } from './AccountRegView';
import { OtherLoginMgr } from './OtherLoginMgr';

const AUTO_LOGINS: Readonly<Record<number, (account: Account) => void>> = {
  [Const.ACCOUNT_TYPE_GUEST]: account => G2AccountMgr.inst().login(G2AccountMgr.makeGuestLoginReq(account.getID())),
  [Const.ACCOUNT_TYPE_MOBILE]: account => {
    const password = account.getPassword();
    if (!password) return; // the device could not keep or read it: the player types it again
    G2AccountMgr.inst().login(G2AccountMgr.makePasswordLoginReq(account.getMobile(), password));
  },
  [Const.ACCOUNT_TYPE_WX]: () => OtherLoginMgr.wxLogin(),
  [Const.ACCOUNT_TYPE_QQ]: () => OtherLoginMgr.qqLogin(),
  [Const.ACCOUNT_TYPE_APL]: () => OtherLoginMgr.appleAutoLogin(),
};

/** Registration and login. A closed account server leaves only its announcement. */
export class AccountView extends AccountViewUI {
  private readonly m_tab = new Tab();
  private readonly m_viewStack = new ViewStack();

  constructor() {
    super();
    this.m_viewStack.size(this.m_phStacks.width, this.m_phStacks.height);
    this.m_phStacks.addChild(this.m_viewStack);
    this.m_viewStack.addInnerView(new AccountRegView());
    this.m_viewStack.addInnerView(new AccountLoginView());

    const buttons = [
      { label: '手机注册', skin: 'ui/tb_mobile_reg.png' },
      { label: '登 录', skin: 'ui/tb_login.png' },
    ];
    this.m_tab.init(buttons, Tab.HORIZONTAL, 5, textColor.tab, 24, 2);
    this.m_viewStack.follow(this.m_tab);
    this.m_tab.x = (this.ui_account.width - this.m_tab.width) / 2;
    this.ui_account.addChild(this.m_tab);
    this.fitFrame();

    this.on('display', this, this.onEnter);
    this.listen(G2EventMgr.inst(), G2EventMgr.EVENT_ID_DEVICE_INFO, this.fitFrame);
    this.listen(G2EventMgr.inst(), G2EventMgr.EVENT_ID_OTHER_QR_LOGIN_BTN_CLICK, this.onEventOtherQRLoginBtnClick);
    this.ui_qrViewMaskBtn.on('click', this, this.onQRMaskClick);
    this.ui_qrwxLoginBtn.on('click', this, this.onQRWXBtnClick);
  }

  /** Without outside logins the frame ends above their strip. */
  private fitFrame(): void {
    this.ui_accountBg.height = GDevice.getOtherLogins().isEmpty() ? 382 : 462;
  }
  private onEnter(): void {
    this.m_version.text = Base.getRVString(Const.RES_VERSION);
    const info = G2AccountMgr.inst().getAccountServerInfo();
    if (!info) {
      Log.error('AccountView.onEnter():null accountServerInfo.');
      return G2ViewMgr.inst().showInfoDialog('内部错误', '发生内部错误', '确定');
    }
    const isOpen = info.serverStatus === Const.ACCOUNT_SERVER_STATUS_OPEN;
    if (isOpen) this.autoLogin();
    else G2AccountMgr.inst().getAnnoHTML(markup => showAnnouncement(this, markup));
    this.m_annView.visible = !isOpen;
    this.ui_account.visible = isOpen;
    ClientTrace.inst().trace('show_login');
  }

  /** Logs in by itself once a run, with the account that was last in a game. A lost connection allows it once more. */
  autoLogin(): void {
    if (G2CacheMgr.inst().get(G2CacheMgr.CACHE_ID_AUTO_LOGIN_CLOSED)) return;
    const account = LocalStorageMgr.inst().getModel()?.getLatestLoginAccount();
    if (!account) return;
    const login = AUTO_LOGINS[account.getType()];
    if (!login) return G2ViewMgr.inst().tip(`自动登录失败:未知的账号类型:${account.getType()}`);
    login(account);
    G2CacheMgr.inst().set(G2CacheMgr.CACHE_ID_AUTO_LOGIN_CLOSED, true);
  }

  // The choice of codes to scan

  setQRViewVisible(visible: boolean): void {
    this.ui_qrView.visible = visible;
  }
  /** The choice opens just above this point of the stage. */
  onEventOtherQRLoginBtnClick(point: Point): void {
    const { x, y } = this.toLocal(point);
    const choice = this.ui_qrLoginBtnsView;
    choice.pos(x - choice.width / 2, y - choice.height);
    this.setQRViewVisible(true);
  }
  onQRMaskClick(): void {
    this.setQRViewVisible(false);
  }
  onQRWXBtnClick(): void {
    this.setQRViewVisible(false);
    G2AccountMgr.inst().wxQRShow();
  }
}
registerView('g2.account.AccountView', AccountView);
