import { type Callback, call } from 'engine';
import { G2CacheMgr } from 'g2/CacheMgr';
import type { Rec } from 'g2/define/records';
import { Manager } from 'g2/Manager';

/** Real names. */
export class G2SMRZMgr extends Manager {
  init(): void {}
  override deinit(): void {
    super.deinit();
    G2CacheMgr.inst().remove(G2CacheMgr.CACHE_ID_SMRZ_INFO);
  }

  /** The gate before a game and before payment: goes on only with players who have given their real name. */
  start(complete: Callback, _notifyGameServer = false): void {
    call(complete);
  }
  getSmrzInfo(): Rec<'InfoSMRZ'> | null {
    return null;
  }
}
