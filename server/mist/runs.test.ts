/*
 * Plays whole runs through the request handlers, and checks single rules by calling the run's
 * functions directly. Before each test a new role in a new world is made, and its `push` is
 * replaced so that the reasons for which runs end gather in `reasons`. Timers are fake, so a
 * battle goes on only while a test advances them. `act` plays one round as a player would, while
 * `goThrough` deals with nine spots in one way, without any battle.
 */
import {
  GENDER_MALE,
  MIST_END_REASON_SAN_OUT,
  MIST_END_REASON_SUCCEED,
  MIST_NODE_TYPE_BATTLE,
  MIST_NODE_TYPE_EMPTY,
  MIST_NODE_TYPE_SELECT_BUFF,
  MIST_NODE_TYPE_SHOP,
  MIST_NODE_TYPE_UPDATE,
  PROPERTY_HUG,
} from 'g2/define/constants';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { AREAS } from '../areas';
import { countItems } from '../areas/bag';
import { fightByItself } from '../areas/battle';
import { body } from '../areas/body';
import { hasBuff } from '../areas/buffs';
import { knowledgeOf } from '../areas/knowledge';
import { mist } from '../areas/mist';
import { hourOf, weatherAt } from '../areas/timeWeather';
import { partOf } from '../battle/battles';
import { keepHabits, roleFighter } from '../battle/people';
import { makeRole, type Role } from '../role';
import { lookup } from '../tables';
import { Refusal, World } from '../world';
import { draw, finish, kindOf, loseFight, progressOf, type Run, runOf, type Spot, winFight } from './runs';

/**
 * Wood stands for the zone's reward: the tests count it to see what was taken home.
 */
const [ZONE, WOOD, COLD] = [1, 40001, 4];
/**
 * The cast drops the handlers' types, so that a session can be just a role.
 */
const ask = mist.requests as unknown as Record<string, (session: object, request?: object) => any>;
let role: Role;
let reasons: number[];

beforeEach(() => {
  vi.useFakeTimers();
  role = makeRole(new World(AREAS), '林远', GENDER_MALE);
  reasons = [];
  // Nothing is sent in the tests; of the messages only the end of a run is noted.
  role.push = (name, message) => {
    if (name === 'NET_PUSH_MIST_END') reasons.push((message as { reason: number }).reason);
  };
});
afterEach(() => void vi.useRealTimers());

/** Plays like somebody who takes every gift, and spends every point. */
function act(run: Run): void {
  const spots = [...run.spots.values()];
  // There is one in each round, because `nextRound` renews the merchant instead of deleting it.
  const merchant = spots.find(spot => kindOf(spot).Type === MIST_NODE_TYPE_SHOP)!;
  const { shopItems } = ask.NET_RPC_MIST_NODE_GET_SHOP_ITEMS({ role }, { nodeID: merchant.id });
  // Tries the goods in order. A refusal skips just that one, so a cheaper one after it may still
  // be bought; other errors fail the test.
  for (const index of shopItems.keys()) {
    try {
      ask.NET_RPC_MIST_NODE_SHOP_PURCHASE({ role }, { nodeID: merchant.id, index });
    } catch (error) {
      if (!(error instanceof Refusal)) throw error; // too dear
    }
  }
  // Once the boss is there, `spotOf` refuses the other places, so it has to be chosen.
  const boss = spots.find(spot => kindOf(spot).IsBoss);
  const places = spots.filter(spot => ![MIST_NODE_TYPE_EMPTY, MIST_NODE_TYPE_SHOP].includes(kindOf(spot).Type));
  const spot = boss ?? draw(places, () => 1);
  const request = { nodeID: spot.id, index: 0 };
  const { Type } = kindOf(spot);
  if (Type === MIST_NODE_TYPE_UPDATE) ask.NET_RPC_MIST_NODE_ACTION_UPDATE({ role }, request);
  if (Type === MIST_NODE_TYPE_SELECT_BUFF) ask.NET_RPC_MIST_NODE_ACTION_SELECT_BUFF({ role }, request);
  if (Type !== MIST_NODE_TYPE_BATTLE) return;
  ask.NET_RPC_MIST_NODE_ACTION_BATTLE({ role }, request);
  // The battle runs on timers: a second at a time passes until the role is no longer in one, and
  // by then the run has its result.
  while (partOf(role).battle) vi.advanceTimersByTime(1000);
}

test('every run comes to its end, some well and some not, and changes nothing of the role outside', () => {
  // Nobody gives orders in these fights. The habits kept here are recalled when the run's fighter
  // is built, so that it acts by itself.
  const fighter = roleFighter(role, 1, 0, 0);
  fightByItself(fighter);
  keepHabits(role, fighter); // automatic actions are kept from fight to fight
  const before = [...role.properties];
  progressOf(role).completed.set(ZONE, 3);
  // Difficulties 1, 2 and 3 take turns, 15 runs each. Luck decides the single run, so it takes
  // many for both endings to turn up.
  for (let i = 0; i < 45; i++) {
    ask.NET_RPC_MIST_ENTER({ role }, { mistCfgID: ZONE, diffculty: 1 + (i % 3) });
    // `end` removes the run from the map, which stops this loop.
    while (progressOf(role).runs.size) act(runOf(role));
  }
  expect(new Set(reasons)).toEqual(new Set([MIST_END_REASON_SUCCEED, MIST_END_REASON_SAN_OUT]));
  expect([...role.properties]).toEqual(before);
});

/** Begins a run in which the first nine spots are all handled in one way. */
function goThrough(deal: (run: Run, spot: Spot) => void): Run {
  ask.NET_RPC_MIST_ENTER({ role }, { mistCfgID: ZONE, diffculty: 1 });
  const run = runOf(role);
  // New spots go to the end of the map, while a renewed one keeps its place, so the last is the
  // newest. No sanity is spent, as `deal` is called directly.
  for (let i = 0; i < 9; i++) deal(run, [...run.spots.values()].at(-1)!);
  return run;
}
/**
 * Level and experience as one number that can be compared: level 2 with 50 gives 2050. The order
 * holds while experience stays below 1000.
 */
const knows = () => [...knowledgeOf(role).values()].map(({ lv, exp }) => lv * 1000 + exp);

test('gives nothing for a walk without a fight', () => {
  const before = [countItems(role, WOOD), knows()];
  // `finish` alone teaches nothing, so `learnt` stays 0, and so does the share of the reward.
  goThrough(finish);
  ask.NET_RPC_MIST_EXIT({ role });
  expect([countItems(role, WOOD), knows()]).toEqual(before);
});

test('takes sanity for each lost fight; who fails after won ones is wiser, and takes home a part of the goods', () => {
  const [before, [knew]] = [countItems(role, WOOD), knows()];
  // Nine won fights teach 15 + 0 up to 15 + 8, together 171. The share of the reward is then 0.5 *
  // 171 / 200, about 43 percent.
  const run = goThrough(winFight);
  const { san } = run;
  loseFight(run);
  expect([run.san < san, reasons]).toEqual([true, []]);
  // Sanity is still at 100 before the first loss, and each loss takes 10, so the tenth ends the
  // run.
  while (!reasons.length) loseFight(run);
  expect(reasons).toEqual([MIST_END_REASON_SAN_OUT]);
  const taken = countItems(role, WOOD) - before;
  // Marks the zone as cleared, so that a sweep can show the full reward to compare with. What the
  // failed run brought is counted before that.
  progressOf(role).completed.set(ZONE, 1);
  ask.NET_RPC_MIST_SWEEP({ role }, { mistCfgID: ZONE, difficulty: 1 });
  const all = countItems(role, WOOD) - before - taken;
  expect([taken > 0, taken < all, knows()[0] > knew]).toEqual([true, true, true]);
});

test('lets the hungry catch a cold, but not in the mist, where there is nothing to eat', () => {
  role.properties.set(PROPERTY_HUG, 10);
  // Moves the clock on until it freezes; cold weather is part of what the test needs.
  while (lookup('Weather', weatherAt(hourOf(role.world)))!.Temp >= 0) role.world.clockOffset += 60;
  const catchesCold = () => {
    body.passTime!({ players: [{ role }] } as never);
    return hasBuff(role, COLD);
  };
  // Hunger and weather are the same for both checks, so only being in the mist can make the
  // difference. It has to come first, since the cold caught outside would stay.
  ask.NET_RPC_MIST_ENTER({ role }, { mistCfgID: ZONE, diffculty: 1 });
  expect(catchesCold()).toBe(false);
  ask.NET_RPC_MIST_EXIT({ role });
  expect(catchesCold()).toBe(true);
});

test('pays the first reward once, and sweeps what is cleared a few times a day', () => {
  const request = { mistCfgID: ZONE, difficulty: 1 };
  const held = () => countItems(role, WOOD);
  expect(() => ask.NET_RPC_MIST_SWEEP({ role }, request)).toThrow();
  progressOf(role).completed.set(ZONE, 1);
  ask.NET_RPC_MIST_FETCH_FIRST_REWARD({ role }, request);
  expect(() => ask.NET_RPC_MIST_FETCH_FIRST_REWARD({ role }, request)).toThrow();
  // Counted after the first reward, so that only the sweeps show: three of them bring 30 each.
  const before = held();
  for (let i = 0; i < 3; i++) ask.NET_RPC_MIST_SWEEP({ role }, request);
  expect(held()).toBe(before + 90);
  expect(() => ask.NET_RPC_MIST_SWEEP({ role }, request)).toThrow();
  expect(ask.NET_RPC_MIST_STATUS({ role }, request)).toMatchObject({ dailySweepCount: 3, firstRewards: [1] });
  // A day later the count begins again at 0.
  role.world.clockOffset += 24 * 3600;
  expect(ask.NET_RPC_MIST_STATUS({ role }, request)).toMatchObject({ dailySweepCount: 0 });
});
