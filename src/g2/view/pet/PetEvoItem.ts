import { G2DataMgr } from 'g2/DataMgr';
import { TEXT, TEXT_F } from 'g2/lang/LangMgr';
import { G2PetMgr } from 'g2/PetMgr';
import { PetEvoItemUI } from 'ui/pet/PetEvoItemUI';
import { petBust } from './petBust';
import { showPetOutlook } from './petFigure';

interface Form {
  petCfgID: number;
  petOutlookEvoLv: number;
}

/** The looks of a pet at one step of its evolution. */
export class PetEvoItem extends PetEvoItemUI {
  private m_userData: Form | null = null;
  private readonly m_outlookView = petBust(this.ui_outlookPH);

  override set userData(form: Form) {
    this.m_userData = form;
    this.refreshView(form);
  }
  override get userData(): Form | null {
    return this.m_userData;
  }
  private refreshView({ petCfgID, petOutlookEvoLv: level }: Form): void {
    const row = G2DataMgr.inst().lookupPetEvoLv(petCfgID, level);
    if (!row) return;
    showPetOutlook(this.m_outlookView, G2PetMgr.petOutlook(petCfgID, row.UnlockOutlook));
    this.ui_arrow.visible = level > 0;
    this.ui_desLabel.text = level ? TEXT_F('@C_PET_EVO_CONDITION', level) : TEXT('@C_PET_EVO_DEFAULT_OUTLOOK');
  }
}
