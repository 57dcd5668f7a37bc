// Camps in the form of messages.
import {
  MAKE_RECORD_STATUS_MAKING,
  MAKE_RECORD_STATUS_WAITING_FETCH,
  PLANT_STATUS_COMPLETE,
  PLANT_STATUS_GROWING,
} from 'g2/define/constants';
import type { Messages } from 'g2/define/messages.gen';
import { brief } from '../brief';
import type { Sent } from '../gateway';
import { petMessage } from '../pets/pets';
import { type Camp, type Furniture, type Room, rolesIn } from './camps';
import { waterIn } from './water';

export const campMessage = ({ id, owner, nodeID, rooms }: Camp): Sent<Messages['Camp']> => ({
  campID: id,
  ownerID: owner.id,
  nodeID,
  nodes: rooms.map(roomMessage),
});
export const campBrief = ({ id, owner, nodeID, rooms }: Camp): Sent<Messages['CampBrief']> => ({
  campID: id,
  nodeID,
  name: `${owner.name}的营地`,
  initCampNodeSkinID: rooms[0].skinID,
});

export function roomMessage({ camp, kind, furns, ...room }: Room): Sent<Messages['CampNode']> {
  return { ...room, campId: camp.id, configId: kind, furns: furns.map(furnMessage) };
}

export function furnMessage(furn: Furniture): Sent<Messages['Furn']> {
  const { id, room, kind, name, lv, x, y, skinID, items } = furn;
  const plants = plantsMessage(furn);
  return {
    id,
    campNodeID: room.id,
    configId: kind,
    name,
    lv,
    x,
    y,
    skinID,
    items,
    pets: furn.pets.map(({ pet }) => petMessage(pet)),
    roles: rolesIn(furn).map(brief),
    makeRecords: furn.orders.map(order => ({ ...order, status: statusOf(furn, order) })),
    plantSlots: plants.slots,
    plantInfos: plants.plants,
    collectorVal: waterIn(furn),
  };
}
export function plantsMessage(furn: Furniture) {
  return {
    slots: [...furn.plants.keys()],
    plants: [...furn.plants.values()].map(plant => ({ ...plant, status: ripenessOf(furn, plant) })),
  };
}

const now = ({ room }: Furniture) => room.camp.owner.world.nowSec();

export const statusOf = (furn: Furniture, { createTime, makeTime }: Messages['MakeRecord']) =>
  now(furn) < createTime + makeTime ? MAKE_RECORD_STATUS_MAKING : MAKE_RECORD_STATUS_WAITING_FETCH;
export const ripenessOf = (furn: Furniture, { plantTime, growTime }: Messages['Plant']) =>
  now(furn) < plantTime + growTime ? PLANT_STATUS_GROWING : PLANT_STATUS_COMPLETE;
