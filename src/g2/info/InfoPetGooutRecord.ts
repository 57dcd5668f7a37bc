import { Log } from 'g/common/Log';
import type { Maybe } from 'g/common/Maybe';
import type { Messages } from 'g2/define/messages.gen';

/** A pet's way to a node and back. */
export class InfoPetGooutRecord {
  nodeID = 0;
  /** On the server's clock. */
  startTime = 0;

  initFromObj(message: Maybe<Messages['PetGoout']>): void {
    if (!message) return Log.error('InfoPetGooutRecord.initFromObj():null _obj');
    this.nodeID = message.nodeID;
    this.startTime = message.startTime;
  }
}
