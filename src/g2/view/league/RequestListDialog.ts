import { Log } from 'g/common/Log';
import { fillList } from 'g/ui/fillList';
import { G2DataMgr } from 'g2/DataMgr';
import { G2EventMgr } from 'g2/EventMgr';
import type { InfoLeagueRequest } from 'g2/info/InfoLeagueRequest';
import { G2LeagueMgr } from 'g2/LeagueMgr';
import { TEXT, TEXT_F } from 'g2/lang/LangMgr';
import { G2ViewMgr } from 'g2/ViewMgr';
import { RequestListDialogUI } from 'ui/league/RequestListDialogUI';
import { RequestItemView } from './RequestItemView';

const ROWS = { gapY: 5 };

/** Requests to join the role's league, the latest first. Each opening asks for them anew. */
export class RequestListDialog extends RequestListDialogUI {
  private m_list: InfoLeagueRequest[] | null = null;

  constructor() {
    super();
    this.closeEffect = false;
    this.ui_closeBtn.on('click', this, this.onCloseBtnClick);
    this.ui_clearBtn.on('click', this, this.onClearBtnClick);
    this.on('display', this, this.onEnter);
    this.listen(G2EventMgr.inst(), G2EventMgr.EVENT_ID_LEAGUE_REQUEST_DEAL, this.onEventLeagueRequestDeal);
  }

  onEnter(): void {
    G2LeagueMgr.inst().requestList((requests: InfoLeagueRequest[]) => this.setList(requests));
    this.refreshVeiw();
  }
  refreshVeiw(): void {
    const limit = G2DataMgr.inst().lookupGame('LeagueMaxRequests') ?? 0;
    this.ui_maxRequestLimit.text =
      limit > 0 ? TEXT_F('@C_REQUESTLIST_REFRESH1', limit) : TEXT('@C_REQUESTLIST_REFRESH2');
  }

  setList(requests: InfoLeagueRequest[]): void {
    this.m_list = requests.sort((a, b) => b.time - a.time);
    this.refreshItems();
  }
  refreshItems(): void {
    if (!this.m_list) return Log.error('RequestListDialog.refreshItems():null list');
    fillList(this.ui_listView, ROWS, this.m_list, request => {
      const row = new RequestItemView();
      row.setUserData(request);
      return row;
    });
    this.ui_noneText.visible = !this.m_list.length;
  }

  onEventLeagueRequestDeal(roleID: string): void {
    const index = this.m_list?.findIndex(({ roleInfo }) => roleInfo?.id === roleID) ?? -1;
    if (index < 0) return;
    this.m_list!.splice(index, 1);
    this.refreshItems();
  }
  onClearBtnClick(): void {
    G2LeagueMgr.inst().clearRequest(() => {
      G2ViewMgr.inst().tip(TEXT('@C_REQUESTLIST_ONCLEARBTN'));
      this.setList([]);
    });
  }
  onCloseBtnClick(): void {
    this.close();
  }
}
