import { Dictionary } from 'engine';
import { Common } from 'g/common/Common';
import { Log } from 'g/common/Log';
import type { Maybe } from 'g/common/Maybe';
import type { Messages } from 'g2/define/messages.gen';

/** The donations of all members together today. */
export class InfoLeagueDailyDonates {
  /** League material -> how much of it. */
  readonly dailyDonates = new Dictionary<number, number>();

  /** Keeps its data when one of the lists is missing. */
  initFromObj(message: Maybe<Messages['LeagueDailyDonates']>): void {
    if (!message) return Log.error('InfoLeagueDailyDonates.initFromObj():null _obj');
    const { materialIds, donateAmounts } = message;
    if (!materialIds) return Log.error('InfoLeagueDailyDonates.initFromObj():null materialIds');
    if (!donateAmounts) return Log.error('InfoLeagueDailyDonates.initFromObj():null donateAmounts');
    this.dailyDonates.clear();
    Common.convert2Array2Dictionary(materialIds, donateAmounts, this.dailyDonates);
  }

  getAmount(materialID: number): number {
    return this.dailyDonates.get(materialID) ?? 0;
  }
}
