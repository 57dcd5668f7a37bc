/*
 * Gives the rows of the player's own offers their content. Both kinds share the icon, the name and
 * the price, which are set up by makeIcon and showOffer. A running offer adds a countdown, while
 * the button of an expired one is wired up by the view that creates the row.
 */
import type { HtmlText, Image, Label, Sprite } from 'engine';
import { TimeCountdownView } from 'g/ui/TimeCountdownView';
import { G2DataMgr } from 'g2/DataMgr';
import { G2ItemMgr } from 'g2/ItemMgr';
import type { InfoBMartItem } from 'g2/info/InfoBMart';
import { ItemView } from 'g2/view/common/ItemView';
import { showCaps } from 'g2/view/common/showCaps';
import { BMartSellViewExpireItemUI } from 'ui/bmart/BMartSellViewExpireItemUI';
import { BMartSellViewOnlineItemUI } from 'ui/bmart/BMartSellViewOnlineItemUI';

/**
 * What showOffer needs from a row. Both classes fit by their shape and don't have to declare it.
 */
interface Row {
  m_icon: ItemView;
  ui_name: HtmlText;
  ui_price: Label;
  ui_priceIcon: Image;
}
function showOffer(row: Row, listing: InfoBMartItem): void {
  row.m_icon.setUserData(listing);
  row.ui_name.innerHTML = G2ItemMgr.getNameWithRankHTML(listing, 24);
  showCaps(row.ui_price, row.ui_priceIcon, listing.price);
}
function makeIcon(place: Sprite): ItemView {
  const icon = place.addChild(new ItemView(true, false));
  icon.pos(-4, -4);
  return icon;
}

/** An offer on sale, with the time that is left. */
export class BMartSellViewOnlineItem extends BMartSellViewOnlineItemUI {
  readonly m_icon = makeIcon(this.ui_iconPH);
  readonly m_timeView = this.ui_remainTimePH.addChild(new TimeCountdownView('-:-'));

  constructor() {
    super();
    // Anchored at its right edge and placed at the full width, so the text stays flush right while
    // its length changes.
    Object.assign(this.m_timeView, { fontSize: 20, color: '#FFFFFF', anchorX: 1, x: this.ui_remainTimePH.width });
  }
  setUserData(listing: InfoBMartItem): void {
    showOffer(this, listing);
    const hours = G2DataMgr.inst().lookupGame('BMartExpireTime')!;
    // The end is counted in seconds: 48 hours are 48 * 3600 = 172800, so a launch at 1000000 ends
    // at 1172800.
    this.m_timeView.setToTime(listing.launchTime + hours * 3600);
  }
}

/** An offer that ended and can be taken back. */
export class BMartSellViewExpireItem extends BMartSellViewExpireItemUI {
  readonly m_icon = makeIcon(this.ui_iconPH);

  setUserData(listing: InfoBMartItem): void {
    showOffer(this, listing);
  }
}
