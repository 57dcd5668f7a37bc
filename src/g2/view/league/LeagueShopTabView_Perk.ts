import { Dictionary } from 'engine';
import { Log } from 'g/common/Log';
import { fillList } from 'g/ui/fillList';
import { G2DataMgr } from 'g2/DataMgr';
import { G2EventMgr } from 'g2/EventMgr';
import type { InfoLeaguePerks } from 'g2/info/InfoLeaguePerks';
import { G2LeagueMgr } from 'g2/LeagueMgr';
import { TEXT_F } from 'g2/lang/LangMgr';
import { G2Theme } from 'g2/Theme';
import { LeagueShopTabView_PerkUI } from 'ui/league/LeagueShopTabView_PerkUI';
import { LeaguePerkItemView } from './LeaguePerkItemView';
import { SHOP_ROWS } from './LeagueShopTabView_Shop';

/** Daily yields of the places that the league holds, for each member. */
export class LeagueShopTabView_Perk extends LeagueShopTabView_PerkUI {
  private m_perks: InfoLeaguePerks | null = null;
  /** Node -> row. */
  private readonly m_itemViews = new Dictionary<number, LeaguePerkItemView>();

  constructor() {
    super();
    G2Theme.initHtmlDivElement(this.ui_desHTML);
    this.ui_desHTML.style.color = '#34de1d';
    this.on('display', this, this.onEnter);
    this.listen(G2EventMgr.inst(), G2EventMgr.EVENT_ID_LEAGUE_PERK_FETCHED, this.onEventLeaguePerkFetched);
  }

  onEnter(): void {
    const league = G2LeagueMgr.inst().getDetailInfo();
    if (!league) return Log.error('LeagueShopTabView_Perk.onEnter():null league detail.');
    const lv = G2DataMgr.inst().lookupGame('TBattleEnrollLeagueLv') ?? 0;
    const isOpen = league.lv >= lv;
    this.ui_lvLimitView.visible = !isOpen;
    this.ui_itemPanel.visible = this.ui_desHTML.visible = isOpen;
    this.ui_lvLimitLabel.text = TEXT_F('@C_LEAGUESHOPTAB_ONENTER', lv);
    if (!isOpen) return;
    G2LeagueMgr.inst().perkInfo((perks: InfoLeaguePerks) => {
      this.m_perks = perks;
      this.refreshViews();
    });
  }
  refreshViews(): void {
    const data = G2DataMgr.inst();
    const [rules, hours] = [data.lookupGame('LeaguePerkDes'), data.lookupGame('LeaguePerkFetchJoinTimeLimit')];
    this.ui_desHTML.innerHTML = TEXT_F(rules, hours);
    this.refreshItemViews();
  }
  refreshItemViews(): void {
    const perks = this.m_perks?.list() ?? [];
    this.ui_noneText.visible = !perks.length;
    this.m_itemViews.clear();
    fillList(this.ui_itemList, SHOP_ROWS, perks, perk => {
      const row = new LeaguePerkItemView();
      row.setUserData(perk);
      this.m_itemViews.set(perk.nodeID, row);
      return row;
    });
  }

  onEventLeaguePerkFetched(nodeID: number): void {
    const perk = this.m_perks?.perks.get(nodeID);
    if (!perk) return Log.error(`LeagueShopTabView_Perk.onEventLeaguePerkFetched():no perk of node:${nodeID}`);
    perk.fetched = true;
    this.m_itemViews.get(nodeID)?.refreshView();
  }
}
