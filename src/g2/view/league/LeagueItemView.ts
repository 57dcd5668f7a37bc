import { Common } from 'g/common/Common';
import { Log } from 'g/common/Log';
import { G2DataMgr } from 'g2/DataMgr';
import type { InfoLeagueBrief } from 'g2/info/InfoLeagueBrief';
import { G2LeagueMgr } from 'g2/LeagueMgr';
import { TEXT } from 'g2/lang/LangMgr';
import { G2ViewMgr } from 'g2/ViewMgr';
import { LeagueItemViewUI } from 'ui/league/LeagueItemViewUI';

/** A league that can be asked to take the role in. */
export class LeagueItemView extends LeagueItemViewUI {
  private m_userData: InfoLeagueBrief | null = null;

  constructor() {
    super();
    this.ui_reqBtn.on('click', this, this.onRequestBtnClick);
  }
  setUserData(league: InfoLeagueBrief): void {
    this.m_userData = league;
    this.refreshView();
  }
  setBG(colour: string, alpha: number): void {
    this.ui_bg.graphics.clear().drawRect(0, 0, this.width, this.height, colour);
    this.ui_bg.alpha = alpha;
  }

  refreshView(): void {
    const league = this.m_userData;
    if (!league) return Log.error('LeagueItemView.refreshView():null userData');
    this.ui_leagueName.text = Common.cutString(league.leagueName, 7);
    this.ui_charimanName.text = Common.cutString(league.chairmanName, 6);
    this.ui_lv.text = league.lv;
    this.ui_memberCount.text = `${league.memberCount}/${G2DataMgr.inst().getLeagueMaxMember(league.lv)}`;
  }

  onRequestBtnClick(): void {
    if (!this.m_userData) return Log.error('LeagueItemView.onRequestBtnClick():null userData');
    const told = () => G2ViewMgr.inst().tip(TEXT('@C_LEAGUEITEM_ONREQUEST'));
    G2LeagueMgr.inst().request(this.m_userData.leagueID, told);
  }
}
