import { Log } from 'g/common/Log';
import { G2DataMgr } from 'g2/DataMgr';
import { G2EventMgr } from 'g2/EventMgr';
import type { InfoRoleSkill } from 'g2/info/InfoRoleSkill';
import type { SkillAutoUpdateEvent } from 'g2/info/SkillAutoUpdateEvent';
import { TEXT_F } from 'g2/lang/LangMgr';
import { G2SkillMgr } from 'g2/SkillMgr';
import { nameWithLv } from 'g2/view/skill/showSkill';
import { SkillSlotViewUI } from 'ui/node/role/tabviewskill/SkillSlotViewUI';

/** A slot for a skill in the selected plan. */
export class SkillSlotView extends SkillSlotViewUI {
  private m_userData = 0;

  constructor() {
    super();
    const hub = G2EventMgr.inst();
    this.ui_autoskillCHK.on('click', this, this.onEventSkillActionAutoUpdate);
    this.listen(hub, G2EventMgr.EVENT_ID_SKILL_CREATE, this.onEventSkillCreate);
    this.listen(hub, G2EventMgr.EVENT_ID_SKILL_LV_EXP_UPDATE, this.onEventSkillLvExpUpdate);
    this.listen(hub, G2EventMgr.EVENT_ID_SKILL_AUTO_UPDATE, this.onEventSkillAutoUpdate);
    this.on('display', this, this.refreshView);
  }
  setUserData(slot: number): void {
    this.m_userData = slot;
  }
  getUserData(): number {
    return this.m_userData;
  }

  refreshView(): void {
    const slot = this.m_userData;
    if (!slot) return;
    const isLocked = !G2SkillMgr.inst().isSlotUnlock(slot);
    for (const part of [this.m_imgLock, this.ui_lableBg, this.ui_tectUnlockLv]) part.visible = isLocked;
    if (isLocked) {
      this.ui_autoskillCHK.visible = this.ui_selectZJ.visible = false;
      this.ui_tectUnlockLv.text = TEXT_F('@C_SKILLSLOT_REFRESH', G2DataMgr.inst().getSkillSlotUnlockLv(slot));
      return;
    }
    const id = G2SkillMgr.inst().getEquipedSkillCfgID(slot);
    for (const part of [this.m_txtName, this.m_icon, this.ui_autoskillCHK]) part.visible = !!id;
    this.ui_selectZJ.visible = !!id && G2SkillMgr.inst().hasAvaliableZJSkill(G2DataMgr.inst().getZJSkillParentID(id));
    this.ui_selectZJ.x = slot % 2 ? 0 : 110;
    const row = id ? G2DataMgr.inst().lookupSkill(id) : null;
    if (!row) return;
    const lv = G2SkillMgr.inst().getEquipedSkillLv(slot);
    this.m_txtName.text = nameWithLv(row, lv);
    this.m_icon.skin = G2DataMgr.inst().skillLv(id, lv)?.Icon ?? '';
    const skills = G2SkillMgr.inst().getRoleSkillsInfo();
    this.ui_autoskillCHK.selected = !!skills?.isAuto(skills.selectPlan, slot);
  }

  /** The box has changed already; the record follows when the server says so. */
  onEventSkillActionAutoUpdate(): void {
    const plan = G2SkillMgr.inst().getSelectedPlanIdx();
    G2SkillMgr.inst().setAuto(plan, this.m_userData, this.ui_autoskillCHK.selected);
  }
  /** A first specialisation brings the button that chooses among them. */
  onEventSkillCreate(skill: InfoRoleSkill): void {
    if (!this.m_userData) return Log.error('SkillSlotView.onEventSkillCreate():null slotId.');
    const row = G2DataMgr.inst().lookupSkill(skill.getID());
    if (row?.ZJParentID === G2SkillMgr.inst().getEquipedSkillCfgID(this.m_userData)) this.refreshView();
  }
  onEventSkillLvExpUpdate(skillID: number): void {
    if (!this.m_userData) return Log.error('SkillSlotView.onEventSkillLvExpUpdate():null SlotID');
    if (skillID === G2SkillMgr.inst().getEquipedSkillCfgID(this.m_userData)) this.refreshView();
  }
  onEventSkillAutoUpdate(update: SkillAutoUpdateEvent): void {
    if (update.hasSlot(G2SkillMgr.inst().getSelectedPlanIdx(), this.m_userData)) this.refreshView();
  }
}
