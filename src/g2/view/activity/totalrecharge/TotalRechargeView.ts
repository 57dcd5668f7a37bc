import { fillList } from 'g/ui/fillList';
import { G2DataMgr } from 'g2/DataMgr';
import { TotalRechargeViewUI } from 'ui/activity/totalrecharge/TotalRechargeViewUI';
import { TotalRechargeItemView } from './TotalRechargeItemView';

/** Rewards for all that the role has paid, each claimed once. */
export class TotalRechargeView extends TotalRechargeViewUI {
  constructor() {
    super();
    this.on('display', this, this.refreshItemViews);
  }

  refreshItemViews(): void {
    fillList(this.ui_listView, { gapY: 6 }, G2DataMgr.inst().listTotalRechargeID(), id => {
      const row = new TotalRechargeItemView();
      row.setUserData(id);
      return row;
    });
  }
}
