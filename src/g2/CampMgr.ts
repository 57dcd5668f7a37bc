import { type Callback, call } from 'engine';
import { GErrors } from 'g/define/GErrors';
import { G2CacheMgr } from './CacheMgr';
import type { Rec } from './define/records';
import { Manager } from './Manager';

/** Camps and their rooms. */
export class G2CampMgr extends Manager {
  init(): void {}
  override deinit(): void {
    super.deinit();
    G2CacheMgr.inst().remove(G2CacheMgr.CACHE_ID_CISS);
  }

  /** What lies in the stores of the camp where the role is; null elsewhere. */
  getCISSInfo(): Rec<'InfoCISSCamp'> | null {
    return null;
  }

  /** Loads the room where the role is; the callback gets a result code and the room. */
  loadCampNode(callback: Callback): void {
    call(callback, GErrors.OK, null);
  }
}
