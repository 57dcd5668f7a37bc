import { registerView } from 'engine';
import { Log } from 'g/common/Log';
import { G2DataMgr } from 'g2/DataMgr';
import type { Row } from 'g2/data/rows';
import { G2LeagueMgr } from 'g2/LeagueMgr';
import { TEXT } from 'g2/lang/LangMgr';
import { G2Theme } from 'g2/Theme';
import { CountPicker } from 'g2/view/common/CountPicker';
import { ItemView } from 'g2/view/common/ItemView';
import { showCaps } from 'g2/view/common/showCaps';
import { LeagueShopBuyDialogUI } from 'ui/league/LeagueShopBuyDialogUI';
import { closeWithLeague } from './closeWithLeague';
import { contributionIcon, showBuyLimit, showGoodsName } from './goods';

/** Buys a good as often as the player wants, can pay and may, and again until the player closes it. */
export class LeagueShopBuyDialog extends LeagueShopBuyDialogUI {
  private m_userData = 0;
  private m_row: Row<'LeagueShop'> | null = null;
  private readonly m_itemView = this.ui_iconPH.addChild(new ItemView());
  private readonly m_countPicker = new CountPicker(this.ui_countSlider, this.ui_btnSub, this.ui_btnAdd, count => {
    this.ui_buyCount.text = `${count}`;
    showCaps(this.ui_price, this.ui_priceIcon, count * (this.m_row?.LCCost ?? 0));
  });

  constructor() {
    super();
    G2Theme.initHtmlDivElement(this.ui_des);
    for (const closer of [this.ui_closeBtn, this.ui_cacnelBtn]) closer.on('click', this, this.close);
    closeWithLeague(this);
    this.ui_buyBtn.on('click', this, this.onBuyBtnClick);
    this.on('display', this, this.onEnter);
  }
  /** A row of the shop's table. */
  setUserData(shopItemCfgID: number): void {
    this.m_userData = shopItemCfgID;
  }

  onEnter(): void {
    this.m_row = G2DataMgr.inst().lookupLeagueShop(this.m_userData);
    this.ui_priceIcon.skin = contributionIcon();
    if (this.m_row) this.refreshItemView(this.m_row);
    else Log.error(`LeagueShopBuyDialog.onEnter():can't find league shop config with id:${this.m_userData}`);
    this.refreshBuyLimitView();
    this.dicideViewByAvaliableCount();
  }
  private refreshItemView(row: Row<'LeagueShop'>): void {
    this.m_itemView.setUserData(row.ItemID);
    showGoodsName(this.ui_name, row);
    this.ui_des.innerHTML = TEXT(G2DataMgr.inst().lookupItem(row.ItemID)?.Des ?? '');
  }
  refreshBuyLimitView(): void {
    if (this.m_row) showBuyLimit(this.ui_buyLimit, this.m_row);
  }
  dicideViewByAvaliableCount(): void {
    const most = G2LeagueMgr.inst().getShopAvaliableBuyCount(this.m_userData);
    this.ui_canBuyView.visible = most > 0;
    this.ui_cantBuyView.visible = this.ui_buyBtn.disabled = most <= 0;
    this.m_countPicker.setMax(most);
  }

  onBuyBtnClick(): void {
    G2LeagueMgr.inst().shopBuy(this.m_userData, this.m_countPicker.count, () => {
      this.refreshBuyLimitView();
      this.dicideViewByAvaliableCount();
    });
  }
}
registerView('g2.view.league.LeagueShopBuyDialog', LeagueShopBuyDialog);
