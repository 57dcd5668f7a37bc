import { Dictionary } from 'engine';
import { Common } from 'g/common/Common';
import { Log } from 'g/common/Log';
import type { Maybe } from 'g/common/Maybe';
import type { Messages } from 'g2/define/messages.gen';

/** How often the role has bought each row of the league's shop. */
export class InfoLeagueShopBuyCounts {
  buyCounts = new Dictionary<number, number>();

  initFromObj(message: Maybe<Messages['LeagueShopBuyCounts']>): void {
    if (!message) return Log.error('InfoLeagueShopBuyCounts.initFromObj():null _obj');
    this.buyCounts = Common.convert2Array2Dictionary(message.idArray, message.countArray);
  }

  getBuyCount(shopItemCfgID: number): number {
    return this.buyCounts.get(shopItemCfgID) ?? 0;
  }
  setBuyCount(shopItemCfgID: number, count: number): void {
    this.buyCounts.set(shopItemCfgID, count);
  }
}
