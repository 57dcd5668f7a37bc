import { type Callback, call } from 'engine';
import { Log } from 'g/common/Log';
import { G2BattleMgr_V1 } from 'g2/battle/BattleMgr_V1';
import { G2CacheMgr } from 'g2/CacheMgr';
import { G2CampMgr } from 'g2/CampMgr';
import { moveRole } from 'g2/camp/moveRole';
import { Addr } from 'g2/common/Addr';
import { Const } from 'g2/define/Const';
import type { Command, Reply, Request } from 'g2/define/commands';
import type { Messages } from 'g2/define/messages.gen';
import { G2EventMgr } from 'g2/EventMgr';
import { G2GuideMgr } from 'g2/GuideMgr';
import { Overlay } from 'g2/game/Overlay';
import { commonResponse } from 'g2/game/responses';
import { InfoNode } from 'g2/info/InfoNode';
import { ask } from 'g2/Manager';
import { G2NetMgr, type Result } from 'g2/NetMgr';
import { G2QCMgr } from 'g2/QCMgr';
import { G2RoleMgr } from 'g2/RoleMgr';
import { G2TBattleMgr } from 'g2/TBattleMgr';
import { G2ViewMgr } from 'g2/ViewMgr';
import { G2WorldMgr } from 'g2/WorldMgr';

type Step = 'none' | 'asked' | 'shown' | 'arriving' | 'loading';

/**
 * The role's way to another place, for all that lead there: one at a time. Its steps are none; asked, until the server
 * lets the role go; shown, while the map plays the way; arriving, until the server has brought it there; and loading,
 * until the node is on show. Each step ends: with its answer, with a refusal, or when the server has been silent for
 * too long.
 */
export class Journey {
  private m_step: Step = 'none';
  private readonly m_overlay = new Overlay(() => this.onSilence());

  get isShown(): boolean {
    return this.m_step === 'shown';
  }
  /** With a step, it only ends that one: a late answer must not end a later step. */
  end(step = this.m_step): void {
    if (step === this.m_step) this.turn('none');
  }
  /** Dead roles go nowhere: nothing may cover the screen of their rebirth. */
  private turn(step: Step): void {
    this.m_step = G2RoleMgr.inst().getMyRoleInfo()?.getDeadStatus() ? 'none' : step;
    const views = G2ViewMgr.inst();
    if (this.m_step === 'shown') views.showMapRegionMovingMask();
    if (this.m_step === 'none') views.hideMapRegionMovingMask();
    if (this.m_step === 'none' || this.m_step === 'shown') this.m_overlay.hide();
    else this.m_overlay.show(this.m_step === 'arriving');
  }
  /** The node is there without its message, too. Should another answer still come, the journey goes on. */
  private onSilence(): void {
    const isThere = this.m_step === 'loading';
    this.end();
    if (isThere) this.showPlace();
    else Overlay.tellSilence();
  }

  // Setting out

  /**
   * After a refused arrival the server still has the role on its way, and refuses everything else: the role has to
   * arrive first.
   */
  resume(): boolean {
    const isStranded = this.m_step === 'none' && G2RoleMgr.inst().getMyRolePosType() === Const.POS_TYPE_NONE;
    if (isStranded) this.arrive();
    return isStranded;
  }
  /** For requests whose answer is a command of its own. Returns false when the role is on its way already. */
  begin(): boolean {
    if (this.m_step !== 'none' || this.resume()) return false;
    this.turn('asked');
    return true;
  }
  /** Sends any other request. The step follows a success, and loads the new place. */
  go<C extends Command>(command: C, request: Request<C> | null, step: (reply: Reply<C>) => void): void {
    if (this.m_step === 'none' && !this.resume()) this.request(command, request, step);
  }
  private request<C extends Command>(command: C, request: Request<C> | null, step: (reply: Reply<C>) => void): void {
    this.turn('arriving');
    const onReply = (reply: Reply<C>) => {
      if (commonResponse(command, reply as Result | null)) this.end('arriving');
      else step(reply);
    };
    ask(command, request, onReply, { overlay: false, silent: true });
  }

  // Over the map

  travel(path: readonly number[]): void {
    if (!this.begin()) return;
    G2NetMgr.inst().send2gate(G2NetMgr.NETCMD_NODE_GOTO_REQ, 'NetPack_GotoNode_REQ', { path: [...path] });
    G2ViewMgr.inst().showMapRegionMovingMask();
  }
  onAnswer(reply: Messages['NetPack_GotoNode_RSP']): void {
    const role = G2RoleMgr.inst().getMyRoleInfo();
    if (!role) return Log.error('Journey.onAnswer():null myRoleInfo');
    if (G2NetMgr.detectError(reply)) return this.end('asked');
    moveRole([Addr.FIELD_POS_TYPE, Const.POS_TYPE_NONE]);
    role.setMovingStatus(true);
    role.setMovingDestNodeID(reply.nodeId);
    this.keepMovePath(reply.nodeId);
    this.turn('shown');
    if (!G2EventMgr.inst().has(G2EventMgr.EVENT_ID_GOTO_NODE_RSP)) this.arrive(); // no map is open
    G2EventMgr.inst().event(G2EventMgr.EVENT_ID_GOTO_NODE_RSP);
    G2GuideMgr.inst().passStep(G2GuideMgr.GUIDE_ID_15_MAP, 3, () => G2GuideMgr.inst().nextStep());
  }
  /** The map plays the way that was tapped last. A late answer may belong to an earlier one. */
  private keepMovePath(nodeID: number): void {
    const way = G2CacheMgr.inst().get(G2CacheMgr.CACHE_ID_MOVE_PATH);
    if (way?.path[way.path.length - 1] === nodeID) return;
    const start = G2RoleMgr.inst().getMyRoleNodeID();
    G2CacheMgr.inst().set(G2CacheMgr.CACHE_ID_MOVE_PATH, G2WorldMgr.inst().worldFindPath(start, nodeID));
  }
  arrive(): void {
    moveRole([Addr.FIELD_POS_TYPE, Const.POS_TYPE_NONE]); // a login may tell the place where the role set out
    this.request(G2NetMgr.NET_RPC_NODE_ENTER, null, () => {
      const role = G2RoleMgr.inst().getMyRoleInfo()!;
      moveRole([Addr.FIELD_POS_TYPE, Const.POS_TYPE_NODE], [Addr.FIELD_NODE_ID, role.getMovingDestNodeID()]);
      role.setMovingStatus(false);
      role.setMovingDestNodeID(0);
      this.loadNode();
    });
  }

  // The new place

  /** Loads the node where the role is, also after a login, and out of a camp. */
  loadNode(): void {
    this.turn('loading');
    G2NetMgr.inst().send2gate(G2NetMgr.NETCMD_NODE_LOAD_REQ, 'NetPack_Node_Load_REQ', {});
  }
  onLoaded(reply: Messages['NetPack_Node_Load_RSP']): void {
    if (this.m_step !== 'loading') return; // by now the role is there, or has gone on
    if (!G2NetMgr.detectError(reply)) this.installCurNodePb(reply.node);
    this.end();
    this.showPlace();
  }
  installCurNodePb(message: Messages['NetPack_Node_Load_RSP']['node']): void {
    const node = new InfoNode();
    node.initFromPb(message);
    G2CacheMgr.inst().set(G2CacheMgr.CACHE_ID_CUR_NODE, node);
  }
  /** A role that has arrived is there, even if the place could not be loaded. */
  private showPlace(): void {
    G2EventMgr.inst().event(G2EventMgr.EVENT_ID_ENTER_NODE);
    G2BattleMgr_V1.inst().autoRecoverBattle();
    G2TBattleMgr.inst().autoRecoverPrepareDialog();
    G2QCMgr.inst().autoRecoverDialog();
  }
  /** Loads the room where the role is. The callback gets the same as that of `loadCampNode`. */
  loadRoom(complete: Callback): void {
    this.turn('arriving');
    G2CampMgr.inst().loadCampNode((...answer: unknown[]) => {
      this.end('arriving');
      call(complete, ...answer);
    });
  }
}
