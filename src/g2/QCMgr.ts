import { type Callback, call, createView } from 'engine';
import { Log } from 'g/common/Log';
import { GErrors } from 'g/define/GErrors';
import { Const } from 'g2/define/Const';
import type { Messages } from 'g2/define/messages.gen';
import type { InfoRoleQC } from 'g2/info/InfoRoleQC';
import { G2BattleMgr_V1 } from './battle/BattleMgr_V1';
import { G2DataMgr } from './DataMgr';
import { G2EventMgr } from './EventMgr';
import { Manager } from './Manager';
import { G2NetMgr } from './NetMgr';
import { G2RoleMgr } from './RoleMgr';
import { G2ViewMgr } from './ViewMgr';

/**
 * Sparring duels. A challenge waits for its answer in the role's own record, on both sides, and runs out there without a
 * word from the server. The fight that follows is one like any other.
 */
export class G2QCMgr extends Manager {
  static readonly RULE =
    '1、双方处于同一区域才能进行切磋<br>2、切磋仅会消耗饱食度，不扣除生命，不消耗装备耐久、道具和弹药<br>3、切磋不会增加PK值，也不能获得任何知识与技能经验';

  init(): void {
    this.onPush(G2NetMgr.NET_PUSH_QC_REQUEST, this.onNetPushRequest);
    this.onPush(G2NetMgr.NET_PUSH_QC_RESPONSE, this.onNetPushResponse);
  }

  getInfo(): InfoRoleQC | null {
    const role = G2RoleMgr.inst().getMyRoleInfo();
    if (!role) Log.error('QCMgr.getInfo():null my role info.');
    return role?.roleQCInfo ?? null;
  }
  infoSet(status: number, time: number, roleID: string, roleName: string): void {
    const info = this.getInfo();
    if (info) Object.assign(info, { qcStatus: status, qcTime: time, qcRoleID: roleID, qcRoleName: roleName });
  }
  resetInfo(): void {
    this.getInfo()?.reset();
  }
  /** The end of the open challenge, on the server's clock: the same for both sides. */
  getExpireTime(): number {
    return (this.getInfo()?.qcTime ?? 0) + (G2DataMgr.inst().lookupGame('QCTimeout') ?? 0);
  }

  request(roleID: string, complete: Callback = null): void {
    this.ask(G2NetMgr.NET_RPC_QC_REQUEST, { roleID }, ({ qcTime, qcRoleName }) => {
      this.infoSet(Const.QC_STATUS_REQUESTING, qcTime, roleID, qcRoleName);
      this.showRequestDialog();
      call(complete);
    });
  }
  /** Whatever the server says to the answer, the challenge is over. */
  response(selection: boolean, complete: Callback = null): void {
    const onReply = () => {
      this.resetInfo();
      call(complete);
    };
    this.ask(G2NetMgr.NET_RPC_QC_RESPONSE, { selection }, onReply, { always: true });
  }

  private onNetPushRequest({ qcTime, qcRoleID, qcRoleName }: Messages['NetPack_QC_Request_PUSH']): void {
    this.infoSet(Const.QC_STATUS_RESPONDING, qcTime, qcRoleID, qcRoleName);
    G2BattleMgr_V1.inst().afterBattle(() => this.autoRecoverDialog(), true);
  }
  private onNetPushResponse({ errorCode, selection }: Messages['NetPack_QC_Response_PUSH']): void {
    G2NetMgr.detectError(errorCode);
    // Another role may have challenged the player since then: that challenge is still open.
    if (this.getInfo()?.qcStatus === Const.QC_STATUS_REQUESTING) this.resetInfo();
    G2EventMgr.inst().event(G2EventMgr.EVENT_ID_QC_RESPONSE, [errorCode, selection]);
    if (errorCode === GErrors.OK && !selection) G2ViewMgr.inst().tip('对方拒绝了你的切磋请求.');
  }

  showRequestDialog(): void {
    G2ViewMgr.inst().showDialog(createView('g2.view.qc.QCRequestDialog'), true);
  }
  showResponseDialog(): void {
    G2ViewMgr.inst().showDialog(createView('g2.view.qc.QCResponseDialog'), true);
  }
  /** Opens the dialog of a pending challenge again. */
  autoRecoverDialog(): void {
    const status = this.getInfo()?.qcStatus;
    if (status === Const.QC_STATUS_REQUESTING) this.showRequestDialog();
    if (status === Const.QC_STATUS_RESPONDING) this.showResponseDialog();
  }
}
