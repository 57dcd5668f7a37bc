import { Dictionary } from 'engine';
import { Common } from 'g/common/Common';
import { Log } from 'g/common/Log';
import type { Maybe } from 'g/common/Maybe';
import { Set } from 'g/common/Set';
import type { Messages } from 'g2/define/messages.gen';

/** The role's purchases for money, and the rewards for them that it has fetched. */
export class InfoRoleRecharge {
  /** Whether the role has ever paid. */
  recharged = false;
  /** Whether the reward for the first payment was fetched. */
  firstRechargeReward = false;
  totalRecharge = 0;
  /** Fetched rewards: rows of TotalRecharge. */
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
