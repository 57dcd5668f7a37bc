import { type Callback, call, createView, type Dialog } from 'engine';
import { Log } from 'g/common/Log';
import { GNet } from 'g/net/GNet';
import { G2Errors } from './define/Errors';
import { G2GameMgr } from './GameMgr';
import { ifStillHere } from './game/ifStillHere';
import { Manager } from './Manager';
import { G2NetMgr } from './NetMgr';
import { G2SMRZMgr } from './smrz/SMRZMgr';
import { G2ViewMgr } from './ViewMgr';

/** The daily limit for players who haven't given a real name. The server watches the clock, and ends the game. */
export class G2FCMMgr extends Manager {
  private m_fcmEnable = false;

  /** Runs at every entry, when the server tells whether the limit holds. */
  init(fcmEnable: boolean): void {
    this.m_fcmEnable = fcmEnable;
    this.onPush(G2NetMgr.NET_PUSH_FCM_TIMEOUT, this.netpushFCMTimeout);
    this.onPush(G2NetMgr.NET_PUSH_FCM_TIMEOUT_WARN, this.netpushFCMTimeoutWarn);
  }
  get fcmEnable(): boolean {
    return this.m_fcmEnable;
  }
  /** Logs requests that make no sense without a limit. */
  private checkEnabled(method: string): boolean {
    if (!this.m_fcmEnable) Log.error(`FCMMgr.${method}():fcmEnable is false.`);
    return this.m_fcmEnable;
  }

  showTimeoutDialog(): void {
    if (this.checkEnabled('showTimeoutDialog')) this.showAlone(createView('g2.view.fcm.FCMTimeoutDialog'));
  }
  showTimeoutWarnDialog(): void {
    if (this.checkEnabled('showTimeoutWarnDialog')) this.showAlone(createView('g2.view.fcm.FCMTimeoutWarnDialog'));
  }
  private showAlone(dialog: Dialog): void {
    G2ViewMgr.inst().showDialog(dialog, true);
  }
  showInfoDialog(): void {
    if (!this.checkEnabled('showInfoDialog')) return;
    const open = (minutes: number) => G2ViewMgr.inst().showDialog(createView('g2.view.fcm.FCMInfoDialog', minutes));
    this.remainMinutes(ifStillHere(open));
  }

  remainMinutes(complete: Callback): void {
    if (!this.checkEnabled('remainMinutes')) return;
    this.ask(G2NetMgr.NET_RPC_FCM_REMAINMINUTES, null, ({ remainMinutes }) => call(complete, remainMinutes));
  }
  /** Tells the server that the player has given a real name during the game. */
  setSMRZOK(complete: Callback): void {
    const info = G2SMRZMgr.inst().getSmrzInfo();
    if (!info) return Log.error('FCMMgr.setSMRZOK():null smrzInfo.');
    if (!GNet.lookupSocket(G2NetMgr.SOCKETID_GATE)) return; // The time was up meanwhile: the next entry tells it.
    this.ask(G2NetMgr.NET_RPC_FCM_SMRZ_OK, { smrzInfo: info.toObj({}) }, () => call(complete));
  }

  /** Ends everything behind the dialog: other screens could cover the only way out. */
  private netpushFCMTimeout(): void {
    if (this.m_fcmEnable) {
      G2GameMgr.inst().leaveGame();
      return this.showTimeoutDialog();
    }
    // Without a limit there is no dialog for it, but the game is over all the same.
    G2GameMgr.inst().logout();
    G2NetMgr.detectError(G2Errors.ERR_FCM_TIMEOUT);
  }
  private netpushFCMTimeoutWarn(): void {
    this.showTimeoutWarnDialog();
  }
}
