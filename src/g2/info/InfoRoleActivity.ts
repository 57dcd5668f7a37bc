import { Log } from 'g/common/Log';
import type { Maybe } from 'g/common/Maybe';
import { Set } from 'g/common/Set';
import type { Messages } from 'g2/define/messages.gen';

/** Which rewards of the standing activities the role has fetched. */
export class InfoRoleActivity {
  /** Levels. */
  lvRewardFetched = new Set<number>();
  /** Of the seven days; 0 for none. */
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
