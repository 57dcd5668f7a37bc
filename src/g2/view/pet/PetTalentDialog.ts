import { registerView } from 'engine';
import { Log } from 'g/common/Log';
import { G2DataMgr } from 'g2/DataMgr';
import { TEXT } from 'g2/lang/LangMgr';
import { G2Theme } from 'g2/Theme';
import { PetTalentDialogUI } from 'ui/pet/PetTalentDialogUI';

export class PetTalentDialog extends PetTalentDialogUI {
  constructor() {
    super();
    G2Theme.initHtmlDivElement(this.ui_des2);
    for (const closer of [this.ui_closeBtn, this.ui_closeBtn1]) closer.on('click', this, this.close);
  }
  setUserData(talentID: number): void {
    const row = G2DataMgr.inst().lookupPetTalent(talentID);
    if (!row) return Log.error(`PetTalentDialog.setUserData():can't find pet talent config with id:${talentID}`);
    this.ui_icon.skin = row.Icon;
    this.ui_name.text = TEXT(row.Name);
    this.ui_des1.text = TEXT(row.Des1);
    this.ui_des2.innerHTML = TEXT(row.Des2);
  }
}
registerView('g2.view.pet.PetTalentDialog', PetTalentDialog);
