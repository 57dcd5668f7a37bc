import { Log } from 'g/common/Log';
import { Set } from 'g/common/Set';
import { G2EventMgr } from 'g2/EventMgr';
import { G2RedSpotMgr } from 'g2/RedSpotMgr';
import { RedSpotUI } from 'ui/red_spot/RedSpotUI';

/** Shown while one of its red dots is. Only a view of a single dot can show its number. */
export class RedSpotView extends RedSpotUI {
  private readonly m_userData = new Set<string>();

  constructor() {
    super();
    this.listen(G2EventMgr.inst(), G2EventMgr.EVENT_ID_RED_SPOT_STATUS_UPDATE, this.onEventRedSpotStatusUpdate);
    this.listen(G2EventMgr.inst(), G2EventMgr.EVENT_ID_RED_SPOT_FORCE_HIDE, this.onEventRedSpotForceHide);
    this.on('display', this, this.refreshView);
  }

  /** The ids take effect at the next display, or at the next event of one of these dots. */
  setUserData(ids: string | string[]): void {
    this.m_userData.clear();
    if (ids == null) return Log.error('RedSpotView.setUserData():null idArray');
    this.m_userData.mergeArray(typeof ids === 'string' ? [ids] : ids);
  }

  private onEventRedSpotStatusUpdate(id: string): void {
    if (this.m_userData.contain(id)) this.refreshView();
  }
  private onEventRedSpotForceHide(id: string): void {
    if (this.m_userData.contain(id)) this.refreshView();
  }

  refreshView(): void {
    let status = { show: false, num: 0 };
    for (const id of this.m_userData.array()) {
      status = G2RedSpotMgr.inst().getStatus(id);
      if (status.show) break;
    }
    const num = this.m_userData.size() === 1 ? status.num : 0;
    this.visible = status.show;
    this.m_imgRedSpot.visible = num <= 0;
    this.m_imgRedSpotWithNum.visible = num > 0;
    this.m_labelNum.text = num;
  }
}
