import { Log } from 'g/common/Log';
import type { Maybe } from 'g/common/Maybe';
import { Const } from 'g2/define/Const';
import type { Messages } from 'g2/define/messages.gen';
import { InfoLeagueMember } from './InfoLeagueMember';

/** The role's own league. */
export class InfoLeagueDetail {
  leagueID = '';
  lv = 0;
  leagueName = '';
  /** The leaders' message to all members. */
  memo = '';
  members: InfoLeagueMember[] = [];

  initFromObj(message: Maybe<Messages['LeagueDetail']>): void {
    if (!message) return Log.error('InfoLeagueDetail.initFromObj():null _obj');
    this.leagueID = message.leagueID;
    this.lv = message.lv;
    this.leagueName = message.leagueName;
    this.memo = message.memo;
    this.members = (message.members ?? []).map(each => {
      const member = new InfoLeagueMember();
      member.initFromObj(each);
      return member;
    });
  }

  private getMember(roleID: string): InfoLeagueMember | undefined {
    return this.members.find(({ roleInfo }) => roleInfo?.id === roleID);
  }
  removeMember(roleID: string): void {
    const member = this.getMember(roleID);
    if (member) this.members.splice(this.members.indexOf(member), 1);
  }
  /** There is only one chairman: the former one becomes a normal member. */
  setChairman(roleID: string): void {
    for (const member of this.members) {
      if (member.roleInfo?.id === roleID) member.leagueRole = Const.LEAGUE_ROLE_CHAIRMAN;
      else if (member.leagueRole === Const.LEAGUE_ROLE_CHAIRMAN) member.leagueRole = Const.LEAGUE_ROLE_NORMAL;
    }
  }
  updateMemberLeagueRole(roleID: string, leagueRole: number): void {
    const member = this.getMember(roleID);
    if (member) member.leagueRole = leagueRole;
  }
}
