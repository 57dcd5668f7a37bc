// Single pieces, in the bag or worn: locking, parts, modifying, repairing, taking apart.
import {
  EQUIP_RANK_NORMAL,
  EQUIP_RANK_PERFECT,
  FURN_FUNC_TYPE_DECOMPOSE,
  FURN_FUNC_TYPE_REPAIR,
  getItemCfgIDBase,
  SECOND_PWD_FUNC_ITEM_UNLOCK,
  WALLET_ID_CAP,
} from 'g2/define/constants';
import type { Area } from '../area';
import { furnitureOf } from '../camp/camps';
import { levelRow } from '../camp/kinds';
import { pay } from '../camp/payment';
import { fromPairs, toPairs } from '../pairs';
import { carryOut } from '../programs';
import type { Role } from '../role';
import { lookup, rows } from '../tables';
import { need, stateOf } from '../world';
import { editBag, give, type Item, itemOf, itemsOf, propertiesOf, removeStacks, take } from './bag';
import { gearRow, heldItem, setDurability } from './equips';
import { needSecondPassword } from './secondPasswords';

/** The last result of a modification that wasn't saved yet. */
const resultOf = stateOf((_role: Role) => ({ itemID: '', rank: 0, properties: [] as number[] }));
const PROGRESS_A_TIME = 20;
/** The chance of a higher rank before the progress is full. */
const LUCK = 0.1;
/**
 * The quality of a result, as parts of the values of its rank. The first modification of a piece always makes it
 * better.
 */
const [WORST, WORST_AT_FIRST, BEST] = [0.95, 1.02, 1.05];

function needWorkshop(role: Role, furnID: string, func: number): void {
  need(levelRow(furnitureOf(role, furnID))?.Funcs.includes(func));
}

// Parts

const partsIn = ({ embeds }: Item) => new Map(fromPairs(embeds));

/** Puts a part from a stack of the bag into the slot, or empties the slot. The former part goes back into the bag. */
function setPart(role: Role, itemID: string, slot: number, stack?: Item): void {
  const parts = partsIn(heldItem(role, itemID));
  const old = parts.get(slot);
  editBag(role, 0, items => {
    if (stack) take(items, stack.id, 1);
    if (old) give(items, old, 1);
  })();
  if (stack) parts.set(slot, stack.configId);
  else parts.delete(slot);
  heldItem(role, itemID).embeds = toPairs(parts);
  role.push('NET_PUSH_EMBED_SLOT_UPDATE', { records: [{ itemID, changes: [slot, stack?.configId ?? 0] }] });
}

// Modifying

/** New values: better with each rank, and never twice the same. No percentage exceeds its whole. */
export function rollProperties(item: Item, rank: number, worst = WORST): number[] {
  const quality = (1 + 0.15 * (rank - 1)) * (worst + Math.random() * (BEST - worst));
  const mostOf = (id: number) => (lookup('Property', id)?.Percent ? 10_000 : Number.MAX_VALUE);
  const better = (id: number, value: number) => Math.min(mostOf(id), Math.round(value * quality));
  return fromPairs(propertiesOf(gearRow(item))).flatMap(([id, value]) => [id, better(id, value)]);
}
function fullProgress(item: Item): number {
  const { MaxModifyP } = gearRow(item);
  return (MaxModifyP.length > 1 ? MaxModifyP : rows('Game')[0].MaxModifyP)[item.rank - 1] ?? 0;
}

// Taking apart

/** Takes stacks apart. Each piece gives the yield of its row. */
function decompose(role: Role, stacks: Item[]): void {
  const ids = stacks.map(({ id }) => id);
  editBag(role, 0, items => {
    removeStacks(items, ids);
    for (const { configId, count } of stacks) {
      for (const [id, each] of fromPairs(itemRow(configId)?.DecomposeItems ?? [])) give(items, id, each * count);
    }
  })();
}
const itemRow = (configId: number) => lookup('Item', getItemCfgIDBase(configId));

export const items: Area = {
  requests: {
    NET_RPC_ITEM_SET_LOCK({ role }, { itemID, lock, secondPwd }) {
      if (!lock) needSecondPassword(role, SECOND_PWD_FUNC_ITEM_UNLOCK, secondPwd);
      heldItem(role, itemID).lock = lock;
      role.push('NET_PUSH_ITEM_LOCK_UPDATE', { itemID, lock });
    },

    /** A piece takes the same part only once. */
    NET_RPC_EMBED_PUTON_REQ({ role }, { itemID, slot, embedItemID }) {
      const [item, stack] = [heldItem(role, itemID), itemOf(role, embedItemID)];
      const { EmbedSlot, EmbedTypes } = gearRow(item);
      const kind = getItemCfgIDBase(stack.configId);
      const part = lookup('ItemEmbedPart', kind);
      need(part && (!part.Type || !EmbedTypes.length || EmbedTypes.includes(part.Type)));
      need(slot >= 1 && slot <= EmbedSlot);
      const others = [...partsIn(item)].filter(([each]) => each !== slot).map(([, id]) => getItemCfgIDBase(id));
      need(!others.includes(kind), 'ERR_ITEM_EMBED_CONFLICT');
      setPart(role, itemID, slot, stack);
    },
    NET_RPC_EMBED_TAKEOFF_REQ({ role }, { itemID, slot }) {
      need(partsIn(heldItem(role, itemID)).has(slot));
      setPart(role, itemID, slot);
    },

    /**
     * With a full progress the next rank comes for certain, and at once. Every other result waits until it is saved.
     */
    NET_RPC_EQUIP_MODIFY({ role }, { itemID, npcID }) {
      const item = heldItem(role, itemID);
      const { CanModify, ModifyCapCost } = gearRow(item);
      need(CanModify && lookup('NPC', npcID)?.EquipModify);
      carryOut(role, `UPDATE_WALLET:${WALLET_ID_CAP},${-ModifyCapCost[item.rank - 1]}`);
      const [oldRank, full] = [item.rank, fullProgress(item)];
      const progress = full ? item.modifyP + PROGRESS_A_TIME : 0;
      const save = full > 0 && progress >= full;
      const rises = save || Math.random() < LUCK;
      const newRank = rises ? Math.min(EQUIP_RANK_PERFECT, oldRank + 1) : oldRank;
      const isFirst = oldRank === EQUIP_RANK_NORMAL && !item.modifyP;
      const properties = rollProperties(item, newRank, isFirst ? WORST_AT_FIRST : WORST);
      item.modifyP = save ? 0 : progress;
      if (save) Object.assign(item, { rank: newRank, properties });
      Object.assign(resultOf(role), { itemID: save ? '' : itemID, rank: newRank, properties });
      return { itemID, oldRank, newRank, properties, newModifyP: item.modifyP, save };
    },
    NET_RPC_EQUIP_MODIFY_SAVE({ role }, { itemID }) {
      const result = resultOf(role);
      need(itemID && result.itemID === itemID);
      const { rank, properties } = result;
      Object.assign(heldItem(role, itemID), { rank, properties });
      result.itemID = '';
      role.push('NET_PUSH_ITEM_RANK_PROPERTIES_UPDATE', { itemID, rank, properties });
    },

    NET_RPC_EQUIP_REPAIR({ role }, { itemID, furnID, cissCost }) {
      needWorkshop(role, furnID, FURN_FUNC_TYPE_REPAIR);
      const { MaxDurability, RepairCost } = gearRow(heldItem(role, itemID));
      need(RepairCost);
      need(heldItem(role, itemID).durability < MaxDurability, 'ERR_ITEM_REPAIR_FULL_DURABILITY');
      pay(role, RepairCost, cissCost);
      const item = heldItem(role, itemID);
      const restored = Math.floor(MaxDurability * rows('Game')[0].EquipRepairRatio);
      setDurability(role, item, Math.min(MaxDurability, item.durability + restored));
    },

    NET_RPC_ITEM_DECOMPOSE({ role }, { itemID, furnID }) {
      needWorkshop(role, furnID, FURN_FUNC_TYPE_DECOMPOSE);
      const stack = itemOf(role, itemID);
      need(!stack.lock, 'ERR_ITEM_DECOMPOSE_LOCK');
      need(!stack.embeds.length && itemRow(stack.configId)?.DecomposeItems.length);
      decompose(role, [stack]);
    },
    /** Takes apart gear of these qualities, except locked and perfect pieces and those with parts. */
    NET_RPC_ITEM_DECOMPOSE_ALL({ role }, { qualities, furnID }) {
      needWorkshop(role, furnID, FURN_FUNC_TYPE_DECOMPOSE);
      const stacks = itemsOf(role).filter(({ configId, rank, lock, embeds }) => {
        const row = itemRow(configId);
        const isMeant = rank > 0 && row?.DecomposeItems.length && qualities.includes(row.Quality);
        return isMeant && rank < EQUIP_RANK_PERFECT && !lock && !embeds.length;
      });
      need(stacks.length, 'ERR_BAG_INSUFFICIENT_ITEM');
      decompose(role, stacks);
    },
  },
};
