import { Dictionary } from 'engine';
import { Log } from 'g/common/Log';
import type { Maybe } from 'g/common/Maybe';
import type { Messages } from 'g2/define/messages.gen';
import { InfoTBattleLeagueFighting } from './InfoTBattleLeagueFighting';

/** The leagues that fight where the role is. */
export class InfoTBattleFighting {
  readonly leagues = new Dictionary<string, InfoTBattleLeagueFighting>();

  initFromObj(message: Maybe<Messages['TBattleFighting']>): void {
    if (!message) return Log.error('InfoTBattleFighting.initFromObj():null _obj');
    this.leagues.clear();
    for (const each of message.leagues) {
      const league = new InfoTBattleLeagueFighting();
      league.initFromObj(each);
      this.leagues.set(league.leagueID, league);
    }
  }
  /** A list of the caller's own, to be sorted. */
  getLeagueList(): InfoTBattleLeagueFighting[] {
    return [...this.leagues.values];
  }
}
