/*
 * Draws the reward row of one level and claims it through the activity manager. refreshView fills
 * in name, progress and reward, while refreshBtnView works out the claim state, so that a claim
 * needs only the latter. The click handler just sends the claim; the row changes when the fetched
 * event comes back with its level.
 */
import { Log } from 'g/common/Log';
import { G2ActivityMgr } from 'g2/activity/ActivityMgr';
import { G2DataMgr } from 'g2/DataMgr';
import { G2EventMgr } from 'g2/EventMgr';
import { InfoRoleProgram } from 'g2/info/InfoRoleProgram';
import { G2KnowledgeMgr } from 'g2/KnowledgeMgr';
import { TEXT_F } from 'g2/lang/LangMgr';
import { addRewardView, lightRow } from 'g2/view/activity/rewards';
import { LVRewardItemViewUI } from 'ui/activity/lvreward/LVRewardItemViewUI';

/** The reward for one level. */
export class LVRewardItemView extends LVRewardItemViewUI {
  private m_userData: number | null = null;
  private readonly m_rewardView = addRewardView(this.ui_rewardPH);

  constructor() {
    super();
    this.ui_fetchBtn.on('click', this, this.onFetchBtnClick);
    this.listen(G2EventMgr.inst(), G2EventMgr.EVENT_ID_LVREWARD_FETCHED, this.onEventLVRewardFetched);
  }
  setUserData(lv: number): void {
    this.m_userData = lv;
    this.refreshView();
    this.refreshBtnView();
  }
  getUserData(): number | null {
    return this.m_userData;
  }

  refreshView(): void {
    const lv = this.m_userData;
    const row = lv === null ? null : G2DataMgr.inst().lookupLVReward(lv);
    if (!row) return Log.error(`LVRewardItemView.refreshView():can't find lv reward config with lv:${lv}`);
    this.ui_name.text = `LV.${lv}`;
    this.ui_progress.text = TEXT_F('@C_LVREWARD_REFRESH', G2KnowledgeMgr.inst().getMainKnowledgeLv(), lv);
    this.m_rewardView.displayProgram(new InfoRoleProgram(row.Reward));
  }
  refreshBtnView(): void {
    const info = G2ActivityMgr.inst().getRoleActivityInfo();
    const lv = this.m_userData;
    // The level is compared with null rather than tested for truth, so a level of 0 would still be
    // accepted.
    if (!info || lv === null) return Log.error('LVRewardItemView.refreshBtnView():null activity info or level.');
    const isFetched = info.isLvRewardFetched(lv);
    // Reaching the level exactly is enough: at main level 10 the row for 10 can be claimed and the
    // row for 11 shows a disabled button. A claimed row has no button at all.
    const isReached = G2KnowledgeMgr.inst().getMainKnowledgeLv() >= lv;
    lightRow(this, isFetched, isReached);
    this.ui_fetchBtn.visible = !isFetched;
    this.ui_fetchBtn.disabled = !isReached;
  }

  private onEventLVRewardFetched(lv: number): void {
    // Each row hears the claims of all levels and must pick out its own.
    if (lv === this.m_userData) this.refreshBtnView();
  }
  onFetchBtnClick(): void {
    if (this.m_userData === null) return Log.error('LVRewardItemView.onFetchBtnClick():null userData.');
    G2ActivityMgr.inst().lvrewardFetch(this.m_userData);
  }
}
