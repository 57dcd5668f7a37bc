import { Log } from 'g/common/Log';
import type { Maybe } from 'g/common/Maybe';
import type { Messages } from 'g2/define/messages.gen';

/** The gains of the role's team from a battle. */
export class InfoTBattleEndResult {
  nodeID = 0;
  winnerLeagueName = '';
  teamScore = 0;
  teamMorale = 0;
  /** Most wins in a row at the stronghold. */
  teamShHighestConsWin = 0;
  /** Contribution that each member gets. */
  teamLC = 0;

  initFromObj(message: Maybe<Messages['TBattleEndResult']>): void {
    if (!message) return Log.error('InfoTBattleEndResult.initFromObj():null _obj');
    Object.assign(this, message);
  }
}
