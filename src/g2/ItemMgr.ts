import { type Callback, call } from 'engine';
import { Log } from 'g/common/Log';
import { TEXT } from 'g2/lang/LangMgr';
import { G2BagMgr } from './BagMgr';
import { G2DataMgr } from './DataMgr';
import type { Row } from './data/rows';
import { Const } from './define/Const';
import type { Messages } from './define/messages.gen';
import { G2EquipMgr } from './EquipMgr';
import { G2EventMgr } from './EventMgr';
import type { IItem } from './info/IItem';
import type { InfoItem } from './info/InfoItem';
import { Manager } from './Manager';
import { G2NetMgr } from './NetMgr';
import { G2ViewMgr } from './ViewMgr';

/** `rank` and `properties` are those of the modified item, even if the player doesn't keep them. */
type Modified = (oldRank: number, newRank: number, properties: number[], newModifyP: number, save: boolean) => unknown;

/** Single items in bag and gear: their changes, the player's actions, and their texts. */
export class G2ItemMgr extends Manager {
  init(): void {
    this.onPush(G2NetMgr.NET_PUSH_ITEM_DURABILITY_UPDATE, this.netPushItemDurabilityUpdate);
    this.onPush(G2NetMgr.NET_PUSH_ITEM_RANK_PROPERTIES_UPDATE, this.netpushItemRankPropertiesUpdate);
    this.onPush(G2NetMgr.NET_PUSH_ITEM_LOCK_UPDATE, this.netItemLockUpdatePush);
  }
  private netPushItemDurabilityUpdate(push: Messages['NetPack_ItemDurabilityUpdate_PUSH']): void {
    const { itemID, oldDurability, newDurability } = push;
    this.change(itemID, item => {
      item.setDurability(newDurability);
      G2EventMgr.inst().event(G2EventMgr.EVENT_ID_ITEM_DURABILITY_UPDATE, [item, oldDurability, newDurability]);
    });
  }
  private netpushItemRankPropertiesUpdate(push: Messages['NetPack_Item_RankPropertiesUpdate_PUSH']): void {
    const { itemID, rank, properties, reason } = push;
    this.change(itemID, item => {
      item.rank = rank;
      item.setPropertyArray(properties);
      G2EventMgr.inst().event(G2EventMgr.EVENT_ID_ITEM_RANK_PROPERTIES_UPDATE, [itemID, reason]);
    });
  }
  private netItemLockUpdatePush({ itemID, lock }: Messages['NetPack_ItemLockUpdate_PUSH']): void {
    this.setItemLock(itemID, lock);
  }

  /** Worn gear comes first. */
  queryItem(itemID: string): InfoItem | null {
    return G2EquipMgr.inst().queryItem(itemID) ?? G2BagMgr.inst().queryItemInfo(itemID);
  }
  setItemLock(itemID: string, lock: boolean): void {
    this.change(itemID, item => {
      item.lock = lock;
      G2EventMgr.inst().event(G2EventMgr.EVENT_ID_ITEM_LOCK_UPDATE, [itemID, lock]);
    });
  }
  private change(itemID: string, apply: (item: InfoItem) => void): void {
    const item = this.queryItem(itemID);
    if (item) apply(item);
    else Log.error(`ItemMgr:can't find item info with id:${itemID}`);
  }

  /** Calls back for worn gear first, then for the bag. */
  iterateItems(callback: ((item: InfoItem) => void) | null): void {
    if (!callback) return Log.error('ItemMgr.iterateItems():null _callback');
    const equips = G2EquipMgr.inst().getRoleEquipsInfo();
    if (!equips) return Log.error('ItemMgr.iterateItems():null equipsInfo');
    equips.equipedItems.values.forEach(callback);
    const bag = G2BagMgr.inst().getItemBagInfo();
    if (!bag) return Log.error('ItemMgr.iterateItems():null bagInfo');
    bag.items.values.forEach(callback);
  }
  private filterEquips(fits: (row: Row<'ItemEquip'>) => boolean): InfoItem[] {
    const result: InfoItem[] = [];
    this.iterateItems(item => {
      const row = G2DataMgr.inst().lookupItemEquip(item.getConfigID());
      if (row && fits(row)) result.push(item);
    });
    return result;
  }
  getRepairableEquips(): InfoItem[] {
    return this.filterEquips(row => !!row.RepairCost);
  }
  getModifyableEquips(): InfoItem[] {
    return this.filterEquips(row => !!row.CanModify);
  }
  getEmbedableEquips(): InfoItem[] {
    return this.filterEquips(row => row.EmbedSlot > 0);
  }
  /** Only gear in the bag: worn gear can't be taken apart. */
  getDecomposeableItems(): InfoItem[] {
    const items = G2BagMgr.inst().getItemBagInfo()?.itemList() ?? [];
    return items.filter(item => G2DataMgr.inst().lookupItem(item.getConfigID())?.DecomposeItems?.length);
  }

  /** Opens the dialog of a smith. */
  showEquipModifyDialog(npcCfgID: number): void {
    G2ViewMgr.inst().showDialogAbout('g2.view.equip_modify.EquipModifyDialog', npcCfgID);
  }

  // Requests. Modifying changes the item with the reply; all others wait for the server's push.

  decompose(itemID: string, furnID: string, complete: Callback = null): void {
    const done = () => {
      G2ViewMgr.inst().tip('分解成功');
      call(complete);
    };
    this.ask(G2NetMgr.NET_RPC_ITEM_DECOMPOSE, { itemID, furnID }, done, { overlay: false });
  }
  decomposeAll(qualities: number[], furnID: string, complete: Callback = null): void {
    const request = { qualities, furnID };
    this.ask(G2NetMgr.NET_RPC_ITEM_DECOMPOSE_ALL, request, () => call(complete), { overlay: false });
  }
  modify(itemID: string, npcID: number, complete: Modified | null = null): void {
    this.ask(G2NetMgr.NET_RPC_EQUIP_MODIFY, { itemID, npcID }, reply => {
      const { oldRank, newRank, properties, newModifyP, save } = reply;
      this.change(reply.itemID, item => {
        item.modifyP = newModifyP;
        G2EventMgr.inst().event(G2EventMgr.EVENT_ID_EQUIP_MODIFY_P_UPDATE, [itemID, newModifyP]);
        if (save) {
          item.rank = newRank;
          item.setPropertyArray(properties);
        }
        complete?.(oldRank, newRank, properties, newModifyP, save);
      });
    });
  }
  modifySave(itemID: string, complete: Callback = null): void {
    this.ask(G2NetMgr.NET_RPC_EQUIP_MODIFY_SAVE, { itemID }, () => call(complete), { overlay: false });
  }
  rpcSetLock(itemID: string, lock: boolean, secondPwd: string | null = null, complete: Callback = null): void {
    const request = secondPwd ? { itemID, lock, secondPwd } : { itemID, lock };
    this.ask(G2NetMgr.NET_RPC_ITEM_SET_LOCK, request, () => call(complete));
  }

  // Texts about items, as rich text

  static getNameWithQualityHTML(itemCfgID: number, fontSize = 20): string {
    const row = G2DataMgr.inst().lookupItem(itemCfgID);
    if (row) return font(Const.getColorByQuality(row.Quality), fontSize, TEXT(row.Name));
    Log.error(`ItemMgr.getNameWithQualityHTML():can't find item config with id:${itemCfgID}`);
    return '???';
  }
  /** The name with the rank. Only gear has one, and the normal rank is left out. */
  static getNameWithRankHTML(item: IItem | null, fontSize = 20): string {
    if (!item || !G2DataMgr.inst().lookupItem(item.getConfigID())) return '???';
    const name = G2ItemMgr.getNameWithQualityHTML(item.getConfigID(), fontSize);
    const hasRank = G2DataMgr.inst().lookupItemEquip(item.getConfigID()) && item.getRank() > Const.EQUIP_RANK_NORMAL;
    return hasRank ? `${name}&nbsp;${font('#ff7500', fontSize, TEXT(Const.getEquipRankName(item.getRank())))}` : name;
  }
  static isEquipDamage(item: IItem): boolean {
    const row = G2DataMgr.inst().lookupItemEquip(item.getConfigID());
    return !!row && row.MaxDurability > 0 && item.getDurability() <= 0;
  }
  static getDurabilityStr(item: IItem | null): string {
    const row = item && G2DataMgr.inst().lookupItemEquip(item.getConfigID());
    if (!row) {
      Log.error(`ItemMgr.getDurabilityStr():can't find equip config with id:${item?.getConfigID()}`);
      return '???';
    }
    if (row.MaxDurability <= 0) return '无法破坏';
    const shown = (durability: number) => Math.floor(durability / Const.DURABILITY_BASE);
    return `${shown(item.getDurability())}/${shown(row.MaxDurability)}`;
  }
  static getItemBreakHtml(itemCfgID: number): string | null {
    const row = G2DataMgr.inst().lookupItem(itemCfgID);
    if (row) return `<font color='#FF0000'>${TEXT(row.Name)} 已损坏!</font>`;
    Log.error(`ItemMgr.getItemBreakHtml():can't find item config with id:${itemCfgID}`);
    return null;
  }
}

const font = (color: string, size: number, text: string) =>
  `<font color='${color}' style='fontSize:${size}'>${text}</font>`;
