import { Log } from 'g/common/Log';
import { G2DataMgr } from 'g2/DataMgr';
import { TEXT } from 'g2/lang/LangMgr';
import { G2SkillMgr } from 'g2/SkillMgr';
import { G2ViewMgr } from 'g2/ViewMgr';
import { PetSkillSelectItemViewUI } from 'ui/pet/PetSkillSelectItemViewUI';
import type { PetSkillSlotRef } from './PetSkillSlotView';

interface Choice extends PetSkillSlotRef {
  skillId: number;
}

/** A skill to put into a slot, or to take out of it. The argument of both events is the skill. */
export class PetSkillSelectItemView extends PetSkillSelectItemViewUI {
  static readonly EVENT_EQUIP_CLICK = 'equip_click';
  static readonly EVENT_UNEQUIP_CLICK = 'unequip_click';

  private m_userData: Choice | null = null;
  private m_action = PetSkillSelectItemView.EVENT_EQUIP_CLICK;

  constructor() {
    super();
    this.m_icon.on('click', this, this.onIconClick);
    this.ui_actionBtn.on('click', this, this.onActionBtnClick);
  }
  setUserData(choice: Choice): void {
    this.m_userData = choice;
    this.refreshView(choice);
    this.refreshBtnView(choice);
  }

  private refreshView({ skillId }: Choice): void {
    const row = G2DataMgr.inst().lookupSkill(skillId);
    const lv = G2SkillMgr.inst().getSkillLv(skillId);
    const level = row && lv && G2DataMgr.inst().skillLv(skillId, lv);
    if (!row || !level) {
      return Log.error(`PetSkillSelectItemView.refreshView():can't find skill or its config with id:${skillId}`);
    }
    this.m_txtName.text = `${TEXT(row.Name)} Lv.${lv}`;
    this.m_txtDes.text = TEXT(row.Des);
    this.m_icon.skin = level.Icon;
  }
  private refreshBtnView({ pet, slot, skillId }: Choice): void {
    if (pet.getEquipedSkill(slot) === skillId) this.setButtonAsUnequipBtn();
    else this.setButtonAsEquipBtn();
  }
  setButtonAsEquipBtn(): void {
    this.m_action = PetSkillSelectItemView.EVENT_EQUIP_CLICK;
    this.ui_actionBtn.label = TEXT('@C_SKILLSELECT_EQUIPBTN');
    this.ui_inUse.visible = false;
  }
  setButtonAsUnequipBtn(): void {
    this.m_action = PetSkillSelectItemView.EVENT_UNEQUIP_CLICK;
    this.ui_actionBtn.label = TEXT('@C_SKILLSELECT_UNEQUIPBTN');
    this.ui_inUse.visible = true;
  }

  onActionBtnClick(): void {
    if (this.m_userData) this.event(this.m_action, this.m_userData.skillId);
  }
  onIconClick(): void {
    if (this.m_userData) G2ViewMgr.inst().showDialogAbout('g2.view.skill.SkillDialog', this.m_userData.skillId);
  }
}
