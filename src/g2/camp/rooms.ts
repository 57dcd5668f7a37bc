// A part of `G2CampMgr`: the rooms of camps. Requests without a room's id are about the one where the role is.
import { type Callback, call, Dictionary } from 'engine';
import { Log } from 'g/common/Log';
import type { Maybe } from 'g/common/Maybe';
import { GErrors } from 'g/define/GErrors';
import { G2CacheMgr } from 'g2/CacheMgr';
import { Addr } from 'g2/common/Addr';
import { Const } from 'g2/define/Const';
import type { Messages } from 'g2/define/messages.gen';
import { G2EventMgr } from 'g2/EventMgr';
import { checkName } from 'g2/game/checkName';
import type { CampNodePos } from 'g2/info/InfoCamp';
import { InfoCampNodeDetail } from 'g2/info/InfoCampNodeDetail';
import { InfoCampNodeLog } from 'g2/info/InfoCampNodeLog';
import type { InfoCISSOps } from 'g2/info/InfoCISSOps';
import { ask } from 'g2/Manager';
import { G2NetMgr } from 'g2/NetMgr';
import { G2NodeMgr } from 'g2/NodeMgr';
import { G2ViewMgr } from 'g2/ViewMgr';
import { G2WorldMgr } from 'g2/WorldMgr';
import { moveRole, moveRoleTo } from './moveRole';

// The room where the role is

/** The last room stays after the role has left the camp: look at the role's address first. */
export function curCampNodeInfo(): InfoCampNodeDetail | null {
  return G2CacheMgr.inst().get(G2CacheMgr.CACHE_ID_CUR_CAMP_NODE);
}
export function installCurCampNodeFromPb(message: Maybe<Messages['CampNode']>): InfoCampNodeDetail {
  const room = new InfoCampNodeDetail();
  room.initFromObj(message);
  G2CacheMgr.inst().set(G2CacheMgr.CACHE_ID_CUR_CAMP_NODE, room);
  return room;
}
/** Loads the room where the role is. The callback gets a result code and the room. */
export function loadCampNode(complete: Callback): void {
  const onReply = (reply: Messages['NetPack_CampLoadNode_RSP']) => {
    const error = G2NetMgr.getErrorCode(reply);
    if (error === GErrors.OK) return call(complete, error, installCurCampNodeFromPb(reply.campNode));
    // Removed first, so that nobody takes the last room for the present one.
    G2CacheMgr.inst().remove(G2CacheMgr.CACHE_ID_CUR_CAMP_NODE);
    call(complete, error, null);
  };
  ask(G2NetMgr.NET_RPC_CAMP_LOAD_NODE, null, onReply, { overlay: false, always: true });
}
export function onNetPuchCampNodeLvUpdate({
  campNodeID,
  oldLv,
  newLv,
}: Messages['NetPack_Camp_CampNodeLvUpdate']): void {
  const room = curCampNodeInfo();
  if (room?.getID() !== campNodeID) {
    return Log.error(`CampMgr.onNetPuchCampNodeLvUpdate():the role isn't in the room:${campNodeID}`);
  }
  room.setLv(newLv);
  G2EventMgr.inst().event(G2EventMgr.EVENT_ID_CAMP_NODE_LV_UPDATE, [campNodeID, oldLv, newLv]);
}

// Changing rooms

/** Goes into another room of the same camp. */
export function enterCampNode(campNodeID: string): void {
  G2NodeMgr.inst().journey.go(G2NetMgr.NET_RPC_CAMP_ENTER_NODE, { campNodeID }, () => {
    moveRole([Addr.FIELD_CAMP_NODE_ID, campNodeID]);
    loadEnteredRoom();
  });
}
/** Goes into a room of a camp elsewhere: a journey over these nodes. */
export function enterCampNode1(campNodeID: string, path: Maybe<readonly number[]>, complete: Callback = null): void {
  if (!path) return Log.error('CampMgr.enterCampNode1():null _path');
  if (!G2WorldMgr.inst().checkPath(path).check) return Log.error(`CampMgr.enterCampNode1():invalid _path:${path}`);
  G2NodeMgr.inst().journey.go(G2NetMgr.NET_RPC_CAMP_ENTER_NODE_1, { campNodeID, path: [...path] }, ({ addr }) => {
    moveRoleTo(addr);
    loadEnteredRoom(complete);
  });
}
function loadEnteredRoom(complete: Callback = null): void {
  G2NodeMgr.inst().journey.loadRoom((error: number, room: InfoCampNodeDetail | null) => {
    G2ViewMgr.inst().closeAllDialog(); // open dialogs are about the room that the role has left
    G2EventMgr.inst().event(G2EventMgr.EVENT_ID_CAMP_NODE_ENTERED, [error, room]);
    call(complete);
  });
}

// Building

/** The callback gets the new room. */
export function createCampNode(
  campId: string,
  x: number,
  y: number,
  campNodeCfgId: number,
  cost: InfoCISSOps,
  complete: Callback = null,
): void {
  const onReply = ({ campNode }: Messages['NetPack_CampCreateNode_RSP']) => {
    const room = new InfoCampNodeDetail();
    room.initFromObj(campNode);
    G2EventMgr.inst().event(G2EventMgr.EVENT_ID_CAMP_NODE_CREATE, [room]);
    call(complete, room);
  };
  const request = { campId, x, y, campNodeCfgId, cissCost: cost.toOBJ() };
  ask(G2NetMgr.NET_RPC_CAMP_CREATE_NODE, request, onReply);
}
/** The new level comes as a push. */
export function upgradeCampNode(campNodeID: string, cost: InfoCISSOps, complete: Callback = null): void {
  const request = { campNodeID, cissCost: cost.toOBJ() };
  ask(G2NetMgr.NET_RPC_CAMP_UPGRADE_CAMP_NODE, request, () => call(complete));
}
/** The callback gets the new cells of all rooms that had to move. */
export function campMoveNode(campNodeID: string, destPos: CampNodePos, complete: Callback = null): void {
  const onReply = ({ campNodeIDs, poss }: Messages['NetPack_CampMoveNode_RSP']) => {
    if (!campNodeIDs.length || campNodeIDs.length !== poss.length) return;
    const cells = new Dictionary<string, CampNodePos>();
    for (const [i, id] of campNodeIDs.entries()) cells.set(id, poss[i]);
    G2EventMgr.inst().event(G2EventMgr.EVENT_ID_CAMP_NODE_MOVED, [cells]);
    call(complete, cells);
  };
  ask(G2NetMgr.NET_RPC_CAMP_MOVE_NODE, { campNodeID, destPos }, onReply);
}
export function removeNode(campNodeID: string, secondPwd: string | null, complete: Callback = null): void {
  const onReply = () => {
    G2EventMgr.inst().event(G2EventMgr.EVENT_ID_CAMP_NODE_REMOVE, [campNodeID]);
    call(complete);
  };
  const request = secondPwd ? { campNodeID, secondPwd } : { campNodeID };
  ask(G2NetMgr.NET_RPC_CAMP_REMOVE_NODE, request, onReply);
}

// Settings

export function checkCampNodeName(name: string | null | undefined): { success: boolean; errorMsg: string } {
  return checkName(name, Const.CAMPNODE_NAME_MIN, Const.CAMPNODE_NAME_MAX);
}
export function setNodeName(name: string, complete: Callback = null): void {
  const onReply = () => {
    const room = curCampNodeInfo();
    if (!room) return Log.error('CampMgr.setNodeName():null campNodeInfo.');
    room.name = name;
    G2EventMgr.inst().event(G2EventMgr.EVENT_ID_CAMP_NODE_NAME_UPDATE, [room.getID(), name]);
    call(complete);
  };
  ask(G2NetMgr.NET_RPC_CAMP_SET_NODE_NAME, { name }, onReply);
}
export function campNodeSetAuth(leagueAuth: number, leagueEntry: boolean, complete: Callback = null): void {
  const onReply = ({ entryCampNodeID }: Messages['NetPack_CampNodeSetAuth_RSP']) => {
    const room = curCampNodeInfo();
    if (room) Object.assign(room, { leagueAuth, leagueEntry: entryCampNodeID === room.getID() });
    G2EventMgr.inst().event(G2EventMgr.EVENT_ID_CAMP_NODE_AUTH_SET, [leagueAuth, entryCampNodeID]);
    call(complete);
  };
  ask(G2NetMgr.NET_RPC_CAMP_NODE_SET_AUTH, { leagueAuth, leagueEntry }, onReply);
}
/** The callback gets the lines, oldest first. */
export function campNodeLog(complete: Callback = null): void {
  const onReply = ({ logs }: Messages['NetPack_CampNodeLog_RSP']) => {
    const lines = logs.map(message => {
      const line = new InfoCampNodeLog();
      line.initFromObj(message);
      return line;
    });
    call(complete, lines);
  };
  ask(G2NetMgr.NET_RPC_CAMP_NODE_LOG, null, onReply);
}

/** The callback gets a result code, and the furniture stands where its record says. */
export function furnSetPos(furnId: string, x: number, y: number, complete: Callback = null): void {
  const onReply = (reply: Messages['NetPack_FurnSetPos_RSP']) => {
    const error = G2NetMgr.getErrorCode(reply);
    const furn = G2NetMgr.detectError(error) ? null : curCampNodeInfo()?.getFurn(furnId);
    furn?.setX(x);
    furn?.setY(y);
    call(complete, error);
  };
  ask(G2NetMgr.NET_RPC_FURN_SET_POS, { furnId, x, y }, onReply, { overlay: false, silent: true });
}
