import { registerView } from 'engine';
import { Log } from 'g/common/Log';
import { fillList } from 'g/ui/fillList';
import { G2CampMgr } from 'g2/CampMgr';
import { G2DataMgr } from 'g2/DataMgr';
import { Const } from 'g2/define/Const';
import type { InfoPet } from 'g2/info/InfoPet';
import { InfoRoleProgram } from 'g2/info/InfoRoleProgram';
import { TEXT, TEXT_F } from 'g2/lang/LangMgr';
import { G2PetMgr } from 'g2/PetMgr';
import { G2Theme } from 'g2/Theme';
import { RoleChangesView } from 'g2/view/common/RoleChangesView';
import { ROLE_CHANGES_SCHEME_REQUIRE_CISS, type RoleChangesScheme } from 'g2/view/common/roleChangesSchemes';
import { PetEvoDialogUI } from 'ui/pet/PetEvoDialogUI';
import { closeWithPet } from './closeWithPet';
import { PetEvoItem } from './PetEvoItem';

const CELLS = { width: 226.6, height: 291, columns: 3 };

function costScheme(): RoleChangesScheme {
  const scheme = ROLE_CHANGES_SCHEME_REQUIRE_CISS(5);
  scheme.layout.groups[0].paddingX = 30;
  return scheme;
}

/** Brings a pet to its next form, again and again up to the last. The camp's boxes can pay, too. */
export class PetEvoDialog extends PetEvoDialogUI {
  private m_userData: InfoPet | null = null;
  private readonly m_costView = this.ui_unlockCost.addChild(
    new RoleChangesView(null, costScheme(), this.ui_unlockCost),
  );

  constructor() {
    super();
    G2Theme.initHtmlDivElement(this.ui_evoLvDes);
    this.m_costView.anchorX = 0.5;
    this.m_costView.x = this.ui_unlockCost.width / 2;
    this.ui_closeBtn.on('click', this, this.onCloseBtnClick);
    this.ui_evoBtn.on('click', this, this.onEvoBtnClick);
    this.on('display', this, this.syncStock);
    closeWithPet(this, () => this.m_userData?.id);
  }
  override set userData(pet: InfoPet | null) {
    this.m_userData = pet;
    this.refreshView();
    this.refreshOutlookView();
  }
  override get userData(): InfoPet | null {
    return this.m_userData;
  }

  private syncStock(): void {
    G2CampMgr.inst().syncCISS(() => this.displayedInStage && this.refreshView());
  }
  refreshView(): void {
    const [pet, tables] = [this.m_userData, G2DataMgr.inst()];
    if (!pet) return Log.error('petEvoDialog.refreshView null userData');
    const now = tables.lookupPetEvoLv(pet.configID, pet.evoLV);
    if (!now) {
      const what = `ConfigID:${pet.configID} EvoLV:${pet.evoLV}`;
      return Log.error(`petEvoDialog.refreshView can't find curEvoLvCfg with ${what}`);
    }
    this.ui_nameLabel.text = pet.getName();
    this.ui_evoLvLabel.text = TEXT_F('@C_PET_EVO_LV', pet.evoLV);
    this.ui_evoLvDes.innerHTML = now.DestHTML ?? '';

    const isLast = pet.evoLV >= tables.petMaxEvoLv(pet.configID);
    this.ui_notEvoLabel.visible = isLast;
    this.ui_evoCost.visible = !isLast;
    if (isLast) {
      this.ui_notEvoLabel.text = TEXT('@C_PET_EVO_MAX');
      return;
    }
    const limit = tables.lookupGame('PetEvoLvLimit') ?? 0;
    this.ui_evoBtn.visible = pet.lv >= limit;
    this.ui_cannotEvoLabel.visible = pet.lv < limit;
    this.ui_cannotEvoLabel.text = TEXT_F('@C_PET_EVO_TIP', limit);
    const cost = new InfoRoleProgram(tables.lookupPetEvoLv(pet.configID, pet.evoLV + 1)?.Cost);
    this.m_costView.displayProgram(cost, Const.ROLE_CHANGES_DISPLAY_MODE_REQUIRE);
  }
  refreshOutlookView(): void {
    if (!this.m_userData) return Log.error('PetEvoDialog.refreshOutlookView: null userData');
    const petCfgID = this.m_userData.configID;
    fillList(this.ui_itemList, CELLS, G2DataMgr.inst().lookupPet(petCfgID)?.EvoOutlooks ?? [], petOutlookEvoLv => {
      const item = new PetEvoItem();
      item.userData = { petCfgID, petOutlookEvoLv };
      return item;
    });
  }

  onEvoBtnClick(): void {
    if (!this.m_userData) return Log.error('PetEvoDialog.onEvoBtnClick null userData');
    G2PetMgr.inst().evoLv(this.m_userData.id, () => {
      this.refreshView();
      if (this.displayedInStage) this.syncStock();
    });
  }
  onCloseBtnClick(): void {
    this.close();
  }
}
registerView('g2.view.pet.PetEvoDialog', PetEvoDialog);
