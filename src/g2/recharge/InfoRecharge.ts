import type { Messages } from 'g2/define/messages.gen';

/** What the server lets players buy. */
export class InfoRecharge {
  /** Rows on sale, in the server's order. */
  openRechargeIds: number[] = [];

  initFromObj(message: Messages['Recharge']): void {
    this.openRechargeIds = message.openRechargeIds;
  }
}
