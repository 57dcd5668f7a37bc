import { Log } from 'g/common/Log';
import { Common } from 'g2/common/Common';
import { G2DataMgr } from 'g2/DataMgr';
import type { IItem } from 'g2/info/IItem';
import { ItemSmallViewUI } from 'ui/common/ItemSmallViewUI';

/** An item within a line of text: frame and icon alone. */
export class ItemSmallView extends ItemSmallViewUI {
  private m_userData: IItem | number | null = null;

  setUserData(data: IItem | number): void {
    this.m_userData = data;
    this.refreshView();
  }
  getConfigID(): number {
    return typeof this.m_userData === 'number' ? this.m_userData : (this.m_userData?.getConfigID() ?? 0);
  }

  refreshView(): void {
    if (this.m_userData === null) return Log.error('ItemSmallView.refreshView():null userData.');
    const row = G2DataMgr.inst().lookupItem(this.getConfigID());
    if (!row) return Log.error(`ItemSmallView.refreshView():can't find item config with id:${this.getConfigID()}`);
    this.m_qualityImg.skin = Common.framePathByQualitySmall(row.Quality);
    this.m_iconImg.skin = Common.itemIconPath(row.SmallIcon || row.Icon);
  }
}
