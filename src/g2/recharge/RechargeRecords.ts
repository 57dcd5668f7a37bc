import { type Callback, call } from 'engine';
import { Common } from 'g/common/Common';
import { Log } from 'g/common/Log';
import { G2CacheMgr } from 'g2/CacheMgr';
import { G2DataMgr } from 'g2/DataMgr';
import type { Row } from 'g2/data/rows';
import { Const } from 'g2/define/Const';
import type { Messages } from 'g2/define/messages.gen';
import { G2EventMgr } from 'g2/EventMgr';
import type { InfoRoleRecharge } from 'g2/info/InfoRoleRecharge';
import { Manager } from 'g2/Manager';
import { G2NetMgr } from 'g2/NetMgr';
import { G2RoleMgr } from 'g2/RoleMgr';
import { G2ViewMgr } from 'g2/ViewMgr';
import { InfoRecharge } from './InfoRecharge';

/** Offers for real money, and the role's purchases. */
export abstract class RechargeRecords extends Manager {
  getRoleRechargeInfo(): InfoRoleRecharge | null {
    const role = G2RoleMgr.inst().getMyRoleInfo();
    if (!role) Log.error('RechargeMgr.getRoleRechargeInfo():null myRoleInfo');
    return role?.roleRechargeInfo ?? null;
  }
  getTotalRecharge(): number {
    return this.getRoleRechargeInfo()?.totalRecharge ?? 0;
  }
  isTotalRechargeFetched(totalRechargeID: number): boolean {
    return this.getRoleRechargeInfo()?.totalRechargeFetched.contain(totalRechargeID) ?? false;
  }
  canFetchFirstReward(): boolean {
    const record = this.getRoleRechargeInfo();
    return !!record?.recharged && !record.firstRechargeReward;
  }

  getRechargeCount(rechargeID: number): number {
    return this.getRoleRechargeInfo()?.getRechargeCount(rechargeID) ?? 0;
  }
  /** Purchases left in this day, week or month; -1 without a limit. */
  getRemainRechargeCount(rechargeID: number): number {
    const row = this.lookup(rechargeID);
    if (!row || row.BuyLimit <= 0) return -1;
    return Math.max(0, row.BuyLimit - this.getRechargeCount(rechargeID));
  }
  /** Offers in the order of the shop. */
  getOpenRechargeIds(category: number = Const.R_CATEGORY_UNKNOWN): readonly number[] {
    const info = this.getInfo();
    if (!info) {
      Log.error('RechargeMgr.getOpenRechargeIds():null rechargeInfo.');
      return Common.EMPTY_ANY_ARRAY;
    }
    const rows = info.openRechargeIds.map(id => this.lookup(id)).filter(row => row !== null);
    return rows
      .filter(({ Category }) => category === Const.R_CATEGORY_UNKNOWN || Category === category)
      .sort((a, b) => a.DisplayOrder - b.DisplayOrder)
      .map(({ ID }) => ID);
  }
  protected lookup(rechargeID: number): Row<'Recharge'> | null {
    const row = G2DataMgr.inst().lookupRecharge(
      rechargeID,
      G2CacheMgr.inst().get(G2CacheMgr.CACHE_ID_APL_TEST) ?? false,
    );
    if (!row) Log.error(`can't find recharge config with id:${rechargeID}`);
    return row;
  }

  /** Outside of the game 0, which neither closes payment nor guides elsewhere. */
  getRMode(): number {
    return this.getInfo()?.rmodeInfo.mode ?? 0;
  }
  getRModeGuideStr(): string {
    return this.getInfo()?.rmodeInfo.guideStr ?? '';
  }
  private getInfo(): InfoRecharge | null {
    return G2CacheMgr.inst().get(G2CacheMgr.CACHE_ID_RECHARGE_INFO);
  }
  sync(complete: Callback = null): void {
    this.ask(G2NetMgr.NET_RPC_RECHARGE_SYNC, null, ({ rechargeInfo }) => {
      if (rechargeInfo) {
        const info = new InfoRecharge();
        info.initFromObj(rechargeInfo);
        G2CacheMgr.inst().set(G2CacheMgr.CACHE_ID_RECHARGE_INFO, info);
      }
      call(complete);
    });
  }

  /** Pushes bring the goods. */
  firstReward(complete: Callback = null): void {
    const step = () => {
      const record = this.getRoleRechargeInfo();
      if (record) record.firstRechargeReward = true;
      G2ViewMgr.inst().tip('首冲奖励领取成功');
      call(complete);
    };
    this.ask(G2NetMgr.NET_RPC_RECHARGE_FIRST_REWARD, null, step, { overlay: false });
  }
  totalRechargeFetch(totalRechargeID: number, complete: Callback = null): void {
    this.ask(G2NetMgr.NET_RPC_RECHARGE_TOTALRECHARGE_FETCH, { totalRechargeCfgID: totalRechargeID }, () => {
      const record = this.getRoleRechargeInfo();
      if (!record) return;
      record.totalRechargeFetched.put(totalRechargeID);
      G2EventMgr.inst().event(G2EventMgr.EVENT_ID_TOTALRECHARGE_FETCH_UPDATE, totalRechargeID);
      call(complete);
    });
  }
  protected netpushRechargeTotalUpdate({ newVal }: Messages['NetPack_Recharge_TotalUpdate_PUSH']): void {
    const record = this.getRoleRechargeInfo();
    if (record) record.totalRecharge = newVal;
  }
}
