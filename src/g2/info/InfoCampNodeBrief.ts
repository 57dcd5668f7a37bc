import { Log } from 'g/common/Log';
import type { Maybe } from 'g/common/Maybe';
import { Addr } from 'g2/common/Addr';
import type { Messages } from 'g2/define/messages.gen';

/** A room of a league member's camp, as the list of those shows it. */
export class InfoCampNodeBrief {
  addr: Addr | null = null;
  /** A language id, or the name that its owner has given. */
  name = '';
  /** Row of CampNode. */
  configID = 0;
  lv = 0;
  ownerID = '';
  ownerName = '';
  /** Row of CampNodeSkin. */
  skinID = 0;

  initFromObj(message: Maybe<Messages['CampNodeBrief']>): void {
    if (!message) return Log.error('InfoCampNodeBrief.initFromObj():null _obj.');
    const { addr, ...fields } = message;
    Object.assign(this, fields);
    this.addr = addr ? Addr.valueOfString(addr) : null;
  }
}
