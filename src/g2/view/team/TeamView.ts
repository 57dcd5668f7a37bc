import { Tab } from 'g/ui/Tab';
import { ViewStack } from 'g/ui/ViewStack';
import { Const } from 'g2/define/Const';
import { TEXT } from 'g2/lang/LangMgr';
import { initDialogTabs } from 'g2/view/common/dialogTabs';
import { addTabSpot } from 'g2/view/red_spot/tabSpot';
import { TeamViewUI } from 'ui/team/TeamViewUI';
import { ApplyView } from './ApplyView';
import { MyTeamView } from './MyTeamView';

/** The player's team, and requests to join it. */
export class TeamView extends TeamViewUI {
  readonly m_tab = this.ui_tabPH.addChild(new Tab());
  readonly m_viewStack = this.m_viewStackPH.addChild(new ViewStack());

  constructor() {
    super();
    initDialogTabs(this.m_tab, [TEXT('@C_TEAM_INIT1'), TEXT('@C_TEAM_INIT2')]);
    this.m_viewStack.size(this.m_viewStackPH.width, this.m_viewStackPH.height);
    this.m_viewStack.addInnerView(new MyTeamView());
    this.m_viewStack.addInnerView(new ApplyView());
    this.m_viewStack.follow(this.m_tab);
    addTabSpot(this.m_tab, 1, Const.RED_SPOT_TEAM_APPLY);
  }
}
