import { Log } from 'g/common/Log';
import type { Maybe } from 'g/common/Maybe';
import type { Messages } from 'g2/define/messages.gen';
import { InfoRoleProgram } from './InfoRoleProgram';

/** The stay inside a piece of furniture: its begin, and its effects on the role so far. */
export class InfoRoleEnterFurn {
  /** On the server's clock; 0 when the role is in none. */
  private m_enterTime = 0;
  private m_changes = new InfoRoleProgram();

  initFromPb(message: Maybe<Messages['RoleEnterFurn']>): void {
    if (!message) return Log.error('InfoRoleEnterFurn.initFromPb():null _pb.');
    this.m_enterTime = message.enterTime;
    this.m_changes = new InfoRoleProgram();
    this.m_changes.initFromObj(message.changes ?? null);
  }

  getEnterTime(): number {
    return this.m_enterTime;
  }
  setEnterTime(seconds: number): void {
    this.m_enterTime = seconds;
  }
  /** The live program, to which each change is added. */
  getChanges(): InfoRoleProgram {
    return this.m_changes;
  }
  clearChanges(): void {
    this.m_changes.clear();
  }
}
