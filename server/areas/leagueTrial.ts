// The weekly trial: members fight wave after wave, their best scores add up, and the leagues are ranked by the sums.
import {
  BATTLE_GROUP_1,
  BATTLE_GROUP_2,
  BATTLE_TYPE_LEAGUE_S,
  BATTLE_UNIT_TYPE_MONSTER,
  BATTLE_UNIT_TYPE_ROLE,
  LEAGUE_SL_REWARD_STATUS_FETCHED,
  LEAGUE_SL_REWARD_STATUS_NONE,
  LEAGUE_SL_REWARD_STATUS_WAIT,
  POS_TYPE_NODE,
} from 'g2/define/constants';
import type { Area } from '../area';
import { openBattle } from '../battle/battles';
import type { Fight } from '../battle/Fight';
import { monsterFighter, roleFighter } from '../battle/people';
import { ownerOf } from '../owners';
import { petsBeside } from '../pets/fights';
import { carryOut } from '../programs';
import { placeOf, type Role } from '../role';
import { rows } from '../tables';
import { need, stateOf, type World } from '../world';
import { roleLv } from './knowledge';
import { type League, leagueOf, leaguesIn, membershipOf, membersOf, needLeague } from './leagues';
import { teamOf } from './teams';

const SECONDS = 180;
const LV = 3;
/** Damage that counts as much as a point. */
const DAMAGE = 20;
/** Kinds of monsters, and the most at a time. */
const KINDS = [1, 2, 3];
const MOST = 4;
/** Experience for each wave that was beaten. */
const LESSON = 20;

interface Run {
  waves: number;
  seconds: number;
}

/**
 * The worth of a run on the leaderboard, as the client reads it: among runs with the same number of waves the shorter
 * one stands higher.
 */
export const worthOf = ({ waves, seconds }: Run) => waves * 10_000 + 1000 - seconds;

/** Weeks begin on Mondays. */
const weekOf = ({ day }: World) => Math.floor((day - 4) / 7);

const runsOf = stateOf((_role: Role) => ({
  /** Week -> number of runs. */
  counts: new Map<number, number>(),
  /** `stayIn` -> best score. */
  scores: new Map<string, number>(),
  rewardedWeek: -1,
  /** The best run ever. */
  best: null as Run | null,
}));
/** Names a role's stay in its league in one week. A role that leaves loses its score, even if it comes back. */
function stayIn(role: Role, week: number): string {
  const { leagueID, since } = membershipOf(role);
  return `${leagueID}.${since}.${week}`;
}

/** The score of the week. Strangers, and players from before this server's start, have one that fits their level. */
function scoreOf(role: Role, week: number): number {
  const score = runsOf(role).scores.get(stayIn(role, week));
  const isPlayed = ownerOf(role).accountID !== null && (membershipOf(role).since > 0 || week === weekOf(role.world));
  if (score !== undefined || isPlayed) return score ?? 0;
  return roleLv(role) * 9 + ((Number(role.id) + week * 31) % 40);
}
const scoreOfAll = (league: League, world: World, week: number) =>
  membersOf(league, world).reduce((sum, role) => sum + scoreOf(role, week), 0);
function ranking(world: World, week: number) {
  return [...leaguesIn(world).values()]
    .filter(({ lv }) => lv >= LV)
    .map(league => ({ league, score: scoreOfAll(league, world, week) }))
    .filter(({ score }) => score > 0)
    .sort((a, b) => b.score - a.score);
}
/** 0 for none. */
const rankOf = (league: League, world: World, week: number) =>
  ranking(world, week).findIndex(each => each.league === league) + 1;

function rewardFor(rank: number): string {
  const [{ LeagueSLRewards, LeagueSLRewardSpans }] = rows('Game');
  const span = LeagueSLRewardSpans.findIndex(last => rank <= last);
  return rank > 0 ? (LeagueSLRewards[span < 0 ? LeagueSLRewardSpans.length : span] ?? '') : '';
}
function rewardStatus(role: Role): number {
  const week = weekOf(role.world) - 1;
  if (runsOf(role).rewardedWeek === week) return LEAGUE_SL_REWARD_STATUS_FETCHED;
  return scoreOf(role, week) ? LEAGUE_SL_REWARD_STATUS_WAIT : LEAGUE_SL_REWARD_STATUS_NONE;
}

function start(role: Role): void {
  const { world } = role;
  const league = needLeague(role);
  const [week, { counts }] = [weekOf(world), runsOf(role)];
  const most = rows('Game')[0].LeagueSLMaxCount;
  need(placeOf(role).type === POS_TYPE_NODE);
  need(league.lv >= LV, 'ERR_LEAGUE_SL_LV_LIMIT');
  need(most <= 0 || (counts.get(week) ?? 0) < most, 'ERR_LEAGUE_SL_COUNT_LIMIT');
  const team = teamOf(role)?.members ?? [];
  need(
    [...team].every(member => leagueOf(member) === league),
    'ERR_LEAGUE_SL_JOIN_LEAGUE_LIMIT',
  );
  const me = roleFighter(role, 1, BATTLE_GROUP_1, 0);
  openBattle({
    roles: [role],
    fighters: [me, ...petsBeside(me, 2), ...wave(0)],
    originAttacker: { type: BATTLE_UNIT_TYPE_ROLE, roleID: role.id },
    originDefender: { type: BATTLE_UNIT_TYPE_MONSTER, monsterCfgID: KINDS[0] },
    battleType: BATTLE_TYPE_LEAGUE_S,
    prepareSeconds: world.lobbySeconds,
    contest: { seconds: SECONDS, nextWave: wave, lesson: ({ beatenWaves }) => beatenWaves * LESSON, ended },
  });
  counts.set(week, (counts.get(week) ?? 0) + 1);
}
/** Each wave has more monsters. */
function wave(beaten: number) {
  const count = Math.min(MOST, 1 + Math.floor(beaten / 2));
  return Array.from({ length: count }, (_, i) =>
    monsterFighter(KINDS[(beaten + i) % KINDS.length], 100 + beaten * MOST + i, BATTLE_GROUP_2, i),
  );
}
function ended({ fighters, beatenWaves, beatenAt }: Fight): void {
  const scores = rows('Game')[0].LeagueSLWaveScores;
  const forWaves = beatenWaves ? scores[Math.min(beatenWaves, scores.length) - 1] : 0;
  for (const { role, done } of fighters) {
    if (!role) continue;
    const key = stayIn(role, weekOf(role.world));
    const own = runsOf(role).scores;
    own.set(key, Math.max(own.get(key) ?? 0, forWaves + Math.round(done.cause / DAMAGE)));
    const { best } = runsOf(role);
    const run = { waves: beatenWaves, seconds: Math.round(beatenAt) };
    if (run.waves && (!best || worthOf(run) > worthOf(best))) runsOf(role).best = run;
  }
}

/** The best runs of all roles that may take part. Strangers have one that fits their level. */
export function bestRuns(world: World): { role: Role; run: Run }[] {
  const leagues = [...leaguesIn(world).values()].filter(({ lv }) => lv >= LV);
  return leagues
    .flatMap(league => membersOf(league, world))
    .flatMap(role => {
      const isPlayed = ownerOf(role).accountID !== null;
      const run = isPlayed
        ? runsOf(role).best
        : { waves: Math.ceil(roleLv(role) / 2), seconds: SECONDS - (Number(role.id) % 60) };
      return run ? [{ role, run }] : [];
    });
}

export const leagueTrial: Area = {
  requests: {
    NET_RPC_LEAGUE_SL_START: ({ role }) => start(role),
    NET_RPC_LEAGUE_SL_MYDATA({ role, world }) {
      const [league, week] = [needLeague(role), weekOf(world)];
      return {
        data: {
          rank: rankOf(league, world, week),
          slWeekScore: scoreOfAll(league, world, week),
          slWeekCount: runsOf(role).counts.get(week) ?? 0,
          slMyScore: scoreOf(role, week),
          prevRank: rankOf(league, world, week - 1),
          rewardStatus: rewardStatus(role),
        },
      };
    },
    NET_RPC_LEAGUE_SL_RECORDS: ({ world }) => ({
      records: ranking(world, weekOf(world)).map(({ league, score }) => ({
        leagueID: league.id,
        leagueName: league.name,
        slWeekScore: score,
      })),
    }),
    NET_RPC_LEAGUE_SL_MEMBERS({ role, world }) {
      const members = membersOf(needLeague(role), world);
      return {
        members: members.map(({ id, name }, i) => ({
          roleID: id,
          roleName: name,
          score: scoreOf(members[i], weekOf(world)),
        })),
      };
    },
    NET_RPC_LEAGUE_SL_FETCH_REWARD({ role, world }) {
      const week = weekOf(world) - 1;
      const reward = rewardFor(rankOf(needLeague(role), world, week));
      need(reward && rewardStatus(role) === LEAGUE_SL_REWARD_STATUS_WAIT, 'ERR_LEAGUE_SL_REWARD_NONE');
      carryOut(role, reward);
      runsOf(role).rewardedWeek = week;
    },
  },
};
