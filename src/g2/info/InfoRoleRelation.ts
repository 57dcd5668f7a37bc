import type { Maybe } from 'g/common/Maybe';
import type { Messages } from 'g2/define/messages.gen';

/** The role's relation to another one. */
export class InfoRoleRelation {
  id = '';
  /** `ROLE_RELATION_FRIEND` or `ROLE_RELATION_BLACK`. */
  type = 0;
  /** The other role. */
  roleID = '';
  time = 0;

  initFromObj(message: Maybe<Messages['Relation']>): void {
    if (!message) return;
    this.id = message.id;
    this.type = message.type;
    this.roleID = message.roleID;
    this.time = message.time;
  }
}
