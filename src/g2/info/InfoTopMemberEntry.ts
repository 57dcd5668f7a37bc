import { Log } from 'g/common/Log';
import type { Maybe } from 'g/common/Maybe';
import type { Messages } from 'g2/define/messages.gen';

/** A member's camp that the league's list shows first. */
export class InfoTopMemberEntry {
  campNodeID = '';
  /** Since when, in seconds of the server's clock. */
  time = 0;

  initFromObj(message: Maybe<Messages['TopMemberEntry']>): void {
    if (!message) return Log.error('InfoTopMemberEntry.initFromObj():null _obj');
    this.campNodeID = message.campNodeID;
    this.time = message.time;
  }
}
