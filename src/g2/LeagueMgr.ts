import { G2CacheMgr } from './CacheMgr';
import type { InfoRoleLeague } from './info/InfoRoleLeague';
import { Manager } from './Manager';
import { G2RoleMgr } from './RoleMgr';

/** Leagues. */
export class G2LeagueMgr extends Manager {
  init(): void {}
  /** The role's own place in one. */
  getRoleLeagueInfo(): InfoRoleLeague | null {
    return G2RoleMgr.inst().getMyRoleInfo()?.roleLeagueInfo ?? null;
  }
  override deinit(): void {
    super.deinit();
    const cache = G2CacheMgr.inst();
    cache.remove(G2CacheMgr.CACHE_ID_LEAGUE_LIST);
    cache.remove(G2CacheMgr.CACHE_ID_LEAGUE_DETAIL);
    cache.remove(G2CacheMgr.CACHE_ID_LEAGUE_MATERIALS);
    cache.remove(G2CacheMgr.CACHE_ID_LEAGUE_DAILY_DONATES);
    cache.remove(G2CacheMgr.CACHE_ID_LEAGUE_SHOP_BUY_COUNTS);
  }
}
