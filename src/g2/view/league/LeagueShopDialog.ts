import { registerView } from 'engine';
import { Tab } from 'g/ui/Tab';
import { ViewStack } from 'g/ui/ViewStack';
import { TEXT } from 'g2/lang/LangMgr';
import { initDialogTabs } from 'g2/view/common/dialogTabs';
import { LeagueShopDialogUI } from 'ui/league/LeagueShopDialogUI';
import { closeWithLeague } from './closeWithLeague';
import { LeagueShopTabView_Perk } from './LeagueShopTabView_Perk';
import { LeagueShopTabView_Shop } from './LeagueShopTabView_Shop';

/** Goods for the contribution of members, and yields of the places that the league holds. */
export class LeagueShopDialog extends LeagueShopDialogUI {
  readonly m_tab = this.ui_tabPH.addChild(new Tab());
  readonly m_viewStack = this.ui_stackPH.addChild(new ViewStack());

  constructor() {
    super();
    this.ui_closeBtn.on('click', this, this.close);
    closeWithLeague(this);
    initDialogTabs(this.m_tab, [TEXT('@C_LEAGUESHOP_INIT'), TEXT('@C_LEAGUESHOP_INIT2')]);
    this.m_viewStack.size(this.ui_stackPH.width, this.ui_stackPH.height);
    this.m_viewStack.addInnerView(new LeagueShopTabView_Shop());
    this.m_viewStack.addInnerView(new LeagueShopTabView_Perk());
    this.m_viewStack.follow(this.m_tab);
  }
}
registerView('g2.view.league.LeagueShopDialog', LeagueShopDialog);
