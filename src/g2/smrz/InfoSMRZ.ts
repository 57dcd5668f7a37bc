import { Common } from 'g/common/Common';
import { Log } from 'g/common/Log';
import type { Maybe } from 'g/common/Maybe';
import type { Messages } from 'g2/define/messages.gen';

type RealName = Messages['RealName'];

/** The player's identity. The number of the identity card is only plain in this record; on its way it is encoded. */
export class InfoSMRZ implements RealName {
  id = '';
  identity = '';
  realName = '';
  time = '';
  pi = '';

  initFromObj(obj: Maybe<RealName>): void {
    if (!obj) return Log.error('InfoSMRZ.initFromObj():null _obj');
    const { id, identity, realName, time, pi } = obj;
    Object.assign(this, { id, identity: Common.decodeIdentity(identity), realName, time, pi });
  }
  /** Writes into the object, and returns it. */
  toObj<Obj extends object>(obj: Obj): Obj & RealName;
  toObj(obj: object | null): object | null {
    if (!obj) {
      Log.error('InfoSMRZ.toObj():null _obj');
      return obj;
    }
    const { id, identity, realName, time, pi } = this;
    return Object.assign(obj, { id, identity: Common.encodeIdentity(identity), realName, time, pi });
  }
}
