import { registerView } from 'engine';
import { Log } from 'g/common/Log';
import { fillList } from 'g/ui/fillList';
import { G2DataMgr } from 'g2/DataMgr';
import type { InfoPet } from 'g2/info/InfoPet';
import { TEXT } from 'g2/lang/LangMgr';
import { G2PetMgr } from 'g2/PetMgr';
import { OutlookView } from 'g2/view/common/OutlookView';
import { PetOutlookDialogUI } from 'ui/pet/PetOutlookDialogUI';
import { closeWithPet } from './closeWithPet';
import { PetOutlookItem } from './PetOutlookItem';
import { showPetOutlook } from './petFigure';

const CELLS = { width: 207, height: 248, columns: 3, gapX: 16, left: 12 };

/** Chooses a look for a pet. Locked ones can be tried on, and show their condition. */
export class PetOutlookDialog extends PetOutlookDialogUI {
  private m_userData: InfoPet | null = null;
  /** 0 for none. */
  private m_selectedOutlookCfgID = 0;
  private m_outlookItems: PetOutlookItem[] = [];
  private readonly m_outlookView = this.ui_outlookPH.addChild(new OutlookView());

  constructor() {
    super();
    this.m_outlookView.pos(this.ui_outlookPH.width / 2, this.ui_outlookPH.height / 2);
    this.ui_closeBtn.on('click', this, this.onCloseBtnClick);
    this.ui_saveBtn.on('click', this, this.onSaveBtnClick);
    closeWithPet(this, () => this.m_userData?.id);
  }
  override set userData(pet: InfoPet | null) {
    this.m_userData = pet;
    this.refreshView();
    this.defaultSelect();
  }
  override get userData(): InfoPet | null {
    return this.m_userData;
  }

  private refreshView(): void {
    if (!this.m_userData) return Log.error('PetOutlookDialog.refreshView():null petInfo');
    const looks = G2DataMgr.inst().lookupPet(this.m_userData.configID)?.PetOutlooks ?? [];
    this.m_outlookItems = fillList(this.ui_itemList, CELLS, looks, id => {
      const item = new PetOutlookItem();
      item.userData = id;
      item.on('click', this, this.onOutlookItemClick, [id]);
      return item;
    });
  }
  /** Chooses the pet's present look. */
  private defaultSelect(): void {
    const isEmpty = !this.m_userData || !this.m_outlookItems.length;
    this.ui_saveBtn.disabled = isEmpty;
    if (!isEmpty) this.onOutlookItemClick(G2PetMgr.inst().petOutlookWithInfo(this.m_userData!));
  }
  onOutlookItemClick(petOutlookCfgID: number): void {
    this.m_selectedOutlookCfgID = petOutlookCfgID;
    for (const item of this.m_outlookItems) item.select(item.userData === petOutlookCfgID);
    showPetOutlook(this.m_outlookView, petOutlookCfgID);
    this.refreshLockCondition();
  }
  private refreshLockCondition(): void {
    const isLocked = !G2PetMgr.inst().petOutlookIsUnlock(this.m_selectedOutlookCfgID);
    this.ui_saveBtn.disabled = this.ui_unlockDes.visible = this.ui_desBg.visible = isLocked;
    const condition = G2DataMgr.inst().lookupPetOutlook(this.m_selectedOutlookCfgID)?.UnlockDes;
    if (isLocked) this.ui_unlockDes.text = TEXT(condition ?? '');
  }

  onSaveBtnClick(): void {
    const [pet, outlook] = [this.m_userData, this.m_selectedOutlookCfgID];
    if (!pet) return Log.error('PetOutlookDialog.onSaveBtnClick():null petInfo');
    if (!outlook || outlook === G2PetMgr.inst().petOutlookWithInfo(pet)) return;
    G2PetMgr.inst().setOutlook(pet.id, outlook, () => this.close());
  }
  onCloseBtnClick(): void {
    this.close();
  }
}
registerView('g2.view.pet.PetOutlookDialog', PetOutlookDialog);
