import { Log } from 'g/common/Log';
import { Common } from 'g2/common/Common';
import { G2DataMgr } from 'g2/DataMgr';
import type { InfoCampFurn } from 'g2/info/InfoCampFurn';
import { TEXT } from 'g2/lang/LangMgr';
import { FurnInfoPlantSelectItemUI } from 'ui/furn/FurnInfoPlantSelectItemUI';

/** A seed to choose. Seeds for higher levels of the furniture have a lock. */
export class FurnInfoPlantSelectItem extends FurnInfoPlantSelectItemUI {
  private m_userData: readonly [furn: InfoCampFurn, plantID: number] | null = null;

  setUserData(furnAndPlant: readonly [InfoCampFurn, number]): void {
    this.m_userData = furnAndPlant;
    this.refreshView();
  }
  getUserData(): readonly [InfoCampFurn, number] | null {
    return this.m_userData;
  }
  refreshView(): void {
    if (!this.m_userData) return Log.error('FurnInfoPlantSelectItem.refreshView():null userData');
    const [furn, plantID] = this.m_userData;
    const plant = G2DataMgr.inst().lookupPlant(plantID);
    const item = plant && G2DataMgr.inst().lookupItem(plant.ItemID);
    if (!item) return Log.error(`FurnInfoPlantSelectItem.refreshView():can't find plant or its item, id:${plantID}`);
    this.m_name.text = TEXT(plant.Name);
    this.m_icon.skin = Common.itemIconPath(item.Icon);
    const unlockLv = G2DataMgr.inst().getPlantUnlockLv(plantID, furn.getConfigID());
    this.ui_lock.visible = !unlockLv || furn.getLv() < unlockLv;
  }
  setSelect(selected: boolean): void {
    this.m_bg.skin = selected ? 'ui/p_118.png' : 'ui/p_120.png';
  }
}
