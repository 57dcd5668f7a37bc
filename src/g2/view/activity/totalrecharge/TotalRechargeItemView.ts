import { Log } from 'g/common/Log';
import { G2DataMgr } from 'g2/DataMgr';
import type { Row } from 'g2/data/rows';
import { Const } from 'g2/define/Const';
import { G2EventMgr } from 'g2/EventMgr';
import { InfoRoleProgram } from 'g2/info/InfoRoleProgram';
import { TEXT_F } from 'g2/lang/LangMgr';
import { RechargeMgr } from 'g2/recharge/RechargeMgr';
import { G2ViewMgr } from 'g2/ViewMgr';
import { addRewardView, lightRow } from 'g2/view/activity/rewards';
import { TotalRechargeItemViewUI } from 'ui/activity/totalrecharge/TotalRechargeItemViewUI';

/** The reward for one total of payments. */
export class TotalRechargeItemView extends TotalRechargeItemViewUI {
  private m_userData: number | null = null;
  private readonly m_rewardView = addRewardView(this.ui_rewardPH);

  constructor() {
    super();
    this.ui_gotoRecharge.on('click', this, this.onGotoRechargeBtnClick);
    this.ui_fetchBtn.on('click', this, this.onFetchBtnClick);
    const fetched = G2EventMgr.EVENT_ID_TOTALRECHARGE_FETCH_UPDATE;
    this.listen(G2EventMgr.inst(), fetched, this.onEventTotalRechargeFetchUpdate);
  }
  setUserData(totalRechargeID: number): void {
    this.m_userData = totalRechargeID;
    this.refreshView();
    this.refreshBtnView();
  }
  private lookup(): Row<'TotalRecharge'> | null {
    const id = this.m_userData;
    const row = id === null ? null : G2DataMgr.inst().lookupTotalRecharge(id);
    if (!row) Log.error(`can't find total recharge config with id:${id}`);
    return row;
  }

  refreshView(): void {
    const row = this.lookup();
    if (!row) return;
    this.ui_name.text = TEXT_F('@C_TOTALRECHARGE_REFRESH', row.TotalRecharge);
    const paid = RechargeMgr.inst().getTotalRecharge();
    this.ui_progress.text = TEXT_F('@C_TOTALRECHARGE_REFRESH2', paid, row.TotalRecharge);
    this.m_rewardView.displayProgram(new InfoRoleProgram(row.Reward));
  }
  refreshBtnView(): void {
    if (this.m_userData === null) return;
    const isFetched = RechargeMgr.inst().isTotalRechargeFetched(this.m_userData);
    const row = isFetched ? null : this.lookup();
    if (!isFetched && !row) return;
    const isReached = !row || RechargeMgr.inst().getTotalRecharge() >= row.TotalRecharge;
    lightRow(this, isFetched, isReached);
    this.ui_fetchBtn.visible = isReached && !isFetched;
    this.ui_gotoRecharge.visible = !isReached;
  }

  private onEventTotalRechargeFetchUpdate(totalRechargeID: number): void {
    if (totalRechargeID === this.m_userData) this.refreshBtnView();
  }
  onFetchBtnClick(): void {
    if (this.m_userData !== null) RechargeMgr.inst().totalRechargeFetch(this.m_userData);
  }
  onGotoRechargeBtnClick(): void {
    G2ViewMgr.inst().directSignal(Const.DIRECT_SIGNAL_RECHARGE);
  }
}
