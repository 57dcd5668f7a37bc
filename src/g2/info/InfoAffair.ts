import { Log } from 'g/common/Log';
import type { Maybe } from 'g/common/Maybe';
import type { Messages } from 'g2/define/messages.gen';
import { InfoAffairInteract } from './InfoAffairInteract';
import { InfoOutlook } from './InfoOutlook';

/** An encounter: a figure, a text, and the actions that the role can choose. */
export class InfoAffair {
  id = 0;
  /** One of `AFFAIR_TYPE_...`. */
  type = 0;
  /** Row of the Affair table. */
  configID = 0;
  outlook: InfoOutlook | null = null;
  desHTML = '';
  interacts: InfoAffairInteract[] = [];
  /** True once an ordinary affair has been filled from its row. */
  isExpaned = false;

  initFromPb(message: Maybe<Messages['Affair']>): void {
    if (!message) return Log.error('InfoAffair.initFromPb():null _pb');
    this.id = message.ID;
    this.type = message.type;
    this.configID = message.configID;
    if (message.outlook) {
      this.outlook = new InfoOutlook();
      this.outlook.initFromObj(message.outlook);
    }
    this.desHTML = message.desHTML;
    this.interacts = message.interacts.map((entry, index) => {
      const interact = new InfoAffairInteract();
      interact.index = index;
      interact.initFromObj(entry);
      return interact;
    });
  }
}
