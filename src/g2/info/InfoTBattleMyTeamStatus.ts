import { Log } from 'g/common/Log';
import type { Maybe } from 'g/common/Maybe';
import { Const } from 'g2/define/Const';
import type { Messages } from 'g2/define/messages.gen';

/** The role's team during a battle for territory. Times are seconds of the server's clock. */
export class InfoTBattleMyTeamStatus {
  status = 0;
  /** The begin of its rest after a stronghold. */
  strongHoldResetTime = 0;
  strongHoldExitTime = 0;

  init(): void {
    this.status = Const.TBATTLE_TEAM_STATUS_WD_IDEL;
    this.strongHoldResetTime = 0;
    this.strongHoldExitTime = 0;
  }
  initFromObj(message: Maybe<Messages['TBattleTeamStatus']>): void {
    if (!message) return Log.error('InfoTBattleMyTeamStatus.initFromObj():null _obj.');
    this.status = message.status;
    this.strongHoldResetTime = message.strongHoldResetTime;
    this.strongHoldExitTime = message.strongHoldExitTime;
  }

  toString(): string {
    return [
      `状态:${Const.getTBattleTeamStatusName(this.status)}\n`,
      `据点冷却时间戳:${this.strongHoldResetTime}\n`,
      `上次离开据点的时间戳:${this.strongHoldExitTime}\n`,
    ].join('');
  }
}
