import { Log } from 'g/common/Log';
import { Common } from 'g2/common/Common';
import { G2DataMgr } from 'g2/DataMgr';
import { G2EventMgr } from 'g2/EventMgr';
import { G2ZaijuMgr } from 'g2/ZaijuMgr';
import { ZaiJuSlotViewUI } from 'ui/zaiju/ZaiJuSlotViewUI';

/** The icon of a vehicle: locked, or in use. */
export class ZaiJuSlotView extends ZaiJuSlotViewUI {
  private m_userData = 0;

  constructor() {
    super();
    this.listen(
      G2EventMgr.inst(),
      G2EventMgr.EVENT_ID_ZAIJU_UNLOCK,
      id => id === this.m_userData && this.refreshView(),
    );
    this.listen(G2EventMgr.inst(), G2EventMgr.EVENT_ID_ZAIJU_SELECT, id => {
      this.ui_isUsing.visible = id === this.m_userData;
    });
  }
  setUserData(configID: number): void {
    this.m_userData = configID;
    this.refreshView();
  }
  getUserData(): number {
    return this.m_userData;
  }
  refreshView(): void {
    const [row, zaijus] = [G2DataMgr.inst().lookupZaiju(this.m_userData), G2ZaijuMgr.inst().getRoleZaijusInfo()];
    if (!row || !zaijus)
      return Log.error(`ZaiJuSlotView.refreshView():no role, or no zaiju with id:${this.m_userData}`);
    this.ui_icon.skin = Common.itemIconPath(row.Icon);
    this.ui_quality.skin = Common.framePathByQuality(row.Quality);
    this.ui_lock.visible = !zaijus.isZaijuUnlock(row.ID);
    this.ui_isUsing.visible = zaijus.selected === row.ID;
  }
}
