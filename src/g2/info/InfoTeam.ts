import { Dictionary } from 'engine';
import { Log } from 'g/common/Log';
import type { Maybe } from 'g/common/Maybe';
import type { Messages } from 'g2/define/messages.gen';
import { TEXT_F } from 'g2/lang/LangMgr';
import type { InfoRoleBrief } from './InfoRoleBrief';
import type { InfoTeamAssBattle } from './InfoTeamAssBattle';
import { InfoTeamMember } from './InfoTeamMember';

/** The role's team. */
export class InfoTeam {
  /** The number with which others apply. */
  private m_id = 0;
  leaderID = '';
  /** Role id -> member, in the order in which they came. */
  private readonly m_members = new Dictionary<string, InfoTeamMember>();
  private m_latestApplyTime = 0;

  initFromObj(message: Maybe<Messages['Team']>): void {
    if (!message) return Log.error('InfoTeam:null _pb');
    this.m_members.clear();
    this.m_id = message.id;
    this.leaderID = message.leaderID;
    for (const role of message.members ?? []) {
      const member = new InfoTeamMember();
      member.initFromObj(role);
      this.m_members.set(role.id, member);
    }
    this.m_latestApplyTime = message.latestApplyTime ?? 0;
  }

  getID(): number {
    return this.m_id;
  }
  getLeaderID(): string {
    return this.leaderID;
  }
  /** The time of the latest application, in seconds of the server's clock; 0 for none. */
  getLatestApplyTime(): number {
    return this.m_latestApplyTime;
  }
  setLatestApplyTime(time: number): void {
    this.m_latestApplyTime = time;
  }

  /** The team's own list, not a copy. */
  getMembers(): readonly InfoTeamMember[] {
    return this.m_members.values;
  }
  getMember(roleID: string): InfoTeamMember | null {
    return this.m_members.get(roleID) ?? null;
  }
  getLeader(): InfoTeamMember | null {
    return this.getMember(this.leaderID);
  }
  /** A known member keeps the place, and no longer needs help. */
  addMember(role: InfoRoleBrief): InfoTeamMember;
  addMember(role: Maybe<InfoRoleBrief>): InfoTeamMember | null;
  addMember(role: Maybe<InfoRoleBrief>): InfoTeamMember | null {
    if (!role) {
      Log.error('InfoTeam: null _roleInfo');
      return null;
    }
    const member = new InfoTeamMember();
    member.setRoleInfo(role);
    this.m_members.set(role.id, member);
    return member;
  }
  removeMember(roleID: string): InfoTeamMember | null {
    const member = this.getMember(roleID);
    this.m_members.remove(roleID);
    return member;
  }
  getTeamName(): string {
    return TEXT_F('@C_INFOTEAM_NAME', this.getLeader()?.getRoleInfo().name ?? '');
  }

  /** Adds members who need help to `out`. */
  getAssTeamMembers(out: InfoTeamMember[] = []): InfoTeamMember[] {
    out.push(...this.getMembers().filter(member => member.getAssInfo()));
    return out;
  }
  /** Adds the members' calls for help to `out`. */
  getTeamAssBattles(out: InfoTeamAssBattle[] = []): InfoTeamAssBattle[] {
    out.push(...this.getAssTeamMembers().map(member => member.getAssInfo()!));
    return out;
  }
}
