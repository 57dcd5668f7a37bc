import { Log } from 'g/common/Log';
import type { Maybe } from 'g/common/Maybe';
import type { Messages } from 'g2/define/messages.gen';
import { InfoRoleBrief } from './InfoRoleBrief';

/** Another role wants to be a friend. */
export class InfoFriendRequest {
  id = '';
  /** Null when the server hasn't told who asks. */
  roleInfo: InfoRoleBrief | null = null;
  time = 0;

  initFromObj(message: Maybe<Messages['FriendRequest']>): void {
    if (!message) return Log.error('InfoFriendRequest.initFromObj():null _obj');
    this.id = message.id;
    if (!message.roleInfo) return Log.error('InfoFriendRequest.initFromObj():null roleInfo');
    this.roleInfo = new InfoRoleBrief();
    this.roleInfo.initFromObj(message.roleInfo);
    this.time = message.time;
  }
}
