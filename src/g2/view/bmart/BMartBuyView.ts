/*
 * Lets the player search the market and leaf through the results. Tabs, search button and page
 * buttons change the one shared filter, and query sends it and hands the offers to render, which
 * rebuilds the rows. A purchase repeats the current search, so the list follows what is still on
 * sale. The buy button of a row opens the dialog for its offer.
 */
import { GErrors } from 'g/define/GErrors';
import { fillList, type ListShape } from 'g/ui/fillList';
import { G2BMartMgr } from 'g2/BMartMgr';
import { Const } from 'g2/define/Const';
import { G2EventMgr } from 'g2/EventMgr';
import { G2ItemMgr } from 'g2/ItemMgr';
import { type InfoBMartItem, InfoBMartQueryFilter } from 'g2/info/InfoBMart';
import { TEXT, TEXT_F } from 'g2/lang/LangMgr';
import { G2ViewMgr } from 'g2/ViewMgr';
import { ItemView } from 'g2/view/common/ItemView';
import { showCaps } from 'g2/view/common/showCaps';
import { BMartBuyViewItemUI } from 'ui/bmart/BMartBuyViewItemUI';
import { BMartBuyViewUI } from 'ui/bmart/BMartBuyViewUI';

const ROWS: ListShape = { gapY: 8, top: 4 };

/** Offers of other players, by type or by text, page after page. Each time it is shown it searches anew. */
export class BMartBuyView extends BMartBuyViewUI {
  /**
   * Pages count from 0 here; the label shows the number plus 1.
   */
  readonly m_filter = new InfoBMartQueryFilter();
  m_items: BMartBuyViewItem[] = [];
  /** The search whose results are on show. */
  private m_shown = '';

  constructor() {
    super();
    this.ui_tabBtnType.labels = BMartBuyView.makeItemTypeTabBtnString();
    // A tab drops the search text, and a text search drops the type. Both go back to the first
    // page, because the old page number means nothing in a new result.
    this.ui_tabBtnType.selectHandler = (itemType: number) => this.search({ itemType, queryKey: '', pageNum: 0 });
    this.ui_searhBtn.on('click', this, () =>
      this.search({ itemType: Const.ITEM_TYPE_UNKNOWN, queryKey: this.ui_queryKeyInput.text, pageNum: 0 }),
    );
    this.ui_prePageBtn.on('click', this, this.onPageBtnClick, [-1]);
    this.ui_nextPageBtn.on('click', this, this.onPageBtnClick, [1]);
    // Wrapped in an arrow so that nothing the event passes along can end up as turnedOn.
    this.on('display', this, () => this.query());
    this.listen(G2EventMgr.inst(), G2EventMgr.EVENT_ID_BMART_BUY_RSP, () => this.query());
  }

  /** The place of each tab is the number of its type. */
  static makeItemTypeTabBtnString(): string {
    // Runs from 0 to ITEM_TYPE_MAX inclusive, because the index of the chosen tab is used directly
    // as itemType. A maximum of 3 would give the four tabs 0, 1, 2 and 3.
    const types = Array.from({ length: Const.ITEM_TYPE_MAX + 1 }, (_, itemType) => itemType);
    return types.map(itemType => TEXT(Const.getItemTypeName(itemType, '@C_BMARTBUYVIEW_MAKEITEM'))).join(',');
  }

  private search(filter: InfoBMartQueryFilter): void {
    Object.assign(this.m_filter, filter);
    this.query();
  }
  onPageBtnClick(offset: number): void {
    const pageNum = this.m_filter.pageNum + offset;
    // Refused before the filter is touched, so the player stays on page 0 and no request goes out.
    if (pageNum < 0) return G2ViewMgr.inst().tip(TEXT('@C_BMARTBUYVIEW_ONPAGE'));
    this.m_filter.pageNum = pageNum;
    this.query(offset > 0);
  }

  /**
   * Behind the last page there are no offers. A player who gets there without turning the page has bought the last ones
   * on it.
   */
  private query(turnedOn = false): void {
    // Remembered because the filter may change before the answer arrives. It stands in for the
    // page number if the answer has none.
    const asked = this.m_filter.pageNum;
    G2BMartMgr.inst().query(this.m_filter, ({ errorCode, pageNum = asked, data }) => {
      if (errorCode !== GErrors.OK) return G2ViewMgr.inst().tip(TEXT('@C_BMARTBUYVIEW_QUERY'));
      // Page 0 is rendered even when empty, which ends the stepping back.
      if (data.length || pageNum <= 0) return this.render(data);
      // Say page 3 comes back empty: the filter goes to 2. After a turn forward the rows of page 2
      // are still on show, so a tip is enough. Otherwise page 2 is asked for, and so on down until
      // a page has offers or is page 0.
      this.m_filter.pageNum = pageNum - 1;
      if (turnedOn) G2ViewMgr.inst().tip(TEXT('@C_BMARTBUYVIEW_QUERY2'));
      else this.query();
    });
  }
  private render(listings: InfoBMartItem[]): void {
    const { width: minWidth, height: minHeight } = this.ui_listView;
    this.m_items = fillList(this.ui_listView, { ...ROWS, minWidth, minHeight }, listings, listing => {
      const row = new BMartBuyViewItem();
      row.setUserData(listing);
      return row;
    });
    this.ui_noneText.visible = !listings.length;
    this.ui_listPanel.visible = !!listings.length;
    this.ui_pageNum.text = TEXT_F('@C_BMARTBUYVIEW_RENDER', this.m_filter.pageNum + 1);
    // The text holds type, search text and page, so a new search or a turned page scrolls to the
    // top. The reload after a purchase leaves it unchanged and keeps the player's place in the
    // list.
    const shown = JSON.stringify(this.m_filter);
    if (shown !== this.m_shown) this.ui_listPanel.scrollTo(0, 0);
    this.m_shown = shown;
  }
}

/**
 * One offer in the list. It keeps the whole listing, because the dialog is opened with it.
 */
class BMartBuyViewItem extends BMartBuyViewItemUI {
  private m_userData!: InfoBMartItem;
  private readonly m_iconView = this.addChild(new ItemView(true));

  constructor() {
    super();
    // With the anchor in the middle, the icon shrinks to 0.7 around the point 40, 40 instead of
    // towards its corner.
    Object.assign(this.m_iconView, { x: 40, y: 40, anchorX: 0.5, anchorY: 0.5, scaleX: 0.7, scaleY: 0.7 });
    this.ui_buyBtn.on('click', this, this.onBuyBtnClick);
  }
  setUserData(listing: InfoBMartItem): void {
    this.m_userData = listing;
    this.refreshView();
  }

  refreshView(): void {
    const { m_userData: listing } = this;
    this.ui_name.innerHTML = G2ItemMgr.getNameWithRankHTML(listing, 24);
    this.m_iconView.setUserData(listing);
    this.ui_seller.text = TEXT_F('@C_BMARTBUYVIEW_REFRESH', listing.itemOwnerName);
    showCaps(this.ui_price, this.ui_priceIcon, listing.price);
  }
  onBuyBtnClick(): void {
    G2ViewMgr.inst().showDialogAbout('g2.view.bmart.BMartBuyDialog', this.m_userData);
  }
}
