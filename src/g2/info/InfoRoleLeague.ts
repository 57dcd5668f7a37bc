/*
 * Holds league id, rank and name, copied together from the server's message. Until a message comes
 * the defaults stand, and a null one changes nothing and isn't logged.
 */
import type { Maybe } from 'g/common/Maybe';
import { Const } from 'g2/define/Const';
import type { Messages } from 'g2/define/messages.gen';

/** The role's place in a league. */
export class InfoRoleLeague {
  leagueID = '';
  /** `LEAGUE_ROLE_UNKNOWN`: in no league. */
  leagueRole: number = Const.LEAGUE_ROLE_UNKNOWN;
  leagueName = '';

  initFromObj(message: Maybe<Messages['RoleLeague']>): void {
    if (!message) return;
    this.leagueID = message.leagueID;
    this.leagueRole = message.leagueRole;
    this.leagueName = message.leagueName;
  }

  getLeagueName(): string {
    return this.leagueName || '未加入';
  }
}
