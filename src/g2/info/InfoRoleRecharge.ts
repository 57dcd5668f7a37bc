import { Dictionary } from 'engine';
import { Common } from 'g/common/Common';
import { Log } from 'g/common/Log';
import type { Maybe } from 'g/common/Maybe';
import { Set } from 'g/common/Set';
import type { Messages } from 'g2/define/messages.gen';

/** What the role has paid for, and which thanks for it have been fetched. */
export class InfoRoleRecharge {
  /** Has paid at least once. */
  recharged = false;
  /** Has fetched the reward for that. */
  firstRechargeReward = false;
  totalRecharge = 0;
  /** Rows of TotalRecharge. */
  totalRechargeFetched = new Set<number>();
  /** Row of Recharge -> times bought. */
  recharges = new Dictionary<number, number>();

  initFromObj(message: Maybe<Messages['RoleRecharge']>): void {
    if (!message) return Log.error('InfoRoleRecharge.initFromObj():null _obj');
    this.recharged = message.recharged;
    this.firstRechargeReward = message.firstRechargeReward;
    this.totalRecharge = message.totalRecharge;
    this.totalRechargeFetched = Set.valueOfArray(message.totalRechargeFetched);
    this.recharges = Common.convertArray2Dictionary(message.recharges);
  }

  getRechargeCount(id: number): number {
    return this.recharges.get(id) ?? 0;
  }
  incRechargeCount(id: number, delta: number): void {
    this.recharges.set(id, this.getRechargeCount(id) + delta);
  }
}
