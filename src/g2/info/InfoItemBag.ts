import { Dictionary } from 'engine';
import { Log } from 'g/common/Log';
import type { Maybe } from 'g/common/Maybe';
import { Const } from 'g2/define/Const';
import type { Messages } from 'g2/define/messages.gen';
import { InfoItem } from './InfoItem';

type Items = Dictionary<string, InfoItem>;

/**
 * The content of the role's bag: stacks in the order in which they came. Counts go by config id, so they have an index.
 */
export class InfoItemBag {
  readonly items: Items = new Dictionary();
  private readonly m_indexItems = new Dictionary<number, Items>();

  initFromPb(messages: Maybe<readonly Messages['Item'][]>): void {
    this.items.clear();
    this.m_indexItems.clear();
    for (const message of messages ?? []) {
      const item = new InfoItem();
      item.initFromPb(message);
      this.addItem(item);
    }
  }

  addItem(item: InfoItem): void {
    const configID = item.getConfigID();
    if (Const.getItemCfgIDType(configID) === Const.ITEM_CFG_ID_TYPE_BASE) {
      Log.error(`InfoItemBag.addItem():base item cfg id:${configID} ???`);
    }
    const replaced = this.items.get(item.getID());
    if (replaced) this.uninstallIndex(replaced.getConfigID(), item.getID());
    this.items.set(item.getID(), item);
    this.installIndex(configID, item);
  }
  removeItem(itemID: string): InfoItem | null {
    const item = this.getItem(itemID);
    if (item) {
      this.uninstallIndex(item.getConfigID(), itemID);
      this.items.remove(itemID);
    } else Log.error(`InfoItemBag.removeItem():can't find item info with id:${itemID}.`);
    return item;
  }
  getItem(itemID: string): InfoItem | null {
    return this.items.get(itemID) ?? null;
  }
  /** The live list: callers that need another order sort a copy. */
  itemList(): readonly InfoItem[] {
    return this.items.values;
  }
  countItems(): number {
    return this.items.values.length;
  }

  /** Adds the stacks of a kind to a list: for a base id the bound ones, then the unbound ones. */
  queryItemByItemCfgID(configID: Maybe<number>, out: Maybe<InfoItem[]> = null): InfoItem[] {
    const result = out ?? [];
    if (configID === null || configID === undefined) {
      Log.error('InfoItemBag.queryItemByItemCfgID():null _itemCfgID.');
      return result;
    }
    for (const form of Const.getItemCfgIDForms(configID)) result.push(...(this.m_indexItems.get(form)?.values ?? []));
    return result;
  }
  /** With both exclusions it counts what may be used up, without them all that the role has. */
  countItemByItemCfgID(configID: number, excludeLock = false, excludeEmbed = false): number {
    return this.queryItemByItemCfgID(configID)
      .filter(item => !(excludeLock && item.getLock()) && !(excludeEmbed && item.hasEmbed()))
      .reduce((sum, item) => sum + item.getCount(), 0);
  }

  /** The stack keeps its place in the bag. */
  updateItemConfigID(itemID: string, newConfigID: number): void {
    const item = this.getItem(itemID);
    if (!item) return Log.error(`InfoItemBag.updateItemConfigID():can't find item info with itemID:${itemID}`);
    this.uninstallIndex(item.getConfigID(), itemID);
    item.setConfigId(newConfigID);
    this.installIndex(newConfigID, item);
  }
  installIndex(configID: number, item: InfoItem): void {
    let items = this.m_indexItems.get(configID);
    if (!items) this.m_indexItems.set(configID, (items = new Dictionary()));
    items.set(item.getID(), item);
  }
  uninstallIndex(configID: number, itemID: string): void {
    this.m_indexItems.get(configID)?.remove(itemID);
  }
}
