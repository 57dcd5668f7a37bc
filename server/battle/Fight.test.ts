/*
 * Checks how automatic actions, waiting orders, guilt and learnt knowledge show in fights and
 * fighters. Each test builds its own World and roles. Time is fake: most fights move on when the
 * timers are advanced, while one test steps its fight by hand with pass.
 */
import {
  BATTLE_ACTION_MOVE,
  BATTLE_ACTION_SET_AUTO,
  BATTLE_ACTION_SKILL,
  BATTLE_DIRECTION_BACKWARD,
  BATTLE_DIRECTION_FORWARD,
  BATTLE_GROUP_1,
  BATTLE_TYPE_PVP,
  BATTLE_TYPE_QC,
  GENDER_MALE,
  PROPERTY_PK,
} from 'g2/define/constants';
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { AREAS } from '../areas';
import { fightMonsters, fightPlayer } from '../areas/battle';
import { planOf } from '../areas/equips';
import type { Session } from '../gateway';
import { carryOut } from '../programs';
import { Role } from '../role';
import { World } from '../world';
import { giveSkills, roleFighter } from './people';

const WALKER = 1;
const [FORWARD, BACKWARD] = [BATTLE_DIRECTION_FORWARD, BATTLE_DIRECTION_BACKWARD].map(way => `move.${way}`);

beforeEach(() => {
  vi.useFakeTimers();
});
afterEach(() => {
  vi.useRealTimers();
});

it('does by itself what it is told at any moment, also in the next fight', () => {
  const role = new Role(new World(AREAS), '阿梨', GENDER_MALE, [], 1);
  const begin = () => {
    const fight = fightMonsters(role, WALKER, { prepareSeconds: 0 });
    vi.advanceTimersByTime(100);
    return { fight, me: fight.fighters[0] };
  };
  const { fight, me } = begin();
  const step = { type: BATTLE_ACTION_MOVE, direction: BATTLE_DIRECTION_FORWARD };
  fight.act(me, step);
  for (const autoKey of ['attack', FORWARD, BACKWARD, 'skill.1']) {
    fight.act(me, { type: BATTLE_ACTION_SET_AUTO, autoKey, open: true });
  }
  // Backward has pushed out forward, since only one way of walking can be automatic. The step is
  // still pending because switching automatic actions doesn't touch the action under way.
  expect([me.pending?.action, [...me.autoActions]]).toEqual([step, ['attack', BACKWARD, 'skill.1']]);
  vi.advanceTimersByTime(100_000);
  expect([...begin().me.autoActions]).toEqual(['attack', BACKWARD]);
});

it('does an order next that comes while the fighter acts automatically, and heals no scratches', () => {
  const role = new Role(new World(AREAS), '阿梨', GENDER_MALE, [], 1);
  const fight = fightMonsters(role, WALKER, { prepareSeconds: 0 });
  const [me] = fight.fighters;
  const BANDAGE = 103;
  giveSkills(me, [BANDAGE]);
  for (const key of ['throw', 'skill.1', 'skill.2', BACKWARD, FORWARD]) me.autoActions.add(key); // two are impossible
  const uses = () => me.skillUses.get(BANDAGE) ?? 0;
  // One point is missing, so a bandage could heal something, yet the automatic choice must pass
  // over it as not worthwhile.
  me.hp -= 1;
  fight.pass(0.1);
  const walk = me.pending?.action;
  for (let i = 0; i < 20; i++) fight.pass(0.1);
  expect([walk?.type, uses()]).toEqual([BATTLE_ACTION_MOVE, 0]);
  // The fighter has to be busy here: otherwise the order would begin at once instead of waiting as
  // a wish.
  expect(me.pending).not.toBeNull();
  fight.act(me, { type: BATTLE_ACTION_SKILL, slot: 1 });
  // Twenty steps are 2 seconds, within the 3 that a wish lasts. A wish need only be possible, not
  // worthwhile, so the bandage is used this time.
  for (let i = 0; i < 20; i++) fight.pass(0.1);
  expect(uses()).toBe(1);
});

it.each([
  ['an innocent player', 0, BATTLE_TYPE_PVP, 40],
  ['one who has attacked others', 40, BATTLE_TYPE_PVP, 0],
  ['one who has agreed to a duel', 0, BATTLE_TYPE_QC, 0],
])('gives who fights %s the guilt for it', (_whom, theirs, battleType, guilt) => {
  const world = new World(AREAS);
  world.lobbySeconds = 0;
  const [role, other] = ['阿梨', '阿野'].map(name => new Role(world, name, GENDER_MALE, [], 1));
  for (const each of [role, other])
    world.sessions.add({ isPlaying: true, role: each, push() {} } as unknown as Session);
  other.properties.set(PROPERTY_PK, theirs);
  fightPlayer(role, other, battleType);
  // Calling fightPlayer adds no guilt yet; it shows only once time has moved on.
  expect(role.properties.get(PROPERTY_PK)).toBe(0);
  vi.advanceTimersByTime(100);
  expect(role.properties.get(PROPERTY_PK)).toBe(guilt);
});

it.each([
  ['bare hands', 3, false],
  ['what is thrown', 2, true],
])('lets who has learnt it hit more often with %s', (_what, knowledge, isThrown) => {
  const role = new Role(new World(AREAS), '阿梨', GENDER_MALE, [], 1);
  planOf(role).slots.clear();
  // Builds a new fighter at each call, so the second one takes in what the role has learnt in
  // between.
  const hit = () => roleFighter(role, 1, BATTLE_GROUP_1, 0).aim(isThrown).hit;
  const before = hit();
  carryOut(role, `KNOWLEDGE_INC_EXP:${knowledge},10`);
  // Hit counts in ten-thousandths: 100 more raise the odds of a blow by 0.01.
  expect(hit()).toBe(before + 100);
});
