/*
 * Turns the message about a unit into lookup tables for its properties, weapons and skills, next
 * to its identity and outlook. InfoBattleUnitStatic.initFromObj drives the loading: it builds a
 * new base and outlook and refills the tables, so one object can be loaded again. Getters answer
 * with 0 or null for what is absent, and InfoBattleUnit builds its weapon, throw and property
 * queries on them.
 */
import { Dictionary } from 'engine';
import { Common } from 'g/common/Common';
import { Log } from 'g/common/Log';
import type { Maybe } from 'g/common/Maybe';
import { Const } from 'g2/define/Const';
import type { Messages } from 'g2/define/messages.gen';
import { TEXT } from 'g2/lang/LangMgr';
import { InfoOutlook, type OutlookObj } from './InfoOutlook';

/** Properties also come as an object from property to value. */
export type BattleUnitStaticObj = Partial<Omit<Messages['BattleUnitStatic'], 'properties' | 'outlook'>> & {
  properties?: Maybe<number[] | Record<string, number>>;
  outlook?: Maybe<OutlookObj>;
};

/** The identity of a unit in a battle. */
export class InfoBattleUnitBase {
  type: number = Const.BATTLE_UNIT_TYPE_UNKNOWN;
  private m_roleID: string | null = null;
  private m_battleUnitCfgID: number | null = null;

  initFromObj(obj: Maybe<Partial<Messages['BattleUnitBase']>>): void {
    if (!obj) return Log.error('InfoBattleUnitBase.initFromObj():null _obj');
    this.type = obj.type ?? Const.BATTLE_UNIT_TYPE_UNKNOWN;
    // Null marks an id that the message did not carry, which keeps it apart from an empty or zero
    // id.
    this.m_roleID = obj.bsonID ?? null;
    this.m_battleUnitCfgID = obj.int32A ?? null;
  }
  /** A pet has the id of its owner. */
  getRoleID(): string | null {
    return this.m_roleID;
  }
  /** A monster's row of BattleUnit. */
  getBattleUnitCfgID(): number | null {
    return this.m_battleUnitCfgID;
  }
}

export class InfoBattleSkillStatic {
  id = 0;
  lv = 0;

  initFromObj(obj: Maybe<Messages['BattleSkill']>): void {
    if (!obj) return Log.error('InfoBattleSkillStatic:null _obj');
    this.id = obj.id;
    this.lv = obj.lv;
  }
}

/** Facts of a unit that stay the same through a whole battle. */
export class InfoBattleUnitStatic {
  base = new InfoBattleUnitBase();
  /** Names the unit within its battle. */
  idx = 0;
  /** Place in the formation; a pet is drawn beside its owner's. */
  standPos = 0;
  /**
   * The slot as the message gave it. InfoBattleUnit keeps its own current slot, and changing that
   * one does not touch this.
   */
  selectWeapon = 0;
  /**
   * The limit before captures; InfoBattleUnit.countPetAvaliableSlot subtracts those already made.
   */
  petAvaliableSlot = 0;
  throwItemCfgID = 0;
  /**
   * The limit for the battle; throws already made are counted in InfoBattleUnitMyData.
   */
  throwMaxCount = 0;
  selectSpecialWeapon = 0;
  private m_name = '';
  private m_gender: number | null = null;
  private m_properties = new Dictionary<number, number>();
  private m_outlook = new InfoOutlook();
  private readonly m_weapons = new Dictionary<number, { item: number; durability: number }>();
  private readonly m_skills = new Dictionary<number, InfoBattleSkillStatic>();

  initFromObj(obj: BattleUnitStaticObj): void {
    this.base = new InfoBattleUnitBase();
    // Without a base in the message the new object stays at type UNKNOWN with null ids, and no
    // error is logged.
    if (obj.base) this.base.initFromObj(obj.base);
    this.idx = obj.idx ?? 0;
    this.standPos = obj.standPos ?? 0;
    this.m_name = obj.name ?? '';
    const { properties } = obj;
    // Both forms of the properties end in the same kind of table, so getProperty need not know
    // which one came. A missing value takes the object path.
    this.m_properties = Array.isArray(properties)
      ? Common.convertArray2Dictionary(properties)
      : Common.convertObject2Dictionary(properties);
    this.m_outlook = new InfoOutlook();
    this.m_outlook.initFromObj(obj.outlook ?? null);
    this.readWeapons(obj.weapons ?? []);
    this.m_gender = obj.gender ?? null;

    // Cleared before the check below, so skills from an earlier load do not survive a message
    // without any.
    this.m_skills.clear();
    if (!obj.skillSlots || !obj.skills) {
      return Log.error('InfoBattleUnitStatic:null skillSlotsObj or null skillsObj');
    }
    this.readSkills(obj.skillSlots, obj.skills);
    this.selectWeapon = obj.selectWeapon ?? 0;
    this.petAvaliableSlot = obj.petAvaliableSlot ?? 0;
    this.throwItemCfgID = obj.throwItemCfgID ?? 0;
    this.throwMaxCount = obj.throwMaxCount ?? 0;
    this.selectSpecialWeapon = obj.selectSpecialWeapon ?? 0;
  }
  private readWeapons(triples: number[]): void {
    this.m_weapons.clear();
    for (let i = 0; i < triples.length; i += 3) {
      // The flat list holds slot, item and durability in turn: [1, 501, 80, 2, 502, 60] puts item
      // 501 with durability 80 in slot 1 and item 502 with 60 in slot 2. Values missing from the
      // last triple become 0.
      const [slot, item = 0, durability = 0] = triples.slice(i, i + 3);
      this.m_weapons.set(slot, { item, durability });
    }
  }
  private readSkills(slots: number[], skills: Messages['BattleSkill'][]): void {
    slots.forEach((slot, i) => {
      const skill = new InfoBattleSkillStatic();
      // Slots and skills match by position: slots [1, 3] put the second skill in slot 3. A slot
      // without a skill logs an error and gets one with id 0 and level 0.
      skill.initFromObj(skills[i]);
      this.m_skills.set(slot, skill);
    });
  }

  getUnitType(): number {
    return this.base.type;
  }
  getName(): string {
    // Passed through TEXT at each read, so m_name keeps the raw string from the message.
    return TEXT(this.m_name);
  }
  getProperty(propertyType: number): number {
    // The value before effects; InfoBattleUnit.battleProperty adds those.
    return this.m_properties.get(propertyType) ?? 0;
  }
  getOutlook(): InfoOutlook {
    return this.m_outlook;
  }
  /** Item in a slot, or 0. */
  getWeapon(slot: number): number {
    return this.m_weapons.get(slot)?.item ?? 0;
  }
  getWeaponDurability(slot: number): number {
    return this.m_weapons.get(slot)?.durability ?? 0;
  }
  getGender(): number | null {
    return this.m_gender;
  }
  getSkillBySlotID(slot: number): InfoBattleSkillStatic | null {
    return this.m_skills.get(slot) ?? null;
  }
}
