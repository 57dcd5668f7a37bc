import { Log } from 'g/common/Log';
import type { Maybe } from 'g/common/Maybe';
import type { Messages } from 'g2/define/messages.gen';

/** The leagues that prepare for the battle where the role is. */
export class InfoTBattlePrepare {
  enrollCount = 0;
  /** Whether the own league may fight. */
  enrolled = false;

  initFromObj(message: Maybe<Messages['TBattlePrepare']>): void {
    if (!message) return Log.error('InfoTBattlePrepare.initFromObj():null _obj');
    Object.assign(this, message);
  }
}
