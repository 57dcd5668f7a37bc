/*
 * Holds the names and the win record of one team. The message's fields are copied over by name,
 * and a null message is logged and leaves the old values.
 */
import { Log } from 'g/common/Log';
import type { Maybe } from 'g/common/Maybe';
import type { Messages } from 'g2/define/messages.gen';

/** A team at the stronghold. */
export class InfoTBattleSHTeam {
  teamName = '';
  leagueName = '';
  /** Wins in a row. */
  consWin = 0;
  highestConsWin = 0;
  score = 0;

  initFromObj(message: Maybe<Messages['TBattleSHTeam']>): void {
    if (!message) return Log.error('InfoTBattleSHTeam.initFromObj():null _obj');
    Object.assign(this, message);
  }
}
