import { registerView } from 'engine';
import { fillList, type ListShape } from 'g/ui/fillList';
import { G2DataMgr } from 'g2/DataMgr';
import { G2EventMgr } from 'g2/EventMgr';
import { LeagueWarehouseDialogUI } from 'ui/league/LeagueWarehouseDialogUI';
import { closeWithLeague } from './closeWithLeague';
import { LeagueWarehouseItemView } from './LeagueWarehouseItemView';

/** The first row stands below the tab. */
const ROWS: ListShape = { gapY: 10, top: 68 };

/** The materials of the league, and the way to give more. */
export class LeagueWarehouseDialog extends LeagueWarehouseDialogUI {
  constructor() {
    super();
    this.ui_closeBtn.on('click', this, this.close);
    closeWithLeague(this);
    this.on('display', this, this.refreshItemViews);
    this.listen(G2EventMgr.inst(), G2EventMgr.EVENT_ID_LEAGUE_WAREHOUSE_SYNC, this.refreshItemViews);
  }

  refreshItemViews(): void {
    fillList(this.ui_listView, ROWS, G2DataMgr.inst().getAllLeagueMaterialIds(), id => {
      const row = new LeagueWarehouseItemView();
      row.setUserData(id);
      return row;
    });
  }
}
registerView('g2.view.league.LeagueWarehouseDialog', LeagueWarehouseDialog);
