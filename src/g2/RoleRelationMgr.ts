import { type Callback, call } from 'engine';
import { Log } from 'g/common/Log';
import { G2CacheMgr } from './CacheMgr';
import { Common } from './common/Common';
import { Const } from './define/Const';
import type { Command, Request } from './define/commands';
import type { Messages } from './define/messages.gen';
import { G2EventMgr } from './EventMgr';
import { InfoFriendRequest } from './info/InfoFriendRequest';
import { InfoRoleBrief } from './info/InfoRoleBrief';
import { InfoRoleRelation } from './info/InfoRoleRelation';
import type { InfoRoleRelations } from './info/InfoRoleRelations';
import { Manager } from './Manager';
import { G2NetMgr } from './NetMgr';
import { G2RedSpotMgr } from './RedSpotMgr';
import { G2RoleMgr } from './RoleMgr';

const { CACHE_ID_ROLE_RELATION_FRIEND_REQUEST_LIST: REQUESTS } = G2CacheMgr;
/** Requests without the overlay: the player goes on while the server answers. */
const MEANWHILE = { overlay: false };

/**
 * Friends, the blacklist, and requests to become friends. The player's actions are only sent: the server's pushes
 * change the lists. Requests are known once they have been listed; before that a new one only lights the red dot.
 */
export class G2RoleRelationMgr extends Manager {
  init(): void {
    this.onPush(G2NetMgr.NET_PUSH_ROLE_RELATION_FRIEND_REQUEST_RECV, this.onNetPushFriendRequestRecv);
    this.onPush(G2NetMgr.NET_PUSH_ROLE_RELATION_FRIEND_REQUEST_DELETE, this.onNetPushFriendRequestDelete);
    this.onPush(G2NetMgr.NET_PUSH_ROLE_RELATION_CREATE, this.onNetPushRoleRelationCreate);
    this.onPush(G2NetMgr.NET_PUSH_ROLE_RELATION_DELETE, this.onNetPushRoleRelationDelete);
  }
  private send<C extends Command>(command: C, request: Request<C>, complete: Callback): void {
    this.ask(command, request, () => call(complete), MEANWHILE);
  }

  // Requests to become friends

  onNetPushFriendRequestRecv({ friendRequest }: Messages['NetPack_RoleRelation_FriendRequestRecv_PUSH']): void {
    if (!friendRequest) return Log.error('RoleRelationMgr.onNetPushFriendRequestRecv():null friendRequestPb.');
    const request = readRequest(friendRequest);
    this.getFriendRequestList()?.push(request);
    const role = G2RoleMgr.inst().getMyRoleInfo();
    // By the clock that also tells when the player last looked.
    if (role) role.latestFriendRequestTime = Common.getEstimateServerTime();
    G2RedSpotMgr.inst().update(Const.RED_SPOT_FRIEND_REQUEST);
    G2EventMgr.inst().event(G2EventMgr.EVENT_ID_ROLE_RELATION_FRIEND_REQUEST_RECV, [request]);
  }
  onNetPushFriendRequestDelete({ id }: Messages['NetPack_RoleRelation_FriendRequest_Delete_PUSH']): void {
    const request = this.deleteFriendRequest(id);
    if (request) G2EventMgr.inst().event(G2EventMgr.EVENT_ID_ROLE_RELATION_FRIEND_REQUEST_DELETE, [request]);
  }

  /** Null until the server has told it. */
  getFriendRequestList(): InfoFriendRequest[] | null {
    return G2CacheMgr.inst().get(REQUESTS);
  }
  deleteFriendRequest(id: string): InfoFriendRequest | undefined {
    const requests = this.getFriendRequestList() ?? [];
    const index = requests.findIndex(request => request.id === id);
    return index < 0 ? undefined : requests.splice(index, 1)[0];
  }
  friendRequestList(complete: Callback = null): void {
    const command = G2NetMgr.NET_RPC_ROLE_RELATION_FRIEND_REQUEST_LIST;
    const onReply = ({ list }: Messages['NetPack_RoleRelationFriendRequestList_RSP']) => {
      G2CacheMgr.inst().set(REQUESTS, list.map(readRequest));
      call(complete);
    };
    this.ask(command, null, onReply, MEANWHILE);
  }

  friendRequest(roleID: string, complete: Callback = null): void {
    this.send(G2NetMgr.NET_RPC_ROLE_RELATION_FRIEND_REQUEST, { roleID }, complete);
  }
  friendRequestReject(id: string, complete: Callback = null): void {
    this.send(G2NetMgr.NET_RPC_ROLE_RELATION_FRIEND_REQUEST_REJECT, { id }, complete);
  }
  friendRequestAgree(id: string, complete: Callback = null): void {
    this.send(G2NetMgr.NET_RPC_ROLE_RELATION_FRIEND_REQUEST_AGREE, { id }, complete);
  }

  // Friends and the blacklist

  private getRelations(): InfoRoleRelations | undefined {
    return G2RoleMgr.inst().getMyRoleInfo()?.roleRelationsInfo;
  }
  onNetPushRoleRelationCreate({ roleRelationInfo, roleInfo }: Messages['NetPack_RoleRelation_Create_PUSH']): void {
    if (!roleRelationInfo) return Log.error('RoleRelationMgr.onNetPushRoleRelationCreate():null roleRelationPb.');
    if (!roleInfo) return Log.error('RoleRelationMgr.onNetPushRoleRelationCreate():null rolePb.');
    const relation = new InfoRoleRelation();
    relation.initFromObj(roleRelationInfo);
    this.getRelations()?.installRoleInfo(readRole(roleInfo));
    this.getRelations()?.installRoleRelation(relation);
    G2EventMgr.inst().event(G2EventMgr.EVENT_ID_ROLE_RELATION_CREATE, [relation]);
  }
  onNetPushRoleRelationDelete({ id }: Messages['NetPack_RoleRelation_Delete_PUSH']): void {
    const relation = this.getRelations()?.deleteRelation(id);
    if (relation) G2EventMgr.inst().event(G2EventMgr.EVENT_ID_ROLE_RELATION_DELETE, [relation]);
  }

  /** Updates the names, levels and online states of roles on a list. */
  relationList(type: number, complete: Callback = null): void {
    const onReply = ({ roles }: Messages['NetPack_RoleRelationList_RSP']) => {
      for (const role of roles) this.getRelations()?.installRoleInfo(readRole(role));
      call(complete);
    };
    this.ask(G2NetMgr.NET_RPC_ROLE_RELATION_LIST, { type }, onReply, MEANWHILE);
  }
  relationDelete(id: string, complete: Callback = null): void {
    this.send(G2NetMgr.NET_RPC_ROLE_RELATION_DELETE, { id }, complete);
  }
  relationBlack(roleID: string, complete: Callback = null): void {
    this.send(G2NetMgr.NET_RPC_ROLE_RELATION_BLACK, { roleID }, complete);
  }
}

function readRequest(message: Messages['FriendRequest']): InfoFriendRequest {
  const request = new InfoFriendRequest();
  request.initFromObj(message);
  return request;
}
function readRole(message: Messages['RoleBrief']): InfoRoleBrief {
  const role = new InfoRoleBrief();
  role.initFromObj(message);
  return role;
}
