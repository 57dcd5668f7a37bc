import { type Callback, call } from 'engine';
import { Log } from 'g/common/Log';
import { Set } from 'g/common/Set';
import { G2CampMgr } from './CampMgr';
import type { Messages } from './define/messages.gen';
import { G2EventMgr } from './EventMgr';
import type { InfoCISSOps } from './info/InfoCISSOps';
import type { InfoRoleFurnSkins } from './info/InfoRoleFurnSkins';
import { Manager } from './Manager';
import { G2NetMgr } from './NetMgr';
import { G2RoleMgr } from './RoleMgr';
import { G2ViewMgr } from './ViewMgr';

/** Skins of furniture: the role unlocks them once, and each piece wears its own. */
export class G2FurnSkinMgr extends Manager {
  init(): void {
    this.onPush(G2NetMgr.NET_PUSH_FURN_SKIN_UNLOCK, this.netpushFurnSkinUnlock);
  }
  private netpushFurnSkinUnlock({ skinCfgID }: Messages['NetPack_FurnSkin_Unlock_PUSH']): void {
    const skins = this.getRoleFurnSkinsInfo();
    if (!skins) return;
    skins.unlocks ??= new Set();
    skins.unlocks.put(skinCfgID);
    G2EventMgr.inst().event(G2EventMgr.EVENT_ID_FURN_SKIN_UNLOCK, skinCfgID);
  }

  getRoleFurnSkinsInfo(): InfoRoleFurnSkins | null {
    const role = G2RoleMgr.inst().getMyRoleInfo();
    if (!role) Log.error('FurnSkinMgr.getRoleFurnSkinsInfo():null myRoleInfo');
    return role?.roleFurnSkinsInfo ?? null;
  }
  isSkinUnlock(skinCfgID: number): boolean {
    return this.getRoleFurnSkinsInfo()?.unlocks?.contain(skinCfgID) ?? false;
  }
  /** The plan pays a cost in items. For any other condition it is null. */
  rpcUnlockSkin(skinCfgID: number, cissCost: InfoCISSOps | null, complete: Callback = null): void {
    const request = cissCost ? { skinCfgID, cissCost: cissCost.toOBJ() } : { skinCfgID };
    this.ask(G2NetMgr.NET_RPC_FURN_SKIN_UNLOCK, request, () => call(complete));
  }
  /** Skin 0 brings back the look of the piece's level. */
  rpcSetSkin(furnID: string, skinCfgID: number, complete: Callback = null): void {
    this.ask(G2NetMgr.NET_RPC_FURN_SET_SKIN, { furnID, skinCfgID }, () => {
      const room = G2CampMgr.inst().curCampNodeInfo();
      const furn = room?.getFurn(furnID);
      if (furn) furn.skinID = skinCfgID;
      else if (room) Log.error(`FurnSkinMgr.rpcSetSkin():can't find furn info with id:${furnID}`);
      else Log.error('FurnSkinMgr.rpcSetSkin():null campNodeInfo.');
      G2EventMgr.inst().event(G2EventMgr.EVENT_ID_FURN_SKIN_UPDATE, [furnID, skinCfgID]);
      call(complete);
    });
  }

  showUnlockDialog(skinCfgID: number): void {
    G2ViewMgr.inst().showDialogAbout('g2.view.furn.FurnSkinUnlockDialog', skinCfgID);
  }
}
