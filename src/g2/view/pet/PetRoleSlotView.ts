import type { InfoPet } from 'g2/info/InfoPet';
import { PetRoleSlotUI } from 'ui/pet/PetRoleSlotUI';
import { PetIconView } from './PetIconView';

/** A place in the role's column of pets, taken or free. It draws itself when it comes onto the stage. */
export class PetRoleSlotView extends PetRoleSlotUI {
  private m_userData: InfoPet | null = null;
  private readonly m_iconView = this.ui_iconPH.addChild(new PetIconView('角色插槽'));

  constructor() {
    super();
    this.on('display', this, this.refreshView);
  }

  setUserData(pet: InfoPet | null): void {
    this.m_userData = pet;
  }
  getUserData(): InfoPet | null {
    return this.m_userData;
  }
  select(selected: boolean): void {
    this.m_iconView.select(selected);
  }
  refreshView(): void {
    this.ui_iconPH.visible = !!this.m_userData;
    if (this.m_userData) this.m_iconView.setUserData(this.m_userData);
  }
}
