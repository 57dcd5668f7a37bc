import { Dictionary } from 'engine';
import { Common as Base } from 'g/common/Common';
import { Log } from 'g/common/Log';
import type { Maybe } from 'g/common/Maybe';
import { Common } from 'g2/common/Common';
import { G2DataMgr } from 'g2/DataMgr';
import { Const } from 'g2/define/Const';
import type { Messages } from 'g2/define/messages.gen';
import type { InfoCostCollections } from './InfoCostCollections';

/** The content of one piece of furniture of the camp. */
export class InfoCISSFurn {
  id = '';
  /** Given by a player; empty for none. */
  name = '';
  configID = 0;
  /** Stocks are bound or unbound, never a base id. */
  data = new Dictionary<number, number>();

  initFromOBJ(message: Maybe<Messages['CissFurn']>): void {
    if (!message) return Log.error('InfoCISSFurn.initFromOBJ():null _obj.');
    this.id = message.id;
    this.name = message.name;
    this.configID = message.configID;
    this.data = Base.convertArray2Dictionary(message.data);
  }

  getName(): string {
    return Common.getFurnName(this.configID, this.name);
  }
  /** A base id counts both of its forms. */
  countItemByConfigID(itemCfgID: number): number {
    return countForms(this.data, itemCfgID);
  }
  /** Offers its stock for paying a cost, bound items first. */
  drawCostCollection(
    costTable: Dictionary<number, number> | null,
    collections: InfoCostCollections | null,
    excludeUnbinding = false,
  ): void {
    if (!costTable || !collections)
      return Log.error('InfoCISSFurn.drawCostCollection():null _costTable or collections');
    for (const id of costTable.keys.flatMap(key => formsOf(key, excludeUnbinding))) {
      const count = this.countItemByConfigID(id);
      if (count > 0) collections.put(this.id, id, count);
    }
  }

  /** For logs. */
  toString(indent = ''): string {
    const items = this.data.keys.map(
      (id, i) => `${indent}  ${G2DataMgr.inst().lookupItemName(id)} X ${this.data.values[i]}\n`,
    );
    return `${indent}${this.name}(${this.id})\n${indent}物品记录(${items.length}):\n${items.join('')}`;
  }
}

/** The number of items in a stock that can pay a cost of this id. */
export function countForms(stock: Dictionary<number, number>, itemCfgID: number, excludeUnbinding = false): number {
  return formsOf(itemCfgID, excludeUnbinding).reduce((sum, id) => sum + (stock.get(id) ?? 0), 0);
}
function formsOf(itemCfgID: number, excludeUnbinding: boolean): number[] {
  const forms = Const.getItemCfgIDForms(itemCfgID);
  return excludeUnbinding ? forms.filter(id => id !== Const.getItemCfgIDUnbinding(id)) : forms;
}
