// Squads of a league before and in a battle for a place. The first member leads.
import { TBATTLE_TEAM_STATUS_WD_IDEL } from 'g2/define/constants';
import { type League, leagueOf, membersOf } from '../areas/leagues';
import { pushTo, quitTeam, teamOf } from '../areas/teams';
import { brief } from '../brief';
import { ownerOf } from '../owners';
import { addressOfNode, type Role } from '../role';
import { isOnline, isStranger, strangersOf } from '../strangers';
import { need, stateOf, type World } from '../world';
import { squadOf, type War, warOf } from './wars';

export interface Squad {
  id: number;
  league: League;
  members: Role[];
  /** `TBATTLE_TEAM_STATUS_...`, and the time when it began. */
  status: number;
  since: number;
  /** The begin of its latest rest, and the time when it last left the stronghold. 0 for never. */
  restedAt: number;
  leftAt: number;
  score: number;
  morale: number;
  wins: number;
  losses: number;
  /** Wins in a row. */
  row: number;
  bestRow: number;
}

const MAX_MEMBERS = 5;
const MAX_SQUADS = 6;
/** The number of strangers who stay together. */
const FRIENDS = 2;

const lastID = stateOf((_world: World) => ({ id: 0 }));
/** Where strangers were before they joined a player. */
const homeOf = stateOf((role: Role) => ({ addr: role.addr }));

/** True for players' roles, even while their player is away: nobody else leads in their place. */
export const isPlayed = (role: Role) => ownerOf(role).accountID !== null;
export const squadsOf = ({ squads }: War, league: League | undefined) =>
  squads.filter(squad => squad.league === league);
export const nameOf = ({ members: [leader] }: Squad) => `${leader.name}的队伍`;

/** Roles of a league that see how its squads change. */
export const watchersOf = (war: War, league: League): Role[] => [
  ...[...war.observers].filter(role => leagueOf(role) === league),
  ...squadsOf(war, league).flatMap(({ members }) => members),
];

export const tellSquad = ({ id, members }: Squad) => ({ id, members: members.map(brief) });

export function found(war: War, leader: Role): Squad {
  const league = leagueOf(leader);
  need(league && war.enrolled.has(league), 'ERR_TBATTLE_LEAGUE_NOT_ENROLL');
  need(!squadOf(war, leader), 'ERR_TBATTLE_PREPARE_IN_TEAM');
  need(squadsOf(war, league).length < MAX_SQUADS, 'ERR_TBATTLE_LEAGUE_MAX_TEAM_LIMIT');
  const squad: Squad = {
    id: ++lastID(war.world).id,
    league,
    members: [leader],
    status: TBATTLE_TEAM_STATUS_WD_IDEL,
    since: war.world.nowSec(),
    restedAt: 0,
    leftAt: 0,
    score: 0,
    morale: 0,
    wins: 0,
    losses: 0,
    row: 0,
    bestRow: 0,
  };
  const watchers = watchersOf(war, league);
  war.observers.delete(leader);
  war.squads.push(squad);
  const news = { nodeID: war.nodeID, teamPrepareInfo: tellSquad(squad) };
  pushTo(new Set([...watchers, leader]))('NET_PUSH_TBATTLE_PREPARE_TEAM_CREATE', news);
  return squad;
}
export function join(war: War, squad: Squad | undefined, role: Role): void {
  need(squad && squad.league === leagueOf(role));
  need(!squadOf(war, role), 'ERR_TBATTLE_PREPARE_IN_TEAM');
  need(squad.members.length < MAX_MEMBERS, 'ERR_TBATTLE_TEAM_JOIN_GROUP_SIZE_LIMIT');
  const watchers = new Set([...watchersOf(war, squad.league), role]);
  war.observers.delete(role);
  squad.members.push(role);
  pushTo(watchers)('NET_PUSH_TBATTLE_PREPARE_TEAM_JOIN', { teamID: squad.id, roleInfo: brief(role) });
}
/**
 * Takes a role out of its squad. The next member leads after a leader; a squad of strangers whose player has left ends.
 */
export function withdraw(war: War, role: Role): void {
  const squad = squadOf(war, role);
  if (!squad) return;
  const tell = pushTo(watchersOf(war, squad.league));
  squad.members = squad.members.filter(member => member !== role);
  tell('NET_PUSH_TBATTLE_PREPARE_TEAM_EXIT', { teamID: squad.id, roleID: role.id });
  if (teamOf(role)?.isAtWar) quitTeam(role);
  if (squad.members.length) return;
  war.squads = war.squads.filter(each => each !== squad);
  tell('NET_PUSH_TBATTLE_PREPARE_TEAM_DISMISS', { teamID: squad.id });
}
export function dismissSquad({ members }: Squad): void {
  for (const role of members) if (isStranger(role)) role.addr = homeOf(role).addr;
}

// Strangers

/** Strangers with a team or a squad don't look for another one. */
const isFree = (war: War, role: Role) => !teamOf(role) && !warOf(role) && !squadOf(war, role) && !isPlayed(role);
function freeMembers(war: War, league: League): Role[] {
  const known = strangersOf(war.world);
  return membersOf(league, war.world).filter(role => isFree(war, role) && (!known.includes(role) || isOnline(role)));
}

/** All strangers form squads at once, except those whom players know: some of them wait for a player. */
export function formStrangersSquads(war: War): void {
  for (const league of war.enrolled) {
    const free = freeMembers(war, league);
    const hasPlayers = free.some(isStranger);
    for (const [i, role] of free.entries()) {
      const squad = squadsOf(war, league).at(-1);
      if (i % FRIENDS === 0 || !squad) found(war, role);
      else if (!hasPlayers) join(war, squad, role);
    }
  }
}
/** One stranger after the other joins: a player's squad, if there is one with room. */
export function joinAsStranger(war: War): void {
  const squad = war.squads.find(({ members }) => isPlayed(members[0]) && members.length < MAX_MEMBERS);
  const next = squad && freeMembers(war, squad.league)[0];
  if (!next) return;
  homeOf(next).addr = next.addr;
  join(war, squad, next);
  next.addr = addressOfNode(war.nodeID);
}
