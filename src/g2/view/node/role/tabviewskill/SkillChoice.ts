import { G2SkillMgr } from 'g2/SkillMgr';

/** A row's offer: a skill at a level, for the slot that the list was opened for. */
export interface SkillChoice {
  slot: number;
  skillCfgID: number;
  skillLv: number;
}

export const isInSlot = ({ slot, skillCfgID, skillLv }: SkillChoice): boolean =>
  G2SkillMgr.inst().getEquipedSkillCfgID(slot) === skillCfgID && G2SkillMgr.inst().getEquipedSkillLv(slot) === skillLv;

/**
 * One entry for each level of a skill that may be used below its own, from the lowest; one entry for any other skill.
 */
export function choicesOf(slot: number, skillCfgID: number, selectLv: boolean): SkillChoice[] {
  const lv = G2SkillMgr.inst().getSkillLv(skillCfgID);
  if (!selectLv) return [{ slot, skillCfgID, skillLv: lv }];
  return Array.from({ length: lv }, (_, i) => ({ slot, skillCfgID, skillLv: i + 1 }));
}
