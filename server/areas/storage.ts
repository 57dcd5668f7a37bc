// Boxes, and their content for payments in the camp.
import type { Area } from '../area';
import { editBox } from '../camp/boxes';
import { type Furniture, furnitureOf, needResident, roomOf } from '../camp/camps';
import { toPairs } from '../pairs';
import type { Role } from '../role';
import { need, stateOf } from '../world';
import { addStack, editBag, itemOf, removeStacks } from './bag';

/** The time when the role chose not to be asked before boxes pay. */
const askedOf = stateOf((_role: Role) => ({ not: 0 }));

function put(role: Role, furnID: string, itemIDs: string[]): void {
  const box = furnitureOf(role, furnID);
  needResident(role, box.room, 'ERR_BOX_PUT_WRONG_CREATOR');
  const stacks = [...new Set(itemIDs)].map(id => ({ ...itemOf(role, id) }));
  const fill = editBox(box, items => {
    for (const stack of stacks) addStack(items, stack);
  });
  editBag(role, 0, items => removeStacks(items, itemIDs))();
  fill();
}

/** Pairs: item, count. Locked items and ones with parts aren't used up. */
function stocksIn({ items }: Furniture): number[] {
  const counts = new Map<number, number>();
  for (const { configId, count, lock, embeds } of items) {
    if (!lock && !embeds.length) counts.set(configId, (counts.get(configId) ?? 0) + count);
  }
  return toPairs(counts);
}

export const storage: Area = {
  roleInfo: role => ({ cissIgnoreConfimTime: askedOf(role).not }),

  requests: {
    NET_RPC_FURN_BOX_PUT_ITEM: ({ role }, { furnID, itemID }) => put(role, furnID, [itemID]),
    NET_RPC_FURN_BOX_PUT_ITEMS: ({ role }, { furnID, itemIds }) => put(role, furnID, itemIds),
    NET_RPC_FURN_BOX_TAKE_ITEM({ role }, { furnID, itemID }) {
      const box = furnitureOf(role, furnID);
      needResident(role, box.room, 'ERR_BOX_TAKE_WRONG_OWNER');
      const stack = box.items.find(({ id }) => id === itemID);
      need(stack, 'ERR_BAG_INSUFFICIENT_ITEM');
      editBag(role, 0, items => addStack(items, { ...stack }))();
      editBox(box, items => removeStacks(items, [itemID]))();
    },

    /** Guests pay from their bags. */
    NET_RPC_CAMP_SYNC_CISS({ role }, { ssid }) {
      const { camp } = roomOf(role);
      if (ssid === camp.ssid) return {};
      const rooms = camp.owner === role ? camp.rooms : [];
      const nodes = rooms.map(({ id, name, furns }) => ({
        id,
        name,
        furns: furns.map(furn => ({ id: furn.id, name: furn.name, configID: furn.kind, data: stocksIn(furn) })),
      }));
      return { cissInfo: { ssid: camp.ssid, id: camp.id, nodes } };
    },
    NET_RPC_SET_CISS_IGNORE_CONFIRM({ role }, { ignore }) {
      askedOf(role).not = ignore ? role.world.nowSec() : 0;
      return { time: askedOf(role).not };
    },
  },
};
