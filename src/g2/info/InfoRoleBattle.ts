/*
 * Holds the battle status, battle id and instance id of the role. A message replaces all three
 * together, while each setter changes its own value alone, so a caller that starts or ends a
 * battle by hand must keep them in step. A null message is logged and leaves the old values.
 */
import { Log } from 'g/common/Log';
import type { Maybe } from 'g/common/Maybe';
import { Const } from 'g2/define/Const';
import type { Messages } from 'g2/define/messages.gen';

/** The battle that the role is in, if any. */
export class InfoRoleBattle {
  private m_battleStatus: number = Const.ROLE_BATTLE_STATUS_IDEL;
  private m_battleID = '';
  private m_battleInstanceID = 0;

  initFromPb(message: Maybe<Messages['RoleBattle']>): void {
    if (!message) return Log.error('InfoRoleBattle.initFromPb():null _pb.');
    this.m_battleStatus = message.battleStatus;
    this.m_battleID = message.battleID;
    this.m_battleInstanceID = message.battleInstanceID;
  }

  getBattleStatus(): number {
    return this.m_battleStatus;
  }
  setBattleStatus(status: number): void {
    this.m_battleStatus = status;
  }
  /** "" for none. */
  getBattleID(): string {
    return this.m_battleID;
  }
  setBattleID(id: string): void {
    this.m_battleID = id;
  }
  /** 0 for none. */
  getBattleInstanceID(): number {
    return this.m_battleInstanceID;
  }
  setBattleInstanceID(id: number): void {
    this.m_battleInstanceID = id;
  }
}
