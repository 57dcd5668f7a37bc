import { G2PetMgr } from 'g2/PetMgr';
import { PetOutlookItemUI } from 'ui/pet/PetOutlookItemUI';
import { petBust } from './petBust';
import { showPetOutlook } from './petFigure';

/** One of the looks of a kind of pets. */
export class PetOutlookItem extends PetOutlookItemUI {
  private m_userData = 0;
  private readonly m_outlookView = petBust(this.ui_outlookPH);

  override set userData(petOutlookCfgID: number) {
    this.m_userData = petOutlookCfgID;
    this.refreshView();
    this.refreshLock();
  }
  override get userData(): number {
    return this.m_userData;
  }
  select(selected: boolean): void {
    this.ui_select.visible = selected;
  }
  private refreshView(): void {
    showPetOutlook(this.m_outlookView, this.m_userData);
  }
  private refreshLock(): void {
    this.ui_lock.visible = !G2PetMgr.inst().petOutlookIsUnlock(this.m_userData);
  }
}
