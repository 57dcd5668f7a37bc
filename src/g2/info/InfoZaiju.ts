import { Log } from 'g/common/Log';
import type { Maybe } from 'g/common/Maybe';
import type { Messages } from 'g2/define/messages.gen';

/** A vehicle that the role owns. */
export class InfoZaiju {
  configID = 0;
  /** Fuel in the tank. */
  value = 0;

  initWithOBJ(message: Maybe<Messages['Zaiju']>): void {
    if (!message) return Log.error('InfoZaiju.initWithOBJ():null obj.');
    this.configID = message.configID;
    this.value = message.value;
  }
}
