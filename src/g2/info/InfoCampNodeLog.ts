import { Log } from 'g/common/Log';
import type { Maybe } from 'g/common/Maybe';
import type { Messages } from 'g2/define/messages.gen';

/** One event in a room, as a line of its log. */
export class InfoCampNodeLog {
  /** May hold markup. */
  log = '';
  time = 0;

  initFromObj(message: Maybe<Messages['CampNodeLog']>): void {
    if (!message) return Log.error('InfoCampNodeLog.initFromObj():null _obj.');
    this.log = message.log;
    this.time = message.time;
  }
}
