// The bags of roles. Every change is tried on a copy first: either all of it fits, or nothing happens.
import { randomUUID } from 'node:crypto';
import type { Cells } from 'g2/data/rows';
import {
  getItemCfgIDBase,
  getItemCfgIDBinding,
  getItemCfgIDType,
  getItemCfgIDUnbinding,
  ITEM_CFG_ID_TYPE_BASE,
  ITEM_USE_MODE_UPDATE_DROP,
  PROPERTY_BAG_CAP,
  REASON_ITEM_USE,
} from 'g2/define/constants';
import type { Messages } from 'g2/define/messages.gen';
import type { Area } from '../area';
import { type Command, carryOut, totals } from '../programs';
import type { Role } from '../role';
import { lookup, rows } from '../tables';
import { need, stateOf } from '../world';

export type Item = Messages['Item'];

const row = <T extends 'Item' | 'ItemEquip' | 'ItemUse'>(table: T, configId: number) =>
  rows(table).find(({ ID }) => ID === getItemCfgIDBase(configId));

/** Pairs of a new piece's properties. The table has five numbers for each. */
export const propertiesOf = ({ Property }: Cells['ItemEquip']) =>
  Property.flatMap((id, i) => (i % 5 ? [] : [id, Property[i + 1]]));

/** Base ids become bound stock. */
export function makeItem(configId: number, count: number): Item {
  const isBase = getItemCfgIDType(configId) === ITEM_CFG_ID_TYPE_BASE;
  const gear = row('ItemEquip', configId);
  return {
    id: randomUUID(),
    configId: isBase ? getItemCfgIDBinding(configId) : configId,
    count,
    durability: gear?.MaxDurability ?? 0,
    rank: gear ? 1 : 0,
    properties: gear ? propertiesOf(gear) : [],
    modifyP: 0,
    embeds: [],
    lock: false,
  };
}

/** Items of a new role: some to read, eat, bind, split, choose from. */
const FIRST_ITEMS: [id: number, count: number][] = [
  [10001, 1],
  [10002, 1],
  [10006, 1],
  [10101, 1],
  [20001, 2],
  [20101, 1],
  [20102, 1],
  [20103, 1],
  [20104, 1],
  [30001, 12],
  [30002, 6],
  [30003, 5],
  [30005, 9],
  [30006, 8],
  [30007, 2],
  [30008, 3],
  [30009, 4],
  [40001, 60],
  [40002, 120],
  [40003, 15],
  [40004, 4],
  [40301, 5],
  [50001, 80],
  [60002, 1],
  [60003, 1],
  [60004, 3],
  [60005, 1],
  [70002, 1],
  [70006, 1],
  [80001, 6],
  [80002, 2],
];
/** Unbound items, which can be traded. */
const FIRST_UNBOUND: [id: number, count: number][] = [
  [30001, 5],
  [40003, 20],
];

const bagOf = stateOf((_role: Role) => ({
  items: [
    ...FIRST_ITEMS.map(([id, count]) => makeItem(id, count)),
    ...FIRST_UNBOUND.map(([id, count]) => makeItem(getItemCfgIDUnbinding(id), count)),
  ],
}));

/** All stacks of a role, for reading only. */
export const itemsOf = (role: Role): readonly Item[] => bagOf(role).items;

/** Counts all forms of the kind, and locked ones unless told otherwise. */
export function countItems(role: Role, kind: number, excludeLock = false): number {
  const items = itemsOf(role).filter(
    ({ configId, lock }) => getItemCfgIDBase(configId) === kind && !(lock && excludeLock),
  );
  return items.reduce((sum, { count }) => sum + count, 0);
}

/** The stacks after a change. One that needs more places than there are is refused. */
export function changedStacks(before: readonly Item[], places: number, edit: (items: Item[]) => void): Item[] {
  const after = before.map(item => ({ ...item }));
  edit(after);
  const items = after.filter(({ count }) => count > 0);
  need(items.length <= Math.max(before.length, places), 'ERR_BAG_INSUFFICIENT_SPACE');
  return items;
}

/** Tries a change of the bag. The returned step carries it out and tells the player the difference. */
export function editBag(role: Role, reason: number, edit: (items: Item[]) => void): () => void {
  const bag = bagOf(role);
  const items = changedStacks(bag.items, role.properties.get(PROPERTY_BAG_CAP) ?? 0, edit);
  return () => {
    const before = new Map(bag.items.map(item => [item.id, item]));
    const ids = new Set(items.map(({ id }) => id));
    const updates = items.filter(({ id, count }) => before.has(id) && before.get(id)!.count !== count);
    bag.items = items;
    role.push('NETCMD_ITEMBAG_UPDATE_PUSH', {
      newItems: items.filter(({ id }) => !before.has(id)),
      updateItems: updates.map(({ id, count }) => ({ itemId: id, oldCount: before.get(id)!.count, newCount: count })),
      deleteItems: [...before.keys()].filter(id => !ids.has(id)),
      reason,
    });
  };
}

export function give(items: Item[], configId: number, count: number): void {
  if (!row('ItemEquip', configId)) return addStack(items, makeItem(configId, count));
  for (let i = 0; i < count; i++) items.push(makeItem(configId, 1));
}

/** Adds to a stack of the same kind, or beside the others. Gear and locked stacks aren't joined. */
export function addStack(items: Item[], added: Item): void {
  const isLoose = !added.lock && !row('ItemEquip', added.configId);
  const stack = isLoose && items.find(item => item.configId === added.configId && !item.lock);
  if (stack) stack.count += added.count;
  else items.push(added);
}

/** Removes whole stacks. */
export function removeStacks(items: Item[], ids: readonly string[]): void {
  for (const item of items) if (ids.includes(item.id)) item.count = 0;
}

/**
 * Stacks that may pay for an item: a stack's own id stands for that stack, a base id for bound stacks first. Locked
 * ones and ones with parts stay.
 */
export function stockOf(items: readonly Item[], what: string): Item[] {
  const kind = Number(what);
  const isBase = getItemCfgIDType(kind) === ITEM_CFG_ID_TYPE_BASE;
  const fits = (item: Item) =>
    item.id === what ||
    (!item.lock && !item.embeds.length && (isBase ? getItemCfgIDBase(item.configId) : item.configId) === kind);
  return items.filter(fits).sort((a, b) => a.configId - b.configId);
}
export function take(items: Item[], what: string, count: number): void {
  let missing = count;
  for (const item of stockOf(items, what)) {
    const part = Math.min(item.count, missing);
    item.count -= part;
    missing -= part;
  }
  need(!missing, 'ERR_BAG_INSUFFICIENT_ITEM');
}

/** Takes the items that a fight has used up, by kind, locked ones included. Returns how many were still there. */
export function useUp(role: Role, used: Map<number, number>): Map<number, number> {
  const taken = new Map<number, number>();
  const edit = editBag(role, 0, items => {
    for (const item of items) {
      const kind = getItemCfgIDBase(item.configId);
      const part = Math.min(item.count, (used.get(kind) ?? 0) - (taken.get(kind) ?? 0));
      if (part <= 0) continue;
      item.count -= part;
      taken.set(kind, (taken.get(kind) ?? 0) + part);
    }
  });
  if (taken.size) edit();
  return taken;
}

const updateBag: Command = (role, calls, reason) =>
  editBag(role, reason, items => {
    const changes = [...totals(calls)];
    for (const [what, count] of changes) if (count < 0) take(items, what, -count);
    for (const [what, count] of changes) if (count > 0) give(items, Number(what), count);
  });

/** The stack of a request: one that the role still has. */
export function itemOf(role: Role, id: string): Item {
  const item = itemsOf(role).find(each => each.id === id);
  need(item, 'ERR_BAG_INSUFFICIENT_ITEM');
  return item;
}

/** One of `ITEM_USE_MODE_...`; undefined for items that can't be used. */
export const useModeOf = ({ configId }: Item) => row('ItemUse', configId)?.ItemUseMode;

export const bag: Area = {
  roleInfo: role => ({ items: bagOf(role).items }),

  commands: { BAG_UPDATE: updateBag },

  requests: {
    NET_RPC_BAG_USE_ITEM({ role }, { itemId, batchUse, selection }) {
      const item = itemOf(role, itemId);
      const use = row('ItemUse', item.configId);
      need(use?.ItemUseMode === ITEM_USE_MODE_UPDATE_DROP);
      const count = batchUse ? use.BatchUseCount : 1;
      const effect = use.SelectionUpdates.length ? use.SelectionUpdates[selection] : lookup('Drop', use.ID)?.Update;
      need(effect && count);
      carryOut(role, `BAG_UPDATE:${item.id},-1;${effect}`, { times: count, reason: REASON_ITEM_USE });
    },

    NET_RPC_BAG_SPLIT_ITEM({ role }, { itemID, splitCount }) {
      const item = itemOf(role, itemID);
      need(!item.lock, 'ERR_ITEM_SPLIT_LOCK');
      need(splitCount >= 1 && splitCount < item.count);
      editBag(role, 0, items => {
        items.find(({ id }) => id === itemID)!.count -= splitCount;
        items.push({ ...item, id: randomUUID(), count: splitCount });
      })();
    },

    NET_RPC_BIND_ITEM({ role }, { itemID }) {
      const item = itemOf(role, itemID);
      item.configId = getItemCfgIDBinding(item.configId);
      return { newConfigID: item.configId };
    },

    NET_RPC_BAG_DESTROY_ITEM({ role }, { itemID }) {
      const { lock, embeds } = itemOf(role, itemID);
      need(!lock, 'ERR_ITEM_DESTROY_LOCK');
      need(!embeds.length);
      editBag(role, 0, items => removeStacks(items, [itemID]))();
    },
  },
};
