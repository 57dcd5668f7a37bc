import type { Sprite } from 'engine';
import { Common } from 'g/common/Common';
import { Log } from 'g/common/Log';
import { fillList } from 'g/ui/fillList';
import { Const } from 'g2/define/Const';
import { G2EventMgr } from 'g2/EventMgr';
import { G2FurnMgr } from 'g2/FurnMgr';
import type { InfoCampFurn } from 'g2/info/InfoCampFurn';
import type { InfoPet } from 'g2/info/InfoPet';
import { TEXT, TEXT_F } from 'g2/lang/LangMgr';
import { G2PetMgr } from 'g2/PetMgr';
import { G2ViewMgr } from 'g2/ViewMgr';
import { confirm } from 'g2/view/common/confirm';
import { OutlookView } from 'g2/view/common/OutlookView';
import { growthChart, LAMP_LIGHT } from 'g2/view/pet/growthChart';
import { PetIconView } from 'g2/view/pet/PetIconView';
import { showPetOutlook } from 'g2/view/pet/petFigure';
import { FurnFuncPetContainerViewUI } from 'ui/furn/FurnFuncPetContainerViewUI';
import { PetFurnPutIconUI } from 'ui/pet/PetFurnPutIconUI';

const PLACES = { width: 110, height: 110, columns: 2, gapX: 15, gapY: 15, left: 10, top: 10 };
/** A face is a little smaller than its place. */
const INSET = 5;

/** A nest: pets move in from the role and back again. Its content is read anew from the server after each move. */
export class FurnFuncPetContainerView extends FurnFuncPetContainerViewUI {
  private m_userData: InfoCampFurn | null = null;
  private m_cells: Sprite[] = [];
  /** The selection is a place: when its pet leaves, the next one moves up into it. -1 for none. */
  private m_selectIndex = -1;
  private readonly m_mgraphView = this.ui_mgraphPH.addChild(growthChart(60, 16, LAMP_LIGHT));
  private readonly m_outlookView = this.ui_outlookPH.addChild(new OutlookView(OutlookView.USAGE_BATTLE));

  constructor() {
    super();
    this.m_mgraphView.x = (this.ui_mgraphPH.width - this.m_mgraphView.width) / 2;
    this.ui_takeBtn.on('click', this, this.onTakeBtnClick);
    this.on('display', this, this.onEnter);
    this.listen(G2EventMgr.inst(), G2EventMgr.EVENT_ID_FURN_INFO_RSP, this.onEventFurnInfoRsp);
  }

  setUserData(furn: InfoCampFurn): void {
    this.m_userData = furn;
  }
  onEnter(): void {
    this.refreshPetViews();
    this.defaultSelect();
  }
  onEventFurnInfoRsp(furn: InfoCampFurn): void {
    if (furn.getID() === this.m_userData?.getID()) this.onEnter();
  }

  private get space(): number {
    return this.m_userData?.level?.FuncParamPetContainerST?.Space ?? 0;
  }
  getPetCount(): number {
    return Math.min(this.m_userData?.pets.values.length ?? 0, this.space);
  }

  refreshPetViews(): void {
    if (!this.m_userData) return Log.error('FurnFuncPetContainerView.refreshPetViews():null furnInfo');
    const pets = this.m_userData.pets.values;
    const places = Array.from({ length: this.space }, (_, i): InfoPet | null => pets[i] ?? null);
    this.m_cells = fillList<InfoPet | null, Sprite>(this.ui_listView, PLACES, places, (pet, i) => {
      if (!pet) {
        const free = new PetFurnPutIconUI();
        free.on('click', this, this.onPutIconClick);
        return free;
      }
      const icon = new PetIconView('宠物房');
      icon.setUserData(pet);
      icon.on('click', this, this.onPetIconClick, [i]);
      return icon;
    });
    for (const icon of this.m_cells.slice(0, this.getPetCount())) icon.pos(icon.x + INSET, icon.y + INSET);
  }
  private getPetIconViewByIndex(index: number): PetIconView | null {
    return index >= 0 && index < this.getPetCount() ? (this.m_cells[index] as PetIconView) : null;
  }
  getSelectedPet(): InfoPet | null {
    return this.getPetIconViewByIndex(this.m_selectIndex)?.getUserData() ?? null;
  }
  defaultSelect(): void {
    if (!this.getPetIconViewByIndex(this.m_selectIndex)) this.m_selectIndex = this.getPetCount() ? 0 : -1;
    this.refreshSelectView();
  }
  onPetIconClick(index: number): void {
    this.m_selectIndex = index;
    this.refreshSelectView();
  }

  refreshSelectView(): void {
    for (let i = 0; i < this.getPetCount(); i++) this.getPetIconViewByIndex(i)!.select(i === this.m_selectIndex);
    const pet = this.getSelectedPet();
    this.ui_noneView.visible = !pet;
    this.ui_hasView.visible = !!pet;
    if (!pet) return;
    this.ui_name.text = pet.getName();
    this.ui_lv.text = `${pet.lv}`;
    this.setQualitySkin(pet.quality);
    this.m_mgraphView.setData(pet.getGrowthDicForDisplay());
    showPetOutlook(this.m_outlookView, G2PetMgr.inst().petOutlookWithInfo(pet));
  }
  private setQualitySkin(quality: number): void {
    const letters = Const.getPetQualityName(quality).toLowerCase();
    if (letters) this.ui_quality.skin = `ui/pet_q_${letters}1.png`;
  }

  // In and out

  onPutIconClick(): void {
    G2PetMgr.inst().showSelectDialog((pets: InfoPet[]) => this.petPutSelectHandler(pets));
  }
  /** Returns true to close the chooser. */
  petPutSelectHandler(pets: InfoPet[]): boolean {
    const isOut = pets.some(({ id }) => G2PetMgr.inst().getPetGooutStatus(id));
    if (!pets.length || isOut) {
      G2ViewMgr.inst().tip(TEXT(isOut ? '@C_PETGOOUT_FUNC_CONTAINER' : '@C_FURNFUNCPET_PETPUTSELECT'));
      return false;
    }
    const ids = pets.map(({ id }) => id);
    const put = () => G2FurnMgr.inst().putPet(this.m_userData!.getID(), ids, () => this.sync());
    const partner = pets.find(pet => pet === G2PetMgr.inst().getActivePet());
    if (partner) confirm(TEXT_F('@C_FURNFUNCPET_PUTACTIVE', Common.filterHtml(partner.getName())), put);
    else put();
    return true;
  }
  onTakeBtnClick(): void {
    if (!this.m_userData) return Log.error('FurnFuncPetContainerView.onTakeBtnClick():null furnInfo');
    const pet = this.getSelectedPet();
    if (!pet) return G2ViewMgr.inst().tip(TEXT('@C_FURNFUNCPET_ONTAKEBTN'));
    G2FurnMgr.inst().takePet(this.m_userData.getID(), pet.id, () => this.sync());
  }
  private sync(): void {
    G2FurnMgr.inst().furnInfo(this.m_userData!.getID());
  }
}
