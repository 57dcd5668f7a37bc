import { type Callback, call, createView, Dictionary } from 'engine';
import { type AppMsg, GAppBridge } from 'g/appbridge/GAppBridge';
import { ClientTrace } from 'g/clienttrace/ClientTrace';
import { Common as Base } from 'g/common/Common';
import { Log } from 'g/common/Log';
import { GDefine } from 'g/define/GDefine';
import { GErrors } from 'g/define/GErrors';
import { shell } from 'g/shell';
import { G2CacheMgr } from 'g2/CacheMgr';
import { G2Config } from 'g2/Config';
import { Common } from 'g2/common/Common';
import { G2DataMgr } from 'g2/DataMgr';
import { Const } from 'g2/define/Const';
import { G2Errors } from 'g2/define/Errors';
import { G2EventMgr } from 'g2/EventMgr';
import { ifSameScene, ifStillHere } from 'g2/game/ifStillHere';
import { G2HostMgr } from 'g2/HostMgr';
import { TEXT } from 'g2/lang/LangMgr';
import { LocalStorageMgr } from 'g2/localstorage/LocalStorageMgr';
import { mapSecrets } from 'g2/localstorage/secrets';
import { Manager } from 'g2/Manager';
import { TC } from 'g2/track/TC';
import { UMeng } from 'g2/track/UMeng';
import { ZJTD } from 'g2/track/ZJTD';
import { G2ViewMgr } from 'g2/ViewMgr';
import type {
  AccountRsp,
  HttpComplete,
  LoginReq,
  LoginRsp,
  RegRsp,
  ResetPasswordRsp,
  UnregRolesRsp,
  WXQRSignatureRsp,
} from './AccountHttp';
import { G2AccountHttp } from './AccountHttp';
import { Attempts } from './Attempts';
import { InfoAccount } from './InfoAccount';
import { InfoAccountServer } from './InfoAccountServer';
import { InfoGameList } from './InfoGameList';
import type { InfoGameServer } from './InfoGameServer';
import { InfoUnregRole } from './InfoUnregRole';
import { OtherLoginMgr } from './OtherLoginMgr';

const TYPE_NAMES: Readonly<Record<number, string>> = {
  [Const.ACCOUNT_TYPE_GUEST]: 'guest',
  [Const.ACCOUNT_TYPE_MOBILE]: 'mobile',
  [Const.ACCOUNT_TYPE_WX]: 'wx',
  [Const.ACCOUNT_TYPE_QQ]: 'qq',
  [Const.ACCOUNT_TYPE_APL]: 'apple',
};

/**
 * The player's way to the game servers: `s` finds an account server, `login` and its relatives open an account, then
 * the player chooses from the list of games. The records last until the client ends, past every logout.
 */
export class G2AccountMgr extends Manager {
  /** Shown in place of the server's announcement when `G2Config.CONFIG_LOCAL_ANNO` is on. */
  static readonly LOCAL_ANNO = '欢迎来到苍垣纪行.<br>祝您旅途平安.';

  /** The way to log in that the player tried last. Answers to any other come too late. */
  private m_wayIn: Attempts | null = null;
  /** Numbers registered since the last login: the next try logs in, for they can't be registered again. */
  private readonly m_registered = new Set<string>();

  init(): void {}

  // Records

  accountHost(): string {
    return G2HostMgr.inst().host(G2HostMgr.HOST_ACCOUNT)!;
  }
  getAccountServerInfo(): InfoAccountServer | null {
    return cache().get(G2CacheMgr.CACHE_ID_ACCOUNT_SERVER_INFO);
  }
  /** The account that is logged in. */
  getAccountInfo(): InfoAccount | null {
    return cache().get(G2CacheMgr.CACHE_ID_ACCOUNT_INFO);
  }
  getLoginToken(): string | null {
    return cache().get(G2CacheMgr.CACHE_ID_ACCOUNT_LOGIN_TOKEN);
  }
  getGameListInfo(): InfoGameList | null {
    return cache().get(G2CacheMgr.CACHE_ID_ACCOUNT_GAMELIST);
  }
  /** Empty while none is selected. */
  getSelectedGameID(): string {
    return cache().get(G2CacheMgr.CACHE_ID_ACCOUNT_SELECTED_GAME) ?? '';
  }
  setSelectedGameID(id: string): void {
    cache().set(G2CacheMgr.CACHE_ID_ACCOUNT_SELECTED_GAME, id);
  }
  getSelectedGameInfo(): InfoGameServer | null {
    const gameList = this.getGameListInfo();
    if (!gameList) Log.error('G2AccountMgr.getSelectedGameInfo():null gameListInfo.');
    return gameList?.getGameServerByID(this.getSelectedGameID()) ?? null;
  }
  /** Null while no list has come. */
  hasGameServerInWHStatus(): boolean | null {
    const gameList = this.getGameListInfo();
    if (gameList) return gameList.getGameList().some(({ status }) => status === Const.GAME_STATUS_WH);
    Log.error('AccountMgr.checkNoneGameServerInWHStatus():null gameListInfo.');
    return null;
  }
  /** Whether WeChat logins use the tokens of the last one again. */
  isWxUseNewAPI(): boolean {
    return G2Config.WX_LOGIN_USE_NEW_API;
  }

  /** Seconds of the device clock; 0 when a code may be asked for at once. */
  getValidCodeNextAvaliableTime(usage: number): number {
    return cache().get(G2CacheMgr.CACHE_ID_VALID_CODE_NEXT_AVALIABLE_TIME)?.get(usage) ?? 0;
  }
  setValidCodeNextAvaliableTime(usage: number, time: number): void {
    const times = cache().get(G2CacheMgr.CACHE_ID_VALID_CODE_NEXT_AVALIABLE_TIME) ?? new Dictionary<number, number>();
    times.set(usage, time);
    cache().set(G2CacheMgr.CACHE_ID_VALID_CODE_NEXT_AVALIABLE_TIME, times);
  }

  // Screens

  showAccountScene(): void {
    G2ViewMgr.inst().showScene(createView('g2.account.AccountView'));
    shell.prefetchGame();
  }
  showGameListScene(): void {
    shell.withGame(() => G2ViewMgr.inst().showScene(createView('g2.account.GameListView')));
  }
  showBindMobileDialog(): void {
    G2ViewMgr.inst().showDialog(createView('g2.account.BindMobileDialog'));
  }
  showForgetPasswordDialog(): void {
    G2ViewMgr.inst().showDialog(createView('g2.account.ForgetPasswordDialog'));
  }

  // Failures

  showError(errorCode: number | null | undefined): void {
    if (!errorCode) return;
    const content = `发生错误:${G2DataMgr.inst().errorMsg(errorCode)}.`;
    G2ViewMgr.inst().showInfoDialog('发生错误', content, '确定');
  }
  /** Returns true for a failure, which the player sees now. */
  detectError(rsp: AccountRsp | null | undefined): boolean {
    this.showError(rsp?.errorCode);
    return !!rsp?.errorCode;
  }
  /** Runs the step after a success; any failure is shown to the player. */
  private ifOK<Rsp extends AccountRsp>(next: (rsp: Rsp) => void): HttpComplete<Rsp> {
    return (success, _errMsg, rsp) => {
      if (!success) this.tipNetError();
      else if (!this.detectError(rsp)) next(rsp!);
    };
  }
  private tipNetError(): void {
    G2ViewMgr.inst().tip(TEXT('@C_ACCOUNTMGR_NETERROR3'));
  }

  // The handshake

  /** Asks one host after the other until one answers. The caller shows the loading overlay. */
  s(complete: ((info: InfoAccountServer) => unknown) | null = null): void {
    G2AccountHttp.httpS(this.accountHost(), (success, _errMsg, rsp) => {
      if (!success) return this.tryNextHost(complete);
      G2HostMgr.inst().nail();
      if (rsp?.errorCode !== GErrors.OK) return this.refuseClient(rsp?.errorCode ?? GErrors.ERROR);
      const info = new InfoAccountServer();
      info.initFromObj(rsp.accountServerInfo);
      cache().set(G2CacheMgr.CACHE_ID_ACCOUNT_SERVER_INFO, info);
      if (!complete) return;
      G2ViewMgr.inst().hideLoading();
      complete(info);
    });
  }
  private tryNextHost(complete: Parameters<G2AccountMgr['s']>[0]): void {
    if (G2HostMgr.inst().next()) return this.s(complete);
    G2ViewMgr.inst().hideLoading();
    Common.showNetError(Common.NET_ERROR_CAUSE_NET_FAILED);
  }
  private refuseClient(errorCode: number): void {
    G2ViewMgr.inst().hideLoading();
    if (errorCode === G2Errors.ERR_ACCOUNT_RV_LIMIT) {
      return Common.showNetError(Common.NET_ERROR_CAUSE_SHAKEHAND_RV_LIMIT);
    }
    G2ViewMgr.inst().showBlockInfoDialog('发生错误', G2DataMgr.inst().errorMsg(errorCode));
  }

  // New accounts

  regMobileAccount(mobile: string, validCode: string, password: string): void {
    const loginReq = G2AccountMgr.makePasswordLoginReq(mobile, password);
    if (this.m_registered.has(mobile)) return this.login(loginReq);
    const onReg = this.thenLogin(`register ${mobile}`, () => {
      this.m_registered.add(mobile);
      return loginReq;
    });
    G2AccountHttp.httpRegMobileAccount(this.accountHost(), mobile, validCode, password, onReg);
  }
  regGuestAccount(): void {
    const onReg = this.thenLogin('register guest', ({ id }) => G2AccountMgr.makeGuestLoginReq(id));
    G2AccountHttp.httpRegGuestAccount(this.accountHost(), onReg);
  }
  /** Keeps a new account on the device, and logs it in unless the player has tried another way in since. */
  private thenLogin(aim: string, makeReq: (account: InfoAccount) => LoginReq): HttpComplete<RegRsp> {
    const attempts = Attempts.at(aim);
    this.m_wayIn = attempts;
    return attempts.add((success, errMsg, rsp) => {
      const isLatest = attempts === this.m_wayIn;
      if (!isLatest && (!success || rsp?.errorCode)) return;
      const onReg = this.ifOK<RegRsp>(rsp => {
        const req = makeReq(this.onAccountReg(rsp));
        if (isLatest) this.login(req);
      });
      onReg(success, errMsg, rsp);
    });
  }
  /** Logs in with the guest account of this device, or makes one. */
  guest(): void {
    const account = LocalStorageMgr.inst().getModel()?.getGuestAccount();
    if (account) this.login(G2AccountMgr.makeGuestLoginReq(account.getID()));
    else this.regGuestAccount();
  }
  private onAccountReg(rsp: RegRsp): InfoAccount {
    const account = new InfoAccount();
    account.initFromObj(rsp.accountInfo);
    const { id, type, deviceID, mobile, password, aplUserID, aplPassword } = account;
    LocalStorageMgr.inst().getModel()?.addAccount(id, type, deviceID, mobile, password, aplUserID, aplPassword);
    LocalStorageMgr.inst().save();
    this.accountRegNativeNotify(account);
    return account;
  }
  accountRegNativeNotify(account: InfoAccount | null): void {
    if (!account) return Log.error('AccountMgr.accountRegNativeNotify():null _accountInfo');
    const type = TYPE_NAMES[account.type] ?? `unknown:${account.type}`;
    ZJTD.logReg(type);
    TC.logReg(type);
    UMeng.logEvent(UMeng.EVENT_ACCOUNT_REG, { type });
  }

  // Login

  static makeGuestLoginReq(accountID: string): LoginReq {
    return { loginType: Const.ACCOUNT_LOGIN_TYPE_GUEST, accountID };
  }
  static makePasswordLoginReq(mobile: string, password: string): LoginReq {
    return { loginType: Const.ACCOUNT_LOGIN_TYPE_MOBILE, mobile, password };
  }
  static makeQQLoginReq(token: string, openID: string): LoginReq {
    return { loginType: Const.ACCOUNT_LOGIN_TYPE_QQ, token, openID };
  }
  static makeWXLoginReq(
    wxAuthType: number,
    wxCode: string | null,
    wxOpenID: string | null,
    wxAccessToken: string | null,
    wxRefreshToken: string | null,
  ): LoginReq {
    const loginType = Const.ACCOUNT_LOGIN_TYPE_WX;
    return { loginType, wxAuthType, wxOpenID, wxCode, wxAccessToken, wxRefreshToken };
  }
  static makeAplLoginReq(
    aplUserID: string,
    aplAuthorizationCode: string | null,
    aplIdentityCode: string | null,
    aplPassword: string | null = null,
  ): LoginReq {
    const loginType = Const.ACCOUNT_LOGIN_TYPE_APL;
    return { loginType, aplUserID, aplAuthorizationCode, aplIdentityCode, aplPassword };
  }

  /**
   * A success leads to the list of games, unless the player has tried another way in since. With `unregBlock` an
   * account that is being deleted stays so until the player decides.
   */
  login(req: LoginReq | null, unregBlock = true, complete: Callback = null): void {
    if (!req) return Log.error('AccountMgr.login():null _req');
    ClientTrace.inst().trace('account_login_req');
    const attempts = Attempts.at(JSON.stringify([req, unregBlock]));
    this.m_wayIn = attempts;
    const onLogin = attempts.add<LoginRsp>((success, _errMsg, rsp) => {
      if (attempts !== this.m_wayIn) return;
      if (!success) return this.tipNetError();
      // The order matters: a player whose account is being deleted hears that before anything about tokens.
      const failure = rsp?.errorCode;
      const { loginType } = req;
      if (failure === G2Errors.ERR_ACCOUNT_UNREG_LOGIN_BLOCK) return this.confirmLogin(req, complete);
      if (loginType === Const.ACCOUNT_LOGIN_TYPE_WX && failure === G2Errors.ERR_ACCOUNT_WX_REFRESH_TOKEN_INVALID) {
        return this.loginWithWXCode(true, complete);
      }
      if (loginType === Const.ACCOUNT_LOGIN_TYPE_QQ && failure === G2Errors.ERR_ACCOUNT_QQ_INVALID_TOKEN) {
        return this.forgetQQLogin();
      }
      if (this.detectError(rsp)) return;
      ClientTrace.inst().trace('account_login_rsp');
      this.onAccountLogin(rsp!);
      call(complete);
    });
    G2AccountHttp.httpLogin(this.accountHost(), req, unregBlock, (success, errMsg, rsp) => {
      if (rsp?.loginToken) this.renewToken(rsp);
      onLogin(success, errMsg, rsp);
    });
  }
  /** Each login voids the account's earlier token, also a second one whose answer finds the player logged in. */
  private renewToken({ accountInfo, loginToken }: LoginRsp): void {
    if (accountInfo?.id !== this.getAccountInfo()?.id) return;
    cache().set(G2CacheMgr.CACHE_ID_ACCOUNT_LOGIN_TOKEN, loginToken);
  }
  private confirmLogin(req: LoginReq, complete: Callback): void {
    const [title, content] = [TEXT('@C_CONFIRM_TITLE'), TEXT('@C_ACCOUNTMGR_LOGIN_CONTENT')];
    const [yes, no] = [TEXT('@C_ACCOUNTMGR_LOGIN_LOGIN'), TEXT('@C_ACCOUNTMGR_LOGIN_CANCEL')];
    G2ViewMgr.inst().showConfirmDialog(title, content, yes, no, null, (selection: boolean) => {
      if (!selection) return;
      // A WeChat code works once.
      if (req.loginType === Const.ACCOUNT_LOGIN_TYPE_WX) this.loginWithWXCode(false, complete);
      else this.login(req, false, complete);
    });
  }
  private loginWithWXCode(unregBlock: boolean, complete: Callback): void {
    OtherLoginMgr.wxAuth(code => this.login(makeWXCodeLoginReq(code), unregBlock, complete));
  }
  /** Lets the player give the permission again. */
  private forgetQQLogin(): void {
    Log.error('发现ERR_ACCOUNT_QQ_INVALID_TOKEN错误');
    const model = LocalStorageMgr.inst().getModel();
    if (!model) return Log.error('AccountMgr.login:null model');
    model.setLatestQQLoginData(null);
    LocalStorageMgr.inst().save();
    OtherLoginMgr.qqLogin();
  }
  private onAccountLogin({ accountInfo, loginToken, isNew, aplTest, wxLoginData }: LoginRsp): void {
    const account = new InfoAccount();
    account.initFromObj(accountInfo);
    if (this.isWxUseNewAPI() && wxLoginData) this.keepWXLogin(wxLoginData);
    cache().set(G2CacheMgr.CACHE_ID_ACCOUNT_INFO, account);
    cache().set(G2CacheMgr.CACHE_ID_ACCOUNT_LOGIN_TOKEN, loginToken);
    cache().set(G2CacheMgr.CACHE_ID_APL_TEST, aplTest ?? false);
    this.m_registered.clear();
    if (isNew) this.accountRegNativeNotify(account);
    this.showGameListScene();
  }
  /** Members that the server leaves out keep their values and times. */
  private keepWXLogin({ openID, accessToken, refreshToken }: NonNullable<LoginRsp['wxLoginData']>): void {
    const now = Base.getTimestampSec();
    const model = LocalStorageMgr.inst().getModel();
    model?.setLatestWXLoginData({
      ...model.getLatestWXLoginData(),
      ...(openID && { openID }),
      ...(accessToken && { accessToken, accessTokenTime: now }),
      ...(refreshToken && { refreshToken, refreshTokenTime: now }),
    });
    LocalStorageMgr.inst().save();
  }

  // Login by a code that the player scans with another phone

  wxQRShow(): void {
    const show = ifSameScene((appID: string, nonceStr: string, timeStamp: number, signature: string) => {
      const request = { msgID: GDefine.APP_MSG_WX_SHOW_QR_REQ, appID, nonceStr, timeStamp, signature };
      const onAnswer = ifSameScene((msg: AppMsg) => this.onWXQRRsp(msg));
      GAppBridge.request(request, onAnswer, GDefine.APP_MSG_WX_QR_RSP);
    });
    this.wxQRGetSignature(show);
  }
  wxQRGetSignature(complete: (appID: string, nonceStr: string, timeStamp: number, signature: string) => unknown): void {
    const onSignature = this.ifOK<WXQRSignatureRsp>(({ appID, nonceStr, timeStamp, signature }) =>
      complete(appID ?? '', nonceStr ?? '', timeStamp ?? 0, signature ?? ''),
    );
    G2AccountHttp.httpWXQRGetSignature(this.accountHost(), onSignature);
  }
  private onWXQRRsp({ wxErrorCode, authCode }: AppMsg): void {
    if (wxErrorCode) return G2ViewMgr.inst().tip(`扫码过程发生错误,错误码:${wxErrorCode}`);
    this.login(makeWXCodeLoginReq(authCode), false);
  }

  // Numbers and passwords

  bindMobile(accountID: string, mobile: string, validCode: string, password: string, complete: Callback = null): void {
    const onBind = this.ifOK(() => {
      const account = this.getAccountInfo();
      if (account?.id === accountID) Object.assign(account, { type: Const.ACCOUNT_TYPE_MOBILE, mobile, password });
      LocalStorageMgr.inst().getModel()?.setAccountBind(accountID, mobile, password);
      LocalStorageMgr.inst().save();
      G2EventMgr.inst().event(G2EventMgr.EVENT_ID_ACCOUNT_BIND_MOBILE, [accountID, mobile]);
      call(complete);
    });
    const onRsp = Attempts.at(`bind ${mobile}`).add(onBind);
    G2AccountHttp.httpBindMobile(this.accountHost(), accountID, mobile, validCode, password, onRsp);
  }

  resetPassword(
    mobile: string,
    validCode: string,
    password: string,
    unregBlock = true,
    complete: Callback = null,
  ): void {
    const onReset = this.ifOK<ResetPasswordRsp>(({ accountID }) => {
      const account = this.getAccountInfo();
      if (account?.mobile === mobile) account.password = password;
      LocalStorageMgr.inst().getModel()?.setAccountPassword(accountID, password);
      LocalStorageMgr.inst().save();
      call(complete);
    });
    const onRsp = Attempts.at(`reset ${mobile} ${unregBlock}`).add<ResetPasswordRsp>((success, errMsg, rsp) => {
      if (rsp?.errorCode !== G2Errors.ERR_ACCOUNT_UNREG_LOGIN_BLOCK) return onReset(success, errMsg, rsp);
      const content = '您的账号正在注销，修改密码会导致注销失败';
      G2ViewMgr.inst().showConfirmDialog('提示', content, '继续登录', '退出', null, (selection: boolean) => {
        if (selection) this.resetPassword(mobile, validCode, password, false, complete);
      });
    });
    G2AccountHttp.httpResetPassword(this.accountHost(), mobile, validCode, password, unregBlock, onRsp);
  }

  /** The caller keeps the time at which the next code may be asked for. */
  sendValidCode(mobile: string, usage: number, complete: Callback): void {
    const onSent = Attempts.at(`code ${mobile} ${usage}`).add(this.ifOK(() => call(complete)));
    G2AccountHttp.httpSendValidCode(this.accountHost(), mobile, usage, onSent);
  }

  // Deleting an account: the server keeps it for a month, in which a login cancels the deletion

  /** The first step. Nothing changes before the last one. */
  unregShowProtocalDialog(): void {
    if (!this.getAccountInfo()) return G2ViewMgr.inst().tip('账号未处于登录状态.');
    const isRepairing = this.hasGameServerInWHStatus();
    if (isRepairing === null) return;
    if (isRepairing) {
      const content = '当前有服务器处于维护状态,暂时不提供账号注销功能,请稍后再试.';
      return G2ViewMgr.inst().showInfoDialog('错误', content, '确认');
    }
    shell.withGame(() => G2ViewMgr.inst().showDialog(createView('g2.account.unreg.UnregAgreementDialog')));
  }
  unregShowRoleInfoDialog(complete: Callback = null): void {
    const account = this.getAccountInfo();
    if (!account) return G2ViewMgr.inst().tip(TEXT('@C_ACCOUNTMGR_UNSHOWROLEINFODIALOG_NOACCOUNT'));
    const loginToken = this.getLoginToken();
    if (!account.id || !loginToken)
      return Log.error('AccountMgr.unregShowRoleInfoDialog():no account id or login token');
    const open = ifStillHere((roles: InfoUnregRole[]) => {
      const dialog = createView('g2.account.unreg.UnregRoleInfoDialog');
      dialog.userData = roles;
      G2ViewMgr.inst().showDialog(dialog);
      call(complete);
    });
    this.unregGetRoles(account.id, loginToken, open);
  }
  unregGetRoles(accountID: string, loginToken: string, complete: Callback = null): void {
    const onRoles = this.ifOK<UnregRolesRsp>(({ Roles }) => {
      const roles = (Roles ?? []).map(obj => {
        const role = new InfoUnregRole();
        role.initFromObj(obj);
        return role;
      });
      call(complete, roles);
    });
    G2AccountHttp.httpAccountUnregGetRoles(this.accountHost(), accountID, loginToken, onRoles);
  }
  /** The first reason why the account can't be deleted yet. */
  checkUnregRole({ hasFriend, isInLeague, isInTeam, isOnline }: InfoUnregRole): number {
    if (hasFriend) return G2Errors.ERR_ACCOUNT_UNREG_FRIEND_LIMIT;
    if (isInLeague) return G2Errors.ERR_ACCOUNT_UNREG_LEAGUE_LIMIT;
    if (isInTeam) return G2Errors.ERR_ACCOUNT_UNREG_TEAM_LIMIT;
    return isOnline ? G2Errors.ERR_ACCOUNT_UNREG_ONLINE_LIMIT : GErrors.OK;
  }
  /** Sends the real name as typed just now; both texts are empty for players who never gave one. */
  unreg(identity: string, realName: string, complete: Callback = null): void {
    const [id, loginToken] = [this.getAccountInfo()?.id, this.getLoginToken()];
    if (!id || !loginToken) return Log.error('AccountMgr.unreg():no account id or login token');
    const onUnreg = Attempts.at(`unreg ${id}`).add(this.ifOK(() => call(complete)));
    G2AccountHttp.httpAccountUnreg(this.accountHost(), id, loginToken, identity, realName, onUnreg);
  }

  // Announcement and game servers

  accountGameList(complete: (gameList: InfoGameList) => unknown): void {
    G2AccountHttp.httpAccountGameList(this.accountHost(), (success, _errMsg, rsp) => {
      if (!success) return G2ViewMgr.inst().showBlockInfoDialog('错误', '未能获得游戏列表,请重新启动游戏.');
      const gameList = new InfoGameList();
      gameList.initFromObj(rsp);
      cache().set(G2CacheMgr.CACHE_ID_ACCOUNT_GAMELIST, gameList);
      complete(gameList);
    });
  }

  /** Without an announcement the text gives the reason. */
  getAnnoHTML(complete: (html: string) => unknown): void {
    if (G2Config.CONFIG_LOCAL_ANNO) return void complete(G2AccountMgr.LOCAL_ANNO);
    const info = this.getAccountServerInfo();
    if (info?.annoURL) return Base.getHTML(info.annoURL, complete);
    Log.error(`AccountMgr.getAnnoHTML():${info ? `invalid annoURL:${info.annoURL}` : 'null accountServerInfo'}`);
    complete('error');
  }

  /** For developers: writes a reply to the log, its secrets masked. */
  static printRsp(name: string, success: boolean, errMsg: string, rsp: unknown): void {
    const text = JSON.stringify(mapSecrets(rsp ?? null, () => '***'));
    Log.debug(`--------------- ${name} ---------------`);
    Log.debug(`是否成功:${success} 错误消息:${errMsg} 响应数据:${text}`);
    Log.debug('---------------------------------------');
  }
}

const cache = () => G2CacheMgr.inst();
const makeWXCodeLoginReq = (code: string) =>
  G2AccountMgr.makeWXLoginReq(Const.WX_AUTH_TYPE_CODE, code, null, null, null);
