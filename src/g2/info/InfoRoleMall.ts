/*
 * Counts purchases by offer id: a server message replaces the whole table, and single purchases
 * then add to it.
 */
import { Dictionary } from 'engine';
import { Log } from 'g/common/Log';
import type { Maybe } from 'g/common/Maybe';
import type { Messages } from 'g2/define/messages.gen';

/** How often the role has bought each offer of the mall in this day, week or month. */
export class InfoRoleMall {
  buyCounts = new Dictionary<string, number>();

  initFromObj(message: Maybe<Messages['RoleMall']>): void {
    if (!message) return Log.error('InfoRoleMall.initFromObj():null _obj.');
    this.updateBuyCounts(message.ids, message.buyCounts);
  }

  getBuyCount(id: string): number {
    return this.buyCounts.get(id) ?? 0;
  }
  /**
   * With 2 bought, a delta of 1 stores and returns 3; an offer without an entry starts from 0.
   */
  updateBuyCount(id: string, delta: number): number {
    const count = this.getBuyCount(id) + delta;
    this.buyCounts.set(id, count);
    return count;
  }
  updateBuyCounts(ids: readonly string[], counts: readonly number[]): void {
    // A new table, so offers that `ids` doesn't name fall back to 0.
    this.buyCounts = new Dictionary();
    ids.forEach((id, i) => {
      this.buyCounts.set(id, counts[i]);
    });
  }
}
