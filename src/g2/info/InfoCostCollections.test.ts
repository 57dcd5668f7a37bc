/*
 * Runs each case through the full sequence of offering stocks, sorting them and drawing up the
 * plan. It then compares the stocks used, the unpaid rest and the cost table that was passed in.
 */
import { Dictionary } from 'engine';
import { expect, test } from 'vitest';
import { InfoCISSOps } from './InfoCISSOps';
import { type CostStock, InfoCostCollections } from './InfoCostCollections';

/**
 * Added to a base id, these give the bound and unbound forms of an item.
 */
const BOUND = 100_000_000;
const UNBOUND = 200_000_000;
const [WOOD, NAIL] = [7, 8];

type Stock = [furnID: string, itemCfgID: number, itemCount: number];
type Costs = [itemCfgID: number, amount: number][];

const BAG: Stock = ['', BOUND + WOOD, 10];
const BAG_UNBOUND: Stock = ['', UNBOUND + WOOD, 50];
const BOX: Stock = ['box', BOUND + WOOD, 5];
const SHED: Stock = ['shed', BOUND + WOOD, 40];
const SHED_UNBOUND: Stock = ['shed', UNBOUND + WOOD, 7];
/**
 * Not in paying order: sorting gives BAG, BOX, SHED, BAG_UNBOUND, SHED_UNBOUND.
 */
const ALL = [BAG_UNBOUND, SHED_UNBOUND, SHED, BOX, BAG];

// In the first case, 30 wood takes 10 from the bag, 5 from the box and 15 of the shed's 40, so no
// unbound stock is touched. In the third, the 10 bound pay the 8 asked for as bound, their last 2
// go towards the 4 of either form, and unbound stock adds 2.
test.each<[what: string, stocks: Stock[], costs: Costs, paid: Stock[], unpaid: Costs]>([
  [
    'bound before unbound, bag before furniture, small before large',
    ALL,
    [[WOOD, 30]],
    [BAG, BOX, ['shed', BOUND + WOOD, 15]],
    [],
  ],
  [
    'a large stock in the bag still comes before the camp',
    [BOX, ['', BOUND + WOOD, 12_000]],
    [[WOOD, 12_001]],
    [
      ['', BOUND + WOOD, 12_000],
      ['box', BOUND + WOOD, 1],
    ],
    [],
  ],
  [
    'who asks for one form gets it first, and nothing else',
    [BAG, BAG_UNBOUND],
    [
      [WOOD, 4],
      [BOUND + WOOD, 8],
    ],
    [
      ['', BOUND + WOOD, 8],
      ['', BOUND + WOOD, 2],
      ['', UNBOUND + WOOD, 2],
    ],
    [],
  ],
  ['a stock that is offered twice pays once', [BAG, BAG], [[WOOD, 20]], [BAG], [[WOOD, 10]]],
  [
    'what is short',
    [BAG],
    [
      [WOOD, 10],
      [NAIL, 3],
    ],
    [BAG],
    [[NAIL, 3]],
  ],
])('%s', (_what, stocks, costs, paid, unpaid) => {
  const [offered, ops, table] = [new InfoCostCollections(), new InfoCISSOps(), new Dictionary<number, number>()];
  for (const stock of stocks) offered.put(...stock);
  for (const [id, amount] of costs) table.set(id, amount);
  // The plan uses stocks in list order, so sorting has to come first.
  offered.sort();
  const rest = offered.caculateOps(table, ops);
  expect(ops.ops.map(({ furnID, itemCfgID, itemCount }: CostStock) => [furnID, itemCfgID, itemCount])).toEqual(paid);
  // Costs paid in full are gone from the rest, not kept at 0.
  expect(rest.keys.map(id => [id, rest.get(id)])).toEqual(unpaid);
  expect(table.keys.map(id => [id, table.get(id)])).toEqual(costs); // the caller's own
  expect(ops.hasCissOP()).toBe(paid.some(([furnID]) => furnID));
});
