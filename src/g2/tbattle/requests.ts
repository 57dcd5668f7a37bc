// The player's requests about a battle for a place. Callbacks only follow a success.
import { type Callback, call } from 'engine';
import { Log } from 'g/common/Log';
import { GErrors } from 'g/define/GErrors';
import { Const } from 'g2/define/Const';
import type { Messages } from 'g2/define/messages.gen';
import { InfoLeagueBrief } from 'g2/info/InfoLeagueBrief';
import { InfoTBattleEnroll } from 'g2/info/InfoTBattleEnroll';
import { InfoTBattleFighting } from 'g2/info/InfoTBattleFighting';
import { InfoTBattleLeaguePrepare } from 'g2/info/InfoTBattleLeaguePrepare';
import { InfoTBattleMyLeagueFighting } from 'g2/info/InfoTBattleMyLeagueFighting';
import { InfoTBattlePrepare } from 'g2/info/InfoTBattlePrepare';
import { InfoTBattleSHLogs } from 'g2/info/InfoTBattleSHLogs';
import { InfoTBattleSHTeam } from 'g2/info/InfoTBattleSHTeam';
import { InfoTBattleStrongHoldBasic } from 'g2/info/InfoTBattleStrongHoldBasic';
import { ask } from 'g2/Manager';
import { G2NetMgr } from 'g2/NetMgr';
import { G2TBattleMgr } from 'g2/TBattleMgr';
import { G2TeamMgr } from 'g2/TeamMgr';
import { G2ViewMgr } from 'g2/ViewMgr';

const { TBATTLE_ROLE_STATUS_NONE, TBATTLE_ROLE_STATUS_OBSERVE, TBATTLE_ROLE_STATUS_JOINED } = Const;

/** Hands over the record of an answer. A missing one is logged. */
function handOver<Message>(
  record: { initFromObj(message: Message): void },
  message: Message | null,
  lost: string,
  complete: Callback,
): void {
  if (!message) return Log.error(`TBattleMgr:${lost}`);
  record.initFromObj(message);
  call(complete, record);
}
function become(status: number, complete: Callback): void {
  G2TBattleMgr.inst().setRoleStatus(status);
  call(complete);
}

// Declaring war

export function enrollInfo(complete: Callback = null): void {
  ask(G2NetMgr.NET_RPC_TBATTLE_ENROLL_INFO, null, ({ enrollInfo }) =>
    handOver(new InfoTBattleEnroll(), enrollInfo, 'null enrollInfo.', complete),
  );
}
export function enroll(nodeID: number, complete: Callback = null): void {
  ask(G2NetMgr.NET_RPC_TBATTLE_ENROLL, { nodeID }, () => call(complete));
}
export function enrollList(nodeID: number, complete: Callback = null): void {
  if (!nodeID) return Log.error('TBattleMgr.enrollList():null _nodeID');
  ask(G2NetMgr.NET_RPC_TBATTLE_ENROLL_LIST, { nodeID }, ({ list }) => {
    const leagues = list.map(message => {
      const league = new InfoLeagueBrief();
      league.initFromObj(message);
      return league;
    });
    call(complete, leagues);
  });
}
export function isLeagueEnroll(leagueID: string, nodeID: number, complete: Callback = null): void {
  const onReply = (reply: Messages['NetPack_TbattleIsLeagueEnroll_RSP']) => {
    if (G2NetMgr.getErrorCode(reply) === GErrors.OK) call(complete, reply.enrolled);
  };
  ask(G2NetMgr.NET_RPC_TBATTLE_IS_LEAGUE_ENROLL, { leagueID, nodeID }, onReply, { silent: true });
}

// Forming squads

export function prepareInfo(swallowError: boolean, complete: Callback = null): void {
  const onReply = (reply: Messages['NetPack_TbattlePrepareInfo_RSP']) => {
    if (G2NetMgr.getErrorCode(reply) !== GErrors.OK) return;
    handOver(new InfoTBattlePrepare(), reply.prepareInfo, 'null prepareInfo', complete);
  };
  ask(G2NetMgr.NET_RPC_TBATTLE_PREPARE_INFO, null, onReply, { silent: swallowError });
}
/** Lets the role watch its league's preparations. */
export function roleEnter(complete: Callback = null): void {
  ask(G2NetMgr.NET_RPC_TBATTLE_ROLE_ENTER, null, ({ leaguePrepareInfo }) => {
    const squads = new InfoTBattleLeaguePrepare();
    squads.initFromObj(leaguePrepareInfo);
    become(TBATTLE_ROLE_STATUS_OBSERVE, () => call(complete, squads));
  });
}
export function leaguePrepareInfo(complete: Callback = null): void {
  ask(G2NetMgr.NET_RPC_TBATTLE_LEAGUE_PREPARE_INFO, null, reply => {
    const squads = new InfoTBattleLeaguePrepare();
    squads.initFromObj(reply.leaguePrepareInfo);
    call(complete, squads);
  });
}
export function roleExit(complete: Callback = null): void {
  ask(G2NetMgr.NET_RPC_TBATTLE_ROLE_EXIT, null, () => become(TBATTLE_ROLE_STATUS_NONE, complete));
}
export function createTeam(complete: Callback = null): void {
  ask(G2NetMgr.NET_RPC_TBATTLE_CREATE_TEAM, null, () => become(TBATTLE_ROLE_STATUS_JOINED, complete));
}
export function joinTeam(teamID: number, complete: Callback = null): void {
  if (!teamID) return Log.error('TBattleMgr.joinTeam():null _teamID');
  ask(G2NetMgr.NET_RPC_TBATTLE_TEAM_JOIN, { teamID }, () => become(TBATTLE_ROLE_STATUS_JOINED, complete));
}
export function exitTeam(complete: Callback = null): void {
  ask(G2NetMgr.NET_RPC_TBATTLE_TEAM_EXIT, null, () => become(TBATTLE_ROLE_STATUS_OBSERVE, complete));
}

// The battle

export function fightingInfo(complete: Callback = null): void {
  ask(G2NetMgr.NET_RPC_TBATTLE_FIGHTING_INFO, null, reply =>
    handOver(new InfoTBattleFighting(), reply.fightingInfo, 'null fightingInfo in rspPb', complete),
  );
}
export function myLeagueFightingInfo(complete: Callback = null): void {
  ask(G2NetMgr.NET_RPC_TBATTLE_MY_LEAGUE_FIGHTING_INFO, null, ({ myLeagueInfo }) =>
    handOver(new InfoTBattleMyLeagueFighting(), myLeagueInfo, 'null myLeagueObj.', complete),
  );
}
/** A push tells when the role is out. */
export function exit(complete: Callback = null): void {
  ask(G2NetMgr.NET_RPC_TBATTLE_EXIT, null, () => call(complete));
}

// The stronghold. Pushes tell the team's state there.

function isLeader(): boolean {
  const isLeader = G2TeamMgr.inst().amITeamLeader();
  if (!isLeader) G2ViewMgr.inst().tip('仅队长可以请求开始匹配.');
  return isLeader;
}
export function strongHoldEnter(complete: Callback = null): void {
  if (!isLeader()) return;
  const team = G2TBattleMgr.inst().getMyTeamStatusInfo();
  if (!team) return Log.error('TBattleMgr.strongHoldEnter():null myTeamStatusInfo.');
  if (team.status === Const.TBATTLE_TEAM_STATUS_WD_FIGHT) {
    return G2ViewMgr.inst().tip('当前队伍正处于战斗状态,暂时无法进入据点.');
  }
  if (team.status !== Const.TBATTLE_TEAM_STATUS_WD_IDEL) return;
  ask(G2NetMgr.NET_RPC_TBATTLE_STRONGHOLD_ENTER, null, () => call(complete));
}
export function strongHoldExit(complete: Callback = null): void {
  if (isLeader()) ask(G2NetMgr.NET_RPC_TBATTLE_STRONGHOLD_EXIT, null, () => call(complete));
}
export function strongHoldBasicInfo(complete: Callback = null): void {
  ask(G2NetMgr.NET_RPC_TBATTLE_STRONGHOLD_INFO_BASIC, null, ({ info }) =>
    handOver(new InfoTBattleStrongHoldBasic(), info, 'null strongHoldBasicObj', complete),
  );
}
export function strongHoldTeamInfo(complete: Callback = null): void {
  ask(G2NetMgr.NET_RPC_TBATTLE_STRONGHOLD_INFO_TEAM, null, ({ teams }) => {
    const list = teams.map(message => {
      const team = new InfoTBattleSHTeam();
      team.initFromObj(message);
      return team;
    });
    call(complete, list);
  });
}
/** Fetches lines newer than the version. This happens again and again, so a refusal is only logged. */
export function strongHoldLogs(versionCode: number, complete: Callback = null): void {
  const onReply = (reply: Messages['NetPack_TbattleStrongholdLogs_RSP']) => {
    const error = G2NetMgr.getErrorCode(reply);
    if (error !== GErrors.OK) return Log.error(`TBattleMgr.strongHoldLogs():get error code:${error}`);
    handOver(new InfoTBattleSHLogs(), reply.logsInfo, 'null logsObj.', complete);
  };
  ask(G2NetMgr.NET_RPC_TBATTLE_STRONGHOLD_LOGS, { versionCode }, onReply, { overlay: false, silent: true });
}
