import { fillList } from 'g/ui/fillList';
import { G2NPCMgr } from 'g2/NPCMgr';
import { NPCListViewUI } from 'ui/npc/NPCListViewUI';
import { NPCListItemView } from './NPCListItemView';

const ROWS = { gapY: 15 };

/** All people whom the player can meet, as of the time when the page is shown. */
export class NPCListView extends NPCListViewUI {
  constructor() {
    super();
    this.ui_showBuyPlanBtn.on('click', this, this.onShowBuyPlayBtnClick);
    this.on('display', this, this.refreshListView);
  }
  refreshListView(): void {
    fillList(this.ui_listView, ROWS, G2NPCMgr.inst().getAllVisibleNPCS(), place => {
      const row = new NPCListItemView();
      row.setUserData(place);
      return row;
    });
  }
  onShowBuyPlayBtnClick(): void {
    G2NPCMgr.inst().showNPCShopBuyPlanDialog();
  }
}
