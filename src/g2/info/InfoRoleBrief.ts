import type { Messages } from 'g2/define/messages.gen';

/** A role in brief. */
export class InfoRoleBrief {
  id = '';
  createTime = 0;

  initFromObj(message: Messages['RoleBrief']): void {
    this.id = message.id;
    this.createTime = message.createTime;
  }
}
