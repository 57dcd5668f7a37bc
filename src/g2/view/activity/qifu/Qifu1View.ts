/*
 * Offers one or ten prayers, with the reward list and the name and count of the item they cost.
 * Both are drawn on each display, but afterwards only the item part is redrawn, whenever the bag
 * changes. The click handlers therefore leave the count alone and hand the manager a callback for
 * the background picture.
 */
import { Log } from 'g/common/Log';
import { G2DataMgr } from 'g2/DataMgr';
import { G2EventMgr } from 'g2/EventMgr';
import { TEXT, TEXT_F } from 'g2/lang/LangMgr';
import { G2QifuMgr } from 'g2/QifuMgr';
import { Qifu1ViewUI } from 'ui/activity/Qifu/Qifu1ViewUI';
import { countTokens, findPrayer } from './prayer';
import { showPrayerRewards } from './prayerRewards';

/** Milliseconds for which the place stays lit after each prayer. */
const LIT_TIME = 2000;

/** Prayers of the Spring Festival: noise drives the beast away. */
export class Qifu1View extends Qifu1ViewUI {
  constructor() {
    super();
    this.ui_prayOnceBtn.on('click', this, this.onPrayOnceBtnClick);
    this.ui_prayTenthBtn.on('click', this, this.onPrayTenthBtnClick);
    // The bag event doesn't say here which item changed, so the count is simply read again each
    // time.
    this.listen(G2EventMgr.inst(), G2EventMgr.EVENT_ID_ITEMBAG_UPDATE, this.refreshItemView);
    this.on('display', this, this.onEnter);
  }
  private onEnter(): void {
    this.refreshItemViews();
    this.refreshItemView();
  }

  refreshItemViews(): void {
    showPrayerRewards(this.ui_listView);
  }
  refreshItemView(): void {
    const prayer = findPrayer();
    if (!prayer) return;
    // The event's row names the item used for prayers, so another item needs only a change of
    // data. If its config is absent, both labels keep their last text.
    const item = G2DataMgr.inst().lookupItem(prayer.row.ItemID);
    if (!item) return Log.error(`can't find itemID with:${prayer.row.ItemID}`);
    this.ui_remainNameLabel.text = TEXT_F('@C_QIFU1VIEW_ITEM', TEXT(item.Name));
    this.ui_remainCountLabel.text = countTokens(prayer.row);
  }
  onPrayOnceBtnClick(): void {
    G2QifuMgr.inst().qifu(1, () => this.switchBgImage());
  }
  onPrayTenthBtnClick(): void {
    G2QifuMgr.inst().qifu(10, () => this.switchBgImage());
  }

  /** Each prayer lights the place for its own full time. */
  switchBgImage(): void {
    this.ui_bg.skin = 'ui/hdhb_3.png';
    this.timer.once(LIT_TIME, this, this.darken, [], { replace: false });
  }
  private darken(): void {
    this.ui_bg.skin = 'ui/hdhb_2.png';
  }
}
