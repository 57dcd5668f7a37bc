import { type Callback, call, createView, untilAnswer } from 'engine';
import { Common as Base } from 'g/common/Common';
import { Log } from 'g/common/Log';
import { GErrors } from 'g/define/GErrors';
import { G2AccountMgr } from 'g2/account/AccountMgr';
import { G2CacheMgr } from 'g2/CacheMgr';
import { Common } from 'g2/common/Common';
import { Const } from 'g2/define/Const';
import type { Messages } from 'g2/define/messages.gen';
import { ifStillHere } from 'g2/game/ifStillHere';
import { G2HostMgr } from 'g2/HostMgr';
import { Manager } from 'g2/Manager';
import { G2NetMgr } from 'g2/NetMgr';
import { UMeng } from 'g2/track/UMeng';
import { G2ViewMgr } from 'g2/ViewMgr';
import { InfoSMRZ } from './InfoSMRZ';

interface Reply {
  errorCode?: number | null;
  smrzInfo?: Messages['RealName'] | null;
  exist?: boolean;
}

/**
 * Real names, which a service of their own keeps. Names and numbers of identity cards go to that service and to the
 * game server, and nowhere else: not into logs, nor into reports of errors.
 */
export class G2SMRZMgr extends Manager {
  static readonly HTTP_API_GET = 'get';
  static readonly HTTP_API_REG = 'reg';
  static readonly HTTP_API_EXIST = 'exist';

  static makeFullURL(path: string): string {
    return `${G2HostMgr.inst().host(G2HostMgr.HOST_SMRZ)}${path}`;
  }

  /** Nothing to do: the record from before the game stays. */
  init(): void {}
  override deinit(): void {
    super.deinit();
    G2CacheMgr.inst().remove(G2CacheMgr.CACHE_ID_SMRZ_INFO);
  }

  setSmrzInfo(info: InfoSMRZ | null): void {
    G2CacheMgr.inst().set(G2CacheMgr.CACHE_ID_SMRZ_INFO, info);
  }
  /** Null where players aren't asked for a real name, too. */
  getSmrzInfo(): InfoSMRZ | null {
    return G2CacheMgr.inst().get(G2CacheMgr.CACHE_ID_SMRZ_INFO);
  }
  isSMRZ(): boolean {
    return !!this.getSmrzInfo();
  }

  /** The gate before a game: it goes on only with players who have given their real name, where the servers want it. */
  start(complete: Callback, notifyGameServer = false): void {
    const server = G2AccountMgr.inst().getAccountServerInfo();
    if (!server) return Log.error('SMRZMgr.start():null accountServerInfo.');
    if (!server.smrzEnable) {
      this.setSmrzInfo(null);
      return call(complete);
    }
    const account = G2AccountMgr.inst().getAccountInfo();
    if (!account) return Log.error('SMRZMgr.start():null accountInfo.');
    const onAnswer = (error: number, info: InfoSMRZ | null) => {
      if (G2NetMgr.detectError(error)) return;
      if (!info) return this.showRegDialog(complete, notifyGameServer);
      this.setSmrzInfo(info);
      call(complete);
    };
    this.httpGet(account.id, ifStillHere(onAnswer));
  }
  showRegDialog(complete: Callback, notifyGameServer = false): void {
    G2ViewMgr.inst().showDialog(createView('g2.smrz.G2SMRZRegDialog', complete, notifyGameServer), true);
  }

  httpGet(accountID: string, complete: (errorCode: number, info: InfoSMRZ | null) => unknown): void {
    this.post(G2SMRZMgr.HTTP_API_GET, { accountID }, reply => complete(errorOf(reply), recordOf(reply)));
  }
  /** The player is shown faults of the input, and the service's reason for a refusal. */
  httpReg(accountID: string, identity: string, realName: string, complete: (errorCode: number) => unknown): void {
    const wrong = Common.checkIdentity(identity) || Common.checkRealName(realName);
    if (wrong) return G2ViewMgr.inst().tipError(wrong);
    const request = { accountID, identity: Base.encodeIdentity(identity), realName };
    G2ViewMgr.inst().showLoading();
    this.post(G2SMRZMgr.HTTP_API_REG, request, reply => {
      G2ViewMgr.inst().hideLoading();
      if (!reply) return complete(GErrors.ERROR);
      if (G2NetMgr.detectError(errorOf(reply))) return;
      const info = recordOf(reply);
      if (info) this.setSmrzInfo(info);
      if (info) UMeng.logEvent(UMeng.EVENT_SMRZ_OK);
      complete(GErrors.OK);
    });
  }
  httpExist(accountID: string, complete: (errorCode: number, exist: boolean) => unknown): void {
    this.post(G2SMRZMgr.HTTP_API_EXIST, { accountID }, reply => complete(errorOf(reply), !!reply?.exist));
  }

  /** Gets null when no reply comes. */
  private post(path: string, request: object, complete: (reply: Reply | null) => void): void {
    const answered = untilAnswer();
    const onEnd = (_success: boolean, _message: string, reply: Reply | null) => answered(() => complete(reply));
    Base.httpPostJson(G2SMRZMgr.makeFullURL(path), request, Const.DEFAULT_HTTP_TIMEOUT, onEnd);
  }
}

const errorOf = (reply: Reply | null) => (reply ? (reply.errorCode ?? GErrors.OK) : GErrors.ERROR);

function recordOf(reply: Reply | null): InfoSMRZ | null {
  if (!reply?.smrzInfo) return null;
  const info = new InfoSMRZ();
  info.initFromObj(reply.smrzInfo);
  return info;
}
