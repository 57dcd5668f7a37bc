import { Log } from 'g/common/Log';
import type { Maybe } from 'g/common/Maybe';
import type { Messages } from 'g2/define/messages.gen';
import { InfoRMode } from './InfoRMode';

/** Offers that the server lets players buy. */
export class InfoRecharge {
  rmodeInfo = new InfoRMode();
  /** Rows on sale, in the server's order. */
  openRechargeIds: number[] = [];

  initFromObj(message: Maybe<Messages['Recharge']>): void {
    if (!message) return Log.error('InfoRecharge.initFromObj():null _obj');
    if (message.rmodeInfo) this.rmodeInfo.initFromObj(message.rmodeInfo);
    this.openRechargeIds = message.openRechargeIds;
  }
}
