/*
 * Pairs a member's role data with that member's call for help. The two are set separately: a
 * message replaces the role data and leaves the call as it was.
 */
import { Log } from 'g/common/Log';
import type { Maybe } from 'g/common/Maybe';
import type { Messages } from 'g2/define/messages.gen';
import { InfoRoleBrief } from './InfoRoleBrief';
import type { InfoTeamAssBattle } from './InfoTeamAssBattle';

export class InfoTeamMember {
  private m_roleInfo = new InfoRoleBrief();
  private m_assInfo: InfoTeamAssBattle | null = null;

  initFromObj(message: Maybe<Messages['RoleBrief']>): void {
    if (!message) return Log.error('InfoTeamMember:null _obj');
    this.m_roleInfo = new InfoRoleBrief();
    this.m_roleInfo.initFromObj(message);
  }

  getRoleInfo(): InfoRoleBrief {
    return this.m_roleInfo;
  }
  /**
   * Keeps the caller's object itself, so later changes to it show here, whereas initFromObj fills
   * a new one.
   */
  setRoleInfo(role: InfoRoleBrief): void {
    this.m_roleInfo = role;
  }
  /** Null while the member needs no help. */
  getAssInfo(): InfoTeamAssBattle | null {
    return this.m_assInfo;
  }
  setAssInfo(request: InfoTeamAssBattle | null): void {
    this.m_assInfo = request;
  }
}
