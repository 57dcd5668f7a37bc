import type { Dictionary } from 'engine';

/** An item as screens read it: one that the role has, or one that is for sale. */
export interface IItem {
  getID(): string;
  getConfigID(): number;
  getCount(): number;
  /** In raw units: `DURABILITY_BASE` of them are one point. */
  getDurability(): number;
  getRank(): number;
  /** Property -> value. */
  getProperties(): Dictionary<number, number>;
  /** Slot -> part; null where nothing can be built in. */
  getEmbedDic(): Dictionary<number, number> | null;
  getSortedEmbedSlots(): number[] | null;
  /** Null for items that aren't the role's own. */
  getLock(): boolean | null;
}
