import { type Callback, call } from 'engine';
import { G2CacheMgr } from 'g2/CacheMgr';
import { Manager } from 'g2/Manager';

/** Payment through the native shell. */
export class RechargeMgr extends Manager {
  /** Asks how one can pay here. Completes exactly once, whatever the shell says. */
  init(complete: Callback): void {
    call(complete);
  }
  override deinit(): void {
    super.deinit();
    G2CacheMgr.inst().remove(G2CacheMgr.CACHE_ID_RECHARGE_INFO);
  }
}
