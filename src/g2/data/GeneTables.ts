/*
 * Serves gene slots, their types and levels, the highest value of a property and the cost of a
 * mutation. Levels count from 1 and are read by position, so postProcessGene has to hang the
 * sorted level rows onto their slot types before the level lookups are used.
 */
import { convert2Array2Dictionary } from 'g/common/convert';
import { missing, sortBy } from './indexes';
import { RoleTables } from './RoleTables';
import type { Row } from './rows';

/** Numbers that a gene level holds for each property, and which of them is the highest value. */
const SECTION = 9;
/**
 * Counted from 0, so it is the eighth of the nine.
 */
const SECTION_MAX = 7;

/** Gene slots and what grows in them. */
export abstract class GeneTables extends RoleTables {
  lookupGeneSlot(id: number): Row<'GeneSlot'> | null {
    return this.lookupDic('GeneSlot', id);
  }
  /** The name of a slot, for logs alone. */
  lookupGeneSlotName(id: number): string {
    const slot = this.lookupGeneSlot(id);
    // The description is passed in as a Name, because nameOf takes that field; an unknown slot
    // passes null through.
    return this.nameOf(slot && { Name: slot.Des });
  }
  lookupGeneProperty(id: number): Row<'GeneProperty'> | null {
    return this.lookupDic('GeneProperty', id);
  }
  lookupGenePropertyName(id: number): string {
    return this.nameOf(this.lookupGeneProperty(id));
  }
  lookupGeneSlotType(id: number): Row<'GeneSlotType'> | null {
    return this.lookupDic('GeneSlotType', id);
  }
  geneSlotTypeLvs(slotTypeID: number): readonly Row<'GeneSlotTypeLv'>[] | null {
    const type = this.lookupGeneSlotType(slotTypeID);
    if (!type) return missing(`DataMgr.geneSlotTypeLvs can't find slotTypeCfg with id:${slotTypeID}`, null);
    return type.Lvs;
  }
  lookupGeneSlotTypeLv(slotTypeID: number, lv: number): Row<'GeneSlotTypeLv'> | null {
    const lvs = this.geneSlotTypeLvs(slotTypeID);
    if (!lvs) return missing(`DataMgr.lookupGeneSlotTypeLv can't find lvs with slotTypeCfgID:${slotTypeID}`, null);
    return lvs[lv - 1] ?? missing(`DataMgr.lookupGeneSlotTypeLv invalid index:${lv - 1}`, null);
  }
  getGeneSlotTypeMaxLv(slotTypeID: number): number {
    return this.geneSlotTypeLvs(slotTypeID)?.length ?? 0;
  }
  getGenePropertyMaxValue(slotTypeID: number, lv: number, propertyID: number): number {
    return this.lookupGeneSlotTypeLv(slotTypeID, lv)?.PropertyMaxDic.get(propertyID) ?? 0;
  }
  /** The cost of one mutation at a slot level. */
  getGeneMutateCostStr(lv: number): string | null {
    const costs = this.lookupGame('GeneSlotMutateCosts');
    if (!costs)
      return missing("DataMgr.getGeneMutateCostStr: can't find mutateCosts with key: GeneSlotMutateCosts", null);
    return costs[lv - 1] ?? missing(`DataMgr.getGeneMutateCostStr: invalid index:${lv - 1}`, null);
  }

  protected postProcessGene(): void {
    const types = this.getDic('GeneSlotType').values;
    // Fresh lists, or a second run would append every level again.
    for (const type of types) type.Lvs = [];
    for (const row of this.getDic('GeneSlotTypeLv').values) {
      this.lookupGeneSlotType(row.SlotTypeCfgID)?.Lvs.push(row);
      // The first property's highest value is at index 7, the second's at 1 * 9 + 7 = 16, the
      // third's at 25.
      const highest = row.GenPropertyIds?.map((_, i) => row.GenPropertySections?.[i * SECTION + SECTION_MAX]);
      row.PropertyMaxDic = convert2Array2Dictionary(row.GenPropertyIds, highest);
    }
    // Rows were pushed in table order; the lookups need level lv at index lv - 1.
    for (const type of types) sortBy(type.Lvs, row => row.Lv);
  }
}
