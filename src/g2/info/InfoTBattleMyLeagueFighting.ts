import { Dictionary } from 'engine';
import { Log } from 'g/common/Log';
import type { Maybe } from 'g/common/Maybe';
import type { Messages } from 'g2/define/messages.gen';
import { InfoTBattleTeamFighting } from './InfoTBattleTeamFighting';

/** The teams of the own league in a battle. */
export class InfoTBattleMyLeagueFighting {
  leagueID = '';
  readonly teams = new Dictionary<number, InfoTBattleTeamFighting>();

  initFromObj(message: Maybe<Messages['TBattleMyLeague']>): void {
    if (!message) return Log.error('InfoTBattleMyLeagueFighting.initFromObj():null _obj');
    this.leagueID = message.leagueID;
    this.teams.clear();
    for (const each of message.teams) {
      const team = new InfoTBattleTeamFighting();
      team.initFromObj(each);
      this.teams.set(team.teamID, team);
    }
  }
  /** A list of the caller's own, to be sorted. */
  getTeamList(): InfoTBattleTeamFighting[] {
    return [...this.teams.values];
  }
}
