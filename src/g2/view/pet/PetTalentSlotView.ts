import { Log } from 'g/common/Log';
import { G2DataMgr } from 'g2/DataMgr';
import { TEXT } from 'g2/lang/LangMgr';
import { G2PetMgr } from 'g2/PetMgr';
import { PetTalentSlotViewUI } from 'ui/pet/PetTalentSlotViewUI';

/** A talent that the pet was born with, or got by evolving. */
export class PetTalentSlotView extends PetTalentSlotViewUI {
  private m_userData = 0;

  constructor() {
    super();
    this.on('click', this, this.onClick);
  }
  /** 0 for none. */
  setUserData(talentID: number): void {
    this.m_userData = talentID;
    this.refreshView();
  }
  refreshView(): void {
    const row = this.m_userData > 0 ? G2DataMgr.inst().lookupPetTalent(this.m_userData) : null;
    if (!row && this.m_userData > 0) {
      Log.error(`PetTalentSlotView.refreshView():can't find pet talent config with id:${this.m_userData}`);
    }
    this.ui_name.text = row ? TEXT(row.Name) : '--';
    this.ui_icon.skin = row?.Icon ?? '';
  }
  onClick(): void {
    if (this.m_userData > 0) G2PetMgr.inst().showTalnetDialog(this.m_userData);
  }
}
