import { Dictionary } from 'engine';
import { Common } from 'g/common/Common';
import { Log } from 'g/common/Log';
import { G2DataMgr } from 'g2/DataMgr';
import { Const } from 'g2/define/Const';
import type { Messages } from 'g2/define/messages.gen';
import { TEXT } from 'g2/lang/LangMgr';
import type { IItem } from './IItem';

/** One stack, or one piece of gear. Screens keep the record and read its present state. */
export class InfoItem implements IItem {
  id = '';
  /** Bound or unbound form, never the base id of the tables. */
  configID = 0;
  count = 0;
  private m_durability = 0;
  properties = new Dictionary<number, number>();
  /** Null until the server has told of any slot. */
  embeds: Dictionary<number, number> | null = null;
  rank = 0;
  /** The progress of its modification. */
  modifyP = 0;
  lock = false;

  initFromPb(message: Messages['Item'] | null): void {
    if (!message) return;
    this.id = message.id;
    this.configID = message.configId;
    this.count = message.count;
    this.m_durability = message.durability;
    this.rank = message.rank;
    this.setPropertyArray(message.properties);
    this.modifyP = message.modifyP;
    this.embeds = Common.convertArray2Dictionary(message.embeds);
    this.lock = message.lock;
  }

  getID(): string {
    return this.id;
  }
  setId(id: string): void {
    this.id = id;
  }
  getConfigID(): number {
    return this.configID;
  }
  setConfigId(configID: number): void {
    this.configID = configID;
  }
  getCount(): number {
    return this.count;
  }
  setCount(count: number): void {
    this.count = count;
  }
  getDurability(): number {
    return this.m_durability;
  }
  setDurability(durability: number): void {
    this.m_durability = durability;
  }
  getRank(): number {
    return this.rank;
  }
  getLock(): boolean {
    return this.lock;
  }

  getProperties(): Dictionary<number, number> {
    return this.properties;
  }
  setPropertyArray(pairs: readonly number[] | null): void {
    if (!pairs) return Log.error('InfoItem.setPropertyArray():null _properties');
    this.properties.clear();
    Common.convertArray2Dictionary(pairs, this.properties);
  }

  /** 0 for an empty slot. */
  getEmbed(slot: number): number {
    return this.embeds?.get(slot) ?? 0;
  }
  /** The part's config id: what is stored may be negative. */
  getEmbedABS(slot: number): number {
    return Math.abs(this.getEmbed(slot));
  }
  getEmbedDic(): Dictionary<number, number> | null {
    return this.embeds;
  }
  getSortedEmbedSlots(): number[] {
    return this.hasEmbed() ? [...this.embeds!.keys].sort((a, b) => a - b) : Common.EMPTY_ANY_ARRAY;
  }
  hasEmbed(): boolean {
    return !!this.embeds?.keys.length;
  }
  /** Pairs of slot and part; part 0 empties the slot. */
  updateEmbedsWithArray(updates: readonly number[] | null): void {
    if (!updates) return Log.error('InfoItem.updateEmbedsWithArray():null _updates');
    this.embeds ??= new Dictionary();
    for (let i = 0; i < updates.length; i += 2) {
      if (updates[i + 1]) this.embeds.set(updates[i], updates[i + 1]);
      else this.embeds.remove(updates[i]);
    }
  }

  /** The order in grids, lowest first: by type, then quality, then kind. */
  sortNum(): number {
    const row = G2DataMgr.inst().lookupItem(this.configID);
    return row ? row.Type * 1_000_000 + row.Quality * 10_000 + this.configID : 0;
  }
  getNameHTML(): string {
    const row = G2DataMgr.inst().lookupItem(this.configID);
    if (!row) return '???';
    return `<font color='${Const.getColorByQuality(row.Quality)}' style='fontSize:20'>${TEXT(row.Name)}</font>`;
  }
  toString(): string {
    const name = G2DataMgr.inst().lookupItemName(this.configID);
    return `编号:${this.id} 配置:${this.configID}(${name}) 数量:${this.count} 耐久度:${this.m_durability} 品级:${Const.getEquipRankName(this.rank)} 装备锁:${this.lock}`;
  }
}
