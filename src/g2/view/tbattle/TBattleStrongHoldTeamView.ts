import { fillList } from 'g/ui/fillList';
import type { InfoTBattleSHTeam } from 'g2/info/InfoTBattleSHTeam';
import { G2LeagueMgr } from 'g2/LeagueMgr';
import { G2TBattleMgr } from 'g2/TBattleMgr';
import { leaguePennon } from 'g2/view/league/leagueFlag';
import { markOwn } from 'g2/view/league/markOwn';
import { TBattleSHTeamViewUI } from 'ui/tbattle/TBattleSHTeamViewUI';
import { TBattleStrongHoldTeamViewUI } from 'ui/tbattle/TBattleStrongHoldTeamViewUI';

const ROWS = { gapY: 10 };

/** All teams at the stronghold, the best first. */
export class TBattleStrongHoldTeamView extends TBattleStrongHoldTeamViewUI {
  constructor() {
    super();
    this.on('display', this, () =>
      G2TBattleMgr.inst().strongHoldTeamInfo((teams: InfoTBattleSHTeam[]) => this.setUserData(teams)),
    );
  }
  setUserData(teams: InfoTBattleSHTeam[]): void {
    teams.sort((a, b) => b.score - a.score);
    const own = G2LeagueMgr.inst().getRoleLeagueInfo()?.leagueName;
    fillList(this.ui_listView, ROWS, teams, (team, i) => {
      const row = new TBattleSHTeamViewUI();
      if (i % 2 === 0) row.ui_bg.graphics.drawRect(0, 0, row.width, row.height, '#202020');
      if (team.leagueName === own) markOwn(row);
      row.ui_teamName.text = team.teamName;
      row.ui_flag.skin = leaguePennon(team.leagueName);
      row.ui_leagueName.text = team.leagueName;
      row.ui_highestConsWin.text = String(team.highestConsWin);
      row.ui_consWin.text = String(team.consWin);
      row.ui_score.text = String(team.score);
      return row;
    });
  }
}
