/*
 * Builds one row for each level reward in the tables, once, when the view is constructed. Later
 * claims need no rebuild, because each row listens for its own.
 */
import { fillList } from 'g/ui/fillList';
import { G2DataMgr } from 'g2/DataMgr';
import { LVRewardViewUI } from 'ui/activity/lvreward/LVRewardViewUI';
import { LVRewardItemView } from './LVRewardItemView';

/** Rewards for levels of the role, each claimed once. */
export class LVRewardView extends LVRewardViewUI {
  constructor() {
    super();
    this.refreshItemViews();
  }

  refreshItemViews(): void {
    fillList(this.ui_listView, { gapY: 6 }, G2DataMgr.inst().getLVRewardIds(), lv => {
      const row = new LVRewardItemView();
      row.setUserData(lv);
      return row;
    });
  }
}
