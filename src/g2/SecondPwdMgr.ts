import { type Callback, call, createView } from 'engine';
import { Log } from 'g/common/Log';
import type { InfoRoleSecondPwds } from 'g2/info/InfoRoleSecondPwds';
import type { Command, Reply, Request } from './define/commands';
import { G2EventMgr } from './EventMgr';
import { Manager } from './Manager';
import { G2NetMgr } from './NetMgr';
import { G2RoleMgr } from './RoleMgr';
import { G2ViewMgr } from './ViewMgr';

/**
 * The second password, which guards actions that can't be undone. The server keeps and judges it. Replies change
 * nothing here: each change comes as a push.
 */
export class G2SecondPwdMgr extends Manager {
  init(): void {
    this.onPush(G2NetMgr.NET_PUSH_SECOND_PWD_UPDATE, this.netpushSecondPwdUpdate);
  }

  getRoleSecondPwdInfo(): InfoRoleSecondPwds | null {
    return G2RoleMgr.inst().getMyRoleInfo()?.roleSecondPwdInfo ?? null;
  }

  /**
   * Runs before an action that may be guarded: the callback gets the typed password, or null where none is needed.
   * Without a function the player is always asked. Closing the question drops the action.
   */
  verify(callback: Callback, func: number | null = null): void {
    if (func !== null) {
      const info = this.getRoleSecondPwdInfo();
      if (!info) return Log.error(`SecondPwdMgr.verify():invalid ${info}`);
      if (!info.isUsing || !info.funcs.contain(func)) return call(callback, null);
    }
    G2ViewMgr.inst().showDialog(createView('g2.view.second_pwd.SecondPwdVerifyDialog', callback));
  }
  showEnableDialog(): void {
    G2ViewMgr.inst().showDialog(createView('g2.view.second_pwd.SecondPwdEnableDialog'));
  }

  /** With a password it sets the role's first one; without, the role's own one guards again. */
  rpcEnable(password: string | null = null, funcs: number[] | null = null, complete: Callback = null): void {
    const request = password ? { pwd: password, funcs: funcs ?? [] } : { funcs: [] };
    this.request(G2NetMgr.NET_RPC_SECOND_PWD_ENABLE, request, complete);
  }
  rpcDisable(password: string, complete: Callback = null): void {
    this.request(G2NetMgr.NET_RPC_SECOND_PWD_DISABLE, { pwd: password }, complete);
  }
  rpcSetFuncs(password: string, funcs: number[], complete: Callback = null): void {
    this.request(G2NetMgr.NET_RPC_SECOND_PWD_SET_FUNCS, { pwd: password, funcs }, complete);
  }
  rpcModify(oldPassword: string, newPassword: string, complete: Callback = null): void {
    this.request(G2NetMgr.NET_RPC_SECOND_PWD_MODIFY, { oldPwd: oldPassword, newPwd: newPassword }, complete);
  }
  /** Resets a forgotten password. That takes days, in which the right password cancels it. */
  rpcReset(complete: Callback = null): void {
    this.request(G2NetMgr.NET_RPC_SECOND_PWD_RESET, null, complete);
  }
  rpcCancelReset(password: string, complete: Callback = null): void {
    this.request(G2NetMgr.NET_RPC_SECOND_PWD_CANCEL_RESET, { pwd: password }, complete);
  }
  /** Lets the server check whether a reset is over. */
  rpcCaculate(complete: Callback = null): void {
    this.ask(G2NetMgr.NET_RPC_SECOND_PWD_CACULATE, null, () => call(complete), { overlay: false });
  }
  private request<C extends Command>(command: C, request: Request<C> | null, complete: Callback): void {
    this.ask(command, request, () => call(complete));
  }

  private netpushSecondPwdUpdate(push: Reply<typeof G2NetMgr.NET_PUSH_SECOND_PWD_UPDATE>): void {
    const info = this.getRoleSecondPwdInfo();
    if (!info) return Log.error(`G2SecondPwdMgr.netpushSecondPwdUpdate():null is ${info}`);
    info.onUpdate(push);
    G2EventMgr.inst().event(G2EventMgr.EVENT_ID_SECOND_PWD_UPDATE, [push]);
  }
}
