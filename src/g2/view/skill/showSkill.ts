import type { HtmlText, Image, Label, Sprite } from 'engine';
import { G2DataMgr } from 'g2/DataMgr';
import type { Row } from 'g2/data/rows';
import { TEXT, TEXT_F } from 'g2/lang/LangMgr';
import { G2SkillMgr } from 'g2/SkillMgr';

/** Colours for names of skills that the role has, and of others. */
export const LEARNT = '#3a9bff';
const UNKNOWN = '#9c9c9c';

export const nameWithLv = (row: Row<'Skill'>, lv: number) => TEXT_F('@C_TABVIEWSKILL_LV', TEXT(row.Name), lv);

interface SkillParts {
  m_icon: Image;
  m_txtName: Label;
  m_txtDes: HtmlText;
  ui_expProgress: Sprite;
  ui_expProgressBar: Sprite;
  ui_expCount: Label;
  m_txtLvMax: Sprite;
}

/**
 * Shows a skill at the role's level, or at the first one if the role hasn't learnt it. Returns the row of the level;
 * null when there is none.
 */
export function showSkill(view: SkillParts, row: Row<'Skill'>): Row<'SkillLv'> | null {
  const skill = G2SkillMgr.inst().getSkillInfoByID(row.ID);
  const lv = skill?.getLv() ?? 1;
  const level = G2DataMgr.inst().skillLv(row.ID, lv);

  view.m_txtName.text = skill ? nameWithLv(row, lv) : TEXT(row.Name);
  view.m_txtName.color = skill ? LEARNT : UNKNOWN;
  view.m_icon.skin = level?.Icon ?? '';
  view.m_txtDes.innerHTML = TEXT(row.Des);

  const isFull = !!skill && lv >= G2DataMgr.inst().skillMaxLv(row.ID);
  view.m_txtLvMax.visible = isFull;
  view.ui_expProgress.visible = !!skill && !isFull;
  const [exp, max] = [skill?.getExp() ?? 0, level?.MaxExp ?? 0];
  view.ui_expCount.text = `${exp}/${max}`;
  view.ui_expProgressBar.width = max ? (view.ui_expProgress.width * exp) / max : 0;
  return level;
}
