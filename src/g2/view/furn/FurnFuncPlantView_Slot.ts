import { Common } from 'g/common/Common';
import { Log } from 'g/common/Log';
import { G2DataMgr } from 'g2/DataMgr';
import { Const } from 'g2/define/Const';
import { G2EventMgr } from 'g2/EventMgr';
import type { InfoCampFurn } from 'g2/info/InfoCampFurn';
import type { InfoPlant } from 'g2/info/InfoPlant';
import { TEXT, TEXT_F } from 'g2/lang/LangMgr';
import { G2PlantMgr } from 'g2/PlantMgr';
import { G2ViewMgr } from 'g2/ViewMgr';
import { FurnFuncPlantView_SlotUI } from 'ui/furn/FurnFuncPlantView_SlotUI';
import { PlantPic } from './PlantPic';

const OWNER_NAME_MAX = 6;

/** A slot of a planter, free or with its plant. The room's clock lets it ripen. */
export class FurnFuncPlantView_Slot extends FurnFuncPlantView_SlotUI {
  private m_userData: readonly [furn: InfoCampFurn, slot: number] | null = null;
  private readonly m_plantPic = new PlantPic(PlantPic.TYPE_UI);

  constructor() {
    super();
    this.m_viewHas.addChildAt(this.m_plantPic, this.m_viewHas.children.length - 2);
    this.m_btnClear.on('click', this, this.onClearBtnClick);
    this.m_btnHarvest.on('click', this, this.onHarvestBtnClick);
    this.listen(G2EventMgr.inst(), G2EventMgr.EVENT_ID_CAMP_NODE_TICK, this.refreshRemainTimeView);
    this.listen(G2EventMgr.inst(), G2EventMgr.EVENT_ID_PLANT_STATUS_UPDATE, this.onEventPlantStatusUpdate);
  }

  setUserData(furnAndSlot: readonly [InfoCampFurn, number]): void {
    this.m_userData = furnAndSlot;
    this.refreshView();
  }
  getUserData(): readonly [InfoCampFurn, number] | null {
    return this.m_userData;
  }
  private get plant(): InfoPlant | null {
    if (!this.m_userData) Log.error('FurnFuncPlantView_Slot:null userData');
    const [furn, slot] = this.m_userData ?? [];
    return furn?.getPlantBySlot(slot!) ?? null;
  }

  onEventPlantStatusUpdate(furnID: string, slot: number): void {
    const [furn, mine] = this.m_userData ?? [];
    if (furnID === furn?.getID() && slot === mine) this.refreshView();
  }
  refreshView(): void {
    const { plant } = this;
    this.m_viewHas.visible = !!plant;
    this.m_viewNone.visible = !plant;
    if (!plant) return;
    const row = G2DataMgr.inst().lookupPlant(plant.getConfigID());
    if (!row) {
      return Log.error(`FurnFuncPlantView_Slot.refreshView():can't find plant with id:${plant.getConfigID()}`);
    }
    this.m_labelName.text = TEXT(row.Name);
    this.m_plantPic.setUserData(plant);
    this.m_plantPic.pos(this.m_imgBase.x, this.m_imgBase.y);
    this.refreshRemainTimeView();
    this.m_btnHarvest.visible = plant.getStatus() === Const.PLANT_STATUS_COMPLETE;
    this.m_labelStatus.text = TEXT(Const.getPlantStatusName(plant.getStatus()));
    this.m_labelStatus.color = Const.getPlantStatusColor(plant.getStatus());
    const owner = Common.cutString(plant.ownerName, OWNER_NAME_MAX);
    this.ui_owner.text = TEXT_F('@C_FURNFUNCPLANTVIEW_REFRESH', owner);
  }
  refreshRemainTimeView(): void {
    const { plant } = this;
    const isGrowing = plant?.getStatus() === Const.PLANT_STATUS_GROWING;
    this.m_labelTime.visible = isGrowing;
    if (isGrowing) this.m_labelTime.text = Common.formatSeconds(plant.getRemainTime());
  }

  onClearBtnClick(): void {
    const texts = ['@C_FURNFUNCPLANTVIEW_ONCLEAR1', '@C_FURNFUNCPLANTVIEW_ONCLEAR2', '@C_YES', '@C_NO'];
    const [title, question, yes, no] = texts.map(id => TEXT(id));
    const confirmed = (selection: boolean) => this.clearBtnClickConfirm(selection);
    G2ViewMgr.inst().showConfirmDialog(title, question, yes, no, null, confirmed);
  }
  clearBtnClickConfirm(selection: boolean): void {
    const [furn, slot] = this.m_userData ?? [];
    if (selection && furn) G2PlantMgr.inst().del(furn.getID(), slot!);
  }
  onHarvestBtnClick(): void {
    const [furn, slot] = this.m_userData ?? [];
    if (furn) G2PlantMgr.inst().harvest(furn.getID(), slot!);
  }
}
