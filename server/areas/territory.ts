// The players' requests about battles for places.
import {
  LEAGUE_ROLE_VICE_CHAIRMAN,
  TBATTLE_STATUS_ENROLL,
  TBATTLE_STATUS_FIGHTING,
  TBATTLE_STATUS_NONE,
  TBATTLE_STATUS_PREPARE,
} from 'g2/define/constants';
import type { Area } from '../area';
import { brief } from '../brief';
import { placeOf, type Role } from '../role';
import { rows } from '../tables';
import { found, join, nameOf, type Squad, squadsOf, tellSquad, withdraw } from '../territory/squads';
import { goIn, goOut } from '../territory/stronghold';
import {
  contributionOf,
  giveUp,
  holderOf,
  moraleOf,
  passTimeAtWar,
  ranking,
  reportsSince,
  rowOf,
  scoreOf,
  settlePart,
  squadOf,
  statusOf,
  type War,
  warOf,
  warsIn,
} from '../territory/wars';
import { need } from '../world';
import { payFromLeague } from './leagueGoods';
import { leagueOf, needRank, tellBrief } from './leagues';

/** The battle for the role's place, if it is in the phase of the request. */
function warHere(role: Role, phase: number): War {
  const war = warsIn(role.world).find(({ nodeID }) => nodeID === placeOf(role).nodeID);
  need(war?.phase === phase);
  return war;
}
function ownSquad(role: Role): [War, Squad] {
  const war = warHere(role, TBATTLE_STATUS_FIGHTING);
  const squad = squadOf(war, role);
  need(squad);
  return [war, squad];
}
function ledSquad(role: Role): [War, Squad] {
  const [war, squad] = ownSquad(role);
  need(squad.members[0] === role);
  return [war, squad];
}

/** Declares war. A second tap comes before the player can see that it is done. */
function declare(role: Role, nodeID: number): void {
  const league = needRank(role, LEAGUE_ROLE_VICE_CHAIRMAN);
  const war = warHere(role, TBATTLE_STATUS_ENROLL);
  need(war.nodeID === nodeID);
  if (war.enrolled.has(league)) return;
  need(league.lv >= rowOf(war).LeagueLvLimit, 'ERR_TBATTLE_ENROLL_LEAGUE_LV_LIMIT');
  payFromLeague(league, rowOf(war).EnrollCost, 'ERR_TBATTLE_ENROLL_INSUFFICIENT_MATERIAL');
  war.enrolled.add(league);
}

const tellSquads = (war: War, role: Role) => ({
  leaguePrepareInfo: { teams: squadsOf(war, leagueOf(role)).map(tellSquad) },
});

export const territory: Area = {
  requests: {
    NET_RPC_TBATTLE_ENROLL_INFO({ role, world }) {
      const { nodeID, enrolled } = warHere(role, TBATTLE_STATUS_ENROLL);
      const league = leagueOf(role);
      const occupiedLeagueName = holderOf(world, nodeID)?.name ?? '';
      return {
        enrollInfo: { occupiedLeagueName, enrollCount: enrolled.size, enrolled: !!league && enrolled.has(league) },
      };
    },
    NET_RPC_TBATTLE_ENROLL: ({ role }, { nodeID }) => declare(role, nodeID),
    NET_RPC_TBATTLE_ENROLL_LIST({ world }, { nodeID }) {
      const war = warsIn(world).find(each => each.nodeID === nodeID);
      return { list: [...(war?.enrolled ?? [])].map(league => tellBrief(league, world)) };
    },
    NET_RPC_TBATTLE_IS_LEAGUE_ENROLL({ world }, { leagueID, nodeID }) {
      const war = warsIn(world).find(each => each.nodeID === nodeID);
      return { enrolled: [...(war?.enrolled ?? [])].some(({ id }) => id === leagueID) };
    },

    NET_RPC_TBATTLE_PREPARE_INFO({ role }) {
      const { enrolled } = warHere(role, TBATTLE_STATUS_PREPARE);
      const league = leagueOf(role);
      return { prepareInfo: { enrollCount: enrolled.size, enrolled: !!league && enrolled.has(league) } };
    },
    NET_RPC_TBATTLE_ROLE_ENTER({ role }) {
      const war = warHere(role, TBATTLE_STATUS_PREPARE);
      const league = leagueOf(role);
      need(league && war.enrolled.has(league), 'ERR_TBATTLE_LEAGUE_NOT_ENROLL');
      if (!squadOf(war, role)) war.observers.add(role);
      return tellSquads(war, role);
    },
    NET_RPC_TBATTLE_LEAGUE_PREPARE_INFO: ({ role }) => tellSquads(warHere(role, TBATTLE_STATUS_PREPARE), role),
    NET_RPC_TBATTLE_ROLE_EXIT({ role }) {
      const war = warHere(role, TBATTLE_STATUS_PREPARE);
      withdraw(war, role);
      war.observers.delete(role);
    },
    NET_RPC_TBATTLE_CREATE_TEAM({ role }) {
      found(warHere(role, TBATTLE_STATUS_PREPARE), role);
    },
    NET_RPC_TBATTLE_TEAM_JOIN({ role }, { teamID }) {
      const war = warHere(role, TBATTLE_STATUS_PREPARE);
      const squad = war.squads.find(({ id }) => id === teamID);
      if (!squad?.members.includes(role)) join(war, squad, role);
    },
    NET_RPC_TBATTLE_TEAM_EXIT({ role }) {
      const war = warHere(role, TBATTLE_STATUS_PREPARE);
      war.observers.add(role);
      withdraw(war, role);
    },

    NET_RPC_TBATTLE_FIGHTING_INFO({ role }) {
      const war = warHere(role, TBATTLE_STATUS_FIGHTING);
      const leagues = [...war.enrolled].map(league => ({
        leagueID: league.id,
        leagueName: league.name,
        roleCount: squadsOf(war, league).reduce((sum, { members }) => sum + members.length, 0),
        score: scoreOf(war, league),
        morale: moraleOf(war, league),
      }));
      return { fightingInfo: { leagues } };
    },
    NET_RPC_TBATTLE_MY_LEAGUE_FIGHTING_INFO({ role }) {
      const [war, { league }] = ownSquad(role);
      const teams = squadsOf(war, league).map(squad => ({
        teamID: squad.id,
        members: squad.members.map(brief),
        status: squad.status,
        score: squad.score,
        morale: squad.morale,
        totalLC: contributionOf(squad),
      }));
      return { myLeagueInfo: { leagueID: league.id, teams } };
    },
    NET_RPC_TBATTLE_EXIT({ role }) {
      const [war] = ownSquad(role);
      giveUp(war, role);
    },

    NET_RPC_TBATTLE_STRONGHOLD_ENTER: ({ role }) => goIn(...ledSquad(role)),
    NET_RPC_TBATTLE_STRONGHOLD_EXIT: ({ role }) => goOut(...ledSquad(role)),
    NET_RPC_TBATTLE_STRONGHOLD_INFO_BASIC({ role }) {
      const [war, squad] = ownSquad(role);
      return {
        info: {
          leaguePoint: scoreOf(war, squad.league),
          leagueMorale: moraleOf(war, squad.league),
          leagueRank: ranking(war).indexOf(squad.league),
          teamPoint: squad.score,
          teamMorale: squad.morale,
          teamWin: squad.wins,
          teamLose: squad.losses,
          teamConsWin: squad.row,
          teamHighestConsWin: squad.bestRow,
        },
      };
    },
    NET_RPC_TBATTLE_STRONGHOLD_INFO_TEAM({ role }) {
      const teams = ownSquad(role)[0].squads.map(squad => ({
        teamName: nameOf(squad),
        leagueName: squad.league.name,
        consWin: squad.row,
        highestConsWin: squad.bestRow,
        score: squad.score,
      }));
      return { teams };
    },
    NET_RPC_TBATTLE_STRONGHOLD_LOGS({ role }, { versionCode }) {
      return { logsInfo: reportsSince(ownSquad(role)[0], versionCode) };
    },
  },

  roleInfo(role) {
    const war = warOf(role);
    const squad = war?.phase === TBATTLE_STATUS_FIGHTING ? squadOf(war, role) : undefined;
    const tbattle = { status: statusOf(role) };
    if (!squad) return { tbattle };
    const { status, restedAt: strongHoldResetTime, leftAt: strongHoldExitTime } = squad;
    return { tbattle, tbattleMyTeamStatus: { status, strongHoldResetTime, strongHoldExitTime } };
  },
  gameData: ({ world }) => ({
    tbattles: {
      tbattles: warsIn(world)
        .filter(({ phase }) => phase !== TBATTLE_STATUS_NONE)
        .map(({ nodeID, phase, since }) => ({ nodeID, status: phase, time: since })),
    },
    tbattleOccupies: {
      occupies: rows('NodeTBattle').flatMap(({ ID }) => {
        const league = holderOf(world, ID);
        return league ? { nodeID: ID, leagueName: league.name } : [];
      }),
    },
  }),

  settle: settlePart,
  passTime(world) {
    for (const war of warsIn(world)) passTimeAtWar(war);
  },
};
