import type { Dictionary } from 'engine';
import { convertArray2Dictionary, dicSafeGet, EMPTY_ANY_ARRAY } from 'g/common/convert';
import { Log } from 'g/common/Log';
import * as Const from 'g2/define/constants';
import { missing, sortBy } from './indexes';
import type { Row } from './rows';
import { StoryTables } from './StoryTables';

/** Kinds of pets: how they grow, evolve, eat and look. */
export abstract class PetTables extends StoryTables {
  /** Experience spent from level 1 to level n, at n - 1. */
  private m_petLv2TotalExp: number[] = [];

  lookupPet(id: number): Row<'Pet'> | null {
    return this.lookupDic('Pet', id);
  }
  lookupPetOutlook(id: number): Row<'PetOutlook'> | null {
    return this.lookupDic('PetOutlook', id);
  }
  lookupPetTalent(id: number): Row<'PetTalent'> | null {
    return this.lookupDic('PetTalent', id);
  }

  getPetMaxLv(): number {
    return (this.lookupGame('PetExps')?.length ?? 0) + 1;
  }
  /** Experience from a level to the next. */
  getPetUpgradeNeedExp(lv: number): number {
    return this.lookupGame('PetExps')?.[lv - 1] ?? missing(`DataMgr.getPetUpgradeNeedExp():invalid _lv:${lv}`, 0);
  }
  getPetTotalExpByLv(lv: number): number {
    return this.m_petLv2TotalExp[lv - 1] ?? missing(`DataMgr.getPetTotalExpByLv():invalid _lv:${lv}`, 0);
  }
  /** Experience that one piece of an item gives; 0 for most. */
  getPetItemExp(itemCfgID: number): number {
    const base = Const.getItemCfgIDBase(itemCfgID);
    if (base === this.lookupGame('PetExpItemHi')) return this.lookupGame('PetExpItemHiInc') ?? 0;
    if (base === this.lookupGame('PetExpItemLo')) return this.lookupGame('PetExpItemLoInc') ?? 0;
    return 0;
  }
  /** Highest growth of all kinds of pets; growth ids count from 0. */
  getPetGrowthMax(growthID: number): number {
    return (
      this.lookupGame('PetGrowthMax')?.[growthID] ??
      missing(`DataMgr.getPetGrowthMax():invalid _growthID:${growthID}`, 0)
    );
  }
  /** The same on the scale that players see. */
  getPetGrowthMaxDivBase(growthID: number): number {
    return this.getPetGrowthMax(growthID) / (this.lookupGame('PetGrowthBase') || 1);
  }
  /** The goods that come back when a pet of a quality is set free. */
  getPetReleaseQualityUpdate(quality: number): string {
    const updates = this.lookupGame('PetReleaseQualityUpdates') ?? [];
    if (quality < 1) return missing(`DataMgr.getPetReleaseQualityUpdate():invalid _quality:${quality}`, '');
    return updates[Math.min(quality, updates.length) - 1] ?? '';
  }

  getPetBasePropertiesDic(petID: number): Dictionary<number, number> | null {
    return this.petOr('getPetBasePropertiesDic', petID)?.BasePropertiesDic ?? null;
  }
  getPetBaseProperty(petID: number, propertyID: number): number {
    return dicSafeGet(this.getPetBasePropertiesDic(petID), propertyID, 0);
  }
  getPetMaxGrowth(petID: number, growthID: number): number {
    return this.petOr('getPetMaxGrowth', petID)?.MaxGrowth[growthID] ?? 0;
  }
  /** Base ids of the pet's food. */
  getPetFoodIds(petID: number): readonly number[] {
    return this.petOr('getPetFoodIds', petID)?.FoodsDic.keys ?? EMPTY_ANY_ARRAY;
  }
  /** Food that one piece gives; 0 for items that the pet doesn't eat. */
  getPetFoodInc(petID: number, itemCfgID: number): number {
    return dicSafeGet(this.petOr('getPetFoodInc', petID)?.FoodsDic, Const.getItemCfgIDBase(itemCfgID), 0);
  }
  getPetSkillSlotCount(petID: number): number {
    const pet = this.petOr('getPetSkillSlotCount', petID);
    return pet ? pet.PetSkillSlotInit + pet.PetSkillSlotUnlockLv.length : 0;
  }
  /** Pet level at which a skill slot opens; slots count from 1. */
  getPetSkillSlotUnlockLv(petID: number, slot: number): number {
    const pet = this.petOr('getPetSkillSlotUnlockLv', petID);
    if (!pet) return 0;
    if (slot <= pet.PetSkillSlotInit) return 1;
    const levels = pet.PetSkillSlotUnlockLv;
    return levels[Math.min(slot - pet.PetSkillSlotInit, levels.length) - 1] ?? 1;
  }

  /** Evolution counts from 0. */
  petMaxEvoLv(petID: number): number {
    const pet = this.petOr('petMaxEvoLv', petID);
    if (!pet) return 0;
    return pet.EvoLvs.length ? pet.EvoLvs.length - 1 : missing('DataMgr.petMaxEvoLv empty evoLvs.', 0);
  }
  lookupPetEvoLv(petID: number, evoLv: number): Row<'PetEvoLv'> | null {
    if (evoLv < 0 || evoLv > this.petMaxEvoLv(petID))
      return missing(`DataMgr.lookupPetEvoLv invalid _evoLv:${evoLv}`, null);
    return this.petOr('lookupPetEvoLv', petID)?.EvoLvs[evoLv] ?? null;
  }
  /** Talent of a pet at an evolution level; 0 for none. */
  petTalent(petID: number, evoLv: number): number {
    return this.lookupPetEvoLv(petID, evoLv)?.Talent ?? 0;
  }

  private petOr(getter: string, petID: number): Row<'Pet'> | null {
    return this.lookupPet(petID) ?? missing(`DataMgr.${getter} can't find petCfg with id:${petID}`, null);
  }

  protected sumPetExps(): void {
    const exps = this.lookupGame('PetExps') ?? [];
    this.m_petLv2TotalExp = [0];
    for (const [i, exp] of exps.entries()) this.m_petLv2TotalExp.push(this.m_petLv2TotalExp[i] + exp);
  }
  protected postProcessPet(): void {
    const pets = this.getDic('Pet').values;
    for (const pet of pets) {
      pet.BasePropertiesDic = convertArray2Dictionary(pet.BaseProperties);
      pet.FoodsDic = convertArray2Dictionary(pet.Foods);
      pet.PetOutlooks = undefined;
      pet.EvoLvs = [];
      pet.EvoOutlooks = [];
    }
    for (const { ID, PetID } of this.getDic('PetOutlook').values) {
      const pet = this.lookupPet(PetID) ?? Log.fatal(`DataMgr.postProcessPetOutlook null petCfg with id:${PetID}`);
      (pet.PetOutlooks ??= []).push(ID);
    }
    for (const row of this.getDic('PetEvoLv').values) {
      const pet = this.lookupPet(row.PetCfgID);
      if (!pet) {
        Log.error(`DataMgr.postProcessPet can't find petCfg with configID:${row.PetCfgID}`);
        continue;
      }
      pet.EvoLvs.push(row);
      if (row.DisplayInDialog) pet.EvoOutlooks.push(row.EvoLV);
    }
    for (const pet of pets) sortBy(pet.EvoLvs, row => row.EvoLV);
  }
}
