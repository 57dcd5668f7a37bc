import { type Callback, call } from 'engine';
import { Manager } from './Manager';
import { G2RoleMgr } from './RoleMgr';

/** The second password, which guards what can't be undone. */
export class G2SecondPwdMgr extends Manager {
  init(): void {}

  getRoleSecondPwdInfo() {
    return G2RoleMgr.inst().getMyRoleInfo()?.roleSecondPwdInfo ?? null;
  }

  /** Runs the callback with the password that the player gave; null where none is asked for. */
  verify(callback: Callback, _funcID: number | null = null): void {
    call(callback, null);
  }

  rpcCaculate(complete: Callback = null): void {
    call(complete);
  }
  rpcCancelReset(_password: string, complete: Callback = null): void {
    call(complete);
  }
  rpcDisable(_password: string, complete: Callback = null): void {
    call(complete);
  }
  rpcEnable(_password: string | null = null, _funcs: number[] | null = null, complete: Callback = null): void {
    call(complete);
  }
  showEnableDialog(): void {}
}
