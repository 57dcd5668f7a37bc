/*
 * Holds squads by their id, loaded as a whole from a message and then added or removed one at a
 * time.
 */
import { Dictionary } from 'engine';
import { Log } from 'g/common/Log';
import type { Maybe } from 'g/common/Maybe';
import type { Messages } from 'g2/define/messages.gen';
import { InfoTBattleTeamPrepare } from './InfoTBattleTeamPrepare';

/** The squads of the own league before a battle. The screen that shows them keeps them up to date. */
export class InfoTBattleLeaguePrepare {
  readonly teams = new Dictionary<number, InfoTBattleTeamPrepare>();

  initFromObj(message: Maybe<Messages['TBattleLeaguePrepare']>): void {
    if (!message) return Log.error('InfoTBattleLeaguePrepare.initFromObj():null _obj');
    this.teams.clear();
    for (const each of message.teams) {
      const team = new InfoTBattleTeamPrepare();
      // The team has to be filled before addTeam, which uses its id as the key; unfilled teams
      // would share one key and replace each other.
      team.initFromObj(each);
      this.addTeam(team);
    }
  }
  addTeam(team: Maybe<InfoTBattleTeamPrepare>): void {
    if (!team) return Log.error('InfoTBattleLeaguePrepare.addTeam():null _teamPrepareInfo.');
    // A team with a known id replaces the earlier one, so this serves for updates too.
    this.teams.set(team.id, team);
  }
  removeTeam(teamID: number): void {
    this.teams.remove(teamID);
  }
}
