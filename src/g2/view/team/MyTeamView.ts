import { G2EventMgr } from 'g2/EventMgr';
import { G2TeamMgr } from 'g2/TeamMgr';
import { MyTeamViewUI } from 'ui/team/MyTeamViewUI';
import { MyTeamHasView } from './MyTeamHasView';
import { MyTeamNoneView } from './MyTeamNoneView';

const CHANGES = [
  G2EventMgr.EVENT_ID_TEAM_CREATE,
  G2EventMgr.EVENT_ID_TEAM_NOTIFY_JOIN,
  G2EventMgr.EVENT_ID_TEAM_NOTIFY_EXIT,
  G2EventMgr.EVENT_ID_TEAM_NOTIFY_DISMISS,
  G2EventMgr.EVENT_ID_TEAM_NOTIFY_OTHER_JOIN,
  G2EventMgr.EVENT_ID_TEAM_NOTIFY_OTHER_EXIT,
  G2EventMgr.EVENT_ID_TEAM_NOTIFY_LEADER_UPDATE,
];

/** The player's team, or the ways into one. */
export class MyTeamView extends MyTeamViewUI {
  readonly m_noneView = this.addChild(new MyTeamNoneView());
  readonly m_hasView = this.addChild(new MyTeamHasView());

  constructor() {
    super();
    this.m_noneView.visible = this.m_hasView.visible = false;
    this.on('display', this, this.onEnter);
    for (const event of CHANGES) this.listen(G2EventMgr.inst(), event, this.refreshView);
  }

  onEnter(): void {
    this.refreshView();
    if (this.m_hasView.visible) {
      G2TeamMgr.inst().syncMemberOnline(() => this.m_hasView.refreshItemsNameAndOnlineStatus());
    }
  }
  refreshView(): void {
    const isInTeam = !!G2TeamMgr.inst().getTeamInfo();
    this.m_noneView.visible = !isInTeam;
    this.m_hasView.visible = isInTeam;
    if (isInTeam) this.m_hasView.refreshView();
  }
}
