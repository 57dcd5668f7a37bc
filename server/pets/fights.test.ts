/*
 * Tests how a pet comes along to a fight, where it goes there, and what is settled afterwards.
 * Each test makes a role in a world of its own, turns it into a fighter, and hands that to
 * `petsBeside`, which links pet and owner. `settlePet` finds the pet through this link, so it
 * needs the same owner object.
 */
import {
  BATTLE_AI_STATUS_II,
  BATTLE_AI_STATUS_PET_TX,
  BATTLE_AI_STATUS_PET_WS,
  BATTLE_GROUP_1,
  BATTLE_GROUP_2,
  GENDER_MALE,
} from 'g2/define/constants';
import { expect, it } from 'vitest';
import { AREAS } from '../areas';
import { Fight } from '../battle/Fight';
import { monsterFighter, roleFighter } from '../battle/people';
import { makeRole, type Role } from '../role';
import { World } from '../world';
import { petsBeside, settlePet, takeCaught } from './fights';
import { petsOf, setActive } from './pets';

const [WALKER, BOAR] = [1, 7];
const newRole = () => makeRole(new World(AREAS), '阿梨', GENDER_MALE);
const fighterOf = (role: Role) => roleFighter(role, 1, BATTLE_GROUP_1, 0);

it('keeps back who rests, starves or is badly hurt', () => {
  const role = newRole();
  const [dog] = petsOf(role).pets;
  const comes = () => petsBeside(fighterOf(role), 2).length;
  const { food, hp } = dog;
  expect(comes()).toBe(1);
  // Each state must keep the dog back on its own, so both values are restored before the next.
  for (const state of [{ food: 0 }, { hp: 0 }]) {
    Object.assign(dog, state);
    expect(comes()).toBe(0);
    Object.assign(dog, { food, hp });
  }
  setActive(role, '');
  expect(comes()).toBe(0);
});

// The last column is the pet's place minus its owner's. For the last two ways it equals the leash,
// 0 and -1; the first has no limit.
it.each([
  ['ahead', BATTLE_AI_STATUS_II, 6],
  ['beside its owner', BATTLE_AI_STATUS_PET_TX, 0],
  ['behind', BATTLE_AI_STATUS_PET_WS, -1],
])('goes %s', (_, way, steps) => {
  const role = newRole();
  // Must come before `petsBeside`, which derives the leash from `ai` just once.
  petsOf(role).pets[0].ai = way;
  const owner = fighterOf(role);
  const [pet] = petsBeside(owner, 2);
  const enemy = monsterFighter(WALKER, 3, BATTLE_GROUP_2, 0);
  enemy.pos = 5;
  enemy.effects.push({ id: 1, configID: 2, until: 90 }); // it can't move
  const fight = new Fight([owner, pet, enemy], 90, () => {}, Number);
  fight.move(owner, -1);
  for (let i = 0; i < 100; i++) fight.pass(0.1);
  expect(pet.pos - owner.pos).toBe(steps);
});

it('lets quick legs take a step sooner', () => {
  const role = newRole();
  petsOf(role).pets[0].ai = BATTLE_AI_STATUS_II;
  const owner = fighterOf(role);
  const fighters = [...petsBeside(owner, 2), monsterFighter(WALKER, 3, BATTLE_GROUP_2, 0)];
  new Fight([owner, ...fighters], 90, () => {}, Number).pass(0.1);
  const [dog, walker] = fighters.map(({ pending }) => pending!.due);
  expect(dog).toBeLessThan(walker);
});

it('brings a pet home hungry and hurt, and a caught creature along as long as there is a place', () => {
  const role = newRole();
  const [dog] = petsOf(role).pets;
  const { food, hp } = dog;
  const owner = fighterOf(role);
  const [pet] = petsBeside(owner, 2);
  pet.hp -= 30;
  settlePet(role, owner, true);
  expect([dog.food, dog.hp, dog.exp > 0]).toEqual([food - 1, hp - 30, true]);
  // A new role has 10 places and the dog fills one, so 9 of the 11 boars fit and two are refused.
  owner.petCaptures.push(...Array.from({ length: 11 }, () => BOAR));
  expect([takeCaught(role, owner).length, petsOf(role).pets.length]).toEqual([9, 10]);
});
