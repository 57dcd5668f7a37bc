import { Dictionary } from 'engine';
import { Log } from 'g/common/Log';
import { G2DataMgr } from 'g2/DataMgr';
import { Const } from 'g2/define/Const';
import type { InfoCISSOps } from './InfoCISSOps';

type CostTable = Dictionary<number, number>;

/** Stock that may pay a cost. An empty furniture id stands for the bag. */
export interface CostStock {
  furnID: string;
  itemCfgID: number;
  itemCount: number;
}

/** All stocks that may pay a cost, in the order in which they are to be used. */
export class InfoCostCollections {
  list: CostStock[] = [];

  /** The same stock is offered once for each cost that it could pay, but is there only once. */
  put(furnID: string, itemCfgID: number, itemCount: number): void {
    const isKnown = this.list.some(stock => stock.furnID === furnID && stock.itemCfgID === itemCfgID);
    if (!isKnown) this.list.push({ furnID, itemCfgID, itemCount });
  }

  /** Smaller first, level by level: bound before unbound, bag before furniture, small before large. */
  static sortNum({ furnID, itemCfgID, itemCount }: CostStock): [binding: number, source: number, amount: number] {
    const isUnbound = Const.getItemCfgIDType(itemCfgID) === Const.ITEM_CFG_ID_TYPE_UNBINGDING;
    return [isUnbound ? 1 : 0, furnID ? 1 : 0, itemCount];
  }
  sort(): void {
    this.list.sort((a, b) => {
      const [first, second] = [InfoCostCollections.sortNum(a), InfoCostCollections.sortNum(b)];
      const level = first.findIndex((value, i) => value !== second[i]);
      return level < 0 ? 0 : first[level] - second[level];
    });
  }

  /** Adds to the plan what is taken from each stock. Returns the unpaid rest. */
  caculateOps(costTable: CostTable, ops: InfoCISSOps): CostTable {
    if (!costTable || !ops) {
      Log.error('InfoCostCollections.caculateOps():null _costTable or _ops');
      return costTable;
    }
    const unpaid: CostTable = new Dictionary();
    for (const [i, id] of costTable.keys.entries()) unpaid.set(id, costTable.values[i]);
    for (const { furnID, itemCfgID, itemCount } of this.list) {
      let rest = itemCount;
      // A cost of this very form comes first: the other form couldn't pay it.
      for (const id of [itemCfgID, Const.getItemCfgIDBase(itemCfgID)]) {
        const taken = takeFrom(unpaid, id, rest);
        if (taken) ops.put(furnID, itemCfgID, taken);
        rest -= taken;
      }
    }
    return unpaid;
  }

  /** For logs. */
  toString(): string {
    const lines = this.list.map(({ furnID, itemCfgID, itemCount }) => {
      return `furnID:${furnID} ${G2DataMgr.inst().lookupItemName(itemCfgID)}(${itemCfgID}) X ${itemCount}\n`;
    });
    return lines.join('');
  }
}

/** Lowers the unpaid amount by the available one, and returns by how much. */
function takeFrom(unpaid: CostTable, id: number, amount: number): number {
  const asked = unpaid.get(id) ?? 0;
  const taken = Math.min(asked, amount);
  if (taken && taken === asked) unpaid.remove(id);
  else if (taken) unpaid.set(id, asked - taken);
  return taken;
}
