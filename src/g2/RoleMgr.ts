import { type Callback, call, createView, Dictionary } from 'engine';
import { Common as Base } from 'g/common/Common';
import { Log } from 'g/common/Log';
import type { Maybe } from 'g/common/Maybe';
import { GErrors } from 'g/define/GErrors';
import type { Addr } from 'g2/common/Addr';
import { Common } from 'g2/common/Common';
import { Const } from 'g2/define/Const';
import { G2Errors } from 'g2/define/Errors';
import type { Messages } from 'g2/define/messages.gen';
import { filterWord } from 'g2/game/filterWord';
import { ifStillHere } from 'g2/game/ifStillHere';
import { commonResponse } from 'g2/game/responses';
import { InfoMyRole } from 'g2/info/InfoMyRole';
import type { InfoOutlook } from 'g2/info/InfoOutlook';
import { InfoRoleBrief } from 'g2/info/InfoRoleBrief';
import { InfoRoleDetail } from 'g2/info/InfoRoleDetail';
import { G2CacheMgr } from './CacheMgr';
import { G2DataMgr } from './DataMgr';
import { G2EventMgr } from './EventMgr';
import { Manager } from './Manager';
import { G2NetMgr } from './NetMgr';
import { G2ViewMgr } from './ViewMgr';

type AddrChanges = Dictionary<string, { oldVal: any; newVal: any }>;

/** The player's own role. Its record lies in the session cache, which drops it at logout. */
export class G2RoleMgr extends Manager {
  init(): void {}

  installMyRolePb(message: Messages['Role']): void {
    const role = new InfoMyRole();
    role.initFromPb(message);
    G2CacheMgr.inst().set(G2CacheMgr.CACHE_ID_MY_ROLE, role);
  }

  /** Null before the first entry and after logout. */
  getMyRoleInfo(): InfoMyRole | null {
    return G2CacheMgr.inst().get(G2CacheMgr.CACHE_ID_MY_ROLE);
  }
  getMyID(): string | null {
    return this.getMyRoleInfo()?.getID() ?? null;
  }
  getMyGender(): number {
    return this.getMyRoleInfo()?.getGender() ?? Const.GENDER_UNKNOWN;
  }

  // Only to be called while a role plays.

  getMyRoleAddr(): Addr {
    return this.getMyRoleInfo()!.getAddr();
  }
  getMyRolePosType(): number {
    return this.getMyRoleAddr().getPosType();
  }
  getMyRoleNodeID(): number {
    return this.getMyRoleAddr().getNodeID();
  }
  getMyRoleRegionID(): number {
    return G2DataMgr.inst().lookupNode(this.getMyRoleNodeID())?.Region ?? 0;
  }
  /** The figure with the weapon of that slot, or with none. */
  getMyOutlook(weaponSlot: number | null = null): InfoOutlook {
    return this.getMyRoleInfo()!.getOutlook(weaponSlot);
  }

  showChangeRoleNameDialog(itemID: string): void {
    G2ViewMgr.inst().showDialog(createView('g2.view.item.ChangeRoleNameDialog', itemID), true);
  }
  /** The item pays for it. */
  changeRoleName(itemID: string, newName: string, complete: Callback = null): void {
    const error = Common.checkRoleName(newName);
    if (error !== GErrors.OK) return G2ViewMgr.inst().tipError(error);
    if (filterWord(newName).hasDirty) return G2ViewMgr.inst().tipError(G2Errors.ERR_ROLE_NAME_DIRTY);
    if (newName === this.getMyRoleInfo()!.name) return;
    this.ask(G2NetMgr.NET_RPC_CHANGE_ROLE_NAME, { itemID, newName }, () => {
      const role = this.getMyRoleInfo()!;
      const oldName = role.name;
      role.name = newName;
      G2EventMgr.inst().event(G2EventMgr.EVENT_ID_ROLE_NAME_CHANGED, [oldName, newName]);
      call(complete);
    });
  }

  showChangeRoleFaceDialog(itemID: string): void {
    G2ViewMgr.inst().showDialog(createView('g2.view.role.ChangeRoleFaceDialog', itemID));
  }
  /** Face part -> piece. The item pays for it. */
  changeRoleFace(
    itemID: string,
    gender: number,
    nielian: Maybe<Dictionary<number, number>>,
    complete: Callback = null,
  ): void {
    if (!nielian) return Log.error('RoleMgr.changeRoleFace():null _nielian');
    const request = { itemID, gender, nielian: Base.convertDictionary2Array(nielian) };
    this.ask(G2NetMgr.NET_RPC_CHANGE_ROLE_FACE, request, () => {
      Object.assign(this.getMyRoleInfo()!, { gender, nielian });
      G2EventMgr.inst().event(G2EventMgr.EVENT_ID_ROLE_FACE_CHANGED);
      call(complete);
    });
  }

  // Other players' roles

  /** The callback gets the code of the answer, and null for a role that isn't there. Nothing is shown. */
  reqRoleBrief(roleID: string, complete: (errorCode: number, brief: InfoRoleBrief | null) => void): void {
    const onReply = (reply: Messages['NetPack_GetRoleBrief_RSP']) =>
      complete(G2NetMgr.getErrorCode(reply), briefOf(reply.roleInfo));
    this.ask(G2NetMgr.NET_RPC_GET_ROLE_BRIEF, { roleID }, onReply, { overlay: false, silent: true });
  }
  /** For buttons, see `OtherRoleDialog`; null for the usual ones. */
  showOtherRoleDialogByID(roleID: string, buttons: readonly number[] | null = null): void {
    const open = ifStillHere((brief: InfoRoleBrief) => this.showOtherRoleDialog(brief, buttons));
    G2ViewMgr.inst().showLoading();
    this.reqRoleBrief(roleID, (errorCode, brief) => {
      G2ViewMgr.inst().hideLoading();
      if (G2NetMgr.detectError(errorCode)) return;
      if (brief) open(brief);
      else G2ViewMgr.inst().tipError(G2Errors.ERR_ROLE_NAME_NOT_EXIST);
    });
  }
  showOtherRoleDialog(brief: InfoRoleBrief, buttons: readonly number[] | null = null): void {
    const dialog = createView('g2.view.common.OtherRoleDialog', buttons);
    dialog.setUserData(brief);
    G2ViewMgr.inst().showDialog(dialog);
  }

  /** The callback follows a success alone. */
  getRoleDetail(roleID: string, complete: ((detail: InfoRoleDetail) => void) | null = null): void {
    const command = G2NetMgr.NET_RPC_GET_ROLE_DETAIL;
    const onReply = (reply: Messages['NetPack_GetRoleDetail_RSP']) => {
      if (commonResponse(command, reply)) return;
      if (!reply.roleInfo) return G2ViewMgr.inst().tipError(G2Errors.ERR_ROLE_NAME_NOT_EXIST);
      const detail = new InfoRoleDetail();
      detail.initFromPb(reply.roleInfo);
      complete?.(detail);
    };
    this.ask(command, { roleID }, onReply, { silent: true });
  }
  showOtherRoleDetailDialog(roleID: string, closeOtherDialogs = true): void {
    const open = (detail: InfoRoleDetail) =>
      G2ViewMgr.inst().showDialogAbout('g2.view.common.OtherRoleDetailDialog', detail, closeOtherDialogs);
    this.getRoleDetail(roleID, ifStillHere(open));
  }

  /** The only way to change the address. Fields that are not named keep their values. */
  updateRoleAddr(values: Dictionary<string, unknown> | null): void {
    if (!values) return Log.error('RoleMgr.updateRoleAddr():null _values.');
    const addr = this.getMyRoleInfo()?.getAddr();
    if (!addr) return Log.error('RoleMgr.updateRoleAddr():null addr.');
    const changes: AddrChanges = new Dictionary();
    values.keys.forEach((field, i) => {
      const [oldVal, newVal] = [addr.getVal(field), values.values[i] ?? null];
      // Ids come as numbers and as texts.
      if (String(oldVal) !== String(newVal)) changes.set(field, { oldVal, newVal });
    });
    if (!changes.keys.length) return;
    changes.keys.forEach((field, i) => {
      addr.setVal(field, changes.values[i].newVal);
    });
    G2EventMgr.inst().event(G2EventMgr.EVENT_ID_ROLE_ADDR_UPDATE, [changes]);
    Log.debug(G2RoleMgr.addrChanges2String(changes));
  }
  static addrChanges2String(changes: AddrChanges): string {
    const lines = changes.keys.map((field, i) => `${field} ${changes.values[i].oldVal}->${changes.values[i].newVal}`);
    return `#角色地址变化:\n${lines.join('\n')}`;
  }
}

function briefOf(message: Maybe<Messages['RoleBrief']>): InfoRoleBrief | null {
  if (!message) return null;
  const brief = new InfoRoleBrief();
  brief.initFromObj(message);
  return brief;
}
