import { type Callback, call } from 'engine';
import { Log } from 'g/common/Log';
import type { Maybe } from 'g/common/Maybe';
import type { InfoCISSOps } from './info/InfoCISSOps';
import { Manager } from './Manager';
import { G2NetMgr } from './NetMgr';
import { G2ViewMgr } from './ViewMgr';

/** Repairing gear at a furniture of the camp. */
export class G2RepairMgr extends Manager {
  init(): void {}

  repair(itemID: string, furnID: string, cost: Maybe<InfoCISSOps>, complete: Callback = null): void {
    if (!cost) return Log.error('RepairMgr.repair():null _cost');
    const onReply = () => {
      G2ViewMgr.inst().tip('修理成功');
      call(complete);
    };
    this.ask(G2NetMgr.NET_RPC_EQUIP_REPAIR, { itemID, furnID, cissCost: cost.toOBJ() }, onReply);
  }
}
