import { Log } from 'g/common/Log';
import { Common } from 'g2/common/Common';
import { G2DataMgr } from 'g2/DataMgr';
import type { InfoCampFurn } from 'g2/info/InfoCampFurn';
import { TEXT } from 'g2/lang/LangMgr';
import { FurnFuncMakeView_SelectItemUI } from 'ui/furn/FurnFuncMakeView_SelectItemUI';

/** A recipe to choose. Recipes for higher levels of the furniture have a lock. */
export class FurnFuncMakeView_SelectItem extends FurnFuncMakeView_SelectItemUI {
  private m_userData: readonly [furn: InfoCampFurn, recipeID: number] | null = null;

  setUserData(furnAndRecipe: readonly [InfoCampFurn, number]): void {
    this.m_userData = furnAndRecipe;
    this.name = `recipe${furnAndRecipe[1]}`;
    this.refreshView();
  }
  getUserData(): readonly [InfoCampFurn, number] | null {
    return this.m_userData;
  }
  refreshView(): void {
    if (!this.m_userData) return Log.error('FurnFuncMakeView_SelectItem.refreshView():null userData');
    const [furn, recipeID] = this.m_userData;
    const item = G2DataMgr.inst().lookupItem(G2DataMgr.inst().lookupMakeRecipe(recipeID)?.ItemID ?? 0);
    if (!item) {
      return Log.error(`FurnFuncMakeView_SelectItem.refreshView():can't find recipe or its item, id:${recipeID}`);
    }
    this.m_name.text = TEXT(item.Name);
    this.m_icon.skin = Common.itemIconPath(item.Icon);
    const unlockLv = G2DataMgr.inst().getRecipeUnlockLv(recipeID, furn.getConfigID());
    this.ui_lock.visible = !unlockLv || furn.getLv() < unlockLv;
  }
  setSelect(selected: boolean): void {
    this.m_bg.skin = selected ? 'ui/p_118.png' : 'ui/p_120.png';
  }
}
