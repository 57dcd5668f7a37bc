import { type Callback, call } from 'engine';
import type { Messages } from 'g2/define/messages.gen';
import type { Rec } from 'g2/define/records';
import { Manager } from './Manager';
import { G2NetMgr } from './NetMgr';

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
  /** Calls the others of the team to a battle that is about to begin. */
  requestAssBattle(complete: Callback = null): void {
    this.ask(G2NetMgr.NET_RPC_TEAM_REQUEST_ASS_BATTLE, null, () => call(complete));
  }
  amITeamLeader(): boolean {
    return false;
  }
}
