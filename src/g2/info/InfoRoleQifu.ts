import { Set } from 'g/common/Set';
import type { Messages } from 'g2/define/messages.gen';

/** The role's prayers in the present event, and the rewards that it has fetched. */
export class InfoRoleQifu {
  /** Row of Qifu. */
  configID = 0;
  count = 0;
  /** Fetched rewards, by their places in the row's lists. */
  fetched = new Set<number>();

  initFromOBJ(message: Messages['RoleQifu']): void {
    this.configID = message.configID;
    this.count = message.count;
    this.fetched = Set.valueOfArray(message.feteched);
  }
  updateCount(dt: number): void {
    this.count += dt;
  }
  updateRewardFetched(index: number): void {
    this.fetched.put(index);
  }
  isRewardFetched(index: number): boolean {
    return this.fetched.contain(index);
  }

  toString(): string {
    const lines = [
      `配置ID:${this.configID}`,
      `祈福次数:${this.count}`,
      `已领取奖${this.fetched.size()}个`,
      this.fetched.string(),
    ];
    return lines.join('\n');
  }
}
