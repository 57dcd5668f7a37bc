import { untilAnswer } from 'engine';
import { ClientInfo } from 'g/clientinfo/ClientInfo';
import { Common } from 'g/common/Common';
import { GDevice } from 'g/device/GDevice';
import { Const } from 'g2/define/Const';
import type { WXLoginData } from 'g2/localstorage/ILocalStorage';
import type { InfoAccount } from './InfoAccount';
import type { AccountServerObj } from './InfoAccountServer';
import type { GameListObj } from './InfoGameList';
import type { UnregRoleObj } from './InfoUnregRole';

type Text = string | null;

/** One member for each way to log in. `G2AccountMgr` has functions that make them. */
export type LoginReq =
  | { loginType: typeof Const.ACCOUNT_LOGIN_TYPE_GUEST; accountID: string }
  | { loginType: typeof Const.ACCOUNT_LOGIN_TYPE_MOBILE; mobile: string; password: string }
  | { loginType: typeof Const.ACCOUNT_LOGIN_TYPE_QQ; token: string; openID: string }
  | {
      loginType: typeof Const.ACCOUNT_LOGIN_TYPE_WX;
      wxAuthType: number;
      wxOpenID: Text;
      wxCode: Text;
      wxAccessToken: Text;
      wxRefreshToken: Text;
    }
  | {
      loginType: typeof Const.ACCOUNT_LOGIN_TYPE_APL;
      aplUserID: string;
      aplAuthorizationCode: Text;
      aplIdentityCode: Text;
      aplPassword: Text;
    };

/** `errorCode` is 0 or missing after a success. */
export interface AccountRsp {
  errorCode?: number | null;
}
export interface ShakeHandRsp extends AccountRsp {
  accountServerInfo: AccountServerObj;
}
export interface RegRsp extends AccountRsp {
  accountInfo: InfoAccount;
}
export interface LoginRsp extends RegRsp {
  /** The token that opens the game servers. */
  loginToken: string;
  /** True when this login has made the account. */
  isNew: boolean;
  aplTest?: boolean | null;
  wxLoginData?: Pick<WXLoginData, 'openID' | 'accessToken' | 'refreshToken'> | null;
}
export interface ResetPasswordRsp extends AccountRsp {
  accountID: string;
}
export interface WXQRSignatureRsp extends AccountRsp {
  appID?: Text;
  nonceStr?: Text;
  timeStamp?: number | null;
  signature?: Text;
}
export interface UnregRolesRsp extends AccountRsp {
  Roles?: UnregRoleObj[] | null;
}

/** Runs once: with a reply, whatever its `errorCode`, or with the transport's message and no reply. */
export type HttpComplete<Rsp> = (success: boolean, errMsg: string, rsp: Rsp | null) => void;

/** The requests of the account server. `host` is its address and ends with "/". */
export class G2AccountHttp {
  static readonly API_S = 's';
  static readonly API_REG_GUEST_ACCOUNT = 'reg_guest_account';
  static readonly API_REG_MOBILE_ACCOUNT = 'reg_mobile_account';
  static readonly API_LOGIN = 'login';
  static readonly API_BIND_MOBILE = 'bind_mobile';
  static readonly API_RESET_PASSWORD = 'reset_password';
  static readonly API_SEND_VALID_CODE = 'send_valid_code';
  static readonly API_ACCOUNT_GAMELIST = 'account_gamelist';
  static readonly API_WX_QR_GET_SIGNATURE = 'wx_qr_get_signature';
  static readonly API_ACCOUNT_UNREG_GET_ROLES = 'account_unreg_get_roles';
  static readonly API_ACCOUNT_UNREG = 'account_unreg';

  static httpS(host: string, complete: HttpComplete<ShakeHandRsp>): void {
    G2AccountHttp.http(host, G2AccountHttp.API_S, device(), complete);
  }
  static httpRegGuestAccount(host: string, complete: HttpComplete<RegRsp>): void {
    G2AccountHttp.http(host, G2AccountHttp.API_REG_GUEST_ACCOUNT, { device: device(), tag: '' }, complete);
  }
  static httpRegMobileAccount(
    host: string,
    mobile: string,
    validCode: string,
    password: string,
    complete: HttpComplete<RegRsp>,
  ): void {
    const req = { device: device(), mobile, validCode, password, tag: '' };
    G2AccountHttp.http(host, G2AccountHttp.API_REG_MOBILE_ACCOUNT, req, complete);
  }
  /** With `unregBlock` the server refuses an account that is being deleted; without it the deletion ends. */
  static httpLogin(host: string, loginReq: LoginReq, unregBlock = true, complete: HttpComplete<LoginRsp>): void {
    G2AccountHttp.http(host, G2AccountHttp.API_LOGIN, { loginReq, unregBlock, device: device() }, complete);
  }
  static httpBindMobile(
    host: string,
    accountID: string,
    mobile: string,
    validCode: string,
    password: string,
    complete: HttpComplete<AccountRsp>,
  ): void {
    G2AccountHttp.http(host, G2AccountHttp.API_BIND_MOBILE, { accountID, mobile, validCode, password }, complete);
  }
  static httpResetPassword(
    host: string,
    mobile: string,
    validCode: string,
    password: string,
    unregBlock: boolean,
    complete: HttpComplete<ResetPasswordRsp>,
  ): void {
    G2AccountHttp.http(host, G2AccountHttp.API_RESET_PASSWORD, { mobile, validCode, password, unregBlock }, complete);
  }
  static httpSendValidCode(host: string, mobile: string, usage: number, complete: HttpComplete<AccountRsp>): void {
    G2AccountHttp.http(host, G2AccountHttp.API_SEND_VALID_CODE, { mobile, usage }, complete);
  }
  static httpAccountGameList(host: string, complete: HttpComplete<GameListObj>): void {
    G2AccountHttp.http(host, G2AccountHttp.API_ACCOUNT_GAMELIST, null, complete);
  }
  static httpWXQRGetSignature(host: string, complete: HttpComplete<WXQRSignatureRsp>): void {
    G2AccountHttp.http(host, G2AccountHttp.API_WX_QR_GET_SIGNATURE, null, complete);
  }
  static httpAccountUnregGetRoles(
    host: string,
    accountID: string,
    loginToken: string,
    complete: HttpComplete<UnregRolesRsp>,
  ): void {
    G2AccountHttp.http(host, G2AccountHttp.API_ACCOUNT_UNREG_GET_ROLES, { accountID, loginToken }, complete);
  }
  /** `identity` is the number of the identity card as the player typed it. */
  static httpAccountUnreg(
    host: string,
    accountID: string,
    loginToken: string,
    identity: string,
    realName: string,
    complete: HttpComplete<AccountRsp>,
  ): void {
    G2AccountHttp.http(host, G2AccountHttp.API_ACCOUNT_UNREG, { accountID, loginToken, identity, realName }, complete);
  }

  /** Sends one request. A lost one is reported, never repeated. */
  static http<Rsp>(host: string, api: string, req: object | null | undefined, complete: HttpComplete<Rsp>): void {
    const url = host + api;
    const answered = untilAnswer();
    const onEnd: HttpComplete<Rsp> = (success, errMsg, rsp) => {
      if (!success) ClientInfo.send(`ACCOUNT HTTP ERROR: url:${url} err:${errMsg}`);
      answered(() => complete(success, errMsg, rsp));
    };
    Common.httpPostJson(url, req ? withNulls(req) : null, Const.DEFAULT_HTTP_TIMEOUT, onEnd);
  }
}

const device = () => GDevice.getDeviceInfo()?.toNetOBJ();

/** The server expects every member: one that isn't set goes out as null. */
function withNulls(req: object): object {
  return JSON.parse(JSON.stringify(req, (_name, value) => value ?? null));
}
