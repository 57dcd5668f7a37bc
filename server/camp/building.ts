// Furniture is built, improved and torn down. Everybody in the room sees it.
import { randomUUID } from 'node:crypto';
import { hourOf } from '../areas/timeWeather';
import type { Role } from '../role';
import { rows } from '../tables';
import { need } from '../world';
import { type Furniture, type Room, rolesIn, tell } from './camps';
import { kindRow, levelRow } from './kinds';
import { note } from './log';
import { furnMessage } from './messages';
import { freePlace } from './placing';

export const roomLevel = ({ kind, lv }: Pick<Room, 'kind' | 'lv'>) =>
  rows('CampNodeLv').find(({ CampNodeID, Lv }) => CampNodeID === kind && Lv === lv);

/** The reason why a piece can't come into the room: it has no use or no place there. */
export function whyNot(room: Room, kind: number): string | undefined {
  const level = roomLevel(room);
  if (!level?.FurEnables.includes(kind)) return 'ERR_FURN_MOVE_NOT_SUPPORT_IN_CAMP_NODE';
  const areas = [kind, ...room.furns.map(furn => furn.kind)].map(each => kindRow(each)?.Area ?? 0);
  return areas.reduce((sum, area) => sum + area, 0) > level.Area ? 'ERR_CAMP_INSUFFICIENT_AREA' : undefined;
}
export function needFit(room: Room, kind: number): void {
  const reason = whyNot(room, kind);
  need(!reason, reason);
}
/** Whether nobody rests or lives in it, and nothing lies, grows or is made in it. */
export const isEmpty = (furn: Furniture) =>
  !furn.items.length && !furn.pets.length && !furn.orders.length && !furn.plants.size && !rolesIn(furn).length;

export function build(room: Room, kind: number, lv = 1, who = room.camp.owner): Furniture {
  const furn: Furniture = {
    id: randomUUID(),
    room,
    kind,
    lv,
    name: '',
    x: 0,
    y: 0,
    skinID: 0,
    items: [],
    pets: [],
    orders: [],
    plants: new Map(),
    water: { amount: 0, hour: hourOf(room.camp.owner.world) },
  };
  place(furn, room);
  note(room, who, '添了', kind);
  return furn;
}
/** Puts a piece into a room. */
export function place(furn: Furniture, room: Room): void {
  Object.assign(furn, freePlace(room, furn), { room });
  room.furns.push(furn);
  room.camp.ssid++;
  tell(room)('NET_PUSH_FURN_CREATE', { furn: furnMessage(furn) });
}
export function remove(furn: Furniture): void {
  const { room } = furn;
  room.furns = room.furns.filter(each => each !== furn);
  room.camp.ssid++;
  tell(room)('NET_PUSH_FURN_DESTROY', { furnID: furn.id });
}
export function tearDown(furn: Furniture, who: Role): void {
  remove(furn);
  note(furn.room, who, '拆了', furn.kind);
}
export function upgrade(furn: Furniture, who: Role): void {
  furn.lv++;
  note(furn.room, who, '升级了', furn.kind);
  tell(furn.room)('NETCMD_FURN_LV_UPDATE_PUSH', { furnID: furn.id, oldLV: furn.lv - 1, newLV: furn.lv });
}
/** The row of the next level; undefined at the highest one. */
export const nextLevel = ({ kind, lv }: Furniture) => levelRow({ kind, lv: lv + 1 });
