import { GErrors } from 'g/define/GErrors';
import { Const } from 'g2/define/Const';
import type { Messages } from 'g2/define/messages.gen';
import { commonResponse } from 'g2/game/responses';
import { playSoundByAudioID } from 'g2/game/sounds';
import { moveRoleTo } from './camp/moveRole';
import { G2EventMgr } from './EventMgr';
import { Manager } from './Manager';
import { G2NetMgr } from './NetMgr';
import { G2NodeMgr } from './NodeMgr';
import { G2RoleMgr } from './RoleMgr';
import { G2TBattleMgr } from './TBattleMgr';
import { G2ViewMgr } from './ViewMgr';

const LEAVES_TBATTLE = '您当前处于领地战状态,现在回家,将退出领地战状态,并且本次领地战无法再次进入.是否确定?';

/** The camp where the player comes back to life. The way there takes one step from anywhere. */
export class G2HomeMgr extends Manager {
  /** Null for none. */
  getHomeCampID(): string | null {
    return G2RoleMgr.inst().getMyRoleInfo()?.getHomeCampID() || null;
  }

  /** Ends with EVENT_ID_HOME_BACK. */
  back(): void {
    if (G2TBattleMgr.inst().getRoleStatus() !== Const.TBATTLE_ROLE_STATUS_JOINED) return this.setOut();
    G2ViewMgr.inst().showConfirmDialog('是否确定回家', LEAVES_TBATTLE, '确定', '取消', null, (selection: boolean) => {
      if (selection) this.setOut();
    });
  }
  private setOut(): void {
    if (!G2NodeMgr.inst().journey.begin()) return;
    this.onPush(G2NetMgr.NETCMD_HOME_BACK_RSP, this.netHomeBackRsp);
    this.netHomeBackReq();
  }
  netHomeBackReq(): void {
    G2NetMgr.inst().send2gate(G2NetMgr.NETCMD_HOME_BACK_REQ);
  }
  private netHomeBackRsp(
    reply: Messages['NetPack_Home_Back_RSP'],
    command: typeof G2NetMgr.NETCMD_HOME_BACK_RSP,
  ): void {
    this.deinit(); // stops listening: each request has one answer
    const { journey } = G2NodeMgr.inst();
    if (commonResponse(command, reply)) return journey.end('asked');
    moveRoleTo(reply.addr);
    journey.loadRoom((error: number) => {
      G2ViewMgr.inst().closeAllDialog(); // open dialogs are about the place that the role has left
      if (error === GErrors.OK) return G2EventMgr.inst().event(G2EventMgr.EVENT_ID_HOME_BACK);
      G2ViewMgr.inst().tip('加载营地节点失败');
      G2EventMgr.inst().event(G2EventMgr.EVENT_ID_CAMP_ENTERED); // the role is in the camp all the same
    });
    playSoundByAudioID(Const.SOUND_ID_UI_BACKHOME);
  }

  /** Makes the camp where the role is its home: from now on it comes back to life here. */
  setHome(): void {
    const onReply = ({ campID }: Messages['NetPack_HomeSet_RSP']) => {
      G2RoleMgr.inst().getMyRoleInfo()!.setHomeCampID(campID);
      G2EventMgr.inst().event(G2EventMgr.EVENT_ID_HOME_UPDATE);
      G2ViewMgr.inst().tip('已经将复活点设置为此营地');
    };
    this.ask(G2NetMgr.NET_RPC_HOME_SET, null, onReply, { overlay: false });
  }
}
