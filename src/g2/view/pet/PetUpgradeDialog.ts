import { registerView } from 'engine';
import { Log } from 'g/common/Log';
import { G2DataMgr } from 'g2/DataMgr';
import { G2EventMgr } from 'g2/EventMgr';
import type { InfoPet } from 'g2/info/InfoPet';
import { TEXT, TEXT_F } from 'g2/lang/LangMgr';
import { G2PetMgr } from 'g2/PetMgr';
import { G2ViewMgr } from 'g2/ViewMgr';
import { CountPicker } from 'g2/view/common/CountPicker';
import { confirm } from 'g2/view/common/confirm';
import { StackPicker } from 'g2/view/common/StackPicker';
import { PetUpgradeDialogUI } from 'ui/pet/PetUpgradeDialogUI';
import { closeWithPet } from './closeWithPet';

const CELLS = { width: 100, height: 100, columns: 6, gapX: 12, gapY: 15, left: 4, top: 4 };

/** Gives a pet experience, from one stack of the bag at a time. It warns before some of it would be lost. */
export class PetUpgradeDialog extends PetUpgradeDialogUI {
  private m_userData: InfoPet | null = null;
  private readonly m_stackPicker = new StackPicker(this.ui_itemList, CELLS, () => this.refreshCounterView());
  private readonly m_countPicker = new CountPicker(this.ui_split, this.ui_btnSub, this.ui_btnPlus, count => {
    this.ui_count.text = `${count}`;
    this.ui_expInc.text = `${this.expPerItem * count}`;
    this.m_stackPicker.letGiveOneByOne(this.ui_useBtn, count);
  });

  constructor() {
    super();
    this.ui_closeBtn.on('click', this, this.close);
    this.ui_useBtn.on('click', this, this.onUseBtnClick);
    this.on('display', this, this.onEnter);
    this.listen(G2EventMgr.inst(), G2EventMgr.EVENT_ID_ITEMBAG_UPDATE, this.refreshItemViews);
    this.listen(G2EventMgr.inst(), G2EventMgr.EVENT_ID_ROLE_PET_LVEXP_UPDATE, this.onEventPetLvExpUpdate);
    closeWithPet(this, () => this.m_userData?.id);
  }
  setUserData(pet: InfoPet): void {
    this.m_userData = pet;
  }
  private onEnter(): void {
    if (!this.m_userData) return Log.error('PetUpgradeDialog.onEnter():null petInfo');
    this.refreshView(this.m_userData);
    this.refreshItemViews();
  }
  private onEventPetLvExpUpdate(petID: string): void {
    if (petID !== this.m_userData?.id) return;
    this.refreshView(this.m_userData);
    this.refreshCounterView();
  }

  private refreshView(pet: InfoPet): void {
    this.ui_name.text = pet.getName();
    this.ui_lv.text = `${pet.lv}`;
    const isFull = this.isFull(pet);
    this.ui_expProgress.visible = !isFull;
    this.ui_txtLvMax.visible = isFull;
    if (isFull) return;
    const need = G2DataMgr.inst().getPetUpgradeNeedExp(pet.lv);
    this.ui_expCount.text = `${pet.exp}/${need}`;
    this.ui_expProgressBar.width = (this.ui_expProgress.width - 4) * Math.min(1, pet.exp / need);
  }
  private isFull(pet: InfoPet): boolean {
    return pet.lv >= G2PetMgr.inst().getMaxLv(pet);
  }

  private refreshItemViews(): void {
    const ids = [G2DataMgr.inst().lookupGame('PetExpItemHi'), G2DataMgr.inst().lookupGame('PetExpItemLo')];
    this.m_stackPicker.refreshItemViews(ids.filter(id => id !== null));
    this.ui_noItem.visible = !this.m_stackPicker.countItems();
  }
  private refreshCounterView(): void {
    const [pet, item] = [this.m_userData, this.m_stackPicker.getSelectedItem()];
    const reason = !item ? '@C_PETUPGRADE_REFRESH1' : pet && this.isFull(pet) ? '@C_PETUPGRADE_REFRESH2' : null;
    this.ui_countNormal.disabled = this.ui_countHide.visible = !!reason;
    if (reason) this.ui_countHideText.text = TEXT(reason);
    else this.m_countPicker.setMax(this.getMaxCount());
  }
  private get expPerItem(): number {
    return G2DataMgr.inst().getPetItemExp(this.m_stackPicker.getSelectedItem()?.getConfigID() ?? 0);
  }
  /** The experience that the pet still needs for its highest level. */
  private getRoom(pet: InfoPet): number {
    const tables = G2DataMgr.inst();
    const held = tables.getPetTotalExpByLv(pet.lv) + pet.exp;
    return Math.max(0, tables.getPetTotalExpByLv(G2PetMgr.inst().getMaxLv(pet)) - held);
  }
  /** The last piece may go beyond the highest level. */
  getMaxCount(): number {
    const item = this.m_stackPicker.getSelectedItem();
    if (!item || !this.m_userData) return 0;
    const needed = this.expPerItem > 0 ? Math.ceil(this.getRoom(this.m_userData) / this.expPerItem) : item.getCount();
    return Math.min(item.getCount(), needed);
  }

  onUseBtnClick(): void {
    const [pet, item] = [this.m_userData, this.m_stackPicker.getSelectedItem()];
    if (!pet) return Log.error('PetUpgradeDialog.onUseBtnClick():null petInfo');
    if (this.isFull(pet)) return G2ViewMgr.inst().tip(TEXT('@C_PETUPGRADE_USEBTN1'));
    if (!item) return G2ViewMgr.inst().tip(TEXT('@C_PETUPGRADE_USEBTN2'));
    const { count } = this.m_countPicker;
    const [gain, room] = [this.expPerItem * count, this.getRoom(pet)];
    const use = () => G2PetMgr.inst().useExpItem(pet.id, item.getID(), count);
    if (gain <= room) return use();
    const name = G2DataMgr.inst().lookupItemName(item.getConfigID());
    const question = TEXT_F('@C_PETUPGRADE_USEBTN4', room, name, count, gain);
    confirm(question, use, '@C_PETUPGRADE_USEBTN3', '@C_CONFIRM_SURE2', '@C_CONFIRM_CANCAL');
  }
}
registerView('g2.view.pet.PetUpgradeDialog', PetUpgradeDialog);
