import { type Callback, call, createView, type Views } from 'engine';
import { Log } from 'g/common/Log';
import type { Maybe } from 'g/common/Maybe';
import { GErrors } from 'g/define/GErrors';
import { Const } from 'g2/define/Const';
import { G2Errors } from 'g2/define/Errors';
import type { Messages } from 'g2/define/messages.gen';
import { ifStillHere } from 'g2/game/ifStillHere';
import { InfoAffair } from 'g2/info/InfoAffair';
import { InfoNearRoles } from 'g2/info/InfoNearRoles';
import type { InfoRoleNodeStatus } from 'g2/info/InfoRoleNodeStatus';
import { Journey } from 'g2/node/Journey';
import { G2AffairMgr } from './AffairMgr';
import { G2CacheMgr } from './CacheMgr';
import { G2DataMgr } from './DataMgr';
import { G2EventMgr } from './EventMgr';
import { Manager } from './Manager';
import { G2NetMgr } from './NetMgr';
import { G2NPCMgr } from './NPCMgr';
import { G2PropertyMgr } from './PropertyMgr';
import { G2RoleMgr } from './RoleMgr';
import { G2TBattleMgr } from './TBattleMgr';
import { G2ViewMgr } from './ViewMgr';
import { G2WorldMgr } from './WorldMgr';

/** Options of requests with an overlay and messages of their own. */
const OWN_WAY = { overlay: false, silent: true };

export interface NodeObj {
  /** Row of NodeObj. */
  id: number;
  /** Place in `G2WorldMgr.getPosTable`. */
  posID: number;
}

/**
 * Actions of the role in and between nodes. `reqGotoNode` begins a journey, which ends with EVENT_ID_ENTER_NODE. Login,
 * rebirth, and the ways home, into a camp and out of it use the same journey: the role is on one way at a time.
 */
export class G2NodeMgr extends Manager {
  readonly journey = new Journey();
  private m_isExploring = false;
  private m_exploreLoadingView: InstanceType<Views['ui.affair.ExploreLoadingViewUI']> | null = null;

  init(): void {
    this.onPush(G2NetMgr.NETCMD_NODE_LOAD_RSP, reply => this.journey.onLoaded(reply));
    this.onPush(G2NetMgr.NETCMD_NODE_GOTO_RSP, reply => this.journey.onAnswer(reply));
    this.onPush(G2NetMgr.NETCMD_ROLE_NODE_STATUS_UPDATE_PUSH, this.netRoleNodeStatusUpdatePush);
    this.onPush(G2NetMgr.NET_PUSH_NODE_EXPLORE, this.netpushNodeExplore);
    this.onPush(G2NetMgr.NET_PUSH_NODE_SA_COMPLETE, this.netpushNodeSAComplete);
    for (const event of this.exploreEnders) this.listen(event, () => this.setIsExploring(false));
  }
  override deinit(): void {
    super.deinit();
    this.halt();
  }
  /** Ends the journey or the search that is under way. */
  halt(): void {
    this.journey.end();
    this.setIsExploring(false);
  }

  // The way into a node

  /** `OK` when the request was sent. The map is covered until the role has arrived. */
  reqGotoNode(path: Maybe<readonly number[]>): number {
    if (!path) {
      Log.error('NodeMgr.reqGotoNode():null _path');
      return GErrors.ERROR;
    }
    if (!G2WorldMgr.inst().checkPath(path).check) return G2Errors.ERR_NODE_GOTO_INVALID_PATH;
    this.journey.travel(path);
    return GErrors.OK;
  }
  /** Called when the role has gone the whole way on the map. */
  enter(): void {
    this.journey.arrive();
  }
  /** Loads the node where the role is. */
  netNodeLoad(): void {
    this.journey.loadNode();
  }

  // The role's knowledge of nodes

  /** Null without a role. */
  getRoleNodeStatusInfo(): InfoRoleNodeStatus | null {
    return G2RoleMgr.inst().getMyRoleInfo()?.getRoleNodeStatusInfo() ?? null;
  }
  getNodeStatus(nodeID: number): number {
    const statuses = this.getRoleNodeStatusInfo();
    if (!statuses) Log.error('NodeMgr.getNodeStatus():null nodeStatusInfo.');
    return statuses?.getNodeStatus(nodeID) ?? Const.ROLE_NODE_STATUS_HIDE;
  }
  getAllUnlockNodeIDS(): number[] {
    const statuses = this.getRoleNodeStatusInfo();
    if (!statuses) Log.error('NodeMgr.getAllUnlockNodeIDS():null nodeStatusInfo.');
    const known = statuses?.getNodeIdList() ?? [];
    return known.filter(id => statuses!.getNodeStatus(id) === Const.ROLE_NODE_STATUS_UNLOCKED).sort((a, b) => a - b);
  }
  private netRoleNodeStatusUpdatePush(push: Messages['NetPack_RoleNodeStatusUpdate_PUSH']): void {
    const { nodeId, oldStatus, newStatus } = push;
    const statuses = this.getRoleNodeStatusInfo();
    if (!statuses) return Log.error('NodeMgr.netRoleNodeStatusUpdatePush():null nodeStatusInfo.');
    statuses.setStatus(nodeId, newStatus);
    if (newStatus === Const.ROLE_NODE_STATUS_UNLOCKED) G2WorldMgr.inst().addUnlockedNode(nodeId);
    G2EventMgr.inst().event(G2EventMgr.EVENT_ID_ROLE_NODE_STATUS_UPDATE, [nodeId, oldStatus, newStatus]);
  }

  /** People and things in a node, without people who are hidden. Null for a node that the tables don't describe. */
  getNodeObjs(nodeID: number): NodeObj[] | null {
    const tables = G2DataMgr.inst();
    const missing = (what: string, id: number) => {
      Log.error(`NodeMgr.getNodeObjs():can't find ${what} with id:${id}`);
      return null;
    };
    const node = tables.lookupNode(nodeID);
    if (!node) return missing('node cfg', nodeID);
    if (!node.NodeObjTableID) return [];
    const table = tables.lookupNodeObjTable(node.NodeObjTableID);
    if (!table) return missing('node obj table config', node.NodeObjTableID);
    const objects = table.ObjIDs.map((id, i) => ({ id, posID: table.PosIds[i] }));
    return objects.filter(({ id }) => {
      const object = tables.lookupNodeObj(id) ?? missing('node obj config', id);
      if (object?.ObjType !== Const.ENTITY_TYPE_NPC) return object !== null;
      return G2NPCMgr.inst().getNPCStatus(object.ObjId) === Const.NPC_STATUS_VISIBLE;
    });
  }

  // Other players here

  showNearRolesDialog(): void {
    const posType = G2RoleMgr.inst().getMyRolePosType();
    if (posType !== Const.POS_TYPE_NODE) return Log.error(`NodeMgr.showNearRolesDialog():invalid posType:${posType}`);
    const open = () => G2ViewMgr.inst().showDialog(createView('g2.view.near_roles.NearRolesDialog'), true);
    if (this.getNearRolesInfo()?.nodeID === G2RoleMgr.inst().getMyRoleNodeID()) open();
    else this.nearRoles(ifStillHere(open));
  }
  nearRoles(complete: Callback = null): void {
    this.ask(G2NetMgr.NET_RPC_NODE_NEAR_ROLES, null, reply => {
      this.setNearRolesByRsp(reply);
      call(complete);
    });
  }
  /** The roles found replace those nearby. */
  findRole(roleName: string, complete: Callback = null): void {
    this.ask(G2NetMgr.NET_RPC_NODE_FIND_ROLE, { roleName }, reply => {
      this.setNearRolesByRsp(reply);
      call(complete);
    });
  }
  setNearRolesByRsp(reply: Maybe<Messages['NetPack_NodeNearRoles_RSP']>): void {
    if (!reply) return Log.error('NodeMgr.setNearRolesByRsp():null _rsp');
    const posType = G2RoleMgr.inst().getMyRolePosType();
    if (posType !== Const.POS_TYPE_NODE) return Log.error(`NodeMgr.setNearRolesByRsp():invalid posType:${posType}`);
    const near = new InfoNearRoles();
    near.initFromObj(reply);
    near.nodeID = G2RoleMgr.inst().getMyRoleNodeID();
    G2CacheMgr.inst().set(G2CacheMgr.CACHE_ID_NEAR_ROLES, near);
  }
  getNearRolesInfo(): InfoNearRoles | null {
    return G2CacheMgr.inst().get(G2CacheMgr.CACHE_ID_NEAR_ROLES);
  }

  // Exploring: `exploreWait`, then the button turns, then `explore`. Without a waiting time `explore` alone.

  /**
   * From the wait on until the explore has been answered. A fight, another place, and a logout end it: whoever waits asks
   * before going on.
   */
  get isExploring(): boolean {
    return this.m_isExploring;
  }
  /** Events that end a search early. */
  get exploreEnders() {
    const { EVENT_ID_ROLE_ADDR_UPDATE, EVENT_ID_BATTLE_PREPAIR_VIEW_ENTER, EVENT_ID_BATTLE_START } = G2EventMgr;
    return [EVENT_ID_ROLE_ADDR_UPDATE, EVENT_ID_BATTLE_PREPAIR_VIEW_ENTER, EVENT_ID_BATTLE_START] as const;
  }
  /** Under the overlay nobody can begin another one. */
  private setIsExploring(isExploring: boolean): void {
    this.m_isExploring = isExploring;
    if (!isExploring) return void this.m_exploreLoadingView?.removeSelf();
    this.m_exploreLoadingView ??= createView('ui.affair.ExploreLoadingViewUI');
    G2ViewMgr.inst().addToLayer(G2ViewMgr.LAYER_LOADING, this.m_exploreLoadingView);
  }

  /** The energy for exploring here; null outside of nodes. */
  getExploreEngCost(): number | null {
    if (G2RoleMgr.inst().getMyRolePosType() !== Const.POS_TYPE_NODE) return null;
    const [nodeID, tables] = [G2RoleMgr.inst().getMyRoleNodeID(), G2DataMgr.inst()];
    const isInTBattle = G2TBattleMgr.inst().getRoleStatus() === Const.TBATTLE_ROLE_STATUS_JOINED;
    const row = isInTBattle ? tables.lookupNodeTBattle(nodeID) : tables.lookupNode(nodeID);
    if (row) return row.ExploreEngCost;
    const what = isInTBattle ? 'node tbattle config' : 'node config';
    Log.error(`NodeMgr.getExploreEngCost():can't find ${what} with nodeID:${nodeID}`);
    return null;
  }

  /** The callback gets a result code and, for a failure, the text to show. */
  exploreWait(complete: Callback = null): void {
    const fail = (code: number, text = G2DataMgr.inst().errorMsg(code)) => call(complete, code, text);
    const refuse = (reason: string) => {
      Log.error(`NodeMgr.exploreWait():${reason}`);
      fail(GErrors.ERROR);
    };
    if (this.m_isExploring) return refuse('already in exploring status...');
    G2AffairMgr.inst().closeAffairView();
    const posType = G2RoleMgr.inst().getMyRolePosType();
    if (posType !== Const.POS_TYPE_NODE) return refuse(`invalid posType:${posType}`);
    const cost = this.getExploreEngCost();
    if (cost === null) return refuse('null engCost');
    if (cost > 0 && G2PropertyMgr.inst().getProperty(Const.PROPERTY_ENG) < cost) {
      return fail(GErrors.ERROR, '精力不足,无法进行探索.');
    }
    this.setIsExploring(true);
    const onReply = (reply: Messages['NetPack_NodeExploreWait_RSP']) => {
      const code = G2NetMgr.getErrorCode(reply);
      if (!this.m_isExploring) return;
      if (code === GErrors.OK) return call(complete, GErrors.OK, '');
      this.setIsExploring(false);
      fail(code);
    };
    this.ask(G2NetMgr.NET_RPC_NODE_EXPLORE_WAIT, null, onReply, OWN_WAY);
  }
  /** The callback follows a success alone. */
  explore(complete: Callback = null): void {
    this.m_isExploring = true; // also where exploring takes no time
    const addr = G2RoleMgr.inst().getMyRoleAddr().toString();
    const onReply = (reply: Messages['NetPack_NodeExplore_RSP']) => {
      this.setIsExploring(false);
      const hasGone = G2RoleMgr.inst().getMyRoleAddr().toString() !== addr;
      if (hasGone || G2NetMgr.detectError(reply)) return;
      this.installExploreResult(reply);
      call(complete);
    };
    this.ask(G2NetMgr.NET_RPC_NODE_EXPLORE, null, onReply, OWN_WAY);
  }
  private netpushNodeExplore(push: Messages['NetPack_Node_Explore_PUSH']): void {
    this.installExploreResult(push);
  }
  private installExploreResult(result: Messages['NetPack_Node_Explore_PUSH']): void {
    this.setPendingNodeExploreResultToCache(result);
    const affair = result.affairInfo ? new InfoAffair() : null;
    affair?.initFromPb(result.affairInfo);
    this.processExploreRsp(affair);
  }
  /** Null tells the player that there was no encounter. */
  processExploreRsp(affair: InfoAffair | null): void {
    G2AffairMgr.inst().showAffairView(affair);
  }

  getPendingNodeExploreResultFromCache(): Messages['NetPack_Node_Explore_PUSH'] | null {
    return G2CacheMgr.inst().get(G2CacheMgr.CACHE_ID_PENDING_EXPLORE_RESULT);
  }
  setPendingNodeExploreResultToCache(result: Messages['NetPack_Node_Explore_PUSH'] | null): void {
    G2CacheMgr.inst().set(G2CacheMgr.CACHE_ID_PENDING_EXPLORE_RESULT, result);
  }

  private netpushNodeSAComplete({ nodeID }: Messages['NetPack_Node_SA_Complete_PUSH']): void {
    const role = G2RoleMgr.inst().getMyRoleInfo();
    if (!role) return Log.error('NodeMgr.netpushNodeSAComplete():null myRoleInfo');
    role.nodeSpecialAffairs.put(nodeID);
    G2EventMgr.inst().event(G2EventMgr.EVENT_ID_NODE_SA_COMPLETE, nodeID);
  }
}
