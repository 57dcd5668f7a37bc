import { createView } from 'engine';
import { Log } from 'g/common/Log';
import { G2DataMgr } from 'g2/DataMgr';
import { Const } from 'g2/define/Const';
import { G2EventMgr } from 'g2/EventMgr';
import { G2LeagueMgr } from 'g2/LeagueMgr';
import { G2ViewMgr } from 'g2/ViewMgr';
import { LeagueCampViewUI } from 'ui/league/LeagueCampViewUI';
import { LeagueBuildingView } from './LeagueBuildingView';

/** The league's camp. Its houses open once the league has reached their level. */
export class LeagueCampView extends LeagueCampViewUI {
  private m_buildingViews: LeagueBuildingView[] = [];

  constructor() {
    super();
    this.ui_backBtn.on('click', this, this.removeSelf);
    this.ui_upgradeBtn.on('click', this, () => G2LeagueMgr.inst().showUpgradeDialog());
    this.on('display', this, this.onEnter);
    this.listen(G2EventMgr.inst(), G2EventMgr.EVENT_ID_LEAGUE_LV_UPDATE, this.refreshBuildingViews);
    this.listen(G2EventMgr.inst(), G2EventMgr.EVENT_ID_ROLE_LEAGUE_UPDATE, this.onEventRoleLeagueUpdate);
  }
  /** While another tab was on show, the role may have left. */
  private onEnter(): void {
    const leagues = G2LeagueMgr.inst();
    const isStillIn = leagues.getRoleLeagueInfo()?.leagueID === leagues.getDetailInfo()?.leagueID;
    if (isStillIn) this.refreshBuildingViews();
    else this.removeSelf();
  }
  /** A role that is no longer in the league has to leave its camp. */
  private onEventRoleLeagueUpdate(_leagueID: string, leagueRole: number): void {
    if (leagueRole === Const.LEAGUE_ROLE_UNKNOWN) this.removeSelf();
  }

  refreshBuildingViews(): void {
    if (!G2LeagueMgr.inst().getDetailInfo()) {
      return Log.error('LeagueCampView.refreshBuildingViews():null league detail.');
    }
    this.clearBuildingViews();
    this.m_buildingViews = G2DataMgr.inst()
      .getDic('LeagueBuilding')
      .keys.map(id => {
        const view = new LeagueBuildingView();
        view.setUserData(id);
        view.on('click', this, this.onBuildingClick, [id]);
        return this.addChild(view);
      });
  }
  clearBuildingViews(): void {
    for (const view of this.m_buildingViews) view.destroy();
    this.m_buildingViews = [];
  }

  onBuildingClick(id: number): void {
    const league = G2LeagueMgr.inst().getDetailInfo();
    if (!league) return Log.error('LeagueCampView.onBuildingClick():null league detail.');
    if (!G2LeagueMgr.checkBuildingUnlock(league.lv, id).unlock) return;
    if (id === Const.LEAGUE_BUILDING_ID_DXTD) {
      return G2ViewMgr.inst().showDialog(createView('g2.view.league.MemberCampEntryDialog'), true);
    }
    if (id === Const.LEAGUE_BUILDING_ID_CK) return G2LeagueMgr.inst().showWarehouseDialog();
    if (id === Const.LEAGUE_BUILDING_ID_SD) return G2LeagueMgr.inst().showShopDialog();
    Log.error(`LeagueCampView.onBuildingClick():nothing to do in building:${id}`);
  }
}
