import { Log } from 'g/common/Log';
import type { Maybe } from 'g/common/Maybe';
import type { Messages } from 'g2/define/messages.gen';

/** New lines in the log of a stronghold. */
export class InfoTBattleSHLogs {
  /** The version that the next request names, to get later lines only. */
  versionCode = 0;
  logs = [] as string[];

  initFromObj(message: Maybe<Messages['TBattleSHLogs']>): void {
    if (!message) return Log.error('InfoTBattleSHLogs.initFromObj():null _obj');
    Object.assign(this, message);
  }
}
