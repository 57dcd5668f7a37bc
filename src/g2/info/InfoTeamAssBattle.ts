import type { Messages } from 'g2/define/messages.gen';

/** A member's call for help in a battle that is about to begin. */
export class InfoTeamAssBattle {
  private m_roleID = '';

  initFromObj(message: Messages['AssBattle']): void {
    this.m_roleID = message.roleID;
  }

  getRoleID(): string {
    return this.m_roleID;
  }
}
