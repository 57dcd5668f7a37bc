import type { InfoPet } from 'g2/info/InfoPet';
import { PetSelectItemUI } from 'ui/pet/PetSelectItemUI';
import { PetIconView } from './PetIconView';

/** A pet to choose. It has a box to tick where several can be chosen. */
export class PetSelectItemView extends PetSelectItemUI {
  private readonly m_iconView = this.ui_iconPH.addChild(new PetIconView('宠物选择'));

  constructor(private readonly m_checkMode: boolean) {
    super();
    this.ui_check.visible = m_checkMode;
  }

  setUserData(pet: InfoPet): void {
    this.m_iconView.setUserData(pet);
  }
  getUserData(): InfoPet | null {
    return this.m_iconView.getUserData();
  }
  select(selected: boolean): void {
    this.ui_select.visible = selected;
    if (this.m_checkMode) this.ui_checkSpot.visible = selected;
  }
  isSelected(): boolean {
    return (this.m_checkMode ? this.ui_checkSpot : this.ui_select).visible;
  }
}
