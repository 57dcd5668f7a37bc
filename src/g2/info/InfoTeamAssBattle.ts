import { Addr } from 'g2/common/Addr';
import type { Messages } from 'g2/define/messages.gen';

/** A member's call for help in a battle that is about to begin. */
export class InfoTeamAssBattle {
  private m_roleID = '';
  /** Where the battle is. */
  adr: Addr | null = null;

  initFromObj(message: Messages['AssBattle']): void {
    this.m_roleID = message.roleID;
    this.adr = Addr.valueOfString(message.adr);
  }

  getRoleID(): string {
    return this.m_roleID;
  }
}
