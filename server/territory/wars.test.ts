import { TBATTLE_STATUS_FIGHTING, TBATTLE_STATUS_NONE } from 'g2/define/constants';
import { expect, it } from 'vitest';
import { AREAS } from '../areas';
import { World } from '../world';
import { isInField } from './stronghold';
import { passTimeAtWar, type War, warsIn } from './wars';

/** Gives back how many squads were outside at each second of it. */
function goThrough(war: War, phase: number): number[] {
  const outside = [];
  while (war.phase === phase) {
    outside.push(war.squads.filter(isInField).length);
    war.world.clockOffset++;
    passTimeAtWar(war);
  }
  return outside;
}

it('is fought inside and outside the stronghold, and each war has a log of its own', () => {
  const [war] = warsIn(new World(AREAS));
  for (let count = 1; count <= 2; count++) {
    while (war.phase !== TBATTLE_STATUS_FIGHTING) goThrough(war, war.phase);
    war.world.clockOffset++;
    passTimeAtWar(war);
    expect(war.log).toEqual([]);
    const squads = war.squads.length;
    const outside = goThrough(war, TBATTLE_STATUS_FIGHTING).slice(60);
    expect(outside.filter(Boolean).length).toBeGreaterThan(outside.length / 4);
    expect(Math.min(...outside)).toBeLessThan(squads / 2);
    expect(war.phase).toBe(TBATTLE_STATUS_NONE);
  }
});
