/*
 * Draws one tier of the rewards for total prayers: what it needs, how far the player has come, and
 * whether it can be claimed. The stored index selects the tier, and find gathers its data anew for
 * each refresh, so no copy is kept between events. A prayer redraws progress and button, a claim
 * only the button. The click handler sends the index and leaves the redraw to the event.
 */
import { Log } from 'g/common/Log';
import { Const } from 'g2/define/Const';
import { G2EventMgr } from 'g2/EventMgr';
import { InfoRoleProgram } from 'g2/info/InfoRoleProgram';
import { TEXT_F } from 'g2/lang/LangMgr';
import { G2QifuMgr } from 'g2/QifuMgr';
import { G2ViewMgr } from 'g2/ViewMgr';
import { addRewardView, lightRow } from 'g2/view/activity/rewards';
import { TotalPrayItemViewUI } from 'ui/activity/Qifu/TotalPrayItemViewUI';
import { findPrayer } from './prayer';

/** The reward for a number of prayers. */
export class TotalPrayItemView extends TotalPrayItemViewUI {
  /** The reward's place in the lists of the event's row. */
  private m_userData: number | null = null;
  private readonly m_rewardView = addRewardView(this.ui_rewardPH);

  constructor() {
    super();
    this.ui_fetchBtn.on('click', this, this.onFetchBtnClick);
    this.ui_gotoRecharge.on('click', this, () => G2ViewMgr.inst().directSignal(Const.DIRECT_SIGNAL_RECHARGE));
    this.listen(G2EventMgr.inst(), G2EventMgr.EVENT_ID_QIFU, this.onEventQifu);
    this.listen(G2EventMgr.inst(), G2EventMgr.EVENT_ID_QIFU_REWARD_FETCHED, this.onEventQifuRewardFetched);
  }
  setUserData(index: number): void {
    this.m_userData = index;
    this.refreshView();
    this.refreshBtnView();
  }
  private find() {
    if (this.m_userData === null) Log.error('null userData');
    // The argument differs from the plain call in the prayer views. A null result makes each
    // refresh return early and leave its part as it was.
    const prayer = this.m_userData === null ? null : findPrayer('total pray');
    if (!prayer) return null;
    const index = this.m_userData!;
    // The index is shared by both lists: position 2 of AccRewardCounts is the number needed for
    // the reward at position 2 of AccReward.
    return { index, info: prayer.info, need: prayer.row.AccRewardCounts[index], reward: prayer.row.AccReward[index] };
  }

  refreshView(): void {
    const tier = this.find();
    if (!tier) return;
    this.ui_name.text = TEXT_F('@C_TOTALPRAY_REFRESH', tier.need);
    this.m_rewardView.displayProgram(new InfoRoleProgram(tier.reward));
    this.refreshProgressView();
  }
  refreshProgressView(): void {
    const tier = this.find();
    if (!tier) return;
    // Progress stops at the goal: 7 prayers of 10 show 7, and 12 of 10 show 10.
    const shown = Math.min(tier.info.count, tier.need);
    this.ui_progress.text = TEXT_F('@C_TOTALPRAY_REFRESH2', shown, tier.need);
  }
  refreshBtnView(): void {
    const tier = this.find();
    if (!tier) return;
    const isFetched = tier.info.isRewardFetched(tier.index);
    // Uses the full count, not the capped one, though both give the same answer.
    const isReached = tier.info.count >= tier.need;
    lightRow(this, isFetched, isReached);
    this.ui_fetchBtn.visible = !isFetched;
    this.ui_fetchBtn.disabled = !isReached;
  }

  onEventQifu(): void {
    this.refreshProgressView();
    this.refreshBtnView();
  }
  onEventQifuRewardFetched(): void {
    // The event is taken without an index, so each tier checks its own claim state again,
    // whichever was claimed.
    this.refreshBtnView();
  }
  onFetchBtnClick(): void {
    if (this.m_userData !== null) G2QifuMgr.inst().fetchReward(this.m_userData);
  }
}
