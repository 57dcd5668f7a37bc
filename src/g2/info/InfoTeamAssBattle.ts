import { Log } from 'g/common/Log';
import type { Maybe } from 'g/common/Maybe';
import { Addr } from 'g2/common/Addr';
import type { Messages } from 'g2/define/messages.gen';

/** A member's call for help in a battle that is about to begin. The screen that shows it counts its seconds down. */
export class InfoTeamAssBattle {
  private m_roleID = '';
  private m_group = 0;
  private m_battleInstanceID = 0;
  private m_battleID = '';
  private m_remainPrepareSeconds = 0;
  /** The place of the battle. */
  adr: Addr | null = null;

  initFromObj(message: Maybe<Messages['AssBattle']>): void {
    if (!message) return Log.error('InfoTeamAssBattle:null _obj');
    this.m_roleID = message.roleID;
    this.m_group = message.group;
    this.m_battleInstanceID = message.battleInstanceID;
    this.m_battleID = message.battleID;
    this.m_remainPrepareSeconds = message.remainPrepareSeconds;
    this.adr = Addr.valueOfString(message.adr);
  }

  getRoleID(): string {
    return this.m_roleID;
  }
  /** The side that helpers would join. */
  getGroup(): number {
    return this.m_group;
  }
  getBattleInstanceID(): number {
    return this.m_battleInstanceID;
  }
  getBattleID(): string {
    return this.m_battleID;
  }
  getRemainPrepareSeconds(): number {
    return this.m_remainPrepareSeconds;
  }
  /** Never below 0. */
  updateRemainPrepareSeconds(dt: number): number {
    this.m_remainPrepareSeconds = Math.max(0, this.m_remainPrepareSeconds + dt);
    return this.m_remainPrepareSeconds;
  }

  /** For the log. */
  toString(): string {
    const { m_roleID, m_group, m_battleID, m_remainPrepareSeconds } = this;
    return `申请人ID:${m_roleID} 阵营:${m_group} 战斗ID:${m_battleID} 剩余等待时间:${m_remainPrepareSeconds} s`;
  }
}
