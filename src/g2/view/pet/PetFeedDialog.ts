import { registerView } from 'engine';
import { Log } from 'g/common/Log';
import { G2DataMgr } from 'g2/DataMgr';
import { G2EventMgr } from 'g2/EventMgr';
import type { InfoPet } from 'g2/info/InfoPet';
import { TEXT, TEXT_F } from 'g2/lang/LangMgr';
import { G2PetMgr } from 'g2/PetMgr';
import { G2Theme } from 'g2/Theme';
import { G2ViewMgr } from 'g2/ViewMgr';
import { CountPicker } from 'g2/view/common/CountPicker';
import { StackPicker } from 'g2/view/common/StackPicker';
import { PetFeedDialogUI } from 'ui/pet/PetFeedDialogUI';
import { closeWithPet } from './closeWithPet';

const CELLS = { width: 100, height: 100, columns: 4, gapX: 20, gapY: 10, left: 4, top: 4 };

/** Fills a pet's food slot with food that it likes, from one stack of the bag at a time. */
export class PetFeedDialog extends PetFeedDialogUI {
  private m_userData: InfoPet | null = null;
  private readonly m_stackPicker = new StackPicker(this.ui_itemList, CELLS, () => this.refreshCounterView());
  private readonly m_countPicker = new CountPicker(this.ui_split, this.ui_btnSub, this.ui_btnPlus, count => {
    this.ui_count.text = `${count}`;
    this.ui_expInc.text = `${this.foodPerItem * count}`;
    this.m_stackPicker.letGiveOneByOne(this.ui_feedBtn, count);
  });

  constructor() {
    super();
    G2Theme.initHtmlDivElement(this.ui_desHTML);
    this.ui_closeBtn.on('click', this, this.close);
    this.ui_feedBtn.on('click', this, this.onFeedBtnClick);
    this.on('display', this, this.onEnter);
    this.listen(G2EventMgr.inst(), G2EventMgr.EVENT_ID_ITEMBAG_UPDATE, this.refreshItemViews);
    this.listen(G2EventMgr.inst(), G2EventMgr.EVENT_ID_ROLE_PET_FOOD_UPDATE, this.onEventPetFoodUpdate);
    closeWithPet(this, () => this.m_userData?.id);
  }
  setUserData(pet: InfoPet): void {
    this.m_userData = pet;
  }
  private onEnter(): void {
    if (!this.m_userData) return Log.error('PetFeedDialog.onEnter():null petInfo');
    this.refreshView(this.m_userData);
    this.refreshFoodProgressView(this.m_userData);
    this.refreshItemViews();
  }
  private onEventPetFoodUpdate(petID: string): void {
    if (petID !== this.m_userData?.id) return;
    this.refreshFoodProgressView(this.m_userData);
    this.refreshCounterView();
  }

  private refreshView(pet: InfoPet): void {
    const tables = G2DataMgr.inst();
    const foods = tables
      .getPetFoodIds(pet.configID)
      .map(id => `<font color="${G2Theme.COLOR_HIGH_LIGHT_YELLOW}">${tables.lookupItemName(id)}</font>`);
    const rules = TEXT_F('@C_PETFEED_REFRESH2', tables.lookupGame('PetBattleConsumeFood'));
    this.ui_name.text = pet.getName();
    this.ui_desHTML.innerHTML = `${TEXT('@C_PETFEED_REFRESH1')}${foods.join(',')}${rules}`;
  }
  private refreshFoodProgressView({ food }: InfoPet): void {
    this.ui_foodCount.text = `${food}/${this.maxFood}`;
    this.ui_foodProgressBar.width = (this.ui_foodProgress.width - 4) * Math.min(1, food / this.maxFood);
  }
  private get maxFood(): number {
    return G2DataMgr.inst().lookupGame('PetMaxFood') ?? 0;
  }

  private refreshItemViews(): void {
    this.m_stackPicker.refreshItemViews(G2DataMgr.inst().getPetFoodIds(this.m_userData?.configID ?? 0));
    this.ui_noFood.visible = !this.m_stackPicker.countItems();
  }
  private refreshCounterView(): void {
    const item = this.m_stackPicker.getSelectedItem();
    this.ui_counterView.visible = !!item;
    this.m_countPicker.setMax(this.getMaxCount());
  }
  private get foodPerItem(): number {
    const item = this.m_stackPicker.getSelectedItem();
    return item && this.m_userData ? G2DataMgr.inst().getPetFoodInc(this.m_userData.configID, item.getConfigID()) : 0;
  }
  /** The last piece may overfill the slot. */
  getMaxCount(): number {
    const count = this.m_stackPicker.getSelectedItem()?.getCount() ?? 0;
    const room = Math.max(0, this.maxFood - (this.m_userData?.food ?? 0));
    return this.foodPerItem > 0 ? Math.min(count, Math.ceil(room / this.foodPerItem)) : count;
  }

  onFeedBtnClick(): void {
    if (!this.m_userData) return Log.error('PetFeedDialog.onFeedBtnClick():null petInfo');
    const item = this.m_stackPicker.getSelectedItem();
    if (!item) return G2ViewMgr.inst().tip(TEXT('@C_PETFEED_FEEDBTN'));
    const { count } = this.m_countPicker;
    if (count <= 0) return G2ViewMgr.inst().tip(TEXT('@C_PETFEED_FULL'));
    G2PetMgr.inst().feed(this.m_userData.id, item.getID(), count);
  }
}
registerView('g2.view.pet.PetFeedDialog', PetFeedDialog);
