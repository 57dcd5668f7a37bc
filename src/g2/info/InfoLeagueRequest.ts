import { Log } from 'g/common/Log';
import type { Maybe } from 'g/common/Maybe';
import type { Messages } from 'g2/define/messages.gen';
import { InfoRoleBrief } from './InfoRoleBrief';

/** A role's request to join the league. */
export class InfoLeagueRequest {
  roleInfo: InfoRoleBrief | null = null;
  /** The time of the request, in seconds of the server's clock. */
  time = 0;

  initFromObj(message: Maybe<Messages['LeagueRequest']>): void {
    if (!message) return Log.error('InfoLeagueRequest.initFromObj():null _obj');
    this.time = message.time;
    if (!message.roleInfo) return;
    this.roleInfo = new InfoRoleBrief();
    this.roleInfo.initFromObj(message.roleInfo);
  }
}
