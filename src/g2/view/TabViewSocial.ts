import { Tab } from 'g/ui/Tab';
import { ViewStack } from 'g/ui/ViewStack';
import { Const } from 'g2/define/Const';
import { G2EventMgr } from 'g2/EventMgr';
import { TEXT } from 'g2/lang/LangMgr';
import { TabViewSocialUI } from 'ui/node/TabViewSocialUI';
import { FriendView } from './friend/FriendView';
import { LeagueCampView } from './league/LeagueCampView';
import { LeagueView } from './league/LeagueView';
import { NPCListView } from './npc/NPCListView';
import { addTabSpot } from './red_spot/tabSpot';
import { TeamView } from './team/TeamView';

/** The page of friends, team, league and people of the world. */
export class TabViewSocial extends TabViewSocialUI {
  private readonly m_tab = this.ui_tabPH.addChild(new Tab());
  private readonly m_viewStack = this.m_viewStackPH.addChild(new ViewStack());
  private readonly m_leagueCampView = new LeagueCampView();

  constructor() {
    super();
    const labels = [TEXT('@C_TEAM'), TEXT('@C_FRIEND'), TEXT('@C_LEAGUE'), 'NPC'];
    const buttons = labels.map(label => ({ skin: 'ui/tab_101.png', label }));
    this.m_tab.init(buttons, Tab.HORIZONTAL, -18, '#bfb7ac,#bfb7ac,#463c30,#463c30', 24, 0);
    this.m_tab.anchorX = 1;
    this.m_tab.x = this.ui_tabPH.width;
    this.m_viewStack.size(this.m_viewStackPH.width, this.m_viewStackPH.height);
    for (const page of [new TeamView(), new FriendView(), new LeagueView(), new NPCListView()]) {
      this.m_viewStack.addInnerView(page);
    }
    this.m_viewStack.follow(this.m_tab);
    addTabSpot(this.m_tab, 0, Const.RED_SPOT_TEAM_APPLY);
    addTabSpot(this.m_tab, 1, Const.RED_SPOT_FRIEND_REQUEST);
    this.listen(G2EventMgr.inst(), G2EventMgr.EVENT_ID_LEAGUE_SHOW_CAMP, () => {
      this.ui_leagueCampPH.addChild(this.m_leagueCampView);
    });
  }
}
