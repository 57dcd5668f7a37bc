/*
 * Holds a squad's id and members, and tests or ends membership by role id. A message replaces both
 * fields; a null one is only logged.
 */
import { Log } from 'g/common/Log';
import type { Maybe } from 'g/common/Maybe';
import type { Messages } from 'g2/define/messages.gen';
import { InfoRoleBrief } from './InfoRoleBrief';

/** A squad that members of the own league have formed before a battle. */
export class InfoTBattleTeamPrepare {
  id = 0;
  members: InfoRoleBrief[] = [];

  initFromObj(message: Maybe<Messages['TBattleTeamPrepare']>): void {
    if (!message) return Log.error('InfoTBattleTeamPrepare.initFromObj():null _obj');
    this.id = message.id;
    this.members = InfoRoleBrief.listOf(message.members);
  }
  containRole(roleID: string): boolean {
    return this.members.some(({ id }) => id === roleID);
  }
  removeRole(roleID: string): void {
    const place = this.members.findIndex(({ id }) => id === roleID);
    // For an absent role findIndex gives -1, and splice(-1, 1) would remove the last member.
    if (place >= 0) this.members.splice(place, 1);
  }
}
