import { Log } from 'g/common/Log';
import type { Maybe } from 'g/common/Maybe';
import type { Messages } from 'g2/define/messages.gen';

/** The battle for one place. */
export class InfoTBattleBrief {
  nodeID = 0;
  /** `TBATTLE_STATUS_...` */
  status = 0;
  /** When this phase began, in seconds of the server's clock. */
  time = 0;

  initFromObj(message: Maybe<Messages['TBattle']>): void {
    if (!message) return Log.error('InfoTBattleBrief.initFromObj():null _obj');
    Object.assign(this, message);
  }
}
