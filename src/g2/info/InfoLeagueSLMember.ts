import { Log } from 'g/common/Log';
import type { Maybe } from 'g/common/Maybe';
import type { Messages } from 'g2/define/messages.gen';

/** One member's score in this week's trial. */
export class InfoLeagueSLMember {
  roleID = '';
  roleName = '';
  score = 0;

  initFromOBJ(message: Maybe<Messages['LeagueSLMember']>): void {
    if (!message) return Log.error('InfoLeagueSLMember.initFromOBJ():null _obj');
    this.roleID = message.roleID;
    this.roleName = message.roleName;
    this.score = message.score;
  }

  toString(): string {
    return `角色ID:${this.roleID} 角色名:${this.roleName} 分数:${this.score}`;
  }
}
