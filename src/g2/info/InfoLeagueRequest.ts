import { Log } from 'g/common/Log';
import type { Maybe } from 'g/common/Maybe';
import type { Messages } from 'g2/define/messages.gen';
import { InfoRoleBrief } from './InfoRoleBrief';

/** Somebody wants to join the role's league. */
export class InfoLeagueRequest {
  roleInfo: InfoRoleBrief | null = null;
  /** Since when, in seconds of the server's clock. */
  time = 0;

  initFromObj(message: Maybe<Messages['LeagueRequest']>): void {
    if (!message) return Log.error('InfoLeagueRequest.initFromObj():null _obj');
    this.time = message.time;
    if (!message.roleInfo) return;
    this.roleInfo = new InfoRoleBrief();
    this.roleInfo.initFromObj(message.roleInfo);
  }
}
