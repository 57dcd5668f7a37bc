// Work tables: orders take their time side by side, and wait for the role that placed them.
import { randomUUID } from 'node:crypto';
import { MAKE_RECORD_STATUS_MAKING, MAKE_RECORD_STATUS_WAITING_FETCH } from 'g2/define/constants';
import type { Area } from '../area';
import { type Furniture, furnitureOf, needOwner } from '../camp/camps';
import { numberOf, unlockedBy } from '../camp/kinds';
import { statusOf } from '../camp/messages';
import { pay } from '../camp/payment';
import { carryOut } from '../programs';
import type { Role } from '../role';
import { lookup } from '../tables';
import { need } from '../world';

export function order(role: Role, furn: Furniture, recipeID: number, count: number) {
  const record = {
    id: randomUUID(),
    creator: role.id,
    creatorName: role.name,
    createTime: role.world.nowSec(),
    makeTime: (lookup('MakeRecipe', recipeID)?.Time ?? 0) * count,
    configID: recipeID,
    count,
    status: MAKE_RECORD_STATUS_MAKING,
  };
  furn.orders.push(record);
  return record;
}

function orderAt(furn: Furniture, id: string) {
  const record = furn.orders.find(each => each.id === id);
  need(record);
  return record;
}
function drop(furn: Furniture, id: string): void {
  furn.orders = furn.orders.filter(each => each.id !== id);
}

export const making: Area = {
  requests: {
    NET_RPC_MAKE({ role }, { furnID, recipeID, count, cissCost }) {
      const furn = furnitureOf(role, furnID);
      const recipe = lookup('MakeRecipe', recipeID);
      need(recipe && count >= 1 && (!recipe.Max || count <= recipe.Max));
      need(unlockedBy(furn, 'FuncParamMake', 'Recipes').includes(recipeID), 'ERR_MAKE_FURN_LV_LIMIT');
      need(furn.orders.length < numberOf(furn, 'FuncParamMake', 'QueueSize'), 'ERR_MAKE_INSUFFICIENT_QUEUE');
      pay(role, recipe.Cost, cissCost, count);
      return { record: order(role, furn, recipeID, count) };
    },

    NET_RPC_MAKE_FETCH({ role }, { furnID, makeRecordID }) {
      const furn = furnitureOf(role, furnID);
      const record = orderAt(furn, makeRecordID);
      need(record.creator === role.id, 'ERR_MAKE_FETCH_WRONG_OWNER');
      need(statusOf(furn, record) === MAKE_RECORD_STATUS_WAITING_FETCH, 'ERR_OPERATION_TOO_FAST');
      carryOut(role, `BAG_UPDATE:${lookup('MakeRecipe', record.configID)!.ItemID},${record.count}`);
      drop(furn, makeRecordID);
    },
    /** The materials are lost: the player was asked. The owner of the camp can also clear orders of others. */
    NET_RPC_MAKE_DEL({ role }, { furnID, makeRecordID }) {
      const furn = furnitureOf(role, furnID);
      if (orderAt(furn, makeRecordID).creator !== role.id) needOwner(role, furn.room.camp);
      drop(furn, makeRecordID);
    },
  },
};
