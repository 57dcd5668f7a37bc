/*
 * Keeps one buff on offer and whether it has been bought, as read from a message, and can write
 * both out as text.
 */
import type { Maybe } from 'g/common/Maybe';
import { G2DataMgr } from 'g2/DataMgr';
import type { Messages } from 'g2/define/messages.gen';

/** An offer of the merchant in the mist. */
export class InfoMistShopItem {
  buffCfgID = 0;
  purchased = true;

  initFormObj(message: Maybe<Messages['MistShopItem']>): void {
    this.buffCfgID = message?.buffCfgID ?? 0;
    // Only null or undefined falls back to true, so a false in the message stays false.
    this.purchased = message?.purchased ?? true;
  }

  toString(): string {
    const name = G2DataMgr.inst().lookupMistBuffName(this.buffCfgID);
    return `商品.${name}(${this.buffCfgID}) 是否购买：${this.purchased ? '已购买' : '未购买'}`;
  }
}
