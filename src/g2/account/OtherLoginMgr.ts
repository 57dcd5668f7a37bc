import { type AppMsg, GAppBridge } from 'g/appbridge/GAppBridge';
import { Common } from 'g/common/Common';
import { Log } from 'g/common/Log';
import { GDefine } from 'g/define/GDefine';
import { Const } from 'g2/define/Const';
import { ifSameScene } from 'g2/game/ifStillHere';
import { LocalStorageMgr } from 'g2/localstorage/LocalStorageMgr';
import { G2AccountMgr } from './AccountMgr';

/** Logins with an account of WeChat, QQ or Apple. The native shell asks the player for permission there. */
export class OtherLoginMgr {
  // Seconds for which tokens are used again.
  static readonly WX_ACCESS_TOKEN_EXPIRE_TIME = 5400;
  static readonly WX_REFRESH_TOKEN_EXPIRE_TIME = 2419200;

  /** The easiest way to log in that the saved tokens still allow. */
  static caculateWXAuthType(
    accessToken: string,
    accessTokenTime: number,
    refreshToken: string,
    refreshTokenTime: number,
  ): number {
    const now = Common.getTimestampSec();
    if (accessToken && now - accessTokenTime < OtherLoginMgr.WX_ACCESS_TOKEN_EXPIRE_TIME) {
      return Const.WX_AUTH_TYPE_ACCESS_TOKEN;
    }
    if (refreshToken && now - refreshTokenTime < OtherLoginMgr.WX_REFRESH_TOKEN_EXPIRE_TIME) {
      return Const.WX_AUTH_TYPE_REFRESH_TOKEN;
    }
    return Const.WX_AUTH_TYPE_CODE;
  }

  static wxLogin(): void {
    const model = LocalStorageMgr.inst().getModel();
    if (!model) return Log.error('OtherLoginMgr.wxLogin null localStorage.');
    const saved = G2AccountMgr.inst().isWxUseNewAPI() ? model.getLatestWXLoginData() : null;
    const { openID = '', accessToken = '', accessTokenTime = 0, refreshToken = '', refreshTokenTime = 0 } = saved ?? {};
    const authType = OtherLoginMgr.caculateWXAuthType(accessToken, accessTokenTime, refreshToken, refreshTokenTime);
    if (authType !== Const.WX_AUTH_TYPE_CODE) {
      return G2AccountMgr.inst().login(G2AccountMgr.makeWXLoginReq(authType, '', openID, accessToken, refreshToken));
    }
    OtherLoginMgr.wxAuth(code => {
      G2AccountMgr.inst().login(G2AccountMgr.makeWXLoginReq(authType, code, null, null, null));
    });
  }
  /** Gets a code of the WeChat app, good for one login. */
  static wxAuth(complete: (code: string) => unknown): void {
    const request = { msgID: GDefine.APP_MSG_WX_SEND_AUTH, scope: 'snsapi_userinfo', state: 'none' };
    askService(request, ({ code }) => complete(code));
  }

  static qqLogin(): void {
    const saved = openDocument()?.getLatestQQLoginData();
    const { token = '', openId = '', expire = '' } = saved ?? {};
    const request = { msgID: GDefine.APP_MSG_QQ_SEND_AUTH, scope: 'get_user_info', token, openId, expire };
    askService(request, ({ token, openId, expire }) => {
      G2AccountMgr.inst().login(G2AccountMgr.makeQQLoginReq(token, openId), true, () => {
        const model = openDocument();
        if (!model) return;
        model.setLatestQQLoginData({ token, openId, expire });
        LocalStorageMgr.inst().save();
      });
    });
  }

  static appleLogin(): void {
    const request = { msgID: GDefine.APP_MSG_APPLE_SEND_AUTH };
    askService(request, ({ userID, authorizationCode, identityToken }) => {
      G2AccountMgr.inst().login(G2AccountMgr.makeAplLoginReq(userID, authorizationCode, identityToken));
    });
  }
  /** Logs the latest account in again, without the shell. */
  static appleAutoLogin(): void {
    const account = LocalStorageMgr.inst().getModel()?.getLatestLoginAccount();
    if (!account) return Log.error('OtherLoginMgr.appleAutoLogin():lastLoginAccount is null');
    if (account.getType() !== Const.ACCOUNT_TYPE_APL) {
      return Log.error('OtherLoginMgr.appleAutoLogin():last login type is not apple');
    }
    const password = account.getAplPassword();
    if (!password) return; // the device could not keep or read it
    const req = G2AccountMgr.makeAplLoginReq(account.getAplUserID(), null, null, password);
    G2AccountMgr.inst().login(req);
  }
}

/**
 * Players take their time there. An answer that comes when they have logged in otherwise is dropped: it would end their
 * game.
 */
function askService(request: AppMsg, step: (answer: AppMsg) => void): void {
  GAppBridge.request(request, ifSameScene(step));
}

function openDocument() {
  const model = LocalStorageMgr.inst().getModel();
  if (!model) Log.error('OtherLoginMgr.qqLogin():null model');
  return model;
}
