// Strangers who camp where players can: for visits, and as guests in a player's room.
import { CAMP_AUTH_LOW, CAMP_AUTH_NONE, GENDER_FEMAIL, GENDER_MALE } from 'g2/define/constants';
import { give } from '../areas/bag';
import { order } from '../areas/making';
import { goOutside } from '../areas/node';
import { sow } from '../areas/planting';
import { lieDown } from '../areas/stays';
import { faceOf, makeRole, placeOf, type Role } from '../role';
import { stateOf, type World } from '../world';
import { editBox } from './boxes';
import { build, isEmpty, nextLevel, roomLevel, tearDown, upgrade, whyNot } from './building';
import { addRoom, campsAt, type Furniture, foundCamp, type Room, rolesIn, roomOf, siteAt } from './camps';
import { numberOf, unlockedBy } from './kinds';

const PEOPLE = [
  { name: '禾嫂', gender: GENDER_FEMAIL, rights: CAMP_AUTH_LOW },
  { name: '老顾', gender: GENDER_MALE, rights: CAMP_AUTH_LOW },
  { name: '沈澈', gender: GENDER_MALE, rights: CAMP_AUTH_NONE },
];
/** Bed, box, work table, planter: each stands in the first room that has space for it. */
const THEIR_FURNITURE = [10, 20, 40, 130];
const PLANK = 40001;

/** Seconds until the plant in each slot is ripe. */
const SECONDS_TO_RIPENESS = [0, 40, 900];

const neighboursOf = stateOf((world: World) =>
  PEOPLE.map(({ name, gender, rights }, i) => ({ role: makeRole(world, name, gender, faceOf(gender, i + 1)), rights })),
);

/** Founds their camps at a place before the first player comes there. */
export function settleNeighbours(world: World, nodeID: number): void {
  const site = siteAt(nodeID)!;
  for (const { role, rights } of neighboursOf(world)) {
    if (campsAt(world, nodeID).some(({ owner }) => owner === role)) continue;
    const [entrance, ...others] = site.CampNodeEnables;
    const camp = foundCamp(role, nodeID, entrance);
    for (const [i, kind] of others.entries()) addRoom(camp, kind, 0, -1 - i);
    for (const room of camp.rooms) room.leagueAuth = rights;
    for (const kind of THEIR_FURNITURE) {
      const room = camp.rooms.find(each => !whyNot(each, kind));
      if (room) plantAll(build(room, kind));
    }
  }
}
function plantAll(furn: Furniture): void {
  for (const [slot, plant] of unlockedBy(furn, 'FuncParamPlant', 'Plants').entries()) {
    const sown = sow(furn.room.camp.owner, furn, slot, plant);
    sown.plantTime += (SECONDS_TO_RIPENESS[slot] ?? sown.growTime) - sown.growTime;
  }
}

/** Deeds of a neighbour in a player's room, which need no permission. */
const DEEDS = {
  build(room: Room, neighbour: Role) {
    const isNew = (kind: number) => !room.furns.some(furn => furn.kind === kind);
    const kind = roomLevel(room)?.FurEnables.find(each => isNew(each) && !whyNot(room, each));
    if (kind) build(room, kind, 1, neighbour);
  },
  upgrade(room: Room, neighbour: Role) {
    const furn = room.furns.find(nextLevel);
    if (furn) upgrade(furn, neighbour);
  },
  destroy(room: Room, neighbour: Role) {
    const furn = [...room.furns].reverse().find(isEmpty);
    if (furn) tearDown(furn, neighbour);
  },
  'lie down'(room: Room, neighbour: Role) {
    const bed = room.furns.find(furn => rolesIn(furn).length < numberOf(furn, 'FuncParamEnter', 'Space'));
    if (bed) lieDown(neighbour, bed);
  },
  craft(room: Room, neighbour: Role) {
    const table = room.furns.find(furn => furn.orders.length < numberOf(furn, 'FuncParamMake', 'QueueSize'));
    if (table) order(neighbour, table, unlockedBy(table, 'FuncParamMake', 'Recipes')[0], 1);
  },
  store(room: Room) {
    const box = room.furns.find(furn => furn.items.length < numberOf(furn, 'FuncParamBox', 'Cap'));
    if (box) editBox(box, items => give(items, PLANK, 5))();
  },
  plant(room: Room, neighbour: Role) {
    for (const furn of room.furns) {
      const slots = [...Array(numberOf(furn, 'FuncParamPlant', 'Slot')).keys()];
      const free = slots.find(slot => !furn.plants.has(slot));
      if (free !== undefined) sow(neighbour, furn, free, unlockedBy(furn, 'FuncParamPlant', 'Plants')[0]);
    }
  },
  'clear a plant'(room: Room) {
    for (const { plants } of room.furns) plants.delete([...plants.keys()][0]);
  },
  'drive out'(_room: Room, _neighbour: Role, role: Role) {
    goOutside(role);
    role.push('NET_PUSH_CAMP_KICK', null);
  },
};
export type Deed = keyof typeof DEEDS;
export const NEIGHBOUR_DEEDS = Object.keys(DEEDS) as Deed[];

/** Does nothing for a role that is in no camp. */
export function playNeighbour(role: Role, deed: Deed): void {
  const [{ role: neighbour }] = neighboursOf(role.world);
  if (placeOf(role).roomID) DEEDS[deed](roomOf(role), neighbour, role);
}
