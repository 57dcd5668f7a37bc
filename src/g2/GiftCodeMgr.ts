import { type Callback, call } from 'engine';
import { G2CacheMgr } from './CacheMgr';
import { Manager } from './Manager';

/** Gift codes. */
export class G2GiftCodeMgr extends Manager {
  init(): void {}
  override deinit(): void {
    super.deinit();
    G2CacheMgr.inst().remove(G2CacheMgr.CACHE_ID_GIFTCODE_REPAY_CODE);
  }

  consume(_code: string, complete: Callback = null): void {
    call(complete);
  }
}
