import { Log } from 'g/common/Log';
import type { Maybe } from 'g/common/Maybe';
import { fillList } from 'g/ui/fillList';
import type { InfoLeagueBrief } from 'g2/info/InfoLeagueBrief';
import { G2LeagueMgr } from 'g2/LeagueMgr';
import { TEXT } from 'g2/lang/LangMgr';
import { G2ViewMgr } from 'g2/ViewMgr';
import { LeagueHasNoneViewUI } from 'ui/league/LeagueHasNoneViewUI';
import { CreateLeagueDialog } from './CreateLeagueDialog';
import { LeagueItemView } from './LeagueItemView';
import { stripe } from './rows';

/** Leagues to join, and the way to found one. */
export class LeagueHasNoneView extends LeagueHasNoneViewUI {
  constructor() {
    super();
    this.ui_refreshBtn.on('click', this, this.onRefreshBtnClick);
    this.ui_searchBtn.on('click', this, this.onSearchBtnClick);
    this.ui_createLeagueBtn.on('click', this, this.onCreateLeagueBtnClick);
  }

  refresh(): void {
    this.list(true);
  }
  private list(readCache: boolean): void {
    G2LeagueMgr.inst().queryList(readCache, true, (leagues: InfoLeagueBrief[]) => this.displayItems(leagues));
  }
  displayItems(leagues: Maybe<InfoLeagueBrief[]>): void {
    if (!leagues) return Log.error('LeagueHasNoneView.displayItems():null _list');
    fillList(this.ui_list, {}, leagues, (league, i) => {
      const row = new LeagueItemView();
      row.setUserData(league);
      return stripe(row, i);
    });
    this.ui_noneText.visible = !leagues.length;
  }

  onRefreshBtnClick(): void {
    this.list(false);
  }
  onSearchBtnClick(): void {
    const name = this.ui_input.text;
    if (!name) return G2ViewMgr.inst().tip(TEXT('@C_LEAGUEHASNONE_ONSEARCH'));
    G2LeagueMgr.inst().queryName(name, (leagues: InfoLeagueBrief[]) => this.displayItems(leagues));
  }
  onCreateLeagueBtnClick(): void {
    G2ViewMgr.inst().showDialog(new CreateLeagueDialog(), true);
  }
}
