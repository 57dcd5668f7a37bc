import { type Callback, call } from 'engine';
import { Log } from 'g/common/Log';
import type { Maybe } from 'g/common/Maybe';
import { commonResponse } from 'g2/game/responses';
import { G2CampMgr } from './CampMgr';
import type { Messages } from './define/messages.gen';
import { G2EventMgr } from './EventMgr';
import { G2GuideMgr } from './GuideMgr';
import type { InfoCISSOps } from './info/InfoCISSOps';
import { InfoMakeRecord } from './info/InfoMakeRecord';
import { Manager } from './Manager';
import { G2NetMgr } from './NetMgr';

/** Crafting. A new order is shown once the furniture has been fetched anew. */
export class G2MakeMgr extends Manager {
  init(): void {}

  /** The callback gets the order. */
  make(furnID: string, recipeID: number, count: number, cost: Maybe<InfoCISSOps>, complete: Callback = null): void {
    if (!cost) return Log.error('G2MakeMgr.make():null _cost');
    const onReply = (reply: Messages['NetPack_Make_RSP']) => {
      if (commonResponse(G2NetMgr.NET_RPC_MAKE, reply)) return;
      const record = new InfoMakeRecord();
      record.initFromPb(reply.record);
      call(complete, record);
      G2GuideMgr.inst().passStep(G2GuideMgr.GUIDE_ID_4_MAKE_WEAPON, 4);
    };
    const request = { furnID, recipeID, count, cissCost: cost.toOBJ() };
    this.ask(G2NetMgr.NET_RPC_MAKE, request, onReply, { overlay: false, silent: true });
  }

  fetch(furnID: string, makeRecordID: string, complete: Callback = null): void {
    const onReply = () => {
      if (!dropRecord('fetch', furnID, makeRecordID)) return;
      G2EventMgr.inst().event(G2EventMgr.EVENT_ID_MAKE_FETCHED, [furnID, makeRecordID]);
      call(complete);
      G2GuideMgr.inst().run((guides, guide) => {
        const isDue = guide < G2GuideMgr.GUIDE_ID_6_EQUIP_WEAPON && guides.hasWeapon();
        if (isDue) guides.startGuide(G2GuideMgr.GUIDE_ID_6_EQUIP_WEAPON, null);
      });
    };
    this.ask(G2NetMgr.NET_RPC_MAKE_FETCH, { furnID, makeRecordID }, onReply);
  }

  del(furnID: string, makeRecordID: string): void {
    const onReply = () => {
      if (!dropRecord('del', furnID, makeRecordID)) return;
      G2EventMgr.inst().event(G2EventMgr.EVENT_ID_MAKE_DELETED, [furnID, makeRecordID]);
    };
    this.ask(G2NetMgr.NET_RPC_MAKE_DEL, { furnID, makeRecordID }, onReply);
  }
}

/** False when the role has left the room meanwhile. */
function dropRecord(method: string, furnID: string, makeRecordID: string): boolean {
  const furn = G2CampMgr.inst().curCampNodeInfo()?.getFurn(furnID);
  if (!furn) Log.error(`MakeMgr.${method}():can't find furn info with id:${furnID}`);
  furn?.removeMakeRecord(makeRecordID);
  return !!furn;
}
