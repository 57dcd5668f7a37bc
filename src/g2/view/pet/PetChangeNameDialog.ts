import { registerView } from 'engine';
import { Log } from 'g/common/Log';
import { TEXT } from 'g2/lang/LangMgr';
import { G2PetMgr } from 'g2/PetMgr';
import { G2ViewMgr } from 'g2/ViewMgr';
import { PetChangeNameDialogUI } from 'ui/pet/PetChangeNameDialogUI';
import { closeWithPet } from './closeWithPet';

export class PetChangeNameDialog extends PetChangeNameDialogUI {
  private m_userData: string | null = null;

  constructor() {
    super();
    this.ui_closeBtn.on('click', this, this.close);
    this.ui_confirmBtn.on('click', this, this.onConfirmBtnClick);
    closeWithPet(this, () => this.m_userData ?? undefined);
  }
  setUserData(petID: string): void {
    this.m_userData = petID;
  }
  onConfirmBtnClick(): void {
    if (!this.m_userData) return Log.error('PetChangeNameDialog.onConfirmBtnClick():null petID');
    G2PetMgr.inst().changeName(this.m_userData, this.ui_nameInput.text, () => {
      G2ViewMgr.inst().tip(TEXT('@C_FURNCHANGE_ONCONFIRM'));
      this.close();
    });
  }
}
registerView('g2.view.pet.PetChangeNameDialog', PetChangeNameDialog);
