import { Log } from 'g/common/Log';
import type { Maybe } from 'g/common/Maybe';
import type { Messages } from 'g2/define/messages.gen';

/** One offer of the mall. */
export class InfoMallItem {
  id = '';
  itemCfgID = 0;
  /** A text that replaces the item's own; "" for none. */
  des = '';
  /** The number of items that one purchase gives. */
  count = 0;
  /** The wallet that pays. */
  priceType = 0;
  price = 0;
  /** Purchases allowed in each day, week or month; 0 for no limit. */
  buyCountLimit = 0;
  resetMode = 0;
  displayOrder = 0;

  initFromObj(message: Maybe<Messages['MallItem']>): void {
    if (!message) return Log.error('InfoMallItem.initFromObj():null _obj.');
    this.id = message.id;
    this.itemCfgID = message.itemCfgID;
    this.des = message.des;
    this.count = message.count;
    this.priceType = message.priceType;
    this.price = message.price;
    this.buyCountLimit = message.buyCountLimit;
    this.resetMode = message.resetMode;
    this.displayOrder = message.displayOrder;
  }

  getID(): string {
    return this.id;
  }
  getItemCfgID(): number {
    return this.itemCfgID;
  }
  getCount(): number {
    return this.count;
  }
  getPriceType(): number {
    return this.priceType;
  }
  getPrice(): number {
    return this.price;
  }
  toString(): string {
    return `ID:${this.id} itemCfgID:${this.itemCfgID} count:${this.count} priceType:${this.priceType} price:${this.price}`;
  }
}
