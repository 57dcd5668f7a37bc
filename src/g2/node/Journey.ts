import { type Callback, call, timer } from 'engine';
import { Log } from 'g/common/Log';
import { G2BattleMgr_V1 } from 'g2/battle/BattleMgr_V1';
import { G2CacheMgr } from 'g2/CacheMgr';
import { G2CampMgr } from 'g2/CampMgr';
import { moveRole } from 'g2/camp/moveRole';
import { Addr } from 'g2/common/Addr';
import { Const } from 'g2/define/Const';
import type { Messages } from 'g2/define/messages.gen';
import { G2EventMgr } from 'g2/EventMgr';
import { G2GuideMgr } from 'g2/GuideMgr';
import { InfoNode } from 'g2/info/InfoNode';
import { ask } from 'g2/Manager';
import { G2NetMgr } from 'g2/NetMgr';
import { G2QCMgr } from 'g2/QCMgr';
import { G2RoleMgr } from 'g2/RoleMgr';
import { G2TBattleMgr } from 'g2/TBattleMgr';
import { G2ViewMgr } from 'g2/ViewMgr';
import { G2WorldMgr } from 'g2/WorldMgr';

/** Milliseconds that the server has for an answer. */
const PATIENCE = 5000;

type State = 'none' | 'asked' | 'shown' | 'arriving';
/** The player waits, and can touch nothing. */
const isWaiting = (state: State) => state === 'asked' || state === 'arriving';

/**
 * The role's way to another place, whatever leads there, in four states: none; asked, until the server lets the role go;
 * shown, while the map plays the way; arriving, until the place is there. Each one ends: with its answer, with a refusal,
 * or when the server has been silent for too long.
 */
export class Journey {
  private m_state: State = 'none';

  get isShown(): boolean {
    return this.m_state === 'shown';
  }
  end(): void {
    this.turn('none');
  }
  private turn(state: State): void {
    const views = G2ViewMgr.inst();
    const wasWaiting = isWaiting(this.m_state) && views.isLoading; // a lost connection has uncovered the screen
    this.m_state = state;
    timer.clear(this, this.onTimeout);
    if (isWaiting(state)) {
      views.showLoading();
      timer.once(PATIENCE, this, this.onTimeout);
    }
    if (wasWaiting) views.hideLoading();
    if (state === 'shown') views.showMapRegionMovingMask();
    if (state === 'none') views.hideMapRegionMovingMask();
  }
  /** Should the answer still come, the journey goes on. */
  private onTimeout(): void {
    const wasArriving = this.m_state === 'arriving';
    this.end();
    G2ViewMgr.inst().tip('服务器没有响应，请重试。');
    if (wasArriving) this.showPlace();
  }

  /** For who asks the server to let the role go. False: it is on its way already. */
  begin(): boolean {
    if (this.m_state !== 'none') return false;
    this.turn('asked');
    return true;
  }
  ask(path: readonly number[]): void {
    if (this.resume() || !this.begin()) return;
    G2NetMgr.inst().send2gate(G2NetMgr.NETCMD_NODE_GOTO_REQ, 'NetPack_GotoNode_REQ', { path: [...path] });
    G2ViewMgr.inst().showMapRegionMovingMask();
  }
  onAnswer(reply: Messages['NetPack_GotoNode_RSP']): void {
    const role = G2RoleMgr.inst().getMyRoleInfo();
    if (!role) return Log.error('Journey.onAnswer():null myRoleInfo');
    if (G2NetMgr.detectError(reply)) {
      if (this.m_state === 'asked') this.end(); // else an earlier request was answered late
      return;
    }
    moveRole([Addr.FIELD_POS_TYPE, Const.POS_TYPE_NONE]);
    role.setMovingStatus(true);
    role.setMovingDestNodeID(reply.nodeId);
    this.keepMovePath(reply.nodeId);
    this.turn('shown');
    if (!G2EventMgr.inst().has(G2EventMgr.EVENT_ID_GOTO_NODE_RSP)) this.arrive(); // no map on show plays the way
    G2EventMgr.inst().event(G2EventMgr.EVENT_ID_GOTO_NODE_RSP);
    G2GuideMgr.inst().passStep(G2GuideMgr.GUIDE_ID_15_MAP, 3, () => G2GuideMgr.inst().nextStep());
  }
  /** The map plays the way that was tapped last. Until a late answer came, that may have been another one. */
  private keepMovePath(nodeID: number): void {
    const way = G2CacheMgr.inst().get(G2CacheMgr.CACHE_ID_MOVE_PATH);
    if (way?.path[way.path.length - 1] === nodeID) return;
    const start = G2RoleMgr.inst().getMyRoleNodeID();
    G2CacheMgr.inst().set(G2CacheMgr.CACHE_ID_MOVE_PATH, G2WorldMgr.inst().worldFindPath(start, nodeID));
  }

  /** After a refused arrival the server still has the role on its way, and refuses all else: it arrives first. */
  resume(): boolean {
    const isStranded = this.m_state === 'none' && G2RoleMgr.inst().getMyRolePosType() === Const.POS_TYPE_NONE;
    if (isStranded) this.arrive();
    return isStranded;
  }
  arrive(): void {
    moveRole([Addr.FIELD_POS_TYPE, Const.POS_TYPE_NONE]); // a login may tell where the role set out
    this.turn('arriving');
    const onReply = (reply: Messages['NetPack_NodeEnter_RSP']) => {
      if (G2NetMgr.detectError(reply)) return this.end();
      const role = G2RoleMgr.inst().getMyRoleInfo()!;
      moveRole([Addr.FIELD_POS_TYPE, Const.POS_TYPE_NODE], [Addr.FIELD_NODE_ID, role.getMovingDestNodeID()]);
      role.setMovingStatus(false);
      role.setMovingDestNodeID(0);
      this.loadNode();
    };
    ask(G2NetMgr.NET_RPC_NODE_ENTER, null, onReply, { overlay: false, silent: true });
  }
  /** The node where the role is: also after a login, and out of a camp. */
  loadNode(): void {
    this.turn('arriving');
    G2NetMgr.inst().send2gate(G2NetMgr.NETCMD_NODE_LOAD_REQ, 'NetPack_Node_Load_REQ', {});
  }
  onLoaded(reply: Messages['NetPack_Node_Load_RSP']): void {
    const isRefused = G2NetMgr.detectError(reply);
    if (!isRefused) this.installCurNodePb(reply.node);
    if (this.m_state !== 'arriving') return; // after so long the role is there, or has gone on
    this.end();
    this.showPlace();
  }
  /** The room where the role is. The callback gets what `loadCampNode` tells. */
  loadRoom(complete: Callback): void {
    this.turn('arriving');
    G2CampMgr.inst().loadCampNode((...answer: unknown[]) => {
      this.end();
      call(complete, ...answer);
    });
  }
  installCurNodePb(message: Messages['NetPack_Node_Load_RSP']['node']): void {
    const node = new InfoNode();
    node.initFromPb(message);
    G2CacheMgr.inst().set(G2CacheMgr.CACHE_ID_CUR_NODE, node);
  }
  /** Who has arrived is there, even if the place could not be loaded. A late answer may find the role gone on. */
  private showPlace(): void {
    if (G2RoleMgr.inst().getMyRolePosType() !== Const.POS_TYPE_NODE) return;
    G2EventMgr.inst().event(G2EventMgr.EVENT_ID_ENTER_NODE);
    G2BattleMgr_V1.inst().autoRecoverBattle();
    G2TBattleMgr.inst().autoRecoverPrepareDialog();
    G2QCMgr.inst().autoRecoverDialog();
  }
}
