import { Log } from 'g/common/Log';
import type { Maybe } from 'g/common/Maybe';

/** One way to pay that the shell offers. */
export class InfoRechargeC {
  /** `RECHARGE_C_...` */
  c = '';
  name = '';

  initFromObj(message: Maybe<{ c: string; name: string }>): void {
    if (!message) return Log.error('InfoRechargeC.initFromObj():null _obj');
    this.c = message.c;
    this.name = message.name;
  }
  toString(): string {
    return `c:${this.c} name:${this.name}`;
  }
}
