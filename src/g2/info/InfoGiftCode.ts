import { Log } from 'g/common/Log';
import type { Maybe } from 'g/common/Maybe';
import type { Messages } from 'g2/define/messages.gen';

/** A gift code with its gift. */
export class InfoGiftCode {
  code = '';
  schemeName = '';
  schemeDes = '';
  /** A role program. */
  gift = '';
  /** `GIFT_CODE_SEND_MODE_...` */
  sendMode = 0;
  status = 0;

  initFromObj(message: Maybe<Messages['GiftCode']>): void {
    if (!message) return Log.error('InfoGiftCode.initFromObj():null _obj');
    this.code = message.code;
    this.schemeName = message.schemeName;
    this.schemeDes = message.schemeDes;
    this.gift = message.gift;
    this.sendMode = message.sendMode;
    this.status = message.status;
  }
}
