// Camps with their rooms and furniture, for as long as the servers run.
import { randomUUID } from 'node:crypto';
import { CAMP_AUTH_HIGH, CAMP_AUTH_NONE, POS_TYPE_CAMP, POS_TYPE_FURN } from 'g2/define/constants';
import type { Messages } from 'g2/define/messages.gen';
import type { Item } from '../areas/bag';
import { nodeOf } from '../areas/node';
import type { Session } from '../gateway';
import type { Pet } from '../pets/pets';
import { placeOf, type Role } from '../role';
import { lookup, rows, wordsOf } from '../tables';
import { need, stateOf, type World } from '../world';
import { note } from './log';

export interface Camp {
  id: string;
  owner: Role;
  nodeID: number;
  /** Rooms; the first one is the entrance. */
  rooms: Room[];
  /** The number of the state of all boxes: higher after each change. */
  ssid: number;
}
export interface Room {
  id: string;
  camp: Camp;
  kind: number;
  lv: number;
  name: string;
  x: number;
  y: number;
  /** Rights of other roles in the room, even of other leagues: a lone player shall have camps to visit. */
  leagueAuth: number;
  leagueEntry: boolean;
  skinID: number;
  furns: Furniture[];
}
export interface Furniture {
  id: string;
  room: Room;
  kind: number;
  lv: number;
  name: string;
  x: number;
  y: number;
  /** 0: the look of its level. */
  skinID: number;
  items: Item[];
  /** Pets in a nest, with their owners. */
  pets: { pet: Pet; owner: Role }[];
  orders: Messages['MakeRecord'][];
  /** Slot -> plant. */
  plants: Map<number, Messages['Plant']>;
  /** The water in a collector at that hour of the world. */
  water: { amount: number; hour: number };
}

/** The row of the camps that can be founded at a node; undefined where nobody can settle. */
export const siteAt = (nodeID: number) => lookup('Camp', lookup('Node', nodeID)?.Camp);

const campsOf = stateOf((_world: World) => new Map<string, Camp>());

export const campsAt = (world: World, nodeID: number) =>
  [...campsOf(world).values()].filter(camp => camp.nodeID === nodeID);
export const campsOwnedBy = (role: Role) => [...campsOf(role.world).values()].filter(({ owner }) => owner === role);

export function campWith(world: World, id: string): Camp {
  const camp = campsOf(world).get(id);
  need(camp);
  return camp;
}

export function foundCamp(owner: Role, nodeID: number, kind: number): Camp {
  const camp: Camp = { id: randomUUID(), owner, nodeID, rooms: [], ssid: 1 };
  addRoom(camp, kind, 0, 0);
  campsOf(owner.world).set(camp.id, camp);
  return camp;
}
/** "木屋", "木屋2": rooms of a kind can be told apart before their owner names them. */
export function freeName({ rooms }: Camp, kind: number): string {
  const name = wordsOf(lookup('CampNode', kind)?.Name);
  const names = [name, ...rooms.map((_, i) => `${name}${i + 2}`)];
  return names.find(each => !rooms.some(room => room.name === each))!;
}
export function addRoom(camp: Camp, kind: number, x: number, y: number): Room {
  const row = lookup('CampNode', kind);
  const room: Room = {
    id: randomUUID(),
    camp,
    kind,
    lv: 1,
    name: freeName(camp, kind),
    x,
    y,
    leagueAuth: CAMP_AUTH_NONE,
    leagueEntry: false,
    skinID: row?.InitSkinID ?? 0,
    furns: [],
  };
  camp.rooms.push(room);
  note(room, camp.owner, '建好了这个房间');
  return room;
}

/** The camp where a role comes back to life: at first the one that it begins with. */
export const homeOf = stateOf((role: Role) => ({
  camp: foundCamp(role, nodeOf(role), rows('Camp')[0]?.CampNodeEnables[0] ?? 0),
}));

// Places of roles

export function addressOf({ id, camp }: Room, inside?: Furniture): string {
  const ids = `${camp.nodeID}.${camp.id}.${id}`;
  return inside ? `${POS_TYPE_FURN}:${ids}.${inside.id}` : `${POS_TYPE_CAMP}:${ids}`;
}

export function roomOf(role: Role): Room {
  const { campID = '', roomID } = placeOf(role);
  const room = campWith(role.world, campID).rooms.find(({ id }) => id === roomID);
  need(room);
  return room;
}
export function furnitureOf(role: Role, furnID: string): Furniture {
  const furn = roomOf(role).furns.find(({ id }) => id === furnID);
  need(furn);
  return furn;
}
export const rolesIn = (furn: Furniture) =>
  [...furn.room.camp.owner.world.roles].filter(role => placeOf(role).furnID === furn.id);

/** `tell(room)('NET_PUSH_...', { ... })` reaches everybody in the room. */
export const tell =
  ({ id, camp }: Room): Session['push'] =>
  (name, message) => {
    for (const player of camp.owner.world.players) if (placeOf(player.role).roomID === id) player.push(name, message);
  };

// Rights of roles

/** One of `CAMP_AUTH_...`. */
export const rightsOf = (role: Role, { camp, leagueAuth }: Room) => (camp.owner === role ? CAMP_AUTH_HIGH : leagueAuth);
/** Refuses roles that may not enter the room. */
export function needAccess(role: Role, room: Room): void {
  need(rightsOf(role, room) !== CAMP_AUTH_NONE, 'ERR_CAMP_AUTH_LIMIT');
}

/** Refuses all but the owner and other residents. */
export function needResident(role: Role, room: Room, reason = 'ERR_CAMP_AUTH_LIMIT'): void {
  need(rightsOf(role, room) === CAMP_AUTH_HIGH, reason);
}

/** Refuses all but the owner. */
export function needOwner(role: Role, { owner }: Camp, reason = 'ERR_CAMP_AUTH_LIMIT'): void {
  need(owner === role, reason);
}
export function ownFurniture(role: Role, furnID: string): Furniture {
  const furn = furnitureOf(role, furnID);
  needOwner(role, furn.room.camp);
  return furn;
}
