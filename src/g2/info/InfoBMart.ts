// Searches of the players' market, and the answers of its query service.
import { Dictionary } from 'engine';
import { Log } from 'g/common/Log';
import type { Maybe } from 'g/common/Maybe';
import { G2DataMgr } from 'g2/DataMgr';
import { TEXT } from 'g2/lang/LangMgr';
import type { IItem } from './IItem';

/** The body of a search. */
export class InfoBMartQueryFilter {
  /** 0 for all types. */
  itemType = 0;
  queryKey = '';
  /** Pages count from 0. */
  pageNum = 0;
}

/** Fields of an offer that are copied unchanged. */
const PLAIN_FIELDS = [
  'id',
  'itemType',
  'itemConfigID',
  'itemCount',
  'itemDurability',
  'itemOwnerID',
  'itemOwnerName',
  'itemRank',
  'price',
  'launchTime',
  'queryKey',
] as const;

type PlainFields = Pick<InfoBMartItem, (typeof PLAIN_FIELDS)[number]>;
/** An offer as the service tells it. */
export type BMartOffer = Partial<PlainFields> & { itemProperties?: string | null };

/** An offer of a player. Screens show it like an item of the bag. */
export class InfoBMartItem implements IItem {
  /** The id of the offer, not of the item. */
  id!: string;
  itemType!: number;
  itemConfigID!: number;
  itemCount!: number;
  itemDurability!: number;
  itemOwnerID!: string;
  itemOwnerName!: string;
  itemProperties = new Dictionary<number, number>();
  itemRank!: number;
  /** In caps. */
  price!: number;
  /** In seconds. */
  launchTime!: number;
  queryKey!: string;

  initFromObj(obj: BMartOffer): void {
    for (const name of PLAIN_FIELDS) if (name in obj) Object.assign(this, { [name]: obj[name] });
    this.itemProperties = parseProperties(obj.itemProperties);
  }

  getID(): string {
    return this.id;
  }
  getConfigID(): number {
    return this.itemConfigID;
  }
  getCount(): number {
    return this.itemCount;
  }
  getDurability(): number {
    return this.itemDurability;
  }
  getRank(): number {
    return this.itemRank;
  }
  getProperties(): Dictionary<number, number> {
    return this.itemProperties;
  }
  getEmbedDic(): null {
    return null;
  }
  getSortedEmbedSlots(): null {
    return null;
  }
  getLock(): null {
    return null;
  }

  toString(): string {
    const properties = this.itemProperties.keys.map(id => {
      const row = G2DataMgr.inst().lookupProperty(id);
      return row ? `${TEXT(row.Name)}:${this.itemProperties.get(id)} ` : '';
    });
    return `id:${this.id} 类型:${this.itemType} 配置:${this.itemConfigID} 数量:${this.itemCount} 耐久:${this.itemDurability} 所有者:${this.itemOwnerID}.${this.itemOwnerName} 属性:${properties.join('')} 品级:${this.itemRank} 价格:${this.price} 上架时间:${this.launchTime} 查询KEY:${this.queryKey}`;
  }
}

/** Pairs of property and value. A bad pair is left out. */
function parseProperties(text: unknown): Dictionary<number, number> {
  const properties = new Dictionary<number, number>();
  if (typeof text !== 'string' || !text) return properties;
  const parts = text.split(',');
  for (let i = 0; i < parts.length; i += 2) {
    const [id, value] = [Number(parts[i]), Number(parts[i + 1])];
    if (Number.isNaN(id)) Log.error(`InfoBMartItem.initFromObj():invalid pType:${parts[i]}`);
    else if (Number.isNaN(value)) Log.error(`InfoBMartItem.initFromObj():invalid pVal:${parts[i + 1]}`);
    else properties.set(id, value);
  }
  return properties;
}

function readOffers(list: unknown): InfoBMartItem[] {
  const offers: unknown[] = Array.isArray(list) ? list : [];
  return offers
    .filter(offer => typeof offer === 'object' && offer !== null)
    .map(offer => {
      const item = new InfoBMartItem();
      item.initFromObj(offer);
      return item;
    });
}
const listed = (items: InfoBMartItem[], end = '') => items.map((item, i) => `[${i}] ${item}${end}\n`).join('');

/** One page of search results. Without the `errorCode` of a success it is a failure. */
export class InfoBMartQueryResult {
  pageNum!: number;
  errorCode!: number;
  data: InfoBMartItem[] = [];

  initFromObj(obj: Maybe<{ pageNum?: number; errorCode?: number; data?: BMartOffer[] | null }>): void {
    if (!obj) return Log.error('InfoBmartQueryResult.initFromObj():null _obj');
    this.pageNum = obj.pageNum!;
    this.errorCode = obj.errorCode!;
    this.data = readOffers(obj.data);
  }
  toString(): string {
    return `errorCode:${this.errorCode}\npageNum:${this.pageNum}\n---------- 数据(${this.data.length})----------\n${listed(this.data)}`;
  }
}

/** The role's own offers, and those that nobody bought in time. */
export class InfoBMartQueryMineResult {
  errorCode!: number;
  items: InfoBMartItem[] = [];
  expiredItems: InfoBMartItem[] = [];

  initFromObj(
    obj: Maybe<{ errorCode?: number; items?: BMartOffer[] | null; expiredItems?: BMartOffer[] | null }>,
  ): void {
    this.errorCode = obj?.errorCode as number;
    this.items = readOffers(obj?.items);
    this.expiredItems = readOffers(obj?.expiredItems);
  }
  toString(): string {
    const part = (title: string, items: InfoBMartItem[]) =>
      `---------- ${title}(${items.length}) ----------\n${listed(items, ' ')}`;
    return `错误码:${this.errorCode}\n${part('在售', this.items)}${part('过期', this.expiredItems)}`;
  }
}
