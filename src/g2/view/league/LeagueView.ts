import { Log } from 'g/common/Log';
import { Const } from 'g2/define/Const';
import { G2EventMgr } from 'g2/EventMgr';
import { G2LeagueMgr } from 'g2/LeagueMgr';
import { LeagueViewUI } from 'ui/league/LeagueViewUI';
import { LeagueHasNoneView } from './LeagueHasNoneView';
import { LeagueHasView } from './LeagueHasView';

/** The role's league, or the ways into one. */
export class LeagueView extends LeagueViewUI {
  readonly m_hasNoneView = this.addChild(new LeagueHasNoneView());
  readonly m_hasView = this.addChild(new LeagueHasView());

  constructor() {
    super();
    this.m_hasNoneView.visible = false;
    this.on('display', this, this.refreshViewByRoleLeagueStatus);
    this.listen(G2EventMgr.inst(), G2EventMgr.EVENT_ID_ROLE_LEAGUE_UPDATE, this.onEventRoleLeagueUpdate);
  }

  refreshViewByRoleLeagueStatus(): void {
    const mine = G2LeagueMgr.inst().getRoleLeagueInfo();
    if (!mine) return Log.error('LeagueView.refreshViewByRoleLeagueStatus():null roleLeagueInfo');
    const isMember = mine.leagueRole !== Const.LEAGUE_ROLE_UNKNOWN;
    this.m_hasView.visible = isMember;
    this.m_hasNoneView.visible = !isMember;
    if (isMember) this.m_hasView.refresh();
    else this.m_hasNoneView.refresh();
  }
  onEventRoleLeagueUpdate(): void {
    this.refreshViewByRoleLeagueStatus();
  }
}
