import { Log } from 'g/common/Log';
import { fillList } from 'g/ui/fillList';
import { G2TeamMgr } from 'g2/TeamMgr';
import { confirm } from 'g2/view/common/confirm';
import { MyTeamHasViewUI } from 'ui/team/MyTeamHasViewUI';
import { MemberItemView } from './MemberItemView';
import { ROWS } from './rows';

export class MyTeamHasView extends MyTeamHasViewUI {
  private m_memberViews: MemberItemView[] = [];

  constructor() {
    super();
    this.m_dismissBtn.on('click', this, this.onDismissBtnClick);
  }

  refreshView(): void {
    const team = G2TeamMgr.inst().getTeamInfo();
    if (!team) return Log.error('MyTeamHasView:null teamInfo');
    this.m_teamID.text = `ID:${team.getID()}`;
    this.m_memberViews = fillList(this.ui_listView, ROWS, team.getMembers(), memberInfo => {
      const row = new MemberItemView();
      row.setUserData({ leaderID: team.getLeaderID(), memberInfo });
      return row;
    });
    this.m_dismissBtn.visible = G2TeamMgr.inst().amITeamLeader();
  }
  refreshItemsNameAndOnlineStatus(): void {
    for (const row of this.m_memberViews) row.refreshNameAndOnlineStatus();
  }

  onDismissBtnClick(): void {
    confirm('@C_MYTEAM_DISMISSBTN2', () => G2TeamMgr.inst().dismiss(), '@C_MYTEAM_DISMISSBTN1');
  }
}
