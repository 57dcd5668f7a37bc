import { Dictionary } from 'engine';
import { Common } from 'g/common/Common';
import { Log } from 'g/common/Log';
import { Const } from 'g2/define/Const';
import type { Messages } from 'g2/define/messages.gen';
import { G2EventMgr } from './EventMgr';
import { InfoRoleChanges } from './info/InfoRoleChanges';
import { Manager } from './Manager';
import { G2NetMgr } from './NetMgr';
import { G2PetMgr } from './PetMgr';
import { G2RedSpotMgr } from './RedSpotMgr';
import { G2RoleMgr } from './RoleMgr';

/** The role's values: health, satiety, energy, load and strength. The server computes them all. */
export class G2PropertyMgr extends Manager {
  init(): void {
    this.onPush(G2NetMgr.NETCMD_PROPERTY_UPDATE_PUSH, this.onPropertyUpdatePush);
    this.onPush(G2NetMgr.NET_PUSH_ROLE_CHANGES_TEST, this.netPushTest);
  }

  /** 0 for a property that the role doesn't have. */
  getProperty(propertyID: number): number {
    return G2RoleMgr.inst().getMyRoleInfo()?.getProperty(propertyID) ?? 0;
  }
  /** The live record, for reading only. */
  getPropertyDic(): Dictionary<number, number> {
    return G2RoleMgr.inst().getMyRoleInfo()!.getPropertyDic();
  }

  /** The cost of a move after the role's own reduction, which counts in parts of 10000. */
  applyMoveEngDe(engCost: number): number {
    const reduction = this.getProperty(Const.PROPERTY_MOV_ENG_DE);
    if (reduction <= 0) return engCost;
    return Math.ceil(engCost * Common.confineNumber((10000 - reduction) / 10000, 0, 1));
  }

  private onPropertyUpdatePush(message: Messages['NetPack_RolePropertyUpdate_PUSH']): void {
    const role = G2RoleMgr.inst().getMyRoleInfo();
    if (!role) return Log.error('PropertyMgr.onPropertyUpdatePush():null myRoleInfo.');
    const changes = new Dictionary<number, { oldValue: number; newValue: number }>();
    message.ids.forEach((id, i) => {
      const newValue = message.newValues[i];
      role.setProperty(id, newValue);
      changes.set(id, { oldValue: message.oldValues[i], newValue });
    });
    G2PetMgr.inst().onPropertyUpdate(changes);
    G2EventMgr.inst().event(G2EventMgr.EVENT_ID_PROPERTY_UPDATE, [changes, message.reason, message.clientShowTip]);
    if (changes.get(Const.PROPERTY_SKILL_UNLOCK)) G2RedSpotMgr.inst().update(Const.RED_SPOT_SKILL);
  }
  /** A test by the server's developers: the client shows the changes. */
  private netPushTest({ changesInfo }: Messages['NetPack_RoleChangesTest_PUSH']): void {
    new InfoRoleChanges().initFromObj(changesInfo ?? null);
  }
}
