// Planters and rain collectors.
import { PLANT_STATUS_COMPLETE, PLANT_STATUS_GROWING } from 'g2/define/constants';
import type { Area } from '../area';
import { type Furniture, furnitureOf, needOwner } from '../camp/camps';
import { numberOf, textOf, unlockedBy } from '../camp/kinds';
import { plantsMessage, ripenessOf } from '../camp/messages';
import { pay } from '../camp/payment';
import { waterIn } from '../camp/water';
import { carryOut } from '../programs';
import type { Role } from '../role';
import { lookup } from '../tables';
import { need } from '../world';

/** The yield of one seed. */
const HARVEST = 3;

export function sow(role: Role, furn: Furniture, slot: number, configId: number) {
  const plant = {
    configId,
    plantTime: role.world.nowSec(),
    growTime: lookup('Plant', configId)?.GrowTime ?? 0,
    fertilizeCount: 0,
    status: PLANT_STATUS_GROWING,
    ownerId: role.id,
    ownerName: role.name,
  };
  furn.plants.set(slot, plant);
  return plant;
}

const isRipe = (furn: Furniture, slot: number) => {
  const plant = furn.plants.get(slot);
  return !!plant && ripenessOf(furn, plant) === PLANT_STATUS_COMPLETE;
};
const isOwn = (role: Role, furn: Furniture, slot: number) => furn.plants.get(slot)?.ownerId === role.id;

function harvest(role: Role, furn: Furniture, slots: number[]): void {
  const yields = slots.map(slot => `BAG_UPDATE:${lookup('Plant', furn.plants.get(slot)!.configId)!.ItemID},${HARVEST}`);
  carryOut(role, yields.join(';'));
  for (const slot of slots) furn.plants.delete(slot);
}

export const planting: Area = {
  requests: {
    NET_RPC_PLANT({ role }, { furnID, plantCfgID, slots, cissCost }) {
      const furn = furnitureOf(role, furnID);
      const places = numberOf(furn, 'FuncParamPlant', 'Slot');
      const isFree = (slot: number) => slot >= 0 && slot < places && !furn.plants.has(slot);
      const isKnown = unlockedBy(furn, 'FuncParamPlant', 'Plants').includes(plantCfgID);
      need(isKnown && slots.length && new Set(slots).size === slots.length && slots.every(isFree));
      pay(role, lookup('Plant', plantCfgID)?.PlantCost, cissCost, slots.length);
      for (const slot of slots) sow(role, furn, slot, plantCfgID);
      return plantsMessage(furn);
    },
    NET_RPC_PLANT_HARVEST({ role }, { furnID, slot }) {
      const furn = furnitureOf(role, furnID);
      need(isRipe(furn, slot));
      need(isOwn(role, furn, slot), 'ERR_PLANT_WRONG_OWNER');
      harvest(role, furn, [slot]);
    },
    /** Somebody may have cleared some of the slots meanwhile. */
    NET_RPC_PLANT_HARVEST_ALL({ role }, { furnID, slots }) {
      const furn = furnitureOf(role, furnID);
      const left = [...new Set(slots)].filter(slot => isRipe(furn, slot) && isOwn(role, furn, slot));
      harvest(role, furn, left);
      return plantsMessage(furn);
    },
    NET_RPC_PLANT_DEL({ role }, { furnID, slot }) {
      const furn = furnitureOf(role, furnID);
      if (furn.plants.get(slot)?.ownerId !== role.id) needOwner(role, furn.room.camp);
      furn.plants.delete(slot);
    },

    NET_RPC_COLLECTOR_COLLECT({ role }, { furnID, count, cissCost }) {
      const furn = furnitureOf(role, furnID);
      need(count >= 1 && count <= waterIn(furn));
      pay(role, textOf(furn, 'FuncParamCollector', 'Update'), cissCost, count);
      furn.water.amount -= count;
    },
  },
};
