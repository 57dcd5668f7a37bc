import { Common } from 'g/common/Common';
import { Log } from 'g/common/Log';
import { fillList } from 'g/ui/fillList';
import { G2DataMgr } from 'g2/DataMgr';
import { Const } from 'g2/define/Const';
import { G2EventMgr } from 'g2/EventMgr';
import type { InfoLeagueDetail } from 'g2/info/InfoLeagueDetail';
import type { InfoLeagueMember } from 'g2/info/InfoLeagueMember';
import { G2LeagueMgr } from 'g2/LeagueMgr';
import { TEXT, TEXT_F } from 'g2/lang/LangMgr';
import { G2ViewMgr } from 'g2/ViewMgr';
import { confirm } from 'g2/view/common/confirm';
import { LeagueHasViewUI } from 'ui/league/LeagueHasViewUI';
import { LeagueMemberView } from './LeagueMemberView';
import { LeagueMemoDialog } from './LeagueMemoDialog';
import { RequestListDialog } from './RequestListDialog';
import { stripe } from './rows';

const MEMO_LENGTH = 107;

/** Points for rank, more than anybody ever contributes: the chairman comes first, the vice chairmen next. */
const HEAD_START: Record<number, number> = {
  [Const.LEAGUE_ROLE_CHAIRMAN]: 1_000_000_000,
  [Const.LEAGUE_ROLE_VICE_CHAIRMAN]: 100_000_000,
  [Const.LEAGUE_ROLE_NORMAL]: 0,
};
const weight = ({ leagueRole, totalLC }: InfoLeagueMember) =>
  leagueRole in HEAD_START ? HEAD_START[leagueRole] + totalLC : 0;

/** The role's own league: its message, and its members. */
export class LeagueHasView extends LeagueHasViewUI {
  constructor() {
    super();
    this.ui_requestListBtn.on('click', this, this.onRequestListBtnClick);
    this.ui_memoBtn.on('click', this, this.onMemoBtnClick);
    this.ui_exitBtn.on('click', this, this.onExitBtnClick);
    this.ui_leagueCampBtn.on('click', this, this.onLeagueCampBtnClick);
    const events = G2EventMgr.inst();
    this.listen(events, G2EventMgr.EVENT_ID_LEAGUE_REQUEST_DEAL, this.onEventLeagueRequestDeal);
    this.listen(events, G2EventMgr.EVENT_ID_LEAGUE_MEMO_MODIFY, this.refreshMemoView);
    this.listen(events, G2EventMgr.EVENT_ID_LEAGUE_MEMBER_KICK, this.onEventLeagueMemberKick);
    this.listen(events, G2EventMgr.EVENT_ID_LEAGUE_TRANS_CHAIRMAN, this.onEventRanksChanged);
    this.listen(events, G2EventMgr.EVENT_ID_ROLE_LEAGUE_UPDATE, this.onEventRanksChanged);
    this.listen(events, G2EventMgr.EVENT_ID_LEAGUE_LV_UPDATE, this.onEventLeagueLvUpdate);
  }

  refresh(): void {
    this.refreshLeagueRoleView();
    G2LeagueMgr.inst().syncDetail(() => {
      this.refreshLeagueRoleView();
      this.refreshView();
      this.refreshMemoView();
      this.refreshMemberCountView();
      this.refreshMemberView();
    });
  }
  private getDetail(asker: string): InfoLeagueDetail | null {
    const detail = G2LeagueMgr.inst().getDetailInfo();
    if (!detail) Log.error(`LeagueHasView.${asker}():null leagueDetailInfo.`);
    return detail;
  }

  /** A chairman can only leave after handing the league over, unless there is no other member. */
  refreshLeagueRoleView(): void {
    const role = G2LeagueMgr.inst().getLeagueRole();
    const isAlone = G2LeagueMgr.inst().getDetailInfo()?.members.length === 1;
    if (role in HEAD_START) this.ui_exitBtn.visible = role !== Const.LEAGUE_ROLE_CHAIRMAN || isAlone;
  }
  refreshView(): void {
    const detail = this.getDetail('refreshView');
    if (!detail) return;
    this.ui_leagueName.text = detail.leagueName;
    this.ui_lv.text = TEXT_F('@C_LEAGUEHAS_REFRESH2', detail.lv);
  }
  refreshMemoView(): void {
    const detail = this.getDetail('refreshMemoView');
    if (detail) this.ui_memo.text = Common.cutString(detail.memo || TEXT('@C_LEAGUEHAS_REFRESH'), MEMO_LENGTH);
  }
  refreshMemberCountView(): void {
    const detail = this.getDetail('refreshMemberCountView');
    if (!detail) return;
    const max = G2DataMgr.inst().getLeagueMaxMember(detail.lv);
    this.ui_memberCount.text = TEXT_F('@C_LEAGUEHAS_REFRESH3', detail.members.length, max);
  }
  refreshMemberView(): void {
    const detail = this.getDetail('refreshMemberView');
    if (!detail) return;
    const members = [...detail.members].sort((a, b) => weight(b) - weight(a));
    fillList(this.ui_memberList, {}, members, (member, i) => {
      const row = new LeagueMemberView();
      row.setUserData(member);
      return stripe(row, i);
    });
  }

  onEventLeagueRequestDeal(_roleID: string, agree: boolean): void {
    if (agree) this.refresh();
  }
  onEventLeagueMemberKick(): void {
    this.refreshLeagueRoleView();
    this.refreshMemberCountView();
    this.refreshMemberView();
  }
  private onEventLeagueLvUpdate(): void {
    this.refreshView();
    this.refreshMemberCountView();
  }
  /** Players who have just joined see the members once their details have come. */
  private onEventRanksChanged(): void {
    this.refreshLeagueRoleView();
    if (G2LeagueMgr.inst().getDetailInfo()) this.refreshMemberView();
  }

  onRequestListBtnClick(): void {
    const mine = G2LeagueMgr.inst().getRoleLeagueInfo();
    if (!mine) return Log.error('LeagueHasView.onRequestListBtnClick():null roleLeagueInfo.');
    if (!G2LeagueMgr.checkAuth(mine.leagueRole, Const.LEAGUE_ACTION_DEAL_REQUEST)) {
      return G2ViewMgr.inst().tip(TEXT('@C_LEAGUEHAS_ONQUEST'));
    }
    G2ViewMgr.inst().showDialog(new RequestListDialog(), true, null, false);
  }
  onMemoBtnClick(): void {
    if (this.getDetail('onMemoBtnClick')) G2ViewMgr.inst().showDialog(new LeagueMemoDialog(), true);
  }
  onLeagueCampBtnClick(): void {
    const detail = this.getDetail('onLeagueCampBtnClick');
    if (detail) G2LeagueMgr.inst().showLeagueCamp(detail);
  }
  onExitBtnClick(): void {
    const told = () => G2ViewMgr.inst().tip(TEXT('@C_LEAGUEHAS_ONEXIT2'));
    confirm('@C_LEAGUEHAS_ONEXIT', () => G2LeagueMgr.inst().exit(told));
  }
}
