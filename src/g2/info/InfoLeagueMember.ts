import { Log } from 'g/common/Log';
import type { Maybe } from 'g/common/Maybe';
import { Const } from 'g2/define/Const';
import type { Messages } from 'g2/define/messages.gen';
import { InfoRoleBrief } from './InfoRoleBrief';

/** A member of the role's league. */
export class InfoLeagueMember {
  roleInfo: InfoRoleBrief | null = null;
  leagueRole: number = Const.LEAGUE_ROLE_NORMAL;
  isOnline = false;
  secondsSinceLastLogout = 0;
  /** All the contribution that the member has ever earned. */
  totalLC = 0;

  initFromObj(message: Maybe<Messages['LeagueMember']>): void {
    if (!message) return Log.error('InfoLeagueMember.initFromObj():null _obj');
    this.leagueRole = message.leagueRole;
    this.isOnline = message.isOnline;
    this.secondsSinceLastLogout = message.secondsSinceLastLogout;
    this.totalLC = message.totalLC;
    if (!message.roleInfo) return;
    this.roleInfo = new InfoRoleBrief();
    this.roleInfo.initFromObj(message.roleInfo);
  }
}
