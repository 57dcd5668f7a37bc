// Rooms of camps. Their owner builds, improves, moves and tears them down.
import { CAMP_AUTH_NONE, SECOND_PWD_FUNC_CAMPNODE_DESTROY } from 'g2/define/constants';
import type { Area } from '../area';
import { roomLevel } from '../camp/building';
import {
  addRoom,
  addressOf,
  type Camp,
  campWith,
  needAccess,
  needOwner,
  type Room,
  roomOf,
  siteAt,
  tell,
} from '../camp/camps';
import { logOf, note } from '../camp/log';
import { roomMessage } from '../camp/messages';
import { pay } from '../camp/payment';
import { placeOf, type Role } from '../role';
import { lookup, rows } from '../tables';
import { need } from '../world';
import { needSecondPassword } from './secondPasswords';

type Cell = Pick<Room, 'x' | 'y'>;
type Placed = Pick<Room, 'x' | 'y' | 'kind'>;

const roomAt = (camp: Camp, { x, y }: Cell) => camp.rooms.find(room => room.x === x && room.y === y);

/** Whether all rooms can be reached from the first one. */
function areConnected(cells: Cell[]): boolean {
  const reached = cells.slice(0, 1);
  for (const { x, y } of reached) {
    reached.push(...cells.filter(cell => !reached.includes(cell) && Math.abs(cell.x - x) + Math.abs(cell.y - y) === 1));
  }
  return reached.length === cells.length;
}

const isRoof = (kind: number) => !!lookup('CampNode', kind)?.IsRoof;
/** Refuses rooms on a roof. */
function needFreeRoofs(others: Placed[], { x, y, kind }: Placed): void {
  const [above, below] = [y - 1, y + 1].map(row => others.find(room => room.x === x && room.y === row));
  need(!above || !isRoof(kind), 'ERR_CAMP_HAS_NODE_ABOVE_ROOT');
  need(!below || !isRoof(below.kind), 'ERR_CAMP_HAS_ROOF_BELOW_NODE');
}

/** The cost of a room, which rises with the way from the entrance. Required knowledge stays the same. */
function costAt({ x, y }: Cell, cost = ''): string {
  const factor = 1 + (Math.abs(x) + Math.abs(y)) * (rows('Game')[0]?.CampNodeCostRatio ?? 0);
  return cost.replace(/(BAG_UPDATE:\d+),(-\d+)/g, (_all, item, count) => `${item},${Math.ceil(count * factor)}`);
}

function needGround(camp: Camp, { x, y }: Cell): void {
  const { Left, Top, Right, Bottom } = siteAt(camp.nodeID)!;
  need(x >= -Left && x <= Right && y >= -Top && y <= Bottom);
}

function ownRoom(role: Role, campNodeID: string): Room {
  const { camp } = roomOf(role);
  needOwner(role, camp);
  const room = camp.rooms.find(({ id }) => id === campNodeID);
  need(room);
  return room;
}
/** A room of the role's camp, except the entrance, which can't be moved or torn down. */
function innerRoom(role: Role, campNodeID: string): Room {
  const room = ownRoom(role, campNodeID);
  need(room !== room.camp.rooms[0]);
  return room;
}

export const rooms: Area = {
  requests: {
    NET_RPC_CAMP_ENTER_NODE({ role }, { campNodeID }) {
      const room = roomOf(role).camp.rooms.find(({ id }) => id === campNodeID);
      need(room && !placeOf(role).furnID);
      needAccess(role, room);
      role.addr = addressOf(room);
    },

    NET_RPC_CAMP_CREATE_NODE({ role }, { campId, x, y, campNodeCfgId, cissCost }) {
      const camp = campWith(role.world, campId);
      needOwner(role, camp);
      const site = siteAt(camp.nodeID);
      const isTaken = roomAt(camp, { x, y }) || !areConnected([...camp.rooms, { x, y }]);
      need(site && !isTaken && site.CampNodeEnables.includes(campNodeCfgId));
      need(camp.rooms.length < site.MaxNode, 'ERR_CAMP_MAX_LIMIT');
      needGround(camp, { x, y });
      needFreeRoofs(camp.rooms, { x, y, kind: campNodeCfgId });
      pay(role, costAt({ x, y }, roomLevel({ kind: campNodeCfgId, lv: 1 })?.Cost), cissCost);
      return { campNode: roomMessage(addRoom(camp, campNodeCfgId, x, y)) };
    },
    NET_RPC_CAMP_UPGRADE_CAMP_NODE({ role }, { campNodeID, cissCost }) {
      const room = ownRoom(role, campNodeID);
      const next = roomLevel({ kind: room.kind, lv: room.lv + 1 });
      need(next, 'ERR_CAMP_NODE_MAX_LV');
      pay(role, next.Cost, cissCost);
      room.lv++;
      note(room, role, `把房间升到了Lv.${room.lv}`);
      tell(room)('NET_PUSH_CAMP_NODE_LV_UPDATE', { campNodeID, oldLv: room.lv - 1, newLv: room.lv });
    },

    /** Moves a room to a free cell, or exchanges it with the one there. */
    NET_RPC_CAMP_MOVE_NODE({ role }, { campNodeID, destPos }) {
      const room = innerRoom(role, campNodeID);
      const target = { x: destPos?.x ?? 0, y: destPos?.y ?? 0 };
      needGround(room.camp, target);
      const other = roomAt(room.camp, target);
      need(other !== room.camp.rooms[0]);
      const rest = room.camp.rooms.filter(each => each !== room);
      need(other || areConnected([...rest, target]), 'ERR_CAMP_MOVE_CONNECTIVITY');
      const moved = [{ ...room, ...target }];
      if (other && other !== room) moved.push({ ...other, x: room.x, y: room.y });
      const unmoved = rest.filter(each => each !== other);
      for (const each of moved) needFreeRoofs([...unmoved, ...moved], each);
      for (const { id, x, y } of moved) Object.assign(room.camp.rooms.find(each => each.id === id)!, { x, y });
      return { campNodeIDs: moved.map(({ id }) => id), poss: moved.map(({ x, y }) => ({ x, y })) };
    },
    NET_RPC_CAMP_REMOVE_NODE({ role }, { campNodeID, secondPwd }) {
      const room = innerRoom(role, campNodeID);
      const rest = room.camp.rooms.filter(each => each !== room);
      need(!room.furns.length, 'ERR_CAMP_NODE_REMOVE_HAS_FURN');
      need(![...role.world.roles].some(each => placeOf(each).roomID === room.id), 'ERR_CAMP_MOVE_HAS_ROLE');
      need(areConnected(rest), 'ERR_CAMP_NODE_REMOVE_CONNECTIVITY');
      needSecondPassword(role, SECOND_PWD_FUNC_CAMPNODE_DESTROY, secondPwd);
      room.camp.rooms = rest;
      room.camp.ssid++;
    },

    NET_RPC_CAMP_SET_NODE_NAME({ role }, { name }) {
      const room = ownRoom(role, roomOf(role).id);
      room.name = name;
      room.camp.ssid++;
      note(room, role, '给房间起名', name);
    },
    NET_RPC_CAMP_NODE_SET_AUTH({ role }, { leagueAuth, leagueEntry }) {
      const room = ownRoom(role, roomOf(role).id);
      need(
        leagueAuth === CAMP_AUTH_NONE || rows('CampAuth').some(({ ID, Selectable }) => Selectable && ID === leagueAuth),
      );
      need(leagueAuth === CAMP_AUTH_NONE || siteAt(room.camp.nodeID)?.EnableShare, 'ERR_CAMP_CANT_SHARE');
      if (room.leagueAuth !== leagueAuth) note(room, role, '改了房间权限');
      room.leagueAuth = leagueAuth;
      if (leagueEntry) for (const each of room.camp.rooms) each.leagueEntry = each === room;
      else room.leagueEntry = false;
      return { entryCampNodeID: room.camp.rooms.find(each => each.leagueEntry)?.id ?? '' };
    },
    NET_RPC_CAMP_NODE_LOG: ({ role }) => ({ logs: logOf(ownRoom(role, roomOf(role).id)) }),
  },
};
