import type { InfoLeagueSLRecord } from 'g2/info/InfoLeagueSLRecord';
import { G2LeagueMgr } from 'g2/LeagueMgr';
import { SLRankItemViewUI } from 'ui/league/SLRankItemViewUI';
import { SLRankViewUI } from 'ui/league/SLRankViewUI';
import { leaguePennon } from './leagueFlag';
import { showRanks } from './trialRanks';

/** This week's ranking of the leagues. */
export class SLRankView extends SLRankViewUI {
  constructor() {
    super();
    this.on('display', this, () =>
      G2LeagueMgr.inst().rpcSLRecords((records: InfoLeagueSLRecord[]) => this.show(records)),
    );
  }
  private show(records: InfoLeagueSLRecord[]): void {
    const own = G2LeagueMgr.inst().getRoleLeagueInfo()?.leagueID;
    const places = records.map(({ leagueID, leagueName, slWeekScore }) => ({
      name: leagueName,
      score: slWeekScore,
      isOwn: leagueID === own,
    }));
    showRanks(this.ui_rankListView, SLRankItemViewUI, places, (row, name) => {
      row.ui_flag.skin = leaguePennon(name);
    });
  }
}
