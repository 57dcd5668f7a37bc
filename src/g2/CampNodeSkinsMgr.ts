import { type Callback, call, createView } from 'engine';
import { Log } from 'g/common/Log';
import { Set } from 'g/common/Set';
import { G2CampMgr } from './CampMgr';
import type { Messages } from './define/messages.gen';
import { G2EventMgr } from './EventMgr';
import type { InfoCISSOps } from './info/InfoCISSOps';
import { Manager } from './Manager';
import { G2NetMgr } from './NetMgr';
import { G2RoleMgr } from './RoleMgr';
import { G2ViewMgr } from './ViewMgr';

/** Skins of rooms: the role unlocks them once, and each room wears its own. */
export class G2CampNodeSkinsMgr extends Manager {
  init(): void {
    this.onPush(G2NetMgr.NET_PUSH_CAMP_NODE_SKIN_UNLOCK, this.netpushCampNodeSkinUnlock);
  }
  private netpushCampNodeSkinUnlock({ skinCfgID }: Messages['NetPack_CampNodeSkinUnlock_PUSH']): void {
    const skins = G2RoleMgr.inst().getMyRoleInfo()?.roleCampNodeSkinsInfo;
    if (!skins) return Log.error('CampNodeSkinsMgr.netpushCampNodeSkinUnlock():null roleCampNodeSkinsInfo');
    skins.unlocks ??= new Set();
    skins.unlocks.put(skinCfgID);
    G2EventMgr.inst().event(G2EventMgr.EVENT_ID_CAMP_NODE_SKIN_UNLOCK, skinCfgID);
  }

  isSkinUnlock(skinCfgID: number): boolean {
    return G2RoleMgr.inst().getMyRoleInfo()?.roleCampNodeSkinsInfo.unlocks?.contain(skinCfgID) ?? false;
  }
  /** The plan pays a cost in items. For any other condition it is null. */
  rpcUnlockSkin(skinCfgID: number, ops: InfoCISSOps | null, complete: Callback = null): void {
    const request = ops ? { skinCfgID, cissCost: ops.toOBJ() } : { skinCfgID };
    this.ask(G2NetMgr.NET_RPC_CAMP_NODE_SKIN_UNLOCK, request, () => call(complete));
  }
  rpcSetSkin(campNodeID: string, skinCfgID: number, complete: Callback = null): void {
    this.ask(G2NetMgr.NET_RPC_CAMP_NODE_SET_SKIN, { campNodeID, skinCfgID }, () => {
      const room = G2CampMgr.inst().curCampNodeInfo();
      if (room?.getID() === campNodeID) room.skinID = skinCfgID;
      G2EventMgr.inst().event(G2EventMgr.EVENT_ID_CAMP_NODE_SKIN_UPDATE, [campNodeID, skinCfgID]);
      call(complete);
    });
  }

  showCampNodeSkinDialog(): void {
    G2ViewMgr.inst().showDialog(createView('g2.view.camp.CampNodeSkinDialog'));
  }
  showCampNodeSkinUnlockDialog(skinCfgID: number): void {
    G2ViewMgr.inst().showDialogAbout('g2.view.camp.CampNodeSkinUnlockDialog', skinCfgID);
  }
}
