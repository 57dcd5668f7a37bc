import { Log } from 'g/common/Log';
import { fillList } from 'g/ui/fillList';
import { G2EventMgr } from 'g2/EventMgr';
import type { InfoCampFurn } from 'g2/info/InfoCampFurn';
import { TEXT } from 'g2/lang/LangMgr';
import { G2PlantMgr } from 'g2/PlantMgr';
import { G2RoleMgr } from 'g2/RoleMgr';
import { G2ViewMgr } from 'g2/ViewMgr';
import { FurnFuncPlantViewUI } from 'ui/furn/FurnFuncPlantViewUI';
import { FurnFuncPlantSelectDialog } from './FurnFuncPlantSelectDialog';
import { FurnFuncPlantView_Slot } from './FurnFuncPlantView_Slot';

const SLOTS = { columns: 2, gapX: 60, gapY: 20, minWidth: 624, minHeight: 727 };

/** All plants in a planter. Players harvest only their own. */
export class FurnFuncPlantView extends FurnFuncPlantViewUI {
  private m_userData!: InfoCampFurn;

  constructor() {
    super();
    this.ui_plantAllBtn.on('click', this, this.onPlantAllBtnClick);
    this.ui_harvestAllBtn.on('click', this, this.onHarvestAllBtnClick);
    this.on('display', this, this.refreshSlotViews);
    const refreshIfMine = (furnID: string) => furnID === this.m_userData.getID() && this.refreshSlotViews();
    this.listen(G2EventMgr.inst(), G2EventMgr.EVENT_ID_PLANT_DELETED, refreshIfMine);
    this.listen(G2EventMgr.inst(), G2EventMgr.EVENT_ID_PLANT_UPDATE, refreshIfMine);
  }

  setUserData(furn: InfoCampFurn): void {
    this.m_userData = furn;
  }
  refreshSlotViews(): void {
    const furn = this.m_userData;
    const params = furn.level?.FuncParamPlantST;
    if (!params) Log.error(`FurnFuncPlantView.refreshSlotViews():nothing grows in furnCfgID:${furn.getConfigID()}`);
    fillList(this.m_listView, SLOTS, [...Array(params?.Slot ?? 0).keys()], slot => {
      const view = new FurnFuncPlantView_Slot();
      view.setUserData([furn, slot]);
      view.m_viewNone.on('click', this, this.onSlotClick, [slot]);
      return view;
    });
  }

  onSlotClick(slot: number): void {
    this.choosePlant(FurnFuncPlantSelectDialog.MODE_PLANT_ONE, slot);
  }
  onPlantAllBtnClick(): void {
    this.choosePlant(FurnFuncPlantSelectDialog.MODE_PLANT_ALL);
  }
  /** Closes the dialog around this page as well. */
  private choosePlant(mode: number, slot?: number): void {
    const place = { mode, furnInfo: this.m_userData, slot };
    G2ViewMgr.inst().showDialogAbout('g2.view.furn.FurnFuncPlantSelectDialog', place, true);
  }
  onHarvestAllBtnClick(): void {
    const slots = this.m_userData.getHarvetPlants(G2RoleMgr.inst().getMyID() ?? '');
    if (slots.length) G2PlantMgr.inst().harvestAll(this.m_userData.getID(), slots);
    else G2ViewMgr.inst().tip(TEXT('@C_FURNFUNCPLANTVIEW_ONHARVEST'));
  }
}
