import { type Callback, call } from 'engine';
import { Log } from 'g/common/Log';
import { G2ActivityMgr } from 'g2/activity/ActivityMgr';
import { Common } from 'g2/common/Common';
import { G2DataMgr } from 'g2/DataMgr';
import { Const } from 'g2/define/Const';
import { Manager } from 'g2/Manager';
import { G2NetMgr } from 'g2/NetMgr';
import { G2RedSpotMgr } from 'g2/RedSpotMgr';

/** Requests without the overlay: the player goes on while the server answers. */
const MEANWHILE = { overlay: false };

/** Rewards for coming back: one a day, in their order. Players who stay away for days lose none. */
export class G2Day7Mgr extends Manager {
  init(): void {}

  reqInfo(complete: Callback = null): void {
    const command = G2NetMgr.NET_RPC_DAY7_INFO;
    this.ask(command, null, reply => store(reply.day7LatestFetchDay, reply.day7LatestFetchTime, complete), MEANWHILE);
  }
  /** Fetches the next reward: the request names no day. */
  fetch(complete: Callback = null): void {
    const command = G2NetMgr.NET_RPC_DAY7_FETCH;
    this.ask(command, null, reply => store(reply.latestFetchDay, reply.latestFetchTime, complete), MEANWHILE);
  }

  canFetch(): boolean {
    const info = G2ActivityMgr.inst().getRoleActivityInfo();
    if (!info || info.day7LatestFetchDay >= G2DataMgr.inst().getMaxDay7()) return false;
    return !Common.isToday(info.day7LatestFetchTime);
  }
  /** One of `DAY7_FETCH_STATUS_...` for a day. */
  getFetchStatus(day: number | null): number {
    if (day === null) Log.error('Day7Mgr.getFetchStatus():null _day');
    const info = G2ActivityMgr.inst().getRoleActivityInfo();
    if (day === null || !info) return Const.DAY7_FETCH_STATUS_UNKNOWN;
    if (day <= info.day7LatestFetchDay) return Const.DAY7_FETCH_STATUS_FETECHED;
    const isNext = day === info.day7LatestFetchDay + 1;
    return isNext && this.canFetch() ? Const.DAY7_FETCH_STATUS_OK : Const.DAY7_FETCH_STATUS_WAIT;
  }
}

function store(day7LatestFetchDay: number, day7LatestFetchTime: number, complete: Callback): void {
  const info = G2ActivityMgr.inst().getRoleActivityInfo();
  if (!info) return;
  Object.assign(info, { day7LatestFetchDay, day7LatestFetchTime });
  G2RedSpotMgr.inst().update(Const.RED_SPOT_ACTIVITY_DAY7);
  call(complete);
}
