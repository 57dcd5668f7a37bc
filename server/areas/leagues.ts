// Leagues: their members and ranks, and requests to join.
import { randomUUID } from 'node:crypto';
import {
  GENDER_FEMAIL,
  GENDER_MALE,
  ITEM_USE_MODE_CHANGE_LEAGUE_NAME,
  LEAGUE_ROLE_CHAIRMAN,
  LEAGUE_ROLE_NORMAL,
  LEAGUE_ROLE_UNKNOWN,
  LEAGUE_ROLE_VICE_CHAIRMAN,
  WALLET_ID_CAP,
} from 'g2/define/constants';
import type { Messages } from 'g2/define/messages.gen';
import type { Area } from '../area';
import { brief } from '../brief';
import type { Sent } from '../gateway';
import { ownerOf } from '../owners';
import { carryOut } from '../programs';
import { faceOf, makeRole, type Role } from '../role';
import { isOnline, roleWithID, strangersOf } from '../strangers';
import { lookup, rows } from '../tables';
import { need, stateOf, type World } from '../world';
import { itemOf, useModeOf } from './bag';
import { knowledgeOf } from './knowledge';

export interface League {
  id: string;
  name: string;
  lv: number;
  memo: string;
  /** Role -> time of its request to join. */
  applications: Map<Role, number>;
  latestApplyTime: number;
  /** Strangers who were refused: they don't ask again. */
  refused: Set<Role>;
}

export const STRANGERS_LEAGUE = 'yexing';
/** The league of the strangers that players meet. Players from before this server's start are in it, too. */
const HOME: [id: string, name: string, lv: number, memo: string] = [
  STRANGERS_LEAGUE,
  '夜行人',
  3,
  '天黑以后才是我们的时间。\n仓库缺钢材，每天捐一点。晚上八点在收费站集合。',
];
/** Leagues of people that nobody meets; the first one leads. */
const OTHERS: [id: string, name: string, lv: number, people: string[]][] = [
  ['beipo', '北坡守望', 2, ['宋砚', '阿棠', '丁伯']],
  ['yanhu', '盐湖车队', 4, ['马三', '冯萤', '阿卜', '罗青', '小邱']],
  ['dengta', '灯塔', 5, ['严冬', '白芷', '老周头', '沙鸥', '陆行', '晚樱']],
  ['maitian', '麦田以北', 2, ['何稻', '苏禾']],
  ['feichangjie', '废厂街互助会', 3, ['胡工', '葛兰', '阿默', '雨生']],
  ['shihuang', '拾荒者协会', 1, ['顾小年', '铁梅']],
];
/** The number of leagues in a player's list. */
const BATCH = 5;
/** Seconds between requests of strangers to join a player's league. */
const WORD_OF_MOUTH = 20;

const newLeague = (id: string, name: string, lv = 1, memo = ''): League => ({
  id,
  name,
  lv,
  memo,
  applications: new Map(),
  latestApplyTime: 0,
  refused: new Set(),
});

export const membershipOf = stateOf((_role: Role) => ({
  leagueID: '',
  leagueName: '',
  leagueRole: LEAGUE_ROLE_UNKNOWN as number,
  /** All contribution that the member ever earned here. */
  totalLC: 0,
  since: 0,
}));

export const leaguesIn = stateOf((world: World) => {
  const leagues = new Map([[HOME[0], newLeague(...HOME)]]);
  for (const [id, name, lv, people] of OTHERS) {
    const league = newLeague(id, name, lv);
    leagues.set(id, league);
    for (const [i, person] of people.entries()) {
      const gender = i % 2 ? GENDER_FEMAIL : GENDER_MALE;
      const role = makeRole(world, person, gender, faceOf(gender, i + lv));
      for (const known of knowledgeOf(role).values()) known.lv = lv * 3 + people.length - i;
      role.latestLoginTime = world.nowSec() - (i + 1) * 5400;
      enter(league, role, i ? LEAGUE_ROLE_NORMAL : LEAGUE_ROLE_CHAIRMAN);
    }
  }
  return leagues;
});

export const leagueOf = (role: Role) => leaguesIn(role.world).get(membershipOf(role).leagueID);
export function membersOf({ id }: League, world: World): Role[] {
  strangersOf(world);
  return [...world.roles].filter(role => membershipOf(role).leagueID === id);
}
const chairmanOf = (league: League, world: World) =>
  membersOf(league, world).find(role => membershipOf(role).leagueRole === LEAGUE_ROLE_CHAIRMAN);
export function isLedByPlayer(league: League, world: World): boolean {
  const chairman = chairmanOf(league, world);
  return !!chairman && ownerOf(chairman).accountID !== null;
}
const hasRoom = (league: League, world: World) =>
  membersOf(league, world).length < (lookup('LeagueLv', league.lv)?.MaxMember ?? 0);

export function needLeague(role: Role): League {
  const league = leagueOf(role);
  need(league, 'ERR_LEAGUE_MEMBER_NOT_EXIST');
  return league;
}
/** The role's league, if the role has at least this rank in it. */
export function needRank(role: Role, rank: number): League {
  const league = needLeague(role);
  need(membershipOf(role).leagueRole >= rank, 'ERR_LEAGUE_NO_AUTH');
  return league;
}

// Ranks, as their holders hear of them

function change(role: Role, news: Partial<ReturnType<typeof membershipOf>>): void {
  const { leagueID, leagueRole, leagueName } = Object.assign(membershipOf(role), news);
  role.push('NET_PUSH_LEAGUE_UPDATE', { leagueID, leagueRole, leagueName });
}
function enter({ id, name }: League, role: Role, leagueRole: number, totalLC = 0): void {
  change(role, { leagueID: id, leagueName: name, leagueRole, totalLC, since: role.world.nowSec() });
}
function leave(league: League, role: Role): void {
  league.refused.add(role);
  change(role, { leagueID: '', leagueName: '', leagueRole: LEAGUE_ROLE_UNKNOWN, totalLC: 0 });
}
/** For roles that have been in the strangers' league for long. */
export function joinLeague(role: Role, rank: number = LEAGUE_ROLE_NORMAL, totalLC = 0): void {
  enter(leaguesIn(role.world).get(STRANGERS_LEAGUE)!, role, rank, totalLC);
  membershipOf(role).since = 0;
}
function handOver(from: Role, to: Role): void {
  change(from, { leagueRole: LEAGUE_ROLE_NORMAL });
  change(to, { leagueRole: LEAGUE_ROLE_CHAIRMAN });
}
/** Gives a player the lead, to try out everything that leaders can do. */
export function takeTheChair(role: Role): void {
  const league = leagueOf(role);
  const chairman = league && chairmanOf(league, role.world);
  if (chairman && chairman !== role) handOver(chairman, role);
}

// Joining

function needFreeName(world: World, name: string): void {
  need(name);
  need(![...leaguesIn(world).values()].some(league => league.name === name), 'ERR_LEAGUE_NAME_USED');
}
function apply(league: League | undefined, role: Role): void {
  const { world } = role;
  need(league);
  need(!leagueOf(role), 'ERR_LEAGUE_ROLE_JOIN_OTHER');
  need(!league.applications.has(role), 'ERR_LEAGUE_REPEAT_REQUEST');
  need(hasRoom(league, world), 'ERR_LEAGUE_MAX_MEMBER_LIMIT');
  const most = rows('Game')[0].LeagueMaxRequests;
  need(most <= 0 || league.applications.size < most, 'ERR_LEAGUE_MAX_REQUEST_LIMIT');
  league.latestApplyTime = world.nowSec();
  league.applications.set(role, league.latestApplyTime);
}
/**
 * A request that was answered before isn't an error: it is a second tap, made before the player could see the change.
 */
function answer(league: League, role: Role, agrees: boolean): void {
  if (!league.applications.has(role)) return;
  if (agrees) need(hasRoom(league, role.world), 'ERR_LEAGUE_MAX_MEMBER_LIMIT');
  league.applications.delete(role);
  if (!agrees) return void league.refused.add(role);
  need(!leagueOf(role), 'ERR_LEAGUE_ROLE_JOIN_OTHER');
  enter(league, role, LEAGUE_ROLE_NORMAL);
}
/** Leagues without a player as their leader accept everybody. */
function answerAll(league: League, world: World): void {
  for (const role of league.applications.keys()) answer(league, role, !leagueOf(role) && hasRoom(league, world));
}
/** Strangers ask to join a player's league one after the other, each when the last request has been answered. */
function applyAsStranger(league: League, world: World): void {
  if (league.applications.size || !hasRoom(league, world)) return;
  if (world.nowSec() < league.latestApplyTime + WORD_OF_MOUTH) return;
  const next = strangersOf(world).find(role => !leagueOf(role) && !league.refused.has(role));
  if (next) apply(league, next);
}

// Data for players

export const tellBrief = (league: League, world: World): Sent<Messages['LeagueBrief']> => ({
  leagueID: league.id,
  lv: league.lv,
  leagueName: league.name,
  chairmanName: chairmanOf(league, world)?.name ?? '',
  memberCount: membersOf(league, world).length,
});
function tellMember(role: Role): Sent<Messages['LeagueMember']> {
  const { leagueRole, totalLC } = membershipOf(role);
  const isHere = isOnline(role);
  const lastSeen = role.latestLoginTime || role.createTime;
  const secondsSinceLastLogout = isHere ? 0 : role.world.nowSec() - lastSeen;
  return { roleInfo: brief(role), leagueRole, totalLC, isOnline: isHere, secondsSinceLastLogout };
}

/** The place where a player's next list of leagues begins. */
const browsingOf = stateOf((_role: Role) => ({ from: 0 }));
function nextBatch(role: Role): League[] {
  const browsing = browsingOf(role);
  const all = [...leaguesIn(role.world).values()];
  const batch = Array.from({ length: Math.min(BATCH, all.length) }, (_, i) => all[(browsing.from + i) % all.length]);
  browsing.from += BATCH;
  return batch;
}

export const leagues: Area = {
  requests: {
    NET_RPC_LEAGUE_QUERY({ role, world }, { leagueName }) {
      const found = leagueName
        ? [...leaguesIn(world).values()].filter(({ name }) => name.includes(leagueName))
        : nextBatch(role);
      return { list: found.map(league => tellBrief(league, world)) };
    },
    NET_RPC_LEAGUE_CREATE({ role, world }, { leagueName }) {
      need(!leagueOf(role), 'ERR_LEAGUE_ROLE_JOIN_OTHER');
      needFreeName(world, leagueName);
      carryOut(role, `UPDATE_WALLET:${WALLET_ID_CAP},${-rows('Game')[0].CreateLeagueCap}`);
      const league = newLeague(randomUUID(), leagueName);
      leaguesIn(world).set(league.id, league);
      enter(league, role, LEAGUE_ROLE_CHAIRMAN);
    },
    NET_RPC_LEAGUE_REQUEST: ({ role, world }, { leagueID }) => apply(leaguesIn(world).get(leagueID), role),

    NET_RPC_LEAGUE_REQUEST_LIST({ role }) {
      const { applications } = needRank(role, LEAGUE_ROLE_VICE_CHAIRMAN);
      return { list: [...applications].map(([each, time]) => ({ roleInfo: brief(each), time })) };
    },
    NET_RPC_LEAGUE_REQUEST_DEAL({ role, world }, { roleID, agree }) {
      answer(needRank(role, LEAGUE_ROLE_VICE_CHAIRMAN), roleWithID(world, roleID), agree);
    },
    NET_RPC_LEAGUE_CLEAR_REQUEST({ role }) {
      const league = needRank(role, LEAGUE_ROLE_VICE_CHAIRMAN);
      for (const each of league.applications.keys()) answer(league, each, false);
    },

    NET_RPC_LEAGUE_DETAIL({ role, world }) {
      const league = needLeague(role);
      const { id, name, lv, memo } = league;
      const members = membersOf(league, world).map(tellMember);
      return { detailInfo: { leagueID: id, leagueName: name, lv, memo, members } };
    },
    NET_RPC_LEAGUE_MODIFY_MEMO({ role }, { memo }) {
      needRank(role, LEAGUE_ROLE_VICE_CHAIRMAN).memo = memo;
    },
    /** A chairman with members has to hand the league over first. With its last member a league ends. */
    NET_RPC_LEAGUE_EXIT({ role, world }) {
      const league = needLeague(role);
      const isAlone = membersOf(league, world).length === 1;
      need(isAlone || membershipOf(role).leagueRole !== LEAGUE_ROLE_CHAIRMAN, 'ERR_LEAGUE_NO_AUTH');
      leave(league, role);
      if (isAlone) leaguesIn(world).delete(league.id);
    },
    NET_RPC_LEAGUE_KICK({ role, world }, { roleID }) {
      const league = needRank(role, LEAGUE_ROLE_VICE_CHAIRMAN);
      const member = roleWithID(world, roleID);
      need(leagueOf(member) === league, 'ERR_LEAGUE_MEMBER_NOT_EXIST');
      need(membershipOf(member).leagueRole < membershipOf(role).leagueRole, 'ERR_LEAGUE_NO_AUTH');
      leave(league, member);
    },
    NET_RPC_LEAGUE_TRANS_CHAIRMAN({ role, world }, { roleID }) {
      const league = needRank(role, LEAGUE_ROLE_CHAIRMAN);
      const member = roleWithID(world, roleID);
      need(member !== role && leagueOf(member) === league, 'ERR_LEAGUE_MEMBER_NOT_EXIST');
      handOver(role, member);
    },
    NET_RPC_LEAGUE_SET_VICE_CHAIRMAN({ role, world }, { roleID, grant }) {
      const league = needRank(role, LEAGUE_ROLE_CHAIRMAN);
      const member = roleWithID(world, roleID);
      need(member !== role && leagueOf(member) === league, 'ERR_LEAGUE_MEMBER_NOT_EXIST');
      change(member, { leagueRole: grant ? LEAGUE_ROLE_VICE_CHAIRMAN : LEAGUE_ROLE_NORMAL });
    },
    NET_RPC_LEAGUE_CHANGE_NAME({ role, world }, { itemID, newName }) {
      const league = needRank(role, LEAGUE_ROLE_VICE_CHAIRMAN);
      need(useModeOf(itemOf(role, itemID)) === ITEM_USE_MODE_CHANGE_LEAGUE_NAME);
      needFreeName(world, newName);
      carryOut(role, `BAG_UPDATE:${itemID},-1`);
      league.name = newName;
      for (const member of membersOf(league, world)) change(member, { leagueName: newName });
    },
  },

  brief: role => ({ leagueName: membershipOf(role).leagueName }),
  roleInfo(role) {
    const { leagueID, leagueRole, leagueName } = membershipOf(role);
    return { league: { leagueID, leagueRole, leagueName } };
  },

  passTime(world) {
    for (const league of leaguesIn(world).values()) {
      if (isLedByPlayer(league, world)) applyAsStranger(league, world);
      else answerAll(league, world);
    }
  },
};
