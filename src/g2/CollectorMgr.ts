import { type Callback, call } from 'engine';
import { Common } from 'g/common/Common';
import { Log } from 'g/common/Log';
import type { Maybe } from 'g/common/Maybe';
import { G2CampMgr } from './CampMgr';
import type { InfoCampFurn } from './info/InfoCampFurn';
import type { InfoCISSOps } from './info/InfoCISSOps';
import { Manager } from './Manager';
import { G2NetMgr } from './NetMgr';

/** Rain collectors. Between two answers of the server the client computes the amount of water. */
export class G2CollectorMgr extends Manager {
  init(): void {}

  collect(furnID: string, count: number, cost: Maybe<InfoCISSOps>, complete: Callback = null): void {
    if (!cost) return Log.error('CollectorMgr.collect():null _cost');
    const onReply = () => {
      this.updateFurnCollectVal(furnID, -count);
      call(complete);
    };
    this.ask(G2NetMgr.NET_RPC_COLLECTOR_COLLECT, { furnID, count, cissCost: cost.toOBJ() }, onReply);
  }

  updateFurnCollectVal(furnID: string, dt: number): void {
    const furn = G2CampMgr.inst().curCampNodeInfo()?.getFurn(furnID);
    if (furn) this.updateFurnCollectValWithInfo(furn, dt);
  }
  updateFurnCollectValWithInfo(furn: Maybe<InfoCampFurn>, dt: number): void {
    if (!furn) return Log.error('CollectorMgr.updateFurnCollectValWithInfo():null _furnInfo');
    const collector = furn.level?.FuncParamCollectorST;
    if (collector) furn.collectorVal = Common.confineNumber(furn.collectorVal + dt, 0, collector.Cap);
  }
}
