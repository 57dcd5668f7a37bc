import { Log } from 'g/common/Log';
import { G2DataMgr } from 'g2/DataMgr';
import { Const } from 'g2/define/Const';
import { TEXT } from 'g2/lang/LangMgr';
import { BackgroundTabBtnUI } from 'ui/role_list/BackgroundTabBtnUI';

/** A former trade for a new role. */
export class BackgroundTabBtn extends BackgroundTabBtnUI {
  private m_userData: number | null = null;

  setUserData(backgroundId: number): void {
    this.m_userData = backgroundId;
    this.refreshView();
  }
  getUserData(): number | null {
    return this.m_userData;
  }
  refreshView(): void {
    if (this.m_userData == null) return Log.error('BackgroundTabBtn.refreshView():null userData.');
    const background = G2DataMgr.inst().lookupBackground(this.m_userData);
    if (!background) {
      return Log.error(`BackgroundTabBtn.refreshView():can't find background config with id:${this.m_userData}`);
    }
    this.ui_btn.label = TEXT(background.Name);
    this.ui_lock.visible = background.Status !== Const.BACKGROUND_STATUS_NORMAL;
  }
  select(selected: boolean): void {
    this.ui_btn.selected = selected;
  }
}
