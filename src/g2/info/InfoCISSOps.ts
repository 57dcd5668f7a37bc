import { G2DataMgr } from 'g2/DataMgr';
import type { Messages } from 'g2/define/messages.gen';
import type { CostStock } from './InfoCostCollections';

/** A plan that tells the server from which stocks to take a cost. */
export class InfoCISSOps {
  readonly ops: CostStock[] = [];
  private m_hasCISSOp = false;

  put(furnID: string, itemCfgID: number, itemCount: number): void {
    this.ops.push({ furnID, itemCfgID, itemCount });
    if (furnID) this.m_hasCISSOp = true;
  }
  /** Whether something is taken from furniture of the camp. */
  hasCissOP(): boolean {
    return this.m_hasCISSOp;
  }
  toOBJ(): Messages['CissCost'] {
    return {
      bags: this.ops.filter(({ furnID }) => !furnID).flatMap(({ itemCfgID, itemCount }) => [itemCfgID, itemCount]),
      furns: this.ops.filter(({ furnID }) => furnID),
    };
  }

  /** For logs. */
  toString(): string {
    const lines = this.ops.map(({ furnID, itemCfgID, itemCount }, i) => {
      return `[${i}]furnID:${furnID} itemName:${G2DataMgr.inst().lookupItemName(itemCfgID)} itemCount:${itemCount}\n`;
    });
    return lines.join('');
  }
}
