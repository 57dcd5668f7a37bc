import { Log } from 'g/common/Log';
import type { Maybe } from 'g/common/Maybe';
import type { Messages } from 'g2/define/messages.gen';
import { InfoRoleBrief } from './InfoRoleBrief';

/** A role's application to join the team. */
export class InfoTeamApply {
  private m_roleInfo: InfoRoleBrief | null = null;
  private m_applyTime = 0;

  initFromObj(message: Maybe<Messages['TeamApply']>): void {
    if (!message) return Log.error('InfoTeamApply:null _obj');
    if (message.roleInfo) {
      this.m_roleInfo = new InfoRoleBrief();
      this.m_roleInfo.initFromObj(message.roleInfo);
    }
    this.m_applyTime = message.applyTime;
  }

  /** Null when the server hasn't told who applies. */
  getRoleInfo(): InfoRoleBrief | null {
    return this.m_roleInfo;
  }
  /** In seconds of the server's clock. */
  getApplyTime(): number {
    return this.m_applyTime;
  }
}
