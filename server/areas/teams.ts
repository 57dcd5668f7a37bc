// Teams: their leaders and members, and requests to join.
import type { Area } from '../area';
import { brief } from '../brief';
import type { Role } from '../role';
import { isOnline, isStranger, roleWithID, strangersOf } from '../strangers';
import { need, stateOf, type World } from '../world';

export interface Team {
  id: number;
  leader: Role;
  members: Set<Role>;
  /** Role -> time of its request to join. */
  applications: Map<Role, number>;
  latestApplyTime: number;
  /** Strangers who were refused: they don't ask again. */
  refused: Set<Role>;
  /** During a battle for a place nobody joins or leaves. */
  isAtWar: boolean;
}

/** Reasons why somebody is no longer in a team. */
const [LEFT, KICKED] = [1, 2];
const MAX_MEMBERS = 5;
const MAX_APPLICATIONS = 20;
/** Seconds between requests of strangers to join a player's team. */
const WORD_OF_MOUTH = 30;
/** A team of strangers who are looking for more people. */
export const OPEN_TEAM = { id: 2107, leader: '季风', member: '南枝' };

const teamsIn = stateOf((world: World) => {
  const teams = new Map<number, Team>();
  const [leader, member] = [OPEN_TEAM.leader, OPEN_TEAM.member].map(
    name => strangersOf(world).find(role => role.name === name)!,
  );
  teams.set(OPEN_TEAM.id, newTeam(OPEN_TEAM.id, leader)).get(OPEN_TEAM.id)!.members.add(member);
  return teams;
});
const newTeam = (id: number, leader: Role): Team => ({
  id,
  leader,
  members: new Set([leader]),
  applications: new Map(),
  latestApplyTime: 0,
  refused: new Set(),
  isAtWar: false,
});

const hasRoom = ({ members }: Team) => members.size < MAX_MEMBERS;
export const teamOf = (role: Role): Team | undefined =>
  [...teamsIn(role.world).values()].find(({ members }) => members.has(role));

function needTeam(role: Role): Team {
  const team = teamOf(role);
  need(team, 'ERR_TEAM_NOT_EXIST');
  return team;
}
function needOwnTeam(role: Role): Team {
  const team = needTeam(role);
  need(team.leader === role);
  return team;
}

const tell = ({ id, leader, members, latestApplyTime }: Team) => ({
  id,
  leaderID: leader.id,
  members: [...members].map(brief),
  latestApplyTime,
});
const tellApplication = (role: Role, applyTime: number) => ({ roleInfo: brief(role), applyTime });
export const pushTo =
  (roles: Iterable<Role>): Role['push'] =>
  (name, message) => {
    for (const role of roles) role.push(name, message);
  };

function found(leader: Role): Team {
  need(!teamOf(leader), 'ERR_TEAM_APPLY_ALREADY_IN_TEAM');
  const teams = teamsIn(leader.world);
  const team = newTeam(Math.max(...teams.keys()) + 1, leader);
  teams.set(team.id, team);
  return team;
}

export function applyTo(team: Team | undefined, role: Role): void {
  need(!teamOf(role), 'ERR_TEAM_APPLY_ALREADY_IN_TEAM');
  need(team, 'ERR_TEAM_NOT_EXIST');
  need(!team.isAtWar, 'ERR_TEAM_APPLY_IN_TBATTLE');
  need(!team.applications.has(role), 'ERR_TEAM_APPLY_DUPLICATE');
  need(hasRoom(team), 'ERR_TEAM_MAX_MEMBER');
  need(team.applications.size < MAX_APPLICATIONS, 'ERR_TEAM_MAX_APPLY');
  team.latestApplyTime = role.world.nowSec();
  team.applications.set(role, team.latestApplyTime);
  team.leader.push('NET_PUSH_TEAM_NOTIFY_APPLY', { applyInfo: tellApplication(role, team.latestApplyTime) });
}

/**
 * A request that was answered before isn't an error: it is a second tap, made before the player could see the change.
 */
function answer(team: Team, role: Role, agrees: boolean): void {
  if (!team.applications.has(role)) return;
  if (agrees) {
    need(!team.isAtWar, 'ERR_TEAM_AGREE_IN_TBATTLE');
    need(!teamOf(role), 'ERR_TEAM_ROLE_ALREADY_IN_TEAM');
    need(hasRoom(team), 'ERR_TEAM_MAX_MEMBER');
  }
  team.applications.delete(role);
  if (!agrees) return void team.refused.add(role);
  pushTo(team.members)('NET_PUSH_TEAM_NOTIFY_OTHER_JOIN', { roleInfo: brief(role) });
  team.members.add(role);
  role.push('NET_PUSH_TEAM_NOTIFY_JOIN', { teamInfo: tell(team) });
}

function leave(team: Team, role: Role, reason: number): void {
  team.members.delete(role);
  team.refused.add(role);
  role.push('NET_PUSH_TEAM_NOTIFY_EXIT', { reason });
  pushTo(team.members)('NET_PUSH_TEAM_NOTIFY_OTHER_EXIT', { roleID: role.id, reason });
}

/** Takes a role out of its team, even a leader. */
export function quitTeam(role: Role): void {
  const team = teamOf(role);
  if (!team) return;
  leave(team, role, LEFT);
  const [next] = team.members;
  if (!next) teamsIn(role.world).delete(team.id);
  else if (team.leader === role) hand(team, next);
}
function hand(team: Team, leader: Role): void {
  team.leader = leader;
  pushTo(team.members)('NET_PUSH_TEAM_NOTIFY_LEADER_UPDATE', { newLeaderID: leader.id });
}
/** Makes a team; the first member leads. All of them leave their former teams. */
export function formTeam(members: readonly Role[]): Team {
  for (const role of members) quitTeam(role);
  const team = found(members[0]);
  for (const role of members) team.members.add(role);
  pushTo(members)('NET_PUSH_TEAM_NOTIFY_JOIN', { teamInfo: tell(team) });
  return team;
}

/** Strangers who lead a team accept everybody. */
function answerAsStranger(team: Team): void {
  for (const role of [...team.applications.keys()]) answer(team, role, hasRoom(team) && !teamOf(role) && !team.isAtWar);
}
/** Strangers ask to join a player's team one after the other, each when the last request has been answered. */
function applyAsStranger(team: Team): void {
  const { leader, applications, latestApplyTime, refused } = team;
  const { world } = leader;
  if (team.isAtWar || applications.size || !hasRoom(team) || world.nowSec() < latestApplyTime + WORD_OF_MOUTH) return;
  const next = strangersOf(world).find(role => isOnline(role) && !teamOf(role) && !refused.has(role));
  if (next) applyTo(team, next);
}

export const teams: Area = {
  requests: {
    NET_RPC_TEAM_CREATE: ({ role }) => ({ teamInfo: tell(found(role)) }),
    NET_RPC_TEAM_APPLY: ({ role, world }, { teamID }) => applyTo(teamsIn(world).get(teamID), role),
    NET_RPC_TEAM_LIST_APPLY({ role }) {
      const { applications } = needOwnTeam(role);
      return { applies: [...applications].map(([each, time]) => tellApplication(each, time)) };
    },
    NET_RPC_TEAM_APPLY_AGREE: ({ role, world }, { roleID }) =>
      answer(needOwnTeam(role), roleWithID(world, roleID), true),
    NET_RPC_TEAM_APPLY_IGNORE: ({ role, world }, { roleID }) =>
      answer(needOwnTeam(role), roleWithID(world, roleID), false),

    NET_RPC_TEAM_KICK({ role, world }, { roleID }) {
      const team = needOwnTeam(role);
      need(!team.isAtWar, 'ERR_TEAM_KICK_IN_TBATTLE');
      const kicked = roleWithID(world, roleID);
      need(kicked !== role && team.members.has(kicked));
      leave(team, kicked, KICKED);
    },
    NET_RPC_TEAM_SET_LEADER({ role, world }, { roleID }) {
      const team = needOwnTeam(role);
      const leader = roleWithID(world, roleID);
      need(team.members.has(leader));
      need(!team.isAtWar);
      hand(team, leader);
    },
    NET_RPC_TEAM_DISMISS({ role, world }) {
      const team = needOwnTeam(role);
      need(!team.isAtWar, 'ERR_TEAM_DISMISS_IN_TBATTLE');
      teamsIn(world).delete(team.id);
      pushTo(team.members)('NET_PUSH_TEAM_NOTIFY_DISMISS', null);
    },
    NET_RPC_TEAM_EXIT({ role }) {
      const team = needTeam(role);
      need(!team.isAtWar, 'ERR_TEAM_EXIT_IN_TBATTLE');
      need(team.leader !== role);
      leave(team, role, LEFT);
    },

    NET_RPC_TEAM_MEMBER_ONLINE({ role }) {
      const members = [...needTeam(role).members];
      return { roleIds: members.map(({ id }) => id), statuses: members.map(isOnline) };
    },
  },

  gameData(role) {
    const team = teamOf(role);
    return team ? { teamInfo: tell(team) } : {};
  },

  passTime(world) {
    for (const team of teamsIn(world).values()) {
      if (isStranger(team.leader)) answerAsStranger(team);
      else applyAsStranger(team);
    }
  },
};
