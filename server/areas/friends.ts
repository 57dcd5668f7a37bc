// Friends, blacklists, and requests to become friends.
import { randomUUID } from 'node:crypto';
import { ROLE_RELATION_BLACK, ROLE_RELATION_FRIEND } from 'g2/define/constants';
import type { Area } from '../area';
import { brief } from '../brief';
import type { Role } from '../role';
import { isOnline, isStranger, roleWithID, strangersOf } from '../strangers';
import { rows } from '../tables';
import { need, stateOf, type World } from '../world';
import { membershipOf } from './leagues';

interface Relation {
  id: string;
  type: number;
  other: Role;
  time: number;
}
interface FriendRequest {
  id: string;
  from: Role;
  to: Role;
  time: number;
}

/** Id -> relation. Two friends have one each, with the same id. */
const relationsOf = stateOf((_role: Role) => new Map<string, Relation>());
/** Id -> request, until it is answered. */
const requestsIn = stateOf((_world: World) => new Map<string, FriendRequest>());
const memoryOf = stateOf((_role: Role) => ({
  latestRequestTime: 0,
  /** Roles that the stranger has refused once. */
  refused: new Set<Role>(),
  /** Whether a friend has told others about the role. */
  isTalkedAbout: false,
}));

const listOf = (role: Role, type: number) => [...relationsOf(role).values()].filter(each => each.type === type);
const knows = (role: Role, type: number, other: Role) => listOf(role, type).some(each => each.other === other);
const isFull = (role: Role, type: number) => {
  const [{ RoleRelationFriendMax, RoleRelationBlackMax }] = rows('Game');
  return listOf(role, type).length >= (type === ROLE_RELATION_FRIEND ? RoleRelationFriendMax : RoleRelationBlackMax);
};

const tellRelation = ({ id, type, other, time }: Relation) => ({ id, type, roleID: other.id, time });
const tellRequest = ({ id, from, time }: FriendRequest) => ({ id, roleInfo: brief(from), time });

function relate(role: Role, type: number, other: Role, id: string = randomUUID()): void {
  const relation = { id, type, other, time: role.world.nowSec() };
  relationsOf(role).set(id, relation);
  role.push('NET_PUSH_ROLE_RELATION_CREATE', { roleRelationInfo: tellRelation(relation), roleInfo: brief(other) });
}

export function askToBeFriends(from: Role, to: Role): void {
  const { world } = from;
  const isBetween = (each: FriendRequest) => [each.from, each.to].every(role => role === from || role === to);
  need(from !== to);
  need(!knows(from, ROLE_RELATION_FRIEND, to), 'ERR_RELATION_FRIEND_EXIST');
  need(![...requestsIn(world).values()].some(isBetween), 'ERR_RELATION_FRIEND_REQUEST_EXIST');
  needRoomForFriends(from, to);
  const request = { id: randomUUID(), from, to, time: world.nowSec() };
  requestsIn(world).set(request.id, request);
  memoryOf(to).latestRequestTime = request.time;
  to.push('NET_PUSH_ROLE_RELATION_FRIEND_REQUEST_RECV', { friendRequest: tellRequest(request) });
}
function needRoomForFriends(role: Role, other: Role): void {
  need(!isFull(role, ROLE_RELATION_FRIEND), 'ERR_RELATION_FRIEND_MAX_LIMIT');
  need(!isFull(other, ROLE_RELATION_FRIEND), 'ERR_RELATION_OTHER_FRIEND_MAX_LIMIT');
}

/**
 * A request that was answered before isn't an error: it is a second tap, made before the player could see the change.
 */
function answer(role: Role, id: string, agrees: boolean): void {
  const request = requestsIn(role.world).get(id);
  if (!request) return;
  const { from, to } = request;
  need(to === role);
  if (agrees) needRoomForFriends(to, from);
  requestsIn(role.world).delete(id);
  to.push('NET_PUSH_ROLE_RELATION_FRIEND_REQUEST_DELETE', { id });
  if (agrees) befriend(to, from);
}
export function befriend(role: Role, other: Role): void {
  const id = randomUUID();
  relate(role, ROLE_RELATION_FRIEND, other, id);
  relate(other, ROLE_RELATION_FRIEND, role, id);
}

export function addToBlacklist(role: Role, other: Role): void {
  need(other !== role);
  need(!knows(role, ROLE_RELATION_BLACK, other), 'ERR_RELATION_BLACK_EXIST');
  need(!isFull(role, ROLE_RELATION_BLACK), 'ERR_RELATION_BLACK_MAX_LIMIT');
  relate(role, ROLE_RELATION_BLACK, other);
}

/** Strangers who are online answer. Loners refuse the first time. */
function answerAsStranger({ id, from, to }: FriendRequest): void {
  if (!isStranger(to) || !isOnline(to)) return;
  const { refused } = memoryOf(to);
  const agrees = !!membershipOf(to).leagueID || refused.has(from);
  if (!agrees) refused.add(from);
  if (agrees && isFull(from, ROLE_RELATION_FRIEND)) return; // until there is room
  answer(to, id, agrees);
  if (agrees) talkAbout(from);
}
/** Once, a stranger who knows the role's first friend asks to become friends. */
function talkAbout(role: Role): void {
  const memory = memoryOf(role);
  if (!memory.isTalkedAbout) askByStranger(role);
  memory.isTalkedAbout = true;
}
/** Lets the next stranger ask who has no relation to the role yet. */
export function askByStranger(role: Role): void {
  const requests = [...requestsIn(role.world).values()];
  const isNew = (other: Role) =>
    ![...relationsOf(role).values()].some(each => each.other === other) &&
    !requests.some(({ from, to }) => from === other || to === other);
  const stranger = strangersOf(role.world).find(isNew);
  if (stranger && !isFull(role, ROLE_RELATION_FRIEND)) askToBeFriends(stranger, role);
}

export const friends: Area = {
  requests: {
    NET_RPC_ROLE_RELATION_FRIEND_REQUEST({ role, world }, { roleID }) {
      askToBeFriends(role, roleWithID(world, roleID));
    },
    NET_RPC_ROLE_RELATION_FRIEND_REQUEST_LIST({ role, world }) {
      return { list: [...requestsIn(world).values()].filter(({ to }) => to === role).map(tellRequest) };
    },
    NET_RPC_ROLE_RELATION_FRIEND_REQUEST_AGREE({ role }, { id }) {
      answer(role, id, true);
    },
    NET_RPC_ROLE_RELATION_FRIEND_REQUEST_REJECT({ role }, { id }) {
      answer(role, id, false);
    },

    NET_RPC_ROLE_RELATION_LIST: ({ role }, { type }) => ({
      roles: listOf(role, type).map(({ other }) => brief(other)),
    }),
    NET_RPC_ROLE_RELATION_DELETE({ role }, { id }) {
      const relation = relationsOf(role).get(id);
      need(relation);
      for (const each of [role, relation.other]) {
        if (relationsOf(each).delete(id)) each.push('NET_PUSH_ROLE_RELATION_DELETE', { id });
      }
    },
    NET_RPC_ROLE_RELATION_BLACK({ role, world }, { roleID }) {
      addToBlacklist(role, roleWithID(world, roleID));
    },
  },

  roleInfo: role => ({
    relations: [...relationsOf(role).values()].map(tellRelation),
    latestFriendRequestTime: memoryOf(role).latestRequestTime,
  }),

  passTime(world) {
    for (const request of requestsIn(world).values()) answerAsStranger(request);
  },
};
