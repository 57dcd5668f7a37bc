/*
 * Lists what the player has on the market and leads to the dialog for selling more. The list is
 * asked for when the view is displayed, after a launch and after an item was taken back, and each
 * good answer rebuilds the rows. Expired offers get a row with a button to take them back, the
 * others a row with a countdown.
 */
import { createView } from 'engine';
import { GErrors } from 'g/define/GErrors';
import { fillList, type ListShape } from 'g/ui/fillList';
import { G2BMartMgr } from 'g2/BMartMgr';
import { Const } from 'g2/define/Const';
import { G2EventMgr } from 'g2/EventMgr';
import type { InfoBMartItem, InfoBMartQueryMineResult } from 'g2/info/InfoBMart';
import { TEXT, TEXT_F } from 'g2/lang/LangMgr';
import { G2SecondPwdMgr } from 'g2/SecondPwdMgr';
import { G2ViewMgr } from 'g2/ViewMgr';
import { BMartSellViewUI } from 'ui/bmart/BMartSellViewUI';
import { BMartSellViewExpireItem, BMartSellViewOnlineItem } from './ownOffers';

const ROWS: ListShape = { gapY: 10, top: 20, minWidth: 637, minHeight: 783 };

/** The player's offers. Those that nobody bought in time stand first and can be taken back. */
export class BMartSellView extends BMartSellViewUI {
  m_expireViews: BMartSellViewExpireItem[] = [];
  m_itemViews: BMartSellViewOnlineItem[] = [];

  constructor() {
    super();
    this.ui_sellBtn.on('click', this, this.onSellBtnClick);
    this.on('display', this, this.onEnter);
    // The selling dialog stays open over this view, so the event is what brings a new offer into
    // the list.
    this.listen(G2EventMgr.inst(), G2EventMgr.EVENT_ID_BMART_ITEM_LAUNCH, () => this.queryMine());
  }

  onEnter(): void {
    // The answer fills the list later; the number of places is set at once and doesn't wait for
    // it.
    this.queryMine();
    this.refreshView();
  }
  refreshView(): void {
    this.ui_bmartMax.text = TEXT_F('@C_BMARTSELL_REFRESH', G2BMartMgr.inst().getMaxSellSlot());
  }
  queryMine(): void {
    G2BMartMgr.inst().queryMine(result => {
      if (result.errorCode === GErrors.OK) this.renderResult(result);
      else G2ViewMgr.inst().tip(TEXT('@C_BMARTSELL_QUERY'));
    });
  }
  renderResult({ expiredItems, items }: InfoBMartQueryMineResult): void {
    // Emptied first, because the two make methods add their rows while fillList runs.
    this.m_expireViews = [];
    this.m_itemViews = [];
    const listings = [...expiredItems, ...items];
    this.ui_noneText.visible = !listings.length;
    this.ui_listPanel.visible = !!listings.length;
    fillList(this.ui_listView, ROWS, listings, (listing, i) =>
      i < expiredItems.length ? this.makeExpireView(listing) : this.makeItemView(listing),
    );
  }
  private makeExpireView(listing: InfoBMartItem): BMartSellViewExpireItem {
    const row = new BMartSellViewExpireItem();
    row.setUserData(listing);
    // The listing travels with the listener, so the handler needs no search for the row that was
    // tapped.
    row.ui_retriveBtn.on('click', this, this.onRetriveBtnClick, [listing]);
    this.m_expireViews.push(row);
    return row;
  }
  private makeItemView(listing: InfoBMartItem): BMartSellViewOnlineItem {
    const row = new BMartSellViewOnlineItem();
    row.setUserData(listing);
    this.m_itemViews.push(row);
    return row;
  }

  onSellBtnClick(): void {
    // Found by its registered name; the class isn't imported here.
    G2ViewMgr.inst().showDialog(createView('g2.view.bmart.BMartSellDialog'));
  }
  onRetriveBtnClick({ id }: InfoBMartItem): void {
    G2SecondPwdMgr.inst().verify(
      (password: string | null) => G2BMartMgr.inst().retrive(id, password, () => this.queryMine()),
      Const.SECOND_PWD_FUNC_BMART,
    );
  }
}
