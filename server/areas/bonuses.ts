// What gear, parts, talents, genes and the vehicle in use add to a role's own numbers.
import type { Area } from '../area';
import { fromPairs } from '../pairs';
import type { Role } from '../role';
import { rows } from '../tables';
import { stateOf } from '../world';
import { atMost, setProperties } from './body';
import { gearInUse, givenBy, planOf, wornIn } from './equips';
import { givenByGenes } from './genes';
import { givenByTalents } from './talents';
import { givenByVehicle } from './vehicles';

/** Adds pairs to a map, or takes them out of it. */
function add(sums: Map<number, number>, given: number[], sign = 1): Map<number, number> {
  for (const [id, value] of fromPairs(given)) sums.set(id, (sums.get(id) ?? 0) + sign * value);
  return sums;
}

/** What of a role's numbers comes from elsewhere at present. */
const addedTo = stateOf((_role: Role) => ({ pairs: [] as number[] }));

export function refreshBonuses(role: Role): void {
  const added = addedTo(role);
  const given = [
    ...gearInUse(role).flatMap(givenBy),
    ...givenByTalents(role),
    ...givenByGenes(role),
    ...givenByVehicle(role),
  ];
  const changes = add(add(new Map(), given), added.pairs, -1);
  added.pairs = given;
  const now = (id: number) => role.properties.get(id) ?? 0;
  setProperties(
    role,
    [...changes].map(([id, change]) => [id, now(id) + change]),
  );
  setProperties(
    role,
    rows('Property').flatMap(({ ID, MaxProperty }) => (MaxProperty ? [[ID, atMost(role, ID, now(ID))]] : [])),
  );
}

/** The role's numbers as they are with the weapon of a slot in hand. */
export function propertiesWith(role: Role, weaponSlot: number): Map<number, number> {
  const bare = add(new Map(role.properties), givenBy(wornIn(role, planOf(role).selectWeapon)), -1);
  return add(bare, givenBy(wornIn(role, weaponSlot)));
}

export const bonuses: Area = { settle: refreshBonuses };
