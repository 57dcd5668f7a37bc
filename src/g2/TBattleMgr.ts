import { Log } from 'g/common/Log';
import { Set } from 'g/common/Set';
import { G2CacheMgr } from './CacheMgr';
import { G2DataMgr } from './DataMgr';
import { Const } from './define/Const';
import type { Messages } from './define/messages.gen';
import { G2EventMgr } from './EventMgr';
import { InfoRoleBrief } from './info/InfoRoleBrief';
import { InfoTBattleBrief } from './info/InfoTBattleBrief';
import { InfoTBattleBriefs } from './info/InfoTBattleBriefs';
import { InfoTBattleEndResult } from './info/InfoTBattleEndResult';
import type { InfoTBattleMyTeamStatus } from './info/InfoTBattleMyTeamStatus';
import { InfoTBattleOccupies } from './info/InfoTBattleOccupies';
import type { InfoTBattleOccupy } from './info/InfoTBattleOccupy';
import { InfoTBattleTeamPrepare } from './info/InfoTBattleTeamPrepare';
import { Manager } from './Manager';
import { G2NetMgr } from './NetMgr';
import { G2RoleMgr } from './RoleMgr';
import * as openers from './tbattle/openers';
import * as requests from './tbattle/requests';

/**
 * Wars of leagues for places: they declare war, form squads, and fight. The server leads each battle through its
 * phases. This manager keeps the phase and the holder of each place, and the role's part in the battle where it is.
 */
export class G2TBattleMgr extends Manager {
  init(): void {
    this.onPush(G2NetMgr.NET_PUSH_TBATTLE_CREATE, this.netpushTBattleCreate);
    this.onPush(G2NetMgr.NET_PUSH_TBATTLE_STATUS_UPDATE, this.netpushTBattleStatusUpdate);
    this.onPush(G2NetMgr.NET_PUSH_TBATTLE_PREPARE_TEAM_CREATE, this.netpushTBattlePrepareTeamCreate);
    this.onPush(G2NetMgr.NET_PUSH_TBATTLE_PREPARE_TEAM_JOIN, this.netpushTBattlePrepareTeamJoin);
    this.onPush(G2NetMgr.NET_PUSH_TBATTLE_PREPARE_TEAM_EXIT, ({ teamID, roleID }) =>
      G2EventMgr.inst().event(G2EventMgr.EVENT_ID_TBATTLE_PREPARE_TEAM_EXIT, [teamID, roleID]),
    );
    this.onPush(G2NetMgr.NET_PUSH_TBATTLE_PREPARE_TEAM_DISMISS, ({ teamID }) =>
      G2EventMgr.inst().event(G2EventMgr.EVENT_ID_TBATTLE_PREPARE_TEAM_DISMISS, teamID),
    );
    this.onPush(G2NetMgr.NET_PUSH_TBATTLE_TEAM_STATUS_UPDATE_PUSH, this.netpushTBattleTeamStatusUpdate);
    this.onPush(G2NetMgr.NET_PUSH_TBATTLE_END, this.netpushTBattleEnd);
    this.onPush(G2NetMgr.NET_PUSH_TBATTLE_END_RESULT, this.netpushTBattleEndResult);
    this.onPush(G2NetMgr.NET_PUSH_TBATTLE_ROLE_EXIT, this.netpushTBattleRoleExit);
  }
  override deinit(): void {
    super.deinit();
    G2CacheMgr.inst().remove(G2CacheMgr.CACHE_ID_TBATTLE_BRIEFS);
    G2CacheMgr.inst().remove(G2CacheMgr.CACHE_ID_TBATTLE_OCCUPIES);
  }

  installTBattleBriefs(message: Messages['TBattles']): void {
    const briefs = new InfoTBattleBriefs();
    briefs.initFromObj(message);
    G2CacheMgr.inst().set(G2CacheMgr.CACHE_ID_TBATTLE_BRIEFS, briefs);
  }
  /** Takes in the holders of all places. */
  installTBattleOccupies(message: Messages['TBattleOccupies']): void {
    const occupies = new InfoTBattleOccupies();
    occupies.initFromObj(message);
    G2CacheMgr.inst().set(G2CacheMgr.CACHE_ID_TBATTLE_OCCUPIES, occupies);
  }
  private get briefs(): InfoTBattleBriefs | null {
    return G2CacheMgr.inst().get(G2CacheMgr.CACHE_ID_TBATTLE_BRIEFS);
  }
  private get occupies(): InfoTBattleOccupies | null {
    return G2CacheMgr.inst().get(G2CacheMgr.CACHE_ID_TBATTLE_OCCUPIES);
  }

  /** The battle for a place; null when there is none. */
  lookupBriefInfo(nodeID: number): InfoTBattleBrief | null {
    if (!this.briefs) Log.error('TBattleMgr.lookupBriefInfo():null tbattles');
    return this.briefs?.lookup(nodeID) ?? null;
  }
  /** The phase of a battle: one of `TBATTLE_STATUS_...`. */
  lookupStatus(nodeID: number): number {
    return this.briefs?.lookup(nodeID)?.status ?? Const.TBATTLE_STATUS_NONE;
  }
  /** The end of the phase, in seconds of the server's clock; 0 without a battle. */
  getStatusEndTime(nodeID: number): number {
    const brief = this.lookupBriefInfo(nodeID);
    if (brief) return brief.time + G2DataMgr.inst().getTBattleTimeByStatus(nodeID, brief.status);
    Log.error(`TBattleMgr.getStatusEndTime():can't find brief info with nodeID:${nodeID}`);
    return 0;
  }
  /** The league that holds a place; null for none. */
  lookupOccupy(nodeID: number): InfoTBattleOccupy | null {
    if (!nodeID) Log.error('TBattleMgr.lookupOccupy():null _nodeID.');
    if (!this.occupies) Log.error('TBattleMgr.lookupOccupy():null tbattleOccupies');
    return this.occupies?.get(nodeID) ?? null;
  }

  /** The role's own part: one of `TBATTLE_ROLE_STATUS_...`. */
  getRoleStatus(): number {
    return G2RoleMgr.inst().getMyRoleInfo()?.roleTBattleInfo.status ?? Const.TBATTLE_ROLE_STATUS_NONE;
  }
  /** On a slow line the fight may have begun before the answer to the last request came. */
  setRoleStatus(newStatus: number): void {
    const role = G2RoleMgr.inst().getMyRoleInfo();
    if (!role) return Log.error('TBattleMgr.setRoleStatus():null myRoleInfo');
    const oldStatus = role.roleTBattleInfo.status;
    role.roleTBattleInfo.status = newStatus;
    const nodeID = G2RoleMgr.inst().getMyRoleNodeID();
    if (this.lookupStatus(nodeID) === Const.TBATTLE_STATUS_FIGHTING) this.beginToFight(nodeID);
    G2EventMgr.inst().event(G2EventMgr.EVENT_ID_TBATTLE_ROLE_STATUS_UPDATE, [oldStatus, newStatus]);
  }
  /** Sets the role's part without an event: the server's own changes have others. */
  private setRoleStatusSilently(status: number): void {
    const role = G2RoleMgr.inst().getMyRoleInfo();
    if (role) role.roleTBattleInfo.status = status;
  }
  /** Null outside a battle. */
  getMyTeamStatusInfo(): InfoTBattleMyTeamStatus | null {
    const role = G2RoleMgr.inst().getMyRoleInfo();
    if (!role) Log.error('TBattleMgr.getMyTeamStatusInfo():null myRoleInfo.');
    return role?.tbattleMyTeamStatusInfo ?? null;
  }

  // Phases

  private netpushTBattleCreate({ info }: Messages['NetPack_TBattle_Create_PUSH']): void {
    if (!info) return Log.error('TBattleMgr.netpushTBattleCreate():null info');
    const brief = new InfoTBattleBrief();
    brief.initFromObj(info);
    this.briefs?.add(brief);
    G2EventMgr.inst().event(G2EventMgr.EVENT_ID_TBATTLE_CREATE, brief.nodeID);
  }
  private netpushTBattleStatusUpdate(push: Messages['NetPack_TBattle_StatusUpdate_PUSH']): void {
    const { nodeID, oldStatus, newStatus, time, enrollLeagues } = push;
    const brief = this.briefs?.lookup(nodeID);
    const lost = `can't find tbattle brief info with nodeID:${nodeID}`;
    if (!brief) return Log.error(`TBattleMgr.netpushTBattleStatusUpdate():${lost}`);
    brief.status = newStatus;
    brief.time = time;
    if (newStatus === Const.TBATTLE_STATUS_FIGHTING) this.beginToFight(nodeID);
    const leagues = Set.valueOfArray(enrollLeagues);
    const event = G2EventMgr.EVENT_ID_TBATTLE_STATUS_UPDATE;
    G2EventMgr.inst().event(event, [nodeID, oldStatus, newStatus, time, leagues]);
  }
  /** A role that only watches is out as soon as any battle begins. */
  private beginToFight(nodeID: number): void {
    const roles = G2RoleMgr.inst();
    if (this.getRoleStatus() !== Const.TBATTLE_ROLE_STATUS_JOINED) {
      return this.setRoleStatusSilently(Const.TBATTLE_ROLE_STATUS_NONE);
    }
    const isThere = roles.getMyRolePosType() === Const.POS_TYPE_NODE && roles.getMyRoleNodeID() === nodeID;
    if (isThere) roles.getMyRoleInfo()!.makeTBattleMyTeamInfo();
  }
  private netpushTBattleEnd(push: Messages['NetPack_TBattle_End_PUSH']): void {
    const { nodeID, winnerLeagueID, winnerLeagueName } = push;
    if (!this.briefs) return Log.error('TBattleMgr.netpushTBattleEnd():null tbattleBriefsInfo.');
    this.briefs.remove(nodeID);
    const occupies = winnerLeagueID ? this.occupies : null;
    occupies?.set(nodeID, winnerLeagueName);
    if (G2RoleMgr.inst().getMyRoleNodeID() === nodeID) this.setRoleStatusSilently(Const.TBATTLE_ROLE_STATUS_NONE);
    if (occupies) G2EventMgr.inst().event(G2EventMgr.EVENT_ID_TBATTLE_NODE_OCCUPY_UPDATE, nodeID);
    G2EventMgr.inst().event(G2EventMgr.EVENT_ID_TBATTLE_END, [nodeID, winnerLeagueID, winnerLeagueName]);
  }
  private netpushTBattleEndResult({ endResult }: Messages['NetPack_TBattle_EndResult_PUSH']): void {
    if (!endResult) return Log.error('TBattleMgr.netpushTBattleEndResult():null endResultPb.');
    const result = new InfoTBattleEndResult();
    result.initFromObj(endResult);
    this.showEndResultDialog(result);
  }

  // Squads: the screen that shows them keeps the list.

  private netpushTBattlePrepareTeamCreate(push: Messages['NetPack_TBattle_TeamCreate_PUSH']): void {
    if (!push.teamPrepareInfo) return Log.error('TBattleMgr.netpushTBattlePrepareTeamCreate():null teamPreparePb.');
    const team = new InfoTBattleTeamPrepare();
    team.initFromObj(push.teamPrepareInfo);
    G2EventMgr.inst().event(G2EventMgr.EVENT_ID_TBATTLE_PREPARE_TEAM_CREATE, team);
  }
  private netpushTBattlePrepareTeamJoin({ teamID, roleInfo }: Messages['NetPack_TBattle_TeamJoin_PUSH']): void {
    if (!teamID || !roleInfo)
      return Log.error('TBattleMgr.netpushTBattlePrepareTeamJoin():null teamID or null roleObj');
    const role = new InfoRoleBrief();
    role.initFromObj(roleInfo);
    G2EventMgr.inst().event(G2EventMgr.EVENT_ID_TBATTLE_PREPARE_TEAM_JOIN, [teamID, role]);
  }

  // The role's part

  private netpushTBattleTeamStatusUpdate(push: Messages['NetPack_TBattle_TeamStatusUpdate_PUSH']): void {
    const team = this.getMyTeamStatusInfo();
    if (!team) return Log.error('TBattleMgr.netpushTBattleTeamStatusUpdate():null myTeamStatusInfo.');
    const { newStatus, strongHoldResetTime, strongHoldExitTime } = push;
    Object.assign(team, { status: newStatus, strongHoldResetTime, strongHoldExitTime });
    G2EventMgr.inst().event(G2EventMgr.EVENT_ID_TBATTLE_MY_TEAM_STATUS_UPDATE, [newStatus]);
  }
  private netpushTBattleRoleExit(): void {
    const role = G2RoleMgr.inst().getMyRoleInfo();
    if (role) role.tbattleMyTeamStatusInfo = null;
    this.setRoleStatusSilently(Const.TBATTLE_ROLE_STATUS_NONE);
    G2EventMgr.inst().event(G2EventMgr.EVENT_ID_TBATTLE_ROLE_EXIT);
  }

  readonly enrollInfo = requests.enrollInfo;
  readonly enroll = requests.enroll;
  readonly enrollList = requests.enrollList;
  readonly isLeagueEnroll = requests.isLeagueEnroll;
  readonly prepareInfo = requests.prepareInfo;
  readonly roleEnter = requests.roleEnter;
  readonly leaguePrepareInfo = requests.leaguePrepareInfo;
  readonly roleExit = requests.roleExit;
  readonly createTeam = requests.createTeam;
  readonly joinTeam = requests.joinTeam;
  readonly exitTeam = requests.exitTeam;
  readonly fightingInfo = requests.fightingInfo;
  readonly myLeagueFightingInfo = requests.myLeagueFightingInfo;
  readonly exit = requests.exit;
  readonly strongHoldEnter = requests.strongHoldEnter;
  readonly strongHoldExit = requests.strongHoldExit;
  readonly strongHoldBasicInfo = requests.strongHoldBasicInfo;
  readonly strongHoldTeamInfo = requests.strongHoldTeamInfo;
  readonly strongHoldLogs = requests.strongHoldLogs;

  readonly showEnrollDialog = openers.showEnrollDialog;
  readonly showEnrollListDialog = openers.showEnrollListDialog;
  readonly showPrepareDialog = openers.showPrepareDialog;
  readonly autoRecoverPrepareDialog = openers.autoRecoverPrepareDialog;
  readonly showFightingDialog = openers.showFightingDialog;
  readonly showEndResultDialog = openers.showEndResultDialog;
}
