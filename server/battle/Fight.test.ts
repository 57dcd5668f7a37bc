import {
  BATTLE_ACTION_MOVE,
  BATTLE_ACTION_SET_AUTO,
  BATTLE_DIRECTION_BACKWARD,
  BATTLE_DIRECTION_FORWARD,
  GENDER_MALE,
} from 'g2/define/constants';
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { AREAS } from '../areas';
import { fightMonsters } from '../areas/battle';
import { Role } from '../role';
import { World } from '../world';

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
  expect([me.pending?.action, [...me.autoActions]]).toEqual([step, ['attack', BACKWARD, 'skill.1']]);
  vi.advanceTimersByTime(100_000);
  expect([...begin().me.autoActions]).toEqual(['attack', BACKWARD]);
});
