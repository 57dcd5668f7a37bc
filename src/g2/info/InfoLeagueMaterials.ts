import { Dictionary } from 'engine';
import { Common } from 'g/common/Common';
import { Log } from 'g/common/Log';
import type { Maybe } from 'g/common/Maybe';
import type { Messages } from 'g2/define/messages.gen';

/** The materials in the league's warehouse. */
export class InfoLeagueMaterials {
  /** League material -> how much there is. */
  readonly materials = new Dictionary<number, number>();

  /** Keeps its data when one of the lists is missing. */
  initFromObj(message: Maybe<Messages['LeagueMaterials']>): void {
    if (!message) return Log.error('InfoLeagueMaterials.initFromObj():null _obj');
    const { materialIds, materialCounts } = message;
    if (!materialIds) return Log.error('InfoLeagueMaterials.initFromObj():null materialIds');
    if (!materialCounts) return Log.error('InfoLeagueMaterials.initFromObj():null materialCounts');
    this.materials.clear();
    Common.convert2Array2Dictionary(materialIds, materialCounts, this.materials);
  }

  getCount(materialID: number): number {
    return this.materials.get(materialID) ?? 0;
  }
}
