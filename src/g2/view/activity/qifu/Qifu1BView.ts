/*
 * Offers one or ten prayers and shows the possible rewards with the number of tokens left. The
 * click handlers only send the request; the count follows from the bag update event, so it also
 * changes when tokens are gained or spent elsewhere.
 */
import { G2EventMgr } from 'g2/EventMgr';
import { G2QifuMgr } from 'g2/QifuMgr';
import { Qifu1BViewUI } from 'ui/activity/Qifu/Qifu1BViewUI';
import { countTokens, findPrayer } from './prayer';
import { showPrayerRewards } from './prayerRewards';

/** Lanterns for luck, over the river. */
export class Qifu1BView extends Qifu1BViewUI {
  constructor() {
    super();
    this.ui_prayOnceBtn.on('click', this, this.onPrayOnceBtnClick);
    this.ui_prayTenthBtn.on('click', this, this.onPrayTenthBtnClick);
    this.listen(G2EventMgr.inst(), G2EventMgr.EVENT_ID_ITEMBAG_UPDATE, this.refreshLanternView);
    this.on('display', this, this.onEnter);
  }
  private onEnter(): void {
    this.refreshItemViews();
    this.refreshLanternView();
  }

  refreshItemViews(): void {
    showPrayerRewards(this.ui_listView);
  }
  refreshLanternView(): void {
    const prayer = findPrayer();
    // Without a current prayer the label keeps its last text.
    if (prayer) this.ui_remainLanternLabel.text = countTokens(prayer.row);
  }
  onPrayOnceBtnClick(): void {
    G2QifuMgr.inst().qifu(1);
  }
  onPrayTenthBtnClick(): void {
    G2QifuMgr.inst().qifu(10);
  }
}
