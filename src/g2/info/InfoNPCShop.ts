/*
 * Counts the player's purchases per offer: a server message sets the counts, and addBuyCount
 * carries them on between messages.
 */
import { Dictionary } from 'engine';
import { Common } from 'g/common/Common';
import { Log } from 'g/common/Log';
import type { Maybe } from 'g/common/Maybe';
import type { Messages } from 'g2/define/messages.gen';

/** How often the player has bought each offer since its count began. */
export class InfoNPCShop {
  /** Offer -> purchases. */
  readonly buyCounts = new Dictionary<number, number>();

  initFromPb(message: Maybe<Messages['NPCShopInfo']>): void {
    if (!message) return Log.error('InfoNPCShop.initFromPb():null _pb');
    // Offers that the new message leaves out must fall back to 0, so the old counts go first.
    this.buyCounts.clear();
    Common.convert2Array2Dictionary(message.npcShopCfgIds, message.npcShopBuyCounts, this.buyCounts);
  }
  getBuyCount(npcShopCfgID: number): number {
    return this.buyCounts.get(npcShopCfgID) ?? 0;
  }
  /**
   * An offer without a count starts from 0: adding 2 gives 2, and a further call without a count
   * gives 3.
   */
  addBuyCount(npcShopCfgID: number, count = 1): void {
    this.buyCounts.set(npcShopCfgID, this.getBuyCount(npcShopCfgID) + count);
  }
}
