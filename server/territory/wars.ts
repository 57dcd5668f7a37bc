// Battles of leagues for places: war is declared, squads are formed, and they fight until the time is over.
import {
  TBATTLE_ROLE_STATUS_JOINED,
  TBATTLE_ROLE_STATUS_NONE,
  TBATTLE_ROLE_STATUS_OBSERVE,
  TBATTLE_STATUS_ENROLL,
  TBATTLE_STATUS_FIGHTING,
  TBATTLE_STATUS_NONE,
  TBATTLE_STATUS_PREPARE,
  WALLET_ID_LC,
} from 'g2/define/constants';
import { isLedByPlayer, type League, leagueOf, leaguesIn, membershipOf, STRANGERS_LEAGUE } from '../areas/leagues';
import { isTravelling } from '../areas/node';
import { formTeam, pushTo, teamOf } from '../areas/teams';
import { carryOut } from '../programs';
import { addressOfNode, type Role } from '../role';
import { lookup, rows } from '../tables';
import { stateOf, type World } from '../world';
import { dismissSquad, formStrangersSquads, isPlayed, joinAsStranger, type Squad, squadsOf, withdraw } from './squads';
import { passTimeAtStronghold } from './stronghold';

export interface War {
  world: World;
  nodeID: number;
  /** `TBATTLE_STATUS_...`, and the time when it began. */
  phase: number;
  since: number;
  enrolled: Set<League>;
  /** Roles that watch their league's preparations. */
  observers: Set<Role>;
  squads: Squad[];
  log: { no: number; line: string }[];
}

/** Seconds between two battles for a place. */
const PEACE = 1800;
/** Seconds that strangers wait before they declare war, so that a player may be first. */
const SECOND_THOUGHTS = 45;
/** Contribution for each point that a squad has won. */
const FOR_A_POINT = 10;
/** Each league of strangers fights for every second place. */
const FRONTS = 2;

/** When the first player comes, one is already under way. */
export const warsIn = stateOf((world: World): War[] =>
  rows('NodeTBattle').map(({ ID }, i) => ({
    world,
    nodeID: ID,
    phase: i ? TBATTLE_STATUS_NONE : TBATTLE_STATUS_ENROLL,
    since: world.nowSec(),
    enrolled: new Set(),
    observers: new Set(),
    squads: [],
    log: [],
  })),
);
export const rowOf = ({ nodeID }: War) => lookup('NodeTBattle', nodeID)!;

/** Place -> id of the league that holds it. Leagues of strangers hold them from the beginning. */
const holdersIn = stateOf((_world: World) => new Map(rows('NodeTBattle').map(({ ID }) => [ID, STRANGERS_LEAGUE])));
export const holderOf = (world: World, nodeID: number) =>
  leaguesIn(world).get(holdersIn(world).get(nodeID) ?? '') ?? null;
export const placesOf = (league: League, world: World): number[] =>
  [...holdersIn(world)].filter(([, id]) => id === league.id).map(([nodeID]) => nodeID);

export const squadOf = (war: War, role: Role) => war.squads.find(({ members }) => members.includes(role));
/** The war that a role watches, or fights in. */
export const warOf = (role: Role): War | undefined =>
  warsIn(role.world).find(war => war.observers.has(role) || squadOf(war, role));
export function statusOf(role: Role): number {
  const war = warOf(role);
  if (!war) return TBATTLE_ROLE_STATUS_NONE;
  return squadOf(war, role) ? TBATTLE_ROLE_STATUS_JOINED : TBATTLE_ROLE_STATUS_OBSERVE;
}

/** A role that goes elsewhere, or leaves the league, gives up. The player hears of that first. */
export function settlePart(role: Role): void {
  const war = warOf(role);
  if (!war) return;
  const isHere = role.addr === addressOfNode(war.nodeID) && !isTravelling(role);
  const league = squadOf(war, role)?.league ?? leagueOf(role);
  if (!isHere || leagueOf(role) !== league || !league) giveUp(war, role);
}
export function giveUp(war: War, role: Role): void {
  war.observers.delete(role);
  withdraw(war, role);
  role.push('NET_PUSH_TBATTLE_ROLE_EXIT', null);
}

/** Line numbers rise from war to war, because a player asks in the next one for lines after the last that was read. */
const lastLine = stateOf((_world: World) => ({ no: 0 }));
export function report(war: War, line: string): void {
  war.log.push({ no: ++lastLine(war.world).no, line });
}
export function reportsSince({ log }: War, versionCode: number) {
  const news = log.filter(({ no }) => no > versionCode);
  return { versionCode: news.at(-1)?.no ?? versionCode, logs: news.map(({ line }) => line) };
}

// Phases

const everybody = ({ world }: War) => pushTo(world.players.map(({ role }) => role));
const lengthOf = (war: War): number => {
  const { TBattleEnrollTime, TBattlePrepareTime, TBattleFightingTime } = rowOf(war);
  return [PEACE, TBattleEnrollTime, TBattlePrepareTime, TBattleFightingTime][war.phase];
};

/** Seconds left in the phase. */
export const secondsLeft = (war: War): number => war.since + lengthOf(war) - war.world.nowSec();

function enter(war: War, phase: number): void {
  const oldStatus = war.phase;
  Object.assign(war, { phase, since: war.world.nowSec() });
  const { nodeID, since: time, enrolled } = war;
  if (phase === TBATTLE_STATUS_ENROLL) {
    everybody(war)('NET_PUSH_TBATTLE_CREATE', { info: { nodeID, status: phase, time } });
  } else if (phase !== TBATTLE_STATUS_NONE) {
    const enrollLeagues = [...enrolled].map(({ id }) => id);
    everybody(war)('NET_PUSH_TBATTLE_STATUS_UPDATE', { nodeID, oldStatus, newStatus: phase, time, enrollLeagues });
  }
}

/**
 * Leagues of strangers declare war if they are strong enough. Leagues with a player as their leader wait for the
 * officers.
 */
function declareAsStrangers(war: War): void {
  const { world, nodeID, enrolled } = war;
  const front = warsIn(world).indexOf(war) % FRONTS;
  const own = [...leaguesIn(world).values()].filter(({ id }, i) => id === STRANGERS_LEAGUE || i % FRONTS === front);
  const able = own.filter(({ lv }) => lv >= rowOf(war).LeagueLvLimit);
  for (const league of new Set([holderOf(world, nodeID), ...able])) {
    if (league && !isLedByPlayer(league, world)) enrolled.add(league);
  }
}
function prepare(war: War): void {
  declareAsStrangers(war);
  formStrangersSquads(war);
  enter(war, TBATTLE_STATUS_PREPARE);
}
/**
 * Begins the fight. Leagues without squads are out of it. A squad with a player is a team from now on: only its leader
 * may take it into the stronghold.
 */
function fight(war: War): void {
  war.observers.clear();
  war.enrolled = new Set([...war.enrolled].filter(league => squadsOf(war, league).length));
  for (const squad of war.squads) {
    squad.since = war.world.nowSec();
    if (squad.members.some(isPlayed)) formTeam(squad.members).isAtWar = true;
  }
  enter(war, TBATTLE_STATUS_FIGHTING);
}

export const scoreOf = (war: War, league: League) => sumOf(war, league, 'score');
export const moraleOf = (war: War, league: League) => sumOf(war, league, 'morale');
/** The contribution for a squad's points, which each member can spend in the league's shop. */
export const contributionOf = ({ score }: Squad) => score * FOR_A_POINT;
const sumOf = ({ squads }: War, league: League, what: 'score' | 'morale') =>
  squads.filter(squad => squad.league === league).reduce((sum, squad) => sum + squad[what], 0);
/** Leagues by score, the best first. */
export const ranking = (war: War): League[] => [...war.enrolled].sort((a, b) => scoreOf(war, b) - scoreOf(war, a));

/** Ends the war. Without any score the holder keeps the place. */
function end(war: War): void {
  const { world, nodeID, squads } = war;
  const [first] = ranking(war);
  const winner = first && scoreOf(war, first) > 0 ? first : null;
  if (winner) holdersIn(world).set(nodeID, winner.id);
  const winnerLeagueName = (winner ?? holderOf(world, nodeID))?.name ?? '';
  const news = { nodeID, winnerLeagueID: winner?.id ?? '', winnerLeagueName: winner?.name ?? '' };
  everybody(war)('NET_PUSH_TBATTLE_END', news);
  for (const squad of squads) {
    const { score, morale, bestRow, members } = squad;
    const earned = contributionOf(squad);
    const team = teamOf(members[0]);
    if (team) team.isAtWar = false;
    for (const role of members) {
      carryOut(role, `UPDATE_WALLET:${WALLET_ID_LC},${earned}`);
      membershipOf(role).totalLC += earned;
    }
    const endResult = { nodeID, winnerLeagueName, teamScore: score, teamMorale: morale, teamLC: earned };
    const result = { endResult: { ...endResult, teamShHighestConsWin: bestRow } };
    pushTo(members)('NET_PUSH_TBATTLE_END_RESULT', result);
  }
  for (const squad of squads) dismissSquad(squad);
  Object.assign(war, { squads: [], enrolled: new Set(), observers: new Set(), log: [] });
  enter(war, TBATTLE_STATUS_NONE);
}

const NEXT = {
  [TBATTLE_STATUS_NONE]: (war: War) => enter(war, TBATTLE_STATUS_ENROLL),
  [TBATTLE_STATUS_ENROLL]: prepare,
  [TBATTLE_STATUS_PREPARE]: fight,
  [TBATTLE_STATUS_FIGHTING]: end,
};

/** Goes through all phases, however far the clock was moved. */
export function passTimeAtWar(war: War): void {
  const passed = war.world.nowSec() - war.since;
  if (secondsLeft(war) <= 0) return NEXT[war.phase as keyof typeof NEXT](war);
  if (war.phase === TBATTLE_STATUS_ENROLL && passed >= SECOND_THOUGHTS) declareAsStrangers(war);
  if (war.phase === TBATTLE_STATUS_PREPARE) joinAsStranger(war);
  if (war.phase === TBATTLE_STATUS_FIGHTING) passTimeAtStronghold(war);
}
