import { fillList, type ListShape } from 'g/ui/fillList';
import { G2EventMgr } from 'g2/EventMgr';
import { G2RoleMgr } from 'g2/RoleMgr';
import { G2TeamMgr } from 'g2/TeamMgr';
import { TeamStatusViewUI } from 'ui/team/TeamStatusViewUI';
import { TeamStatusMemberView } from './TeamStatusMemberView';

const ROW: ListShape = { columns: 0, gapX: 15, minWidth: 412, minHeight: 105 };

/** The other members of the player's team, above the place where the role is. */
export class TeamStatusView extends TeamStatusViewUI {
  m_memberViews: TeamStatusMemberView[] = [];

  constructor() {
    super();
    const hub = G2EventMgr.inst();
    this.listen(hub, G2EventMgr.EVENT_ID_TEAM_CREATE, this.refreshView);
    this.listen(hub, G2EventMgr.EVENT_ID_TEAM_NOTIFY_JOIN, this.refreshView);
    this.listen(hub, G2EventMgr.EVENT_ID_TEAM_NOTIFY_EXIT, this.refreshView);
    this.listen(hub, G2EventMgr.EVENT_ID_TEAM_NOTIFY_DISMISS, this.refreshView);
    this.listen(hub, G2EventMgr.EVENT_ID_TEAM_NOTIFY_OTHER_JOIN, this.refreshMemberViews);
    this.listen(hub, G2EventMgr.EVENT_ID_TEAM_NOTIFY_OTHER_EXIT, this.refreshMemberViews);
    this.on('display', this, this.refreshView);
  }

  refreshView(): void {
    this.visible = !!G2TeamMgr.inst().getTeamInfo();
    if (this.visible) this.refreshMemberViews();
    else this.clearMemberVeiws();
  }
  refreshMemberViews(): void {
    const myID = G2RoleMgr.inst().getMyID();
    const members = G2TeamMgr.inst().getTeamInfo()?.getMembers() ?? [];
    const others = members.filter(member => member.getRoleInfo().getID() !== myID);
    this.m_memberViews = fillList(this.m_memberView, ROW, others, member => {
      const view = new TeamStatusMemberView();
      view.setUserData(member);
      return view;
    });
  }
  clearMemberVeiws(): void {
    this.m_memberView.destroyChildren();
    this.m_memberViews = [];
  }
}
