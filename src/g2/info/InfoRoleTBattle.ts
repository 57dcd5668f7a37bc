/*
 * Holds the role's status in a territory battle, which is the "none" constant until a message sets
 * it; a null message changes nothing.
 */
import { Log } from 'g/common/Log';
import type { Maybe } from 'g/common/Maybe';
import { Const } from 'g2/define/Const';
import type { Messages } from 'g2/define/messages.gen';

/** The role's part in a battle for territory. */
export class InfoRoleTBattle {
  status: number = Const.TBATTLE_ROLE_STATUS_NONE;

  initFromObj(message: Maybe<Messages['RoleTBattle']>): void {
    if (!message) return Log.error('InfoRoleTBattle.initFromObj():null _obj.');
    this.status = message.status;
  }
}
