// What gear, parts, talents, genes, effects and the vehicle in use add to a role's own numbers, and radiation takes from them.
import { POS_TYPE_NODE, PROPERTY_DEF, PROPERTY_MAX_HP, PROPERTY_RAD_RES } from 'g2/define/constants';
import type { Area } from '../area';
import { fromPairs } from '../pairs';
import { placeOf, type Role } from '../role';
import { lookup, rows } from '../tables';
import { stateOf } from '../world';
import { atMost, setProperties } from './body';
import { givenByBuffs } from './buffs';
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

/** The client tells players the same: each point beyond what they bear takes its part. A roof keeps all of it off. */
function takenByRadiation(role: Role, numbers: Map<number, number>): number[] {
  const { type, nodeID } = placeOf(role);
  const radiation = type === POS_TYPE_NODE ? lookup('Node', nodeID)!.Rad : 0;
  const part = Math.max(0, radiation - (numbers.get(PROPERTY_RAD_RES) ?? 0)) * rows('Game')[0].RadRatio;
  return [PROPERTY_MAX_HP, PROPERTY_DEF].flatMap(id => [id, -Math.round((numbers.get(id) ?? 0) * part)]);
}

export function refreshBonuses(role: Role): void {
  const added = addedTo(role);
  const given = [
    ...gearInUse(role).flatMap(givenBy),
    ...givenByTalents(role),
    ...givenByGenes(role),
    ...givenByVehicle(role),
    ...givenByBuffs(role),
  ];
  given.push(...takenByRadiation(role, add(add(new Map(role.properties), added.pairs, -1), given)));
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

export const bonuses: Area = {
  settle: refreshBonuses,
  /** Effects end by themselves. */
  passTime(world) {
    for (const { role } of world.players) refreshBonuses(role);
  },
};
