import { Log } from 'g/common/Log';
import type { Maybe } from 'g/common/Maybe';
import type { Messages } from 'g2/define/messages.gen';

/** The role's month card. Times are the server's. */
export class InfoRoleMonthCard {
  /** 0 for a role that never had one. */
  expireTime = 0;
  /** The last time when its daily reward was fetched. */
  latestFetchTime = 0;

  initFromObj(message: Maybe<Messages['RoleMonthCard']>): void {
    if (!message) return Log.error('InfoRoleMonthCard.initFromObj():null _obj');
    this.expireTime = message.expireTime;
    this.latestFetchTime = message.latestFetchTime;
  }
}
