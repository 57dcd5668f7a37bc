/** Stock that may pay a cost. An empty furniture id stands for the bag. */
export interface CostStock {
  furnID: string;
  itemCfgID: number;
  itemCount: number;
}

/** What is there to pay a cost with, in the order in which it is to be used. */
export class InfoCostCollections {
  readonly list: CostStock[] = [];

  put(furnID: string, itemCfgID: number, itemCount: number): void {
    this.list.push({ furnID, itemCfgID, itemCount });
  }
}
