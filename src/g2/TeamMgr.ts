import { type Callback, call, Dictionary } from 'engine';
import { Common } from 'g/common/Common';
import { Log } from 'g/common/Log';
import type { Maybe } from 'g/common/Maybe';
import { GErrors } from 'g/define/GErrors';
import { G2CacheMgr } from './CacheMgr';
import type { Addr } from './common/Addr';
import { Const } from './define/Const';
import type { Messages } from './define/messages.gen';
import { G2EventMgr } from './EventMgr';
import { InfoRoleBrief } from './info/InfoRoleBrief';
import { InfoTeam } from './info/InfoTeam';
import { InfoTeamApply } from './info/InfoTeamApply';
import { InfoTeamAssBattle } from './info/InfoTeamAssBattle';
import type { InfoTeamMember } from './info/InfoTeamMember';
import { TEXT } from './lang/LangMgr';
import { Manager } from './Manager';
import { G2NetMgr } from './NetMgr';
import { G2RedSpotMgr } from './RedSpotMgr';
import { G2RoleMgr } from './RoleMgr';
import { G2ViewMgr } from './ViewMgr';

/** Requests without the overlay: the player goes on while the server answers. */
const MEANWHILE = { overlay: false };

/** Events about one member. */
type MemberEvent = (typeof G2EventMgr)[
  | 'EVENT_ID_TEAM_NOTIFY_MEMBER_DEAD'
  | 'EVENT_ID_TEAM_NOTIFY_MEMBER_REBORN'
  | 'EVENT_ID_TEAM_NOTIFY_MEMBER_POS_UPDATE'
  | 'EVENT_ID_TEAM_NOTIFY_MEMBER_HP_UPDATE'];

/**
 * The role's team. The player's actions are only sent: the server's pushes change the team. Only a new team comes with
 * the reply.
 */
export class G2TeamMgr extends Manager {
  /** Milliseconds for which an online state is fresh enough. */
  static readonly MEMBER_ONLINE_SYNC_THRESHOLD = 10_000;
  private m_latestMemberOnlineSyncTime = Number.NEGATIVE_INFINITY;

  init(): void {
    this.onPush(G2NetMgr.NET_PUSH_TEAM_NOTIFY_APPLY, this.onNetPushApply);
    this.onPush(G2NetMgr.NET_PUSH_TEAM_NOTIFY_JOIN, this.onNetPushJoin);
    this.onPush(G2NetMgr.NET_PUSH_TEAM_NOTIFY_OTHER_JOIN, this.onNetPushOtherJoin);
    this.onPush(G2NetMgr.NET_PUSH_TEAM_NOTIFY_EXIT, this.onNetPushExit);
    this.onPush(G2NetMgr.NET_PUSH_TEAM_NOTIFY_OTHER_EXIT, this.onNetPushOtherExit);
    this.onPush(G2NetMgr.NET_PUSH_TEAM_NOTIFY_DISMISS, this.onNetPushDismiss);
    this.onPush(G2NetMgr.NET_PUSH_TEAM_NOTIFY_REQUEST_ASS_BATTLE, this.onNetPushRequestAssBattle);
    this.onPush(G2NetMgr.NET_PUSH_TEAM_NOTIFY_ASS_BATTLE_START, this.onNetPushAssBattleStart);
    this.onPush(G2NetMgr.NET_PUSH_TEAM_NOTIFY_MEMBER_DEAD, this.onNetPushMemberDead);
    this.onPush(G2NetMgr.NET_PUSH_TEAM_NOTIFY_MEMBER_REBORN, this.onNetPushMemberReborn);
    this.onPush(G2NetMgr.NET_PUSH_TEAM_NOTIFY_MEMBER_POS_UPDATE, this.onNetPushMemberPosUpdate);
    this.onPush(G2NetMgr.NET_PUSH_TEAM_NOTIFY_MEMBER_HP_UPDATE, this.onNetPushMemberHPUpdate);
    this.onPush(G2NetMgr.NET_PUSH_TEAM_NOTIFY_LEADER_UPDATE, this.onNetPushLeaderUpdate);
  }

  // The team

  /** Null when the role is in no team. */
  getTeamInfo(): InfoTeam | null {
    return G2CacheMgr.inst().get(G2CacheMgr.CACHE_ID_TEAM);
  }
  installTeamInfo(message: Maybe<Messages['Team']>): InfoTeam | null {
    if (!message) {
      Log.error('G2TeamMgr:null _pb');
      return null;
    }
    const team = new InfoTeam();
    team.initFromObj(message);
    G2CacheMgr.inst().set(G2CacheMgr.CACHE_ID_TEAM, team);
    return team;
  }
  uninstallTeamInfo(): void {
    G2CacheMgr.inst().remove(G2CacheMgr.CACHE_ID_TEAM);
  }
  amITeamLeader(): boolean {
    const team = this.getTeamInfo();
    if (!team) Log.error('TeamMgr.amITeamLeader():null teamInfo.');
    return !!team && team.getLeaderID() === G2RoleMgr.inst().getMyID();
  }
  /** Whether roles at these positions can see each other: at one node, or in one room of a camp. */
  static comparePos(pos1: Maybe<Addr>, pos2: Maybe<Addr>): boolean {
    if (!pos1 || !pos2) {
      Log.error(`G2TeamMgr.comparePos():null ${pos1 ? '_pos2' : '_pos1'}`);
      return false;
    }
    if (isAtNode(pos1)) return isAtNode(pos2) && pos1.getNodeID() === pos2.getNodeID();
    return isInRoom(pos1) && isInRoom(pos2) && pos1.getCampNodeID() === pos2.getCampNodeID();
  }

  // Actions of the player

  create(): void {
    const onReply = ({ teamInfo }: Messages['NetPack_TeamCreate_RSP']) =>
      G2EventMgr.inst().event(G2EventMgr.EVENT_ID_TEAM_CREATE, [this.installTeamInfo(teamInfo)]);
    this.ask(G2NetMgr.NET_RPC_TEAM_CREATE, null, onReply, MEANWHILE);
  }
  apply(teamID: number): void {
    const onReply = () => G2ViewMgr.inst().tip(TEXT('@C_MYTEAM_JOINING_THE_TEAM'));
    this.ask(G2NetMgr.NET_RPC_TEAM_APPLY, { teamID }, onReply, MEANWHILE);
  }
  rpcListApply(complete: Callback): void {
    this.ask(G2NetMgr.NET_RPC_TEAM_LIST_APPLY, null, ({ applies }) => call(complete, applies.map(readApply)));
  }
  rpcAgreeApply(roleID: string, complete: Callback = null): void {
    this.ask(G2NetMgr.NET_RPC_TEAM_APPLY_AGREE, { roleID }, () => call(complete), MEANWHILE);
  }
  rpcIgnoreApply(roleID: string, complete: Callback = null): void {
    this.ask(G2NetMgr.NET_RPC_TEAM_APPLY_IGNORE, { roleID }, () => call(complete), MEANWHILE);
  }
  kick(roleID: string): void {
    this.ask(G2NetMgr.NET_RPC_TEAM_KICK, { roleID }, null, MEANWHILE);
  }
  setLeader(roleID: string, complete: Callback = null): void {
    this.ask(G2NetMgr.NET_RPC_TEAM_SET_LEADER, { roleID }, () => call(complete));
  }
  /** Ends the team, for its leader. */
  dismiss(): void {
    this.ask(G2NetMgr.NET_RPC_TEAM_DISMISS, null, null, MEANWHILE);
  }
  /** Leaves the team, for all other members. */
  exitTeam(): void {
    this.ask(G2NetMgr.NET_RPC_TEAM_EXIT, null, null, MEANWHILE);
  }
  /** Calls the others of the team to a battle that is about to begin. */
  requestAssBattle(complete: Callback = null): void {
    this.ask(G2NetMgr.NET_RPC_TEAM_REQUEST_ASS_BATTLE, null, () => call(complete), MEANWHILE);
  }

  // Online states

  /** Updates the members' records. A fresh state isn't fetched again, and a failure isn't shown. */
  syncMemberOnline(complete: Callback): void {
    const team = this.getTeamInfo();
    if (!team) return void call(complete, GErrors.ERROR);
    const now = Common.getTimestampMS();
    if (now - this.m_latestMemberOnlineSyncTime < G2TeamMgr.MEMBER_ONLINE_SYNC_THRESHOLD) return;
    this.m_latestMemberOnlineSyncTime = now;
    this.rpcMemberOnline((errorCode: number, onlines: Dictionary<string, boolean> | null) => {
      if (errorCode !== GErrors.OK) return Log.error('TeamMgr.syncMemberOnline rpcMemberOnline failed.');
      for (const member of team.getMembers()) {
        const role = member.getRoleInfo();
        role.isOnline = onlines?.get(role.id) ?? role.isOnline;
      }
      call(complete, GErrors.OK);
    });
  }
  /** The callback gets the error, or GErrors.OK and the online states by role id. */
  rpcMemberOnline(complete: Callback): void {
    const onReply = (reply: Messages['NetPack_TeamMemberOnline_RSP'] | null) => {
      if (reply?.errorCode) return call(complete, reply.errorCode, null);
      const onlines = new Dictionary<string, boolean>();
      for (const [i, roleID] of (reply?.roleIds ?? []).entries()) {
        if (reply!.statuses) onlines.set(roleID, reply!.statuses[i]);
      }
      call(complete, GErrors.OK, onlines);
    };
    this.ask(G2NetMgr.NET_RPC_TEAM_MEMBER_ONLINE, null, onReply, { ...MEANWHILE, silent: true });
  }

  // News from the server

  /** The team, for pushes that change one. */
  private needTeam(asker: string): InfoTeam | null {
    const team = this.getTeamInfo();
    if (!team) Log.error(`TeamMgr.${asker}():null teamInfo.`);
    return team;
  }
  private needMember(asker: string, roleID: string): InfoTeamMember | null {
    const team = this.needTeam(asker);
    const member = team?.getMember(roleID) ?? null;
    if (team && !member) Log.error(`TeamMgr.${asker}():can't find member with roleID:${roleID}`);
    return member;
  }

  private onNetPushApply({ applyInfo }: Messages['NetPack_Team_Notify_Apply_PUSH']): void {
    const apply = readApply(applyInfo);
    const team = this.needTeam('onNetPushApply');
    if (!team) return;
    team.setLatestApplyTime(apply.getApplyTime());
    G2RedSpotMgr.inst().update(Const.RED_SPOT_TEAM_APPLY);
    G2EventMgr.inst().event(G2EventMgr.EVENT_ID_TEAM_APPLY, [apply]);
  }
  private onNetPushJoin({ teamInfo }: Messages['NetPack_Team_Notify_Join_PUSH']): void {
    G2EventMgr.inst().event(G2EventMgr.EVENT_ID_TEAM_NOTIFY_JOIN, [this.installTeamInfo(teamInfo)]);
    G2RedSpotMgr.inst().update(Const.RED_SPOT_TEAM_APPLY);
  }
  private onNetPushOtherJoin({ roleInfo }: Messages['NetPack_Team_Notify_Other_Join_PUSH']): void {
    const team = this.needTeam('onNetPushOtherJoin');
    if (!team) return;
    const role = new InfoRoleBrief();
    role.initFromObj(roleInfo);
    G2EventMgr.inst().event(G2EventMgr.EVENT_ID_TEAM_NOTIFY_OTHER_JOIN, [team.addMember(role)]);
  }
  private onNetPushExit({ reason }: Messages['NetPack_Team_Notify_Exit_PUSH']): void {
    this.uninstallTeamInfo();
    G2EventMgr.inst().event(G2EventMgr.EVENT_ID_TEAM_NOTIFY_EXIT, [reason]);
  }
  private onNetPushOtherExit({ roleID, reason }: Messages['NetPack_Team_Notify_Other_Exit_PUSH']): void {
    const team = this.needTeam('onNetPushOtherExit');
    if (team) G2EventMgr.inst().event(G2EventMgr.EVENT_ID_TEAM_NOTIFY_OTHER_EXIT, [team.removeMember(roleID), reason]);
  }
  private onNetPushDismiss(): void {
    this.uninstallTeamInfo();
    G2EventMgr.inst().event(G2EventMgr.EVENT_ID_TEAM_NOTIFY_DISMISS);
    G2RedSpotMgr.inst().update(Const.RED_SPOT_TEAM_APPLY);
  }
  private onNetPushLeaderUpdate({ newLeaderID }: Messages['NetPack_Team_Notify_LeaderUpdate_PUSH']): void {
    const team = this.needTeam('onNetPushLeaderUpdate');
    if (!team) return;
    team.leaderID = newLeaderID;
    G2EventMgr.inst().event(G2EventMgr.EVENT_ID_TEAM_NOTIFY_LEADER_UPDATE, [newLeaderID]);
    G2RedSpotMgr.inst().update(Const.RED_SPOT_TEAM_APPLY);
  }

  private onNetPushRequestAssBattle(push: Messages['NetPack_Team_Notify_RequestAssBattle_PUSH']): void {
    if (!push.battleAssInfo) return Log.error('TeamMgr.onNetPushRequestAssBattle():null battleAssInfo.');
    const request = new InfoTeamAssBattle();
    request.initFromObj(push.battleAssInfo);
    const member = this.needMember('onNetPushRequestAssBattle', request.getRoleID());
    if (!member) return;
    member.setAssInfo(request);
    G2EventMgr.inst().event(G2EventMgr.EVENT_ID_TEAM_NOTIFY_ASS_BATTLE, [request]);
  }
  private onNetPushAssBattleStart({ battleID }: Messages['NetPack_Team_Notify_AssBattleStart_PUSH']): void {
    const team = this.needTeam('onNetPushAssBattleStart');
    if (!team) return;
    const member = team.getAssTeamMembers().find(each => each.getAssInfo()!.getBattleID() === battleID);
    const request = member?.getAssInfo();
    if (!request) return Log.error(`TeamMgr.onNetPushAssBattleStart():no request for battleID:${battleID}`);
    member!.setAssInfo(null);
    G2EventMgr.inst().event(G2EventMgr.EVENT_ID_TEAM_NOTIFY_ASS_BATTLE_START, [request]);
  }

  private onNetPushMemberDead({ roleID }: Messages['NetPack_Team_Notify_MemberDead_PUSH']): void {
    this.updateMember(roleID, G2EventMgr.EVENT_ID_TEAM_NOTIFY_MEMBER_DEAD, role => role.setDeadStatus(true));
  }
  private onNetPushMemberReborn({ roleID }: Messages['NetPack_Team_Notify_MemberReborn_PUSH']): void {
    this.updateMember(roleID, G2EventMgr.EVENT_ID_TEAM_NOTIFY_MEMBER_REBORN, role => role.setDeadStatus(false));
  }
  private onNetPushMemberPosUpdate({ roleID, addr }: Messages['NetPack_Team_Notify_MemberPosUpdate_PUSH']): void {
    this.updateMember(roleID, G2EventMgr.EVENT_ID_TEAM_NOTIFY_MEMBER_POS_UPDATE, role => role.setAddrStr(addr));
  }
  private onNetPushMemberHPUpdate({ roleID, HP }: Messages['NetPack_Team_Notify_MemberHPUpdate_PUSH']): void {
    const update = (role: InfoRoleBrief) => role.setProperty(Const.PROPERTY_HP, HP);
    this.updateMember(roleID, G2EventMgr.EVENT_ID_TEAM_NOTIFY_MEMBER_HP_UPDATE, update);
  }
  private updateMember(roleID: string, event: MemberEvent, update: (role: InfoRoleBrief) => void): void {
    const member = this.needMember(event, roleID);
    if (!member) return;
    update(member.getRoleInfo());
    G2EventMgr.inst().event(event, [member]);
  }
}

const isAtNode = (pos: Addr) => pos.getPosType() === Const.POS_TYPE_NODE;
const isInRoom = (pos: Addr) => [Const.POS_TYPE_CAMP, Const.POS_TYPE_FURN].includes(pos.getPosType());

function readApply(message: Maybe<Messages['TeamApply']>): InfoTeamApply {
  const apply = new InfoTeamApply();
  apply.initFromObj(message);
  return apply;
}
