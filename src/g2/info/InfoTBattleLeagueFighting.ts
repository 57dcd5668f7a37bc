/*
 * Carries one league's standing in a battle, filled straight from a message.
 */
import { Log } from 'g/common/Log';
import type { Maybe } from 'g/common/Maybe';
import type { Messages } from 'g2/define/messages.gen';

/** The score of a league in a battle. */
export class InfoTBattleLeagueFighting {
  leagueID = '';
  leagueName = '';
  roleCount = 0;
  score = 0;
  morale = 0;

  initFromObj(message: Maybe<Messages['TBattleLeagueFighting']>): void {
    if (!message) return Log.error('InfoTBattleLeagueFighting.initFromObj():null _obj');
    // Fields are copied by name, so those here must be named as in the message.
    Object.assign(this, message);
  }
}
