import { Log } from 'g/common/Log';
import { G2DataMgr } from 'g2/DataMgr';
import type { InfoPet } from 'g2/info/InfoPet';
import { TEXT, TEXT_F } from 'g2/lang/LangMgr';
import { G2PetMgr } from 'g2/PetMgr';
import { G2SkillMgr } from 'g2/SkillMgr';
import { PetSkillSlotViewUI } from 'ui/pet/PetSkillSlotViewUI';

/** Slots count from 1. */
export interface PetSkillSlotRef {
  pet: InfoPet;
  slot: number;
}

/** A slot that opens at a level of the pet, and then takes any pet skill that the role has learnt. */
export class PetSkillSlotView extends PetSkillSlotViewUI {
  private m_userData: PetSkillSlotRef | null = null;

  constructor() {
    super();
    this.on('click', this, this.onClick);
  }
  setUserData(ref: PetSkillSlotRef): void {
    this.m_userData = ref;
    this.refreshView();
  }
  refreshView(): void {
    if (!this.m_userData) return Log.error('PetSkillSlotView.refreshView():null userData');
    const { pet, slot } = this.m_userData;
    const unlockLv = G2DataMgr.inst().getPetSkillSlotUnlockLv(pet.configID, slot);
    this.ui_lock.visible = pet.lv < unlockLv;
    this.ui_unlockLv.text = TEXT_F('@C_PETSKILL_REFRESH', unlockLv);

    const skillID = this.ui_lock.visible ? 0 : pet.getEquipedSkill(slot);
    const skill = skillID ? G2SkillMgr.inst().getSkillInfoByID(skillID) : null;
    const row = skill && G2DataMgr.inst().lookupSkill(skillID);
    const level = skill && G2DataMgr.inst().skillLv(skillID, skill.getLv());
    if (skillID && !(row && level)) {
      Log.error(`PetSkillSlotView.refreshView():can't find skill or its config with id:${skillID}`);
    }
    this.m_txtName.visible = this.m_icon.visible = !!(row && level);
    this.m_txtName.text = TEXT(row?.Name ?? '');
    this.m_icon.skin = level?.Icon ?? '';
  }
  onClick(): void {
    if (this.m_userData && !this.ui_lock.visible) G2PetMgr.inst().showSkillSelectDialog(this.m_userData);
  }
}
