import type { Messages } from 'g2/define/messages.gen';
import type { Rec } from 'g2/define/records';
import { Manager } from './Manager';

/** The role's team. */
export class G2TeamMgr extends Manager {
  init(): void {}

  /** Null when the role is in no team. */
  installTeamInfo(_message: Messages['Team'] | null): Rec<'InfoTeam'> | null {
    return null;
  }
  getTeamInfo(): Rec<'InfoTeam'> | null {
    return null;
  }
  amITeamLeader(): boolean {
    return false;
  }
}
