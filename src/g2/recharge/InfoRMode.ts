import { Log } from 'g/common/Log';
import type { Maybe } from 'g/common/Maybe';
import type { Messages } from 'g2/define/messages.gen';

/** Tells whether players can pay at all. */
export class InfoRMode {
  /** `R_MODE_...`; any other lets purchases run. */
  mode = 0;
  /** The text that replaces a purchase in guide mode. */
  guideStr = '';

  initFromObj(message: Maybe<Messages['RMode']>): void {
    if (!message) return Log.error('InfoRMode.initFromObj():null _obj');
    this.mode = message.mode;
    this.guideStr = message.guideStr;
  }
}
