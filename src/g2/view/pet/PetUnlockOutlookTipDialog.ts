import { registerView } from 'engine';
import { Log } from 'g/common/Log';
import { G2DataMgr } from 'g2/DataMgr';
import { TEXT, TEXT_F } from 'g2/lang/LangMgr';
import { PetUnlockOutlookTipDialogUI } from 'ui/pet/PetUnlockOutlookTipDialogUI';
import { petBust } from './petBust';
import { showPetOutlook } from './petFigure';

export class PetUnlockOutlookTipDialog extends PetUnlockOutlookTipDialogUI {
  private m_userData = 0;
  private readonly m_outlookView = petBust(this.ui_outlookPH);

  constructor() {
    super();
    this.ui_closeBtn.on('click', this, this.onCloseBtnClick);
    this.ui_confirmBtn.on('click', this, this.onConfirmBtnClick);
  }
  override set userData(petOutlookCfgID: number) {
    this.m_userData = petOutlookCfgID;
    this.refreshView();
  }
  override get userData(): number {
    return this.m_userData;
  }
  private refreshView(): void {
    showPetOutlook(this.m_outlookView, this.m_userData);
    const pet = G2DataMgr.inst().lookupPet(G2DataMgr.inst().lookupPetOutlook(this.m_userData)?.PetID ?? 0);
    if (!pet) return Log.error(`PetUnlockOutlookTipDialog.refreshView():no pet for outlook:${this.m_userData}`);
    const kind = TEXT(pet.Name);
    this.ui_petType.text = TEXT_F('@C_PET_UNLOCK_OUTLOOK_TIP_NAME', kind);
    this.ui_tip.text = TEXT_F('@C_PET_UNLOCK_OUTLOOK_TIP_DES', kind);
  }
  onCloseBtnClick(): void {
    this.close();
  }
  onConfirmBtnClick(): void {
    this.close();
  }
}
registerView('g2.view.pet.PetUnlockOutlookTipDialog', PetUnlockOutlookTipDialog);
