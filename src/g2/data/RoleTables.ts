/*
 * Answers questions about properties, backgrounds, knowledge, skills and dresses of a role. Single
 * rows come straight from the inherited tables, while grouped answers come from private indexes
 * that the postProcess methods build: knowledge by category, levels by owner, skills by
 * background. Those methods must run before the getters that read the indexes, which are empty
 * until then. Links from a skill to its specialisations are kept on the skill rows themselves.
 */
import { Dictionary } from 'engine';
import { Set } from 'g/common/Set';
import * as Const from 'g2/define/constants';
import { BattleProgram } from 'g2/info/BattleProgram';
import { ItemTables } from './ItemTables';
import { levelsByOwner, listOf, missing } from './indexes';
import type { Row } from './rows';

/** Properties, backgrounds, knowledge, skills and looks of a role. */
export abstract class RoleTables extends ItemTables {
  /** Category -> knowledge; 0 holds all. */
  private m_knowledgeGroupByCategory = new Dictionary<number, number[]>();
  /**
   * Knowledge id -> its level rows, read with level n at n - 1.
   */
  private m_knowledgeLvs = new Dictionary<number, Row<'KnowledgeLv'>[]>();
  /**
   * Skill id -> its level rows, read in the same way.
   */
  private m_skillLvs = new Dictionary<number, Row<'SkillLv'>[]>();
  /** Background -> skills; 0 holds the skills of all backgrounds. */
  private m_roleSkills = new Dictionary<number, number[]>();
  /**
   * Filled by postProcessProperties from the rows flagged as pet properties.
   */
  private m_petProperties = new Set<number>();

  lookupProperty(id: number): Row<'Property'> | null {
    return this.lookupDic('Property', id);
  }
  lookupPropertyName(id: number): string {
    return this.nameOf(this.lookupProperty(id));
  }
  /** Ids of the properties that pets have. */
  petProperties(): readonly number[] {
    return this.m_petProperties.array();
  }
  /** The name of the property or item that a role command changes. */
  lookupName(command: string, id: number): string {
    if (command === Const.ROLE_CMD_PROPERTY_UPDATE) return this.lookupPropertyName(id);
    if (command === Const.ROLE_CMD_BAG_UPDATE) return this.lookupItemName(id);
    // Any other command gets this placeholder instead of an error.
    return '???';
  }

  lookupBackground(id: number): Row<'Background'> | null {
    return this.lookupDic('Background', id);
  }
  /** Backgrounds that role creation offers. */
  listVisibleBackgroundID(): number[] {
    // Only the invisible status is left out; a background with any other status is offered.
    const offered = this.getDic('Background').values.filter(row => row.Status !== Const.BACKGROUND_STATUS_INVISIBLE);
    return offered.map(row => row.ID);
  }
  lookupRoleBuff(id: number): Row<'RoleBuff'> | null {
    return this.lookupDic('RoleBuff', id);
  }
  lookupRoleBuffName(id: number): string {
    return this.nameOf(this.lookupRoleBuff(id));
  }
  lookupRoleTalent(id: number): Row<'RoleTalent'> | null {
    return this.lookupDic('RoleTalent', id);
  }
  /** Longest friend list or blacklist. */
  getRelationMaxCount(type: number): number {
    if (type === Const.ROLE_RELATION_FRIEND) return this.lookupGame('RoleRelationFriendMax') ?? 0;
    if (type === Const.ROLE_RELATION_BLACK) return this.lookupGame('RoleRelationBlackMax') ?? 0;
    return missing(`DataMgr.getRelationMaxCount():invalid _type:${type}`, 0);
  }

  /** A copy, which the caller may sort. */
  getKnowledgeIdArrayByCategory(category: number): number[] {
    return this.m_knowledgeGroupByCategory.get(category)?.slice() ?? [];
  }
  getKnowledgeLv(id: number, lv: number): Row<'KnowledgeLv'> | null {
    // Level 0, a level past the end and an unknown id all give null, without a report.
    return this.m_knowledgeLvs.get(id)?.[lv - 1] ?? null;
  }
  getKnowlegdeMaxLv(id: number): number {
    // The number of level rows serves as the highest level; 0 means that the id has none.
    return this.m_knowledgeLvs.get(id)?.length ?? 0;
  }

  lookupSkill(id: number): Row<'Skill'> | null {
    return this.lookupDic('Skill', id);
  }
  skillLv(id: number, lv: number): Row<'SkillLv'> | null {
    return this.m_skillLvs.get(id)?.[lv - 1] ?? null;
  }
  skillMaxLv(id: number): number {
    return this.m_skillLvs.get(id)?.length ?? 0;
  }
  getSkillIcon(id: number, lv: number): string {
    return (
      this.skillLv(id, lv)?.Icon ??
      missing(`DataMgr.getSkillIcon():can't find skill lv config with id:${id}, lv:${lv}`, '')
    );
  }
  /**
   * Appends to the given array and returns that same array, without clearing what it holds. Null
   * asks for a new one.
   */
  copySkillIdsByType(target: number[] | null, type: number): number[] {
    const ids = target ?? [];
    for (const row of this.getDic('Skill').values) if (row.Type === type) ids.push(row.ID);
    return ids;
  }
  /** Skills that all roles can learn, then those of the background. */
  copyRoleSkillIds(target: number[] | null, backgroundID: number): number[] {
    const ids = target ?? [];
    ids.push(...(this.m_roleSkills.get(0) ?? []));
    // Background 0 is the shared list already added above; without this check its skills would
    // appear twice.
    if (backgroundID !== 0) ids.push(...(this.m_roleSkills.get(backgroundID) ?? []));
    return ids;
  }
  /** Specialisations of a skill, or null. */
  getZJSkills(id: number): readonly number[] | null {
    return this.lookupSkill(id)?.ZJSkills ?? null;
  }
  hasZJSkill(id: number): boolean {
    // Null and an empty list both count as having none.
    return !!this.getZJSkills(id)?.length;
  }
  /** The skill that a specialisation belongs to; any other skill is its own. */
  getZJSkillParentID(id: number): number {
    const skill = this.lookupSkill(id);
    // An unknown id is reported and then handed back unchanged, so the caller still gets a number
    // to work with.
    if (!skill) return missing(`DataMgr.getZJSkillParentID():can't find skill config with id:${id}`, id);
    return skill.Type === Const.SKILL_TYPE_ZJ ? skill.ZJParentID : id;
  }
  /** Level at which a skill slot opens; slots count from 1. */
  getSkillSlotUnlockLv(slot: number): number {
    // Slot 1 reads entry 0; a slot outside the list is reported and gives 0.
    return (
      this.lookupGame('SkillSlotsUnlockLv')?.[slot - 1] ??
      missing(`DataMgr.getSkillSlotUnlockLv():invalid _slot:${slot}`, 0)
    );
  }

  lookupOutlook(id: number): Row<'Outlook'> | null {
    return this.lookupDic('Outlook', id);
  }
  lookupDress(id: number): Row<'Dress'> | null {
    return this.lookupDic('Dress', id);
  }
  lookupDressName(id: number): string {
    return this.nameOf(this.lookupDress(id));
  }
  listDressIdBySlot(slot: number): number[] {
    return this.getDic('Dress')
      .values.filter(row => row.Slot === slot)
      .map(row => row.ID);
  }

  protected postProcessProperties(): void {
    const petProperties = this.getDic('Property').values.filter(row => row.IsPetProperty);
    this.m_petProperties = Set.valueOfArray(petProperties.map(row => row.ID));
  }
  protected postProcessKnowledge(): void {
    this.m_knowledgeGroupByCategory = new Dictionary();
    // The list under 0 takes every row, so 0 can't serve as a category of its own: such a row
    // would enter this list twice.
    const all = listOf(this.m_knowledgeGroupByCategory, 0);
    for (const row of this.getDic('Knowledge').values) {
      all.push(row.ID);
      listOf(this.m_knowledgeGroupByCategory, row.Category).push(row.ID);
    }
    // Rows are grouped by the knowledge they belong to, which lets getKnowledgeLv find a level by
    // position.
    this.m_knowledgeLvs = levelsByOwner(this.getDic('KnowledgeLv').values, row => row.KnowledgeId);
  }
  protected postProcessSkill(): void {
    const levels = this.getDic('SkillLv').values;
    for (const row of levels) {
      // Levels without requirements get no program, so readers of RequiresProgram have to expect
      // it to be absent.
      if (!row.Requires) continue;
      row.RequiresProgram = new BattleProgram();
      row.RequiresProgram.pushString(row.Requires);
    }
    this.m_skillLvs = levelsByOwner(levels, row => row.SkillId);

    this.m_roleSkills = new Dictionary();
    const skills = this.getDic('Skill').values;
    // This needs a loop of its own. A specialisation may stand before its parent in the table, and
    // clearing the parent in the next loop would then drop the child just added.
    for (const row of skills) row.ZJSkills = null;
    for (const row of skills) {
      // Skills with background 0 land in the list that copyRoleSkillIds gives to all roles.
      if (row.Type === Const.SKILL_TYPE_ROLE) listOf(this.m_roleSkills, row.RoleBackground).push(row.ID);
      // A specialisation with parent id 0, or with a parent that isn't found, is linked to no
      // skill.
      const parent = row.Type === Const.SKILL_TYPE_ZJ && row.ZJParentID ? this.lookupSkill(row.ZJParentID) : null;
      if (parent) (parent.ZJSkills ??= []).push(row.ID);
    }
  }
}
