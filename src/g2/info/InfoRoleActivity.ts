import { Log } from 'g/common/Log';
import type { Maybe } from 'g/common/Maybe';
import { Set } from 'g/common/Set';
import type { Messages } from 'g2/define/messages.gen';

/** Rewards of the standing activities that the role has fetched. */
export class InfoRoleActivity {
  /** Levels whose reward was fetched. */
  lvRewardFetched = new Set<number>();
  /** The last of the seven days whose reward was fetched; 0 for none. */
  day7LatestFetchDay = 0;
  day7LatestFetchTime = 0;

  initFromObj(message: Maybe<Messages['RoleActivity']>): void {
    if (!message) return Log.error('InfoRoleActivity.initFromObj():null _obj');
    this.lvRewardFetched = Set.valueOfArray(message.lvRewardFetched);
    this.day7LatestFetchDay = message.day7LatestFetchDay;
    this.day7LatestFetchTime = message.day7LatestFetchTime;
  }

  isLvRewardFetched(lv: number): boolean {
    return this.lvRewardFetched.contain(lv);
  }
}
