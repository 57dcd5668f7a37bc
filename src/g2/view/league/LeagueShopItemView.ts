import { Log } from 'g/common/Log';
import { G2DataMgr } from 'g2/DataMgr';
import type { Row } from 'g2/data/rows';
import { G2EventMgr } from 'g2/EventMgr';
import { G2LeagueMgr } from 'g2/LeagueMgr';
import { TEXT_F } from 'g2/lang/LangMgr';
import { G2ViewMgr } from 'g2/ViewMgr';
import { ItemView } from 'g2/view/common/ItemView';
import { showCaps } from 'g2/view/common/showCaps';
import { LeagueShopItemViewUI } from 'ui/league/LeagueShopItemViewUI';
import { contributionIcon, showBuyLimit, showGoodsName } from './goods';

/** A good of the league's shop. Some need a higher level of the league. */
export class LeagueShopItemView extends LeagueShopItemViewUI {
  private m_userData = 0;
  private readonly m_itemView = this.ui_iconPH.addChild(new ItemView());

  constructor() {
    super();
    this.ui_buyBtn.on('click', this, this.onBuyBtnClick);
    const updated = G2EventMgr.EVENT_ID_LEAGUE_SHOP_BUY_COUNT_UPDATE;
    this.listen(G2EventMgr.inst(), updated, this.onEventLeagueShopBuyCountUpdate);
  }
  /** A row of the shop's table. */
  setUserData(shopItemCfgID: number): void {
    this.m_userData = shopItemCfgID;
    const row = this.lookup();
    if (!row) return;
    this.m_itemView.setUserData(row.ItemID);
    showGoodsName(this.ui_name, row);
    this.ui_priceIcon.skin = contributionIcon();
    showCaps(this.ui_price, this.ui_priceIcon, row.LCCost);
    this.refreshBuyLimitView();
    this.refreshLvLock();
  }
  private lookup(): Row<'LeagueShop'> | null {
    const row = G2DataMgr.inst().lookupLeagueShop(this.m_userData);
    if (!row) Log.error(`LeagueShopItemView:can't find league shop config with id:${this.m_userData}`);
    return row;
  }

  refreshBuyLimitView(): void {
    const row = this.lookup();
    if (row) showBuyLimit(this.ui_buyLimit, row);
  }
  refreshLvLock(): void {
    const league = G2LeagueMgr.inst().getDetailInfo();
    const row = this.lookup();
    if (!league || !row) return Log.error('LeagueShopItemView.refreshLvLock():null league detail or config.');
    const isOpen = league.lv >= row.UnlockLv;
    this.ui_buyBtn.visible = isOpen;
    this.ui_lvLock.visible = !isOpen;
    this.ui_lvLock.text = TEXT_F('@C_LEAGUESHOPTAB_REFRESH', row.UnlockLv);
  }

  onBuyBtnClick(): void {
    G2ViewMgr.inst().showDialogAbout('g2.view.league.LeagueShopBuyDialog', this.m_userData);
  }
  onEventLeagueShopBuyCountUpdate(shopItemCfgID: number): void {
    if (shopItemCfgID === this.m_userData) this.refreshBuyLimitView();
  }
}
