import { G2CampMgr } from 'g2/CampMgr';
import { G2EventMgr } from 'g2/EventMgr';
import type { InfoCamp } from 'g2/info/InfoCamp';
import { G2RoleMgr } from 'g2/RoleMgr';
import { CampMapPanelUI } from 'ui/camp/CampMapPanelUI';
import { CampMapView } from './CampMapView';

/** The map of the camp where the role is. It closes when the role leaves the camp or goes into another room. */
export class CampMapPanel extends CampMapPanelUI {
  private readonly m_campView = this.m_campLayer.addChild(new CampMapView());
  private m_campID = '';

  constructor() {
    super();
    this.ui_closeBtn.on('click', this, this.removeSelf);
    const hub = G2EventMgr.inst();
    this.listen(hub, G2EventMgr.EVENT_ID_CAMP_EXIT, this.removeSelf);
    this.listen(hub, G2EventMgr.EVENT_ID_CAMP_ENTERED, this.removeSelf);
    this.listen(hub, G2EventMgr.EVENT_ID_CAMP_NODE_ENTERED, this.removeSelf);
    this.listen(hub, G2EventMgr.EVENT_ID_HOME_BACK, this.removeSelf);
    this.on('display', this, this.onEnter);
  }
  /** While another tab was on show, the role may have left. */
  private onEnter(): void {
    const isThere = G2CampMgr.inst().isInCamp() && G2RoleMgr.inst().getMyRoleAddr()?.getCampID() === this.m_campID;
    if (!isThere) this.removeSelf();
  }

  /** The caller adds the panel to the stage then. */
  showCamp(camp: InfoCamp): void {
    this.m_campID = camp.getCampID();
    this.m_campView.showCamp(camp);
  }
}
