import { Log } from 'g/common/Log';
import type { Maybe } from 'g/common/Maybe';
import type { Messages } from 'g2/define/messages.gen';

/** A quest that the role has accepted. */
export class InfoQuestRecord {
  configID = 0;
  progress = 0;
  /** False for a daily quest that has been handed in and waits for the next day. */
  active = false;

  initFromOBJ(message: Maybe<Messages['Quest']>): void {
    if (!message) return Log.error('InfoQuestRecord.initFromOBJ():null _obj');
    this.configID = message.configID;
    this.progress = message.progress;
    this.active = message.active;
  }
}
