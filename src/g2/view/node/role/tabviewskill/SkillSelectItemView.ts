import { Log } from 'g/common/Log';
import { G2DataMgr } from 'g2/DataMgr';
import { G2EventMgr } from 'g2/EventMgr';
import { TEXT } from 'g2/lang/LangMgr';
import { G2ViewMgr } from 'g2/ViewMgr';
import { LEARNT, nameWithLv } from 'g2/view/skill/showSkill';
import { SkillSelectItemViewUI } from 'ui/node/role/tabviewskill/SkillSelectItemViewUI';
import { isInSlot, type SkillChoice } from './SkillChoice';

/** A skill for the slot, or the one in it. */
export class SkillSelectItemView extends SkillSelectItemViewUI {
  static readonly EVENT_EQUIP_CLICK = 'equip_click';
  static readonly EVENT_UNEQUIP_CLICK = 'unequip_click';

  private m_userData: SkillChoice | null = null;
  private m_action = SkillSelectItemView.EVENT_EQUIP_CLICK;

  constructor() {
    super();
    this.m_txtName.color = LEARNT;
    this.ui_actionBtn.on('click', this, this.onActionBtnClick);
    this.m_icon.on('click', this, this.onIconClick);
    this.listen(G2EventMgr.inst(), G2EventMgr.EVENT_ID_SKILL_LV_EXP_UPDATE, this.onEventSkillLvExpUpdate);
    this.on('display', this, this.refreshView);
  }
  setUserData(choice: SkillChoice): void {
    this.m_userData = choice;
    this.name = `skill${choice.skillCfgID}`;
  }

  refreshView(): void {
    const choice = this.m_userData;
    if (!choice) return Log.error('SkillSelectItemView.refreshView():null userData.');
    const { skillCfgID: id, skillLv: lv } = choice;
    const row = G2DataMgr.inst().lookupSkill(id);
    if (!row) return Log.error(`SkillSelectItemView.refreshView():can't find skill config with id:${id}`);
    this.m_txtName.text = nameWithLv(row, lv);
    this.m_icon.skin = G2DataMgr.inst().skillLv(id, lv)?.Icon ?? '';
    this.m_txtDes.text = TEXT(row.Des);
    if (isInSlot(choice)) this.setButtonAsUnequipBtn();
    else this.setButtonAsEquipBtn();
  }
  setButtonAsEquipBtn(): void {
    this.m_action = SkillSelectItemView.EVENT_EQUIP_CLICK;
    this.ui_actionBtn.label = TEXT('@C_SKILLSELECT_EQUIPBTN');
  }
  setButtonAsUnequipBtn(): void {
    this.m_action = SkillSelectItemView.EVENT_UNEQUIP_CLICK;
    this.ui_actionBtn.label = TEXT('@C_SKILLSELECT_UNEQUIPBTN');
  }

  onActionBtnClick(): void {
    if (this.m_userData) this.event(this.m_action, this.m_userData);
    else Log.error('SkillSelectItemView.onActionBtnClick():null userData.');
  }
  /** A specialisation is described in the dialog of its skill. */
  onIconClick(): void {
    if (!this.m_userData) return Log.error('SkillSelectItemView.onIconClick():null userData.');
    const skill = G2DataMgr.inst().getZJSkillParentID(this.m_userData.skillCfgID);
    G2ViewMgr.inst().showDialogAbout('g2.view.skill.SkillDialog', skill);
  }
  onEventSkillLvExpUpdate(skillID: number): void {
    if (!this.m_userData) return Log.error('SkillSelectItemView.onEventSkillLvExpUpdate():null userData.');
    if (skillID === this.m_userData.skillCfgID) this.refreshView();
  }
}
