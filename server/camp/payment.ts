// Paying with items from the bag and from the boxes of the own camp. The client plans which stock is used; the plan has
// to match the cost, and the stock has to be there.
import { getItemCfgIDBase, getItemCfgIDType, ITEM_CFG_ID_TYPE_BASE, POS_TYPE_NODE } from 'g2/define/constants';
import type { Messages } from 'g2/define/messages.gen';
import { type Item, itemsOf, stockOf, take } from '../areas/bag';
import { fromPairs } from '../pairs';
import { callsOf, carryOutCalls, totals } from '../programs';
import { placeOf, type Role } from '../role';
import { need } from '../world';
import { editBox } from './boxes';
import { type Furniture, needOwner, roomOf } from './camps';

type Plan = Messages['CissCost'] | null | undefined;
type Stock = [itemCfgID: number, count: number];

/** Carries out a program whose items are paid by a plan: all of it or, with a `Refusal`, nothing. */
export function pay(role: Role, program: string | undefined, plan: Plan, times = 1): void {
  const calls = callsOf(program ?? '', times);
  const items = [...totals(calls.get('BAG_UPDATE') ?? [])];
  const { bags = [], furns = [] } = plan ?? {};
  const fromBag: Stock[] = fromPairs(bags);
  const fromBoxes = furns.map(({ itemCfgID, itemCount }): Stock => [itemCfgID, itemCount]);
  const costs = new Map(items.filter(([, change]) => change < 0).map(([id, change]) => [Number(id), -change]));
  need(covers([...fromBag, ...fromBoxes], costs), 'ERR_BAG_INSUFFICIENT_ITEM');

  const gains = items.filter(([, change]) => change > 0);
  const changes = [...fromBag.map(([id, count]) => [id, -count]), ...gains].map(pair => pair.map(String));
  if (changes.length) calls.set('BAG_UPDATE', changes);
  const emptyBoxes = furns.length ? takeFromBoxes(role, furns) : [];
  carryOutCalls(role, calls, 0);
  for (const step of emptyBoxes) step();
}

/** For requests without a plan: takes from the bag first, then from the own boxes of the camp where the role is. */
export function payFromStock(role: Role, program: string | undefined): void {
  const plan = { bags: [] as number[], furns: [] as Messages['CissCostFurn'][] };
  for (const [what, change] of totals(callsOf(program ?? '').get('BAG_UPDATE') ?? [])) {
    let missing = -change;
    const spend = (items: readonly Item[], note: (itemCfgID: number, itemCount: number) => void) => {
      for (const { configId, count } of missing > 0 ? stockOf(items, what) : []) {
        const part = Math.min(count, missing);
        if (part) note(configId, part);
        missing -= part;
      }
    };
    spend(itemsOf(role), (id, count) => plan.bags.push(id, count));
    for (const { id: furnID, items } of ownBoxes(role)) {
      spend(items, (itemCfgID, itemCount) => plan.furns.push({ furnID, itemCfgID, itemCount }));
    }
  }
  pay(role, program, plan);
}
function ownBoxes(role: Role): Furniture[] {
  if (placeOf(role).type === POS_TYPE_NODE) return [];
  const { camp } = roomOf(role);
  return camp.owner === role ? camp.rooms.flatMap(({ furns }) => furns) : [];
}

/** Whether a plan matches the costs exactly: nothing stays unpaid, and nothing more is taken. */
function covers(stocks: Stock[], costs: Map<number, number>): boolean {
  for (const [id, count] of stocks) {
    if (count < 1 || getItemCfgIDType(id) === ITEM_CFG_ID_TYPE_BASE) return false;
    let rest = count;
    for (const asked of [id, getItemCfgIDBase(id)]) {
      const part = Math.min(rest, costs.get(asked) ?? 0);
      costs.set(asked, (costs.get(asked) ?? 0) - part);
      rest -= part;
    }
    if (rest) return false;
  }
  return [...costs.values()].every(unpaid => unpaid === 0);
}

function takeFromBoxes(role: Role, stocks: Messages['CissCostFurn'][]): (() => void)[] {
  const { camp } = roomOf(role);
  needOwner(role, camp);
  const boxes = camp.rooms.flatMap(({ furns }) => furns);
  return [...new Set(stocks.map(({ furnID }) => furnID))].map(id => {
    const box = boxes.find(furn => furn.id === id);
    need(box, 'ERR_BAG_INSUFFICIENT_ITEM');
    return editBox(box, items => {
      for (const { furnID, itemCfgID, itemCount } of stocks) if (furnID === id) take(items, `${itemCfgID}`, itemCount);
    });
  });
}
