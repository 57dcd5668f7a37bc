/*
 * Looks up items, gear, embeddable parts, special weapons and vehicles, and answers questions
 * derived from their rows. Item ids are first reduced to their base form, since the tables are
 * keyed by it; special weapons and vehicles use their ids as given. postProcessItem and
 * postProcessZaiju turn arrays in the rows into sets and dictionaries, and collect the items of
 * each tag, so they must run before the methods that read those results.
 */
import { Dictionary } from 'engine';
import { convertArray2Dictionary, dicSafeGet, EMPTY_ANY_ARRAY } from 'g/common/convert';
import { Set } from 'g/common/Set';
import * as Const from 'g2/define/constants';
import { missing } from './indexes';
import type { Row } from './rows';
import { SystemTables } from './SystemTables';

/** Items, gear, special weapons, vehicles. Every item lookup takes an id in any form: base, bound or unbound. */
export abstract class ItemTables extends SystemTables {
  private m_itemTagTable = new Dictionary<string, Set<number>>();

  lookupItem(itemCfgID: number): Row<'Item'> | null {
    return this.lookupDic('Item', Const.getItemCfgIDBase(itemCfgID));
  }
  lookupItemName(itemCfgID: number): string {
    return this.nameOf(this.lookupItem(itemCfgID));
  }
  /** Null for items that are no gear. */
  lookupItemEquip(itemCfgID: number): Row<'ItemEquip'> | null {
    return this.lookupDic('ItemEquip', Const.getItemCfgIDBase(itemCfgID));
  }
  lookupItemEmbed(itemCfgID: number): Row<'ItemEmbedPart'> | null {
    return this.lookupDic('ItemEmbedPart', Const.getItemCfgIDBase(itemCfgID));
  }
  lookupItemThrow(itemCfgID: number): Row<'ItemThrow'> | null {
    return this.lookupDic('ItemThrow', Const.getItemCfgIDBase(itemCfgID));
  }
  lookupItemUse(itemCfgID: number): Row<'ItemUse'> | null {
    return this.lookupDic('ItemUse', Const.getItemCfgIDBase(itemCfgID));
  }
  /** Base ids of the items with a tag; null for a tag that no item has. */
  getItemTagSet(tag: string): Set<number> | null {
    return this.m_itemTagTable.get(tag) ?? null;
  }

  /** Properties that gear shows before anybody owns it: property id to value. */
  getEquipDisplayProperties(itemCfgID: number): Dictionary<number, number> | null {
    const equip = this.lookupItemEquip(itemCfgID);
    if (!equip)
      return missing(`DataMgr.getEquipDisplayProperties():can't find equip config with id:${itemCfgID}`, null);
    const properties = new Dictionary<number, number>();
    // Property is a flat list in groups of five: the property's id, its value, and three numbers
    // not used here. Ten numbers give pairs from indexes 0 and 1, then 5 and 6; a last group
    // without a value is skipped.
    for (let i = 0; i + 1 < equip.Property.length; i += 5) properties.set(equip.Property[i], equip.Property[i + 1]);
    return properties;
  }
  /** Highest modification progress of a piece at a rank. */
  getEquipMaxModifyP(itemCfgID: number, rank: number): number {
    // Ranks outside the range are refused before the lookup, as rank - 1 serves as an index below.
    if (rank < Const.EQUIP_RANK_NORMAL || rank > Const.EQUIP_RANK_GOOD) {
      return missing(`DataMgr.getEquipMaxModifyP():invalid _rank:${rank}`, 0);
    }
    const equip = this.lookupItemEquip(itemCfgID);
    if (!equip) return missing(`DataMgr.getEquipMaxModifyP():can't find equip config with id:${itemCfgID}`, 0);
    // A piece's own list counts when it has at least two entries; a shorter or absent one gives
    // way to the list for the whole game. Rank 1 reads index 0, and a rank past the end of the
    // chosen list gives 0.
    const byRank = equip.MaxModifyP?.length >= 2 ? equip.MaxModifyP : this.lookupGame('MaxModifyP');
    return byRank?.[rank - 1] ?? 0;
  }
  getEmbedTypesWithItemID(itemCfgID: number): Set<string> | null {
    const equip = this.lookupItemEquip(itemCfgID);
    if (!equip) return missing(`DataMgr.getEmbedTypesWithItemID():can't find equip config with id:${itemCfgID}`, null);
    return equip.EmbedTypesSet;
  }
  getItemEmbedPropertyDic(itemCfgID: number): Dictionary<number, number> | null {
    const part = this.lookupItemEmbed(itemCfgID);
    if (!part) return missing(`DataMgr.getItemEmbedPropertyDic():can't find embed config with id:${itemCfgID}`, null);
    return part.PropertyDic;
  }

  lookupSpecialWeapon(id: number): Row<'SpecialWeapon'> | null {
    return this.lookupDic('SpecialWeapon', id);
  }
  getSpecialWeaponList(): number[] {
    // A copy, so the caller may reorder it without disturbing the table's keys.
    return this.getDic('SpecialWeapon').keys.slice();
  }

  lookupZaiju(id: number): Row<'Zaiju'> | null {
    return this.lookupDic('Zaiju', id);
  }
  cloneZaijuIDS(): number[] {
    return this.getDic('Zaiju').keys.slice();
  }
  lookupZaijuDisplayOrder(id: number): number {
    return (
      this.lookupZaiju(id)?.DisplayOrder ??
      missing(`DataMgr.lookupZaijuDisplayOrder():can't find zaiju config with id:${id}`, 0)
    );
  }
  /** Base ids of items that fuel a vehicle. */
  getZaijuValueItemIds(id: number): readonly number[] {
    // A vehicle without a row and one without a fuel dictionary are treated alike: both give the
    // shared empty array, which must not be changed.
    const fuels = this.lookupZaiju(id)?.ValueItemDic;
    return (
      fuels?.keys ?? missing(`DataMgr.getZaijuValueItemIds():can't find zaiju config with id:${id}`, EMPTY_ANY_ARRAY)
    );
  }
  /** Fuel that one piece gives; 0 for items that don't fuel the vehicle. */
  getZaijuGasInc(id: number, itemCfgID: number): number {
    const fuels = this.lookupZaiju(id)?.ValueItemDic;
    if (!fuels) return missing(`DataMgr.getZaijuGasInc():can't find zaiju config with id:${id}`, 0);
    // Fuels are keyed by base id, so a bound or unbound piece has to be converted before the
    // lookup.
    return dicSafeGet(fuels, Const.getItemCfgIDBase(itemCfgID), 0);
  }

  protected postProcessItem(): void {
    for (const row of this.getDic('ItemEquip').values) row.EmbedTypesSet = Set.valueOfArray(row.EmbedTypes);
    for (const row of this.getDic('ItemEmbedPart').values) row.PropertyDic = convertArray2Dictionary(row.Property);
    // Starts afresh, so tags from an earlier run don't linger.
    this.m_itemTagTable = new Dictionary();
    for (const row of this.getDic('Item').values) {
      for (const tag of row.Tags ?? []) {
        let items = this.m_itemTagTable.get(tag);
        // The first item with a tag creates its set, so getItemTagSet has no empty sets to return.
        if (!items) this.m_itemTagTable.set(tag, (items = new Set()));
        items.put(row.ID);
      }
    }
  }
  protected postProcessZaiju(): void {
    for (const row of this.getDic('Zaiju').values) row.ValueItemDic = convertArray2Dictionary(row.ValueItems);
  }
}
