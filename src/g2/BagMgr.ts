import { type Callback, call, createView, Dictionary } from 'engine';
import { Log } from 'g/common/Log';
import type { Maybe } from 'g/common/Maybe';
import type { Set } from 'g/common/Set';
import { commonResponse } from 'g2/game/responses';
import { G2DataMgr } from './DataMgr';
import { Const } from './define/Const';
import type { Reply } from './define/commands';
import { G2EventMgr } from './EventMgr';
import type { IItem } from './info/IItem';
import type { InfoCostCollections } from './info/InfoCostCollections';
import { InfoItem } from './info/InfoItem';
import type { InfoItemBag } from './info/InfoItemBag';
import type { InfoRoleProgram } from './info/InfoRoleProgram';
import { Manager } from './Manager';
import { G2NetMgr } from './NetMgr';
import { G2PropertyMgr } from './PropertyMgr';
import { G2RoleMgr } from './RoleMgr';
import { G2ViewMgr } from './ViewMgr';

/**
 * The bag of the role: changes by the server, actions of the player, and questions of other areas. Without a role it is
 * empty.
 */
export class G2BagMgr extends Manager {
  init(): void {
    this.onPush(G2NetMgr.NETCMD_ITEMBAG_UPDATE_PUSH, this.netBagUpdatePush);
  }

  getItemBagInfo(): InfoItemBag | null {
    return G2RoleMgr.inst().getMyRoleInfo()?.getRoleBagInfo() ?? null;
  }
  queryItemInfo(itemID: string): InfoItem | null {
    return this.getItemBagInfo()?.getItem(itemID) ?? null;
  }
  exist(itemID: string): boolean {
    return this.queryItemInfo(itemID) !== null;
  }
  private get items(): readonly InfoItem[] {
    return this.getItemBagInfo()?.itemList() ?? [];
  }

  // Requests. Binding changes the bag at once; all others wait for the server's push.

  /** `selection`: place of the chosen reward in the row of a choose-one pack. */
  useItem(itemId: string, batchUse: boolean, selection = 0, complete: Callback = null): void {
    this.ask(G2NetMgr.NET_RPC_BAG_USE_ITEM, { itemId, batchUse, selection }, () => call(complete));
  }
  splitItem(itemID: string, splitCount: number, complete: Callback = null): void {
    if (!(splitCount > 0)) return G2ViewMgr.inst().tip('无效的拆分数量.');
    this.ask(
      G2NetMgr.NET_RPC_BAG_SPLIT_ITEM,
      { itemID, splitCount },
      () => {
        G2ViewMgr.inst().tip('拆分成功');
        call(complete);
      },
      { overlay: false },
    );
  }
  bindItem(itemID: string, complete: Callback = null): void {
    this.ask(
      G2NetMgr.NET_RPC_BIND_ITEM,
      { itemID },
      ({ newConfigID }) => {
        this.getItemBagInfo()?.updateItemConfigID(itemID, newConfigID);
        G2EventMgr.inst().event(G2EventMgr.EVENT_ID_ITEM_BIND, itemID);
        call(complete);
      },
      { overlay: false },
    );
  }
  destroyItem(itemID: string): void {
    this.ask(G2NetMgr.NET_RPC_BAG_DESTROY_ITEM, { itemID }, null, { overlay: false });
  }

  /** Opens a pack of which the player gets one thing. The pack stays closed until that is chosen. */
  showGiftSelectDialog(item: IItem): void {
    G2ViewMgr.inst().showDialog(createView('g2.view.common.SelectGiftDialog', item));
  }

  // Questions. Stacks come in the order of the bag. A given list is added to.

  queryBySlot(slot: number, out: InfoItem[]): void {
    if (!out || !Const.checkEquipSlot(slot)) return;
    out.push(...this.items.filter(item => slotOf(item) === slot));
  }
  checkExistBySlotSet(slots: Set<number>): boolean {
    if (!this.getItemBagInfo()) Log.error('BagMgr.checkExistBySlotSet():null bagInfo');
    return this.items.some(item => slots.contain(slotOf(item)!));
  }
  /** Returns a new list or `output`: the caller may sort it. */
  static filterItemsByType(itemType: number, input: readonly InfoItem[], output: InfoItem[] = []): InfoItem[] {
    output.push(...input.filter(item => itemType === Const.ITEM_TYPE_UNKNOWN || typeOf(item) === itemType));
    return output;
  }
  queryByTag(tag: string, out: Maybe<InfoItem[]> = null, excludeLock = false): InfoItem[] {
    const result = out ?? [];
    const kinds = G2DataMgr.inst().getItemTagSet(tag);
    if (!kinds) Log.error(`BagMgr.queryByTag():invalid _tag:${tag}`);
    else result.push(...this.items.filter(item => kinds.contain(baseOf(item)) && !(excludeLock && item.getLock())));
    return result;
  }
  countByTag(tag: string): number {
    const kinds = G2DataMgr.inst().getItemTagSet(tag);
    if (!kinds) {
      Log.error(`BagMgr.countByTag():invalid _tag:${tag}`);
      return 0;
    }
    return this.items.reduce((sum, item) => sum + (kinds.contain(baseOf(item)) ? item.getCount() : 0), 0);
  }
  /** Counts by base id: bound and unbound stacks are one. */
  countByType(itemType: number, out: Maybe<Dictionary<number, number>> = null): Dictionary<number, number> {
    const counts = out ?? new Dictionary<number, number>();
    if (!this.getItemBagInfo()) Log.error('BagMgr.countByType():null itemBagInfo');
    for (const item of this.items) {
      const type = typeOf(item);
      if (type === null) Log.error(`BagMgr.countByType():can't find item config with id:${item.getConfigID()}`);
      if (type !== itemType) continue;
      const kind = baseOf(item);
      counts.set(kind, (counts.get(kind) ?? 0) + item.getCount());
    }
    return counts;
  }
  /** With both exclusions it counts items that may be used up, without them all that the player has. */
  countItemByConfigID(configID: number, excludeLock = false, excludeEmbed = false): number {
    return this.getItemBagInfo()?.countItemByItemCfgID(configID, excludeLock, excludeEmbed) ?? 0;
  }
  queryItemByConfigID(configID: number, out: Maybe<InfoItem[]> = null): InfoItem[] {
    const result = out ?? [];
    return this.getItemBagInfo()?.queryItemByItemCfgID(configID, result) ?? result;
  }
  queryItemByConfigIDs(configIDs: Maybe<Set<number>>, out: Maybe<InfoItem[]> = null): InfoItem[] {
    const result = out ?? [];
    if (!configIDs) Log.error('BagMgr.queryItemByConfigIDs():null _itemCfgIDs.');
    else if (!this.getItemBagInfo()) Log.error('BagMgr.queryItemByConfigIDs():null myBagInfo.');
    else for (let i = 0; i < configIDs.size(); i++) this.queryItemByConfigID(configIDs.get(i)!, result);
    return result;
  }
  /** Parts without a type fit everywhere. */
  listEmbedPartItems(embedTypes: Maybe<Set<string>>, out: Maybe<InfoItem[]> = null): InfoItem[] | null {
    if (!this.getItemBagInfo()) {
      Log.error('BagMgr.listEmbedPartItems():null bagInfo.');
      return null;
    }
    const result = out ?? [];
    for (const item of this.items) {
      const part = G2DataMgr.inst().lookupItemEmbed(item.getConfigID());
      if (part && (!embedTypes?.size() || !part.Type || embedTypes.contain(part.Type))) result.push(item);
    }
    return result;
  }
  /** Bound items can't be traded. */
  getBMartSellableItems(): InfoItem[] {
    return this.items.filter(item => Const.getItemCfgIDType(item.getConfigID()) === Const.ITEM_CFG_ID_TYPE_UNBINGDING);
  }
  /** Whether another stack fits: each takes one cell. */
  bagHasSpace(): boolean {
    return this.items.length < G2PropertyMgr.inst().getProperty(Const.PROPERTY_BAG_CAP);
  }
  /** All stacks in words, one a line. */
  report(): string {
    return this.items.map(String).join('\n');
  }

  // Costs

  /** How often the bag alone can pay the items of a program; -1 when that can't be told. */
  getMaxMake(program: InfoRoleProgram | null): number {
    const missing = !program ? 'null _program' : !this.getItemBagInfo() ? 'null bagInfo.' : null;
    if (missing) {
      Log.error(`G2BagMgr.getMaxMake():${missing}`);
      return -1;
    }
    return program!.countPayments(configID => this.countItemByConfigID(configID, true, true));
  }
  /** Offers all items of the bag for paying a cost, bound before unbound. */
  drawCostCollection(
    costTable: Dictionary<number, number> | null,
    collections: InfoCostCollections | null,
    excludeLock = false,
    excludeEmbed = false,
  ): void {
    if (!costTable) return Log.error('BagMgr.drawCostCollection():null _costTable');
    if (!collections) return Log.error('BagMgr.drawCostCollection():null collections');
    for (const configID of costTable.keys.flatMap(Const.getItemCfgIDForms)) {
      const count = this.countItemByConfigID(configID, excludeLock, excludeEmbed);
      if (count > 0) collections.put('', configID, count);
    }
  }

  /** Uses an item of this tag when a property is below the threshold, without waiting for the effect. */
  autoRecover(propertyID: number, threshold: number, tag: string): { status: number; itemName?: string } {
    if (G2PropertyMgr.inst().getProperty(propertyID) >= threshold) return { status: Const.AUTO_RECOVER_NO_NEED };
    const [item] = this.queryByTag(tag, null, true);
    if (!item) return { status: Const.AUTO_RECOVER_NO_ITEM };
    this.useItem(item.getID(), false);
    return { status: Const.AUTO_RECOVER_OK, itemName: G2DataMgr.inst().lookupItemName(item.getConfigID()) };
  }

  /** Applies all changes to the bag before the first event. */
  private netBagUpdatePush(
    push: Reply<typeof G2NetMgr.NETCMD_ITEMBAG_UPDATE_PUSH>,
    command: typeof G2NetMgr.NETCMD_ITEMBAG_UPDATE_PUSH,
  ): void {
    const bag = this.getItemBagInfo();
    if (!bag) return Log.error('BagMgr.netBagUpdatePush():null bagInfo');
    if (commonResponse(command, push)) return;
    const newItems = push.newItems.map(message => {
      const item = bag.getItem(message.id) ? bag.removeItem(message.id)! : new InfoItem(); // screens keep the record
      item.initFromPb(message);
      bag.addItem(item);
      return item;
    });
    const updates = push.updateItems.filter(({ itemId, newCount }) => {
      const item = bag.getItem(itemId);
      if (item) item.setCount(newCount);
      else Log.error(`BagMgr.netBagUpdatePush():can't find item info with id:${itemId}`);
      return item;
    });
    const deletedItems = push.deleteItems.map(id => bag.removeItem(id)).filter(item => item !== null);
    G2EventMgr.inst().event(G2EventMgr.EVENT_ID_ITEMBAG_UPDATE, [newItems, updates, deletedItems, push.reason]);
  }
}

const typeOf = (item: InfoItem) => G2DataMgr.inst().lookupItem(item.getConfigID())?.Type ?? null;
const slotOf = (item: InfoItem) => G2DataMgr.inst().lookupItemEquip(item.getConfigID())?.Slot ?? null;
const baseOf = (item: InfoItem) => Const.getItemCfgIDBase(item.getConfigID());
