import { type Callback, call, createView, type Dictionary } from 'engine';
import { Common as Base } from 'g/common/Common';
import { Log } from 'g/common/Log';
import type { Maybe } from 'g/common/Maybe';
import { Common } from './common/Common';
import { G2DataMgr } from './DataMgr';
import { Const } from './define/Const';
import type { Messages } from './define/messages.gen';
import { G2EventMgr } from './EventMgr';
import type { InfoRoleDress } from './info/InfoRoleDress';
import { Manager } from './Manager';
import { G2NetMgr } from './NetMgr';
import { G2RoleMgr } from './RoleMgr';
import { G2ViewMgr } from './ViewMgr';

/** Clothes over the gear. Pushes of the server unlock them and change the worn ones. */
export class G2DressMgr extends Manager {
  init(): void {
    this.onPush(G2NetMgr.NET_PUSH_DRESS_LOCK_STATUS_UPDATE, this.onLockStatusUpdate);
    this.onPush(G2NetMgr.NET_PUSH_DRESS_EQUIPS_UPDATE, this.onEquipsUpdate);
  }
  private onLockStatusUpdate(push: Messages['NetPack_Dress_LockStatusUpdate_PUSH']): void {
    const { dressID, oldLockStatus, newLockStatus } = push;
    const dress = this.getRoleDressInfo();
    if (!dress) return Log.error('DressMgr.onLockStatusUpdate():null roleDressInfo.');
    dress.setLockStatus(dressID, newLockStatus);
    const event = G2EventMgr.EVENT_ID_ROLE_DRESS_LOCK_STATUS_UPDATE;
    G2EventMgr.inst().event(event, [dressID, oldLockStatus, newLockStatus]);
  }
  private onEquipsUpdate(push: Messages['NetPack_Dress_EquipsUpdate_PUSH']): void {
    const dress = this.getRoleDressInfo();
    if (!dress) return Log.error('DressMgr.onEquipsUpdate():null roleDressInfo.');
    const equips = Base.convertArray2Dictionary<number, number>(push.equips);
    dress.updateEquips(equips);
    G2EventMgr.inst().event(G2EventMgr.EVENT_ID_ROLE_DRESS_EQUIPS_UPDATE, equips);
  }

  getRoleDressInfo(): InfoRoleDress | null {
    const role = G2RoleMgr.inst().getMyRoleInfo();
    if (!role) Log.error('DressMgr.getRoleDressInfo():null myRoleInfo');
    return role?.roleDressInfo ?? null;
  }
  getLockStatus(dressID: number): number {
    return this.getRoleDressInfo()?.getLockStatus(dressID) ?? Const.DRESS_LOCKED;
  }
  /** A dress, `SLOT_DISPLAY_EQUIP` or `SLOT_DISPLAY_HIDE`; null without a role. */
  getEquipedDress(slot: number): number | null {
    return this.getRoleDressInfo()?.getEquipedDress(slot) ?? null;
  }

  /** Slot -> dress; other slots stay as they are. */
  puton(dress: Maybe<Dictionary<number, number>>, complete: Callback = null): void {
    if (!dress) return Log.error('DressMgr.puton():null _dress');
    const request = { dress: Base.convertDictionary2Array(dress) };
    this.ask(G2NetMgr.NET_RPC_DRESS_PUTON, request, () => call(complete));
  }
  unlock(dressID: number, complete: Callback = null): void {
    this.ask(G2NetMgr.NET_RPC_DRESS_UNLOCK, { dressID }, () => call(complete));
  }

  /** The icon as it looks on the player's own role; null when there is none. */
  getIconPath(dressID: number): string | null {
    const dress = G2DataMgr.inst().lookupDress(dressID);
    const gender = G2RoleMgr.inst().getMyGender();
    if (dress && gender === Const.GENDER_MALE) return Common.itemIconPath(dress.MaleIcon);
    if (dress && gender === Const.GENDER_FEMAIL) return Common.itemIconPath(dress.FemaleIcon);
    const reason = dress ? `invalid gender:${gender}` : `can't find dress config with id:${dressID}`;
    Log.error(`DressMgr.getIconPath():${reason}`);
    return null;
  }

  showRoleDressDialog(): void {
    G2ViewMgr.inst().showDialog(createView('g2.view.dress.RoleDressDialog'), true);
  }
  /** Opens over the wardrobe, which then shows the dress on the figure. */
  showUnlockDialog(dressID: number): void {
    G2ViewMgr.inst().showDialogAbout('g2.view.dress.DressUnlockDialog', dressID);
  }
}
