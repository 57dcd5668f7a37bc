import { Log } from 'g/common/Log';
import type { Maybe } from 'g/common/Maybe';
import type { Messages } from 'g2/define/messages.gen';
import { InfoRoleBrief } from './InfoRoleBrief';

/** The score of a team of the own league in a battle. */
export class InfoTBattleTeamFighting {
  teamID = 0;
  /** The leader first. */
  members: InfoRoleBrief[] = [];
  /** `TBATTLE_TEAM_STATUS_...` */
  status = 0;
  score = 0;
  morale = 0;
  /** Contribution that the team has earned so far. */
  totalLC = 0;

  initFromObj(message: Maybe<Messages['TBattleTeamFighting']>): void {
    if (!message) return Log.error('InfoTBattleTeamFighting.initFromObj():null _obj');
    Object.assign(this, message, { members: InfoRoleBrief.listOf(message.members) });
  }
}
