/*
 * Holds a pet as loaded from a message and works out its properties on demand. A read through
 * `getProperty` recomputes them if the dirty flag is set and otherwise answers from the stored
 * result. The level and evolution setters raise that flag themselves; a change in the owner's
 * level or ratios has to be announced with `setPropertiesDirty`.
 */
import { Dictionary } from 'engine';
import { Common } from 'g/common/Common';
import { Log } from 'g/common/Log';
import type { Maybe } from 'g/common/Maybe';
import { G2DataMgr } from 'g2/DataMgr';
import { Const } from 'g2/define/Const';
import type { Messages } from 'g2/define/messages.gen';
import { TEXT } from 'g2/lang/LangMgr';

type Properties = Dictionary<number, number>;

/** Ratios count in ten-thousandths. */
const RATIO_BASE = 10_000;

/** A pet with its values in a fight. The client only computes them to show them; the server has its own. */
export class InfoPet {
  id = '';
  configID = 0;
  /** "" until the player gives one. */
  name = '';
  hp = 0;
  private m_lv = 0;
  exp = 0;
  /** Growth by dimension, one of `PET_GROWTH_...`. */
  growth: number[] = [];
  food = 0;
  /** Slot -> skill. */
  skillSlots = new Dictionary<number, number>();
  ai = 0;
  quality = 0;
  /** A locked pet can't be set free. */
  lock = false;
  petOutlook = 0;
  private m_evoLV = 0;

  private readonly m_properties: Properties = new Dictionary();
  /**
   * Starts true so that the first read computes; loading writes `m_lv` and `m_evoLV` directly,
   * past the setters.
   */
  private m_isPropertiesDirty = true;

  initFromObj(message: Maybe<Messages['Pet']>): void {
    if (!message) return Log.error('InfoPet.initFromObj():null _obj');
    this.id = message.id;
    this.configID = message.configID;
    this.name = message.name;
    this.hp = message.hp;
    this.m_lv = message.lv;
    this.exp = message.exp;
    // The list is the message's own array, not a copy.
    this.growth = message.growth;
    this.food = message.food;
    this.skillSlots = Common.convertArray2Dictionary(message.skillSlots);
    this.ai = message.ai;
    this.quality = message.quality;
    this.lock = message.lock;
    this.petOutlook = message.petOutlook;
    this.m_evoLV = message.evoLV;
  }

  get lv(): number {
    return this.m_lv;
  }
  set lv(lv: number) {
    // Compared before the new value is stored; setting the same level again costs no
    // recomputation.
    if (lv !== this.m_lv) this.setPropertiesDirty();
    this.m_lv = lv;
  }
  /** Evolution, from 0. */
  get evoLV(): number {
    return this.m_evoLV;
  }
  set evoLV(evoLV: number) {
    if (evoLV !== this.m_evoLV) this.setPropertiesDirty();
    this.m_evoLV = evoLV;
  }

  getName(): string {
    if (this.name) return this.name;
    const pet = G2DataMgr.inst().lookupPet(this.configID);
    if (pet) return TEXT(pet.Name);
    Log.error(`InfoPet.getName():can't find pet config with id:${this.configID}`);
    return '???';
  }
  /** The order in lists, highest first. */
  sortNum(): number {
    return this.lv;
  }

  getGrowth(dimension: number): number {
    // Tests whether the index exists, not its value, so a growth of 0 is valid and isn't logged.
    if (dimension in this.growth) return this.growth[dimension];
    Log.error(`InfoPet.getGrowth():invalid growth:${dimension}`);
    return 0;
  }
  getTotalGrowth(): number {
    return this.growth.reduce((sum, growth) => sum + growth, 0);
  }
  /** Growth on the scale that players see. */
  getGrowthDicForDisplay(dic: Maybe<Dictionary<number, number>> = null): Dictionary<number, number> {
    // A missing or zero base counts as 1, which avoids a division by zero.
    const base = G2DataMgr.inst().lookupGame('PetGrowthBase') || 1;
    // A dictionary passed in is filled in place and returned; its other keys stay.
    const display = dic ?? new Dictionary<number, number>();
    for (const [dimension, growth] of this.growth.entries()) display.set(dimension, growth / base);
    return display;
  }

  /** 0 for an empty slot. */
  getEquipedSkill(slot: number): number {
    return this.skillSlots.get(slot) ?? 0;
  }
  /** Pairs of slot and skill; skill 0 empties the slot. */
  updateSkillSlotsWithArray(updates: Maybe<readonly number[]>): void {
    if (!updates) return Log.error('InfoPet.updateSkillSlotsWithArray():null _updates');
    // [1, 501, 2, 0] puts skill 501 into slot 1 and empties slot 2; slots that aren't named keep
    // their skill.
    for (let i = 0; i < updates.length; i += 2) {
      if (updates[i + 1] > 0) this.skillSlots.set(updates[i], updates[i + 1]);
      else this.skillSlots.remove(updates[i]);
    }
  }

  /** Values are computed once after a change: until the next one, later values of the owner don't count. */
  getProperty(propertyID: number, roleProperties: Maybe<Properties>, roleLv: Maybe<number>): number {
    if (this.m_isPropertiesDirty) this.caculateProperties(roleProperties, roleLv);
    // Cleared even when the computation failed, so a missing pet row is logged once and not on
    // each read.
    this.m_isPropertiesDirty = false;
    return this.m_properties.get(propertyID) ?? 0;
  }
  setPropertiesDirty(): void {
    this.m_isPropertiesDirty = true;
  }
  caculateProperties(roleProperties: Maybe<Properties>, roleLv: Maybe<number>): void {
    // Cleared before the lookup: without a pet row, reads then give 0 instead of outdated values.
    this.m_properties.clear();
    const tables = G2DataMgr.inst();
    if (!tables.lookupPet(this.configID)) {
      return Log.error(`InfoPet.caculateProperties():can't find pet config with id:${this.configID}`);
    }
    const values: Properties = new Dictionary();
    const valueOf = (id: number) => values.get(id) ?? 0;

    // A pet is never ahead of its owner.
    const lv = Math.min(this.lv, roleLv ?? this.lv);
    for (const id of tables.petProperties()) {
      // A negative `PetGrowth` means that no growth dimension applies and the level counts with
      // factor 1. Otherwise base 100, growth 150, level 20 and ratio 0.02 give 160.
      const { PetGrowth, PetRatio } = tables.lookupProperty(id)!;
      const growth = PetGrowth < 0 ? 1 : this.getGrowth(PetGrowth);
      values.set(id, tables.getPetBaseProperty(this.configID, id) + growth * lv * PetRatio);
    }

    const talentID = tables.petTalent(this.configID, this.evoLV);
    const talent = talentID > 0 ? tables.lookupPetTalent(talentID) : null;
    // A talent without a row is logged and skipped; the other steps still run.
    if (talentID > 0 && !talent) {
      Log.error(`InfoPet.caculateProperties():can't find pet talent config with id:${talentID}`);
    }
    // The three lists run in parallel. Changes apply in order, so a later one for the same
    // property builds on the earlier result. A share replaces the value: 8000 turns 160 into 128.
    talent?.PropertyIds.forEach((id, i) => {
      const change = talent.PropertyValues[i];
      const adds = talent.PropertyModes[i] === Const.VALUE_MODE_ADD;
      values.set(id, adds ? valueOf(id) + change : (valueOf(id) * change) / RATIO_BASE);
    });

    // The owner's ratio comes on top of the whole, after the talent: 2500 turns 200 into 250, and
    // -5000 halves the value.
    for (const [id, ratioID] of [
      [Const.PROPERTY_MAX_HP, Const.PROPERTY_PET_HP_RATIO],
      [Const.PROPERTY_BH_ATK, Const.PROPERTY_PET_ATK_RATIO],
    ]) {
      const ratio = roleProperties?.get(ratioID) ?? 0;
      if (ratio) values.set(id, (valueOf(id) * (ratio + RATIO_BASE)) / RATIO_BASE);
    }

    // Rounding waits until the end, so that fractions from the earlier steps aren't lost: 51.5
    // becomes 51 here.
    for (const id of values.keys) this.m_properties.set(id, Math.floor(valueOf(id)));
  }
}
