import { Log } from 'g/common/Log';
import type { Maybe } from 'g/common/Maybe';
import type { Messages } from 'g2/define/messages.gen';

/** The scores of the own league and team at the stronghold. */
export class InfoTBattleStrongHoldBasic {
  leaguePoint = 0;
  leagueMorale = 0;
  /** Counts from 0. */
  leagueRank = 0;
  teamPoint = 0;
  teamMorale = 0;
  teamWin = 0;
  teamLose = 0;
  /** Wins in a row. */
  teamConsWin = 0;
  teamHighestConsWin = 0;

  initFromObj(message: Maybe<Messages['TBattleStrongHoldBasic']>): void {
    if (!message) return Log.error('InfoTBattleStrongHoldBasic.initFromObj():null _obj');
    Object.assign(this, message);
  }
}
