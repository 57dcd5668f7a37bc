import { Log } from 'g/common/Log';
import { G2DataMgr } from 'g2/DataMgr';
import { TEXT } from 'g2/lang/LangMgr';
import { CreateFurnDialogItemUI } from 'ui/furn/CreateFurnDialogItemUI';

/** A kind of furniture to build. */
export class CreateFurnDialogItemView extends CreateFurnDialogItemUI {
  static readonly WIDTH = 146;
  static readonly HEIGHT = 226;

  private m_userData: readonly number[] = [];

  /** [kind, level] */
  setUserData(kindAndLevel: readonly number[]): void {
    this.m_userData = kindAndLevel;
    this.name = `kind${kindAndLevel[0]}`;
    this.refreshView();
  }
  getUserData(): readonly number[] {
    return this.m_userData;
  }
  refreshView(): void {
    const [kind, lv] = this.m_userData;
    const [furn, level] = [G2DataMgr.inst().lookupCampFurn(kind), G2DataMgr.inst().campFurnLv(kind, lv)];
    if (!furn || !level) {
      return Log.error(`CreateFurnDialogItemView.refreshView():can't find furn config with id:${kind} lv:${lv}`);
    }
    this.ui_name.text = TEXT(furn.Name);
    this.ui_icon.skin = level.Pic;
    this.ui_icon.scaleX = this.ui_icon.scaleY = level.CreateScale;
  }
  setSelect(selected: boolean): void {
    this.ui_bg.skin = selected ? 'ui/p_118.png' : 'ui/p_120.png';
  }
}
