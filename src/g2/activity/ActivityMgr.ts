import { G2CacheMgr } from 'g2/CacheMgr';
import { Manager } from 'g2/Manager';

/** Activities: which are open, and what they give. */
export class G2ActivityMgr extends Manager {
  init(): void {}
  override deinit(): void {
    super.deinit();
    G2CacheMgr.inst().remove(G2CacheMgr.CACHE_ID_ACTIVITY_OPEN_IDS);
  }

  installOpenActivityIDS(_ids: number[]): void {}
  /** Without an id the dialog opens at its first page. */
  showActivityDialog(_activityID: number | null = null): void {}
  showFestivalDialog(): void {}
  isActivityOpen(_activityID: number): boolean {
    return false;
  }
}
