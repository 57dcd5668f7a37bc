import { registerView } from 'engine';
import { fillList } from 'g/ui/fillList';
import { Const } from 'g2/define/Const';
import { G2PetMgr } from 'g2/PetMgr';
import { G2SkillMgr } from 'g2/SkillMgr';
import { PetSkillSelectDialogUI } from 'ui/pet/PetSkillSelectDialogUI';
import { closeWithPet } from './closeWithPet';
import { PetSkillSelectItemView } from './PetSkillSelectItemView';
import type { PetSkillSlotRef } from './PetSkillSlotView';

const ROWS = { width: 655, height: 144, gapY: 19 };

/** Skills that the role can teach a pet, for one slot. */
export class PetSkillSelectDialog extends PetSkillSelectDialogUI {
  private m_userData: PetSkillSlotRef | null = null;

  constructor() {
    super();
    this.ui_closeBtn.on('click', this, this.close);
    closeWithPet(this, () => this.m_userData?.pet.id);
  }
  setUserData(ref: PetSkillSlotRef): void {
    this.m_userData = ref;
    this.refreshItemViews(ref);
  }
  private refreshItemViews(ref: PetSkillSlotRef): void {
    const ids = G2SkillMgr.inst().listSkillIds(Const.SKILL_TYPE_PET);
    fillList(
      this.ui_listView,
      ROWS,
      ids.sort((a, b) => a - b),
      skillId => {
        const view = new PetSkillSelectItemView();
        view.setUserData({ ...ref, skillId });
        view.on(PetSkillSelectItemView.EVENT_EQUIP_CLICK, this, this.onEquipClick);
        view.on(PetSkillSelectItemView.EVENT_UNEQUIP_CLICK, this, this.onUnequipClick);
        return view;
      },
    );
    this.ui_none.visible = !ids.length;
  }
  onEquipClick(skillId: number): void {
    const { pet, slot } = this.m_userData!;
    G2PetMgr.inst().equipSkill(pet.id, slot, skillId, () => this.close());
  }
  onUnequipClick(): void {
    const { pet, slot } = this.m_userData!;
    G2PetMgr.inst().unequipSkill(pet.id, slot, () => this.close());
  }
}
registerView('g2.view.pet.PetSkillSelectDialog', PetSkillSelectDialog);
