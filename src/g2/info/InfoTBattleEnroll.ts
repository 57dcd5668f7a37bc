import { Log } from 'g/common/Log';
import type { Maybe } from 'g/common/Maybe';
import type { Messages } from 'g2/define/messages.gen';

/** The leagues that have declared war on the place where the role is. */
export class InfoTBattleEnroll {
  /** Empty when nobody holds it. */
  occupiedLeagueName = '';
  enrollCount = 0;
  /** Whether the own league has declared war. */
  enrolled = false;

  initFromObj(message: Maybe<Messages['TBattleEnroll']>): void {
    if (!message) return Log.error('InfoTBattleEnroll.initFromObj():null _obj');
    Object.assign(this, message);
  }
}
