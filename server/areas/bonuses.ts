// Bonuses of gear, parts, talents, genes, effects and the vehicle in use to a role's own properties, and the losses by
// radiation.
import {
  POS_TYPE_NODE,
  PROPERTY_DEF,
  PROPERTY_DISPLAY_AGI,
  PROPERTY_DISPLAY_BOW_PRO,
  PROPERTY_DISPLAY_CON,
  PROPERTY_DISPLAY_HEV_PRO,
  PROPERTY_DISPLAY_MEL_EN,
  PROPERTY_DISPLAY_MEL_PRO,
  PROPERTY_DISPLAY_PST_PRO,
  PROPERTY_DISPLAY_RIF_PRO,
  PROPERTY_DISPLAY_STR,
  PROPERTY_DISPLAY_THR_PRO,
  PROPERTY_MAX_HP,
  PROPERTY_MIS,
  PROPERTY_RAD_RES,
} from 'g2/define/constants';
import type { Area } from '../area';
import { fromPairs } from '../pairs';
import { placeOf, type Role } from '../role';
import { lookup, rows } from '../tables';
import { stateOf } from '../world';
import { atMost, setProperties } from './body';
import { givenByBuffs } from './buffs';
import { gearInUse, givenBy, planOf, wornIn } from './equips';
import { givenByGenes } from './genes';
import { knowledgeOf } from './knowledge';
import { givenByTalents } from './talents';
import { givenByVehicle } from './vehicles';

/**
 * Knowledge of shooting (2) and of fighting (3) makes hits more frequent: a level is a point of these. Shooting helps
 * throwers as well.
 */
const PRACTICE = [
  [2, PROPERTY_DISPLAY_BOW_PRO],
  [2, PROPERTY_DISPLAY_PST_PRO],
  [2, PROPERTY_DISPLAY_RIF_PRO],
  [2, PROPERTY_DISPLAY_HEV_PRO],
  [2, PROPERTY_DISPLAY_THR_PRO],
  [3, PROPERTY_DISPLAY_MEL_PRO],
];
/** The effect of a point of an ability, and the property that it adds to. */
const ABILITIES = [
  [PROPERTY_DISPLAY_CON, PROPERTY_MAX_HP, 3],
  [PROPERTY_DISPLAY_STR, PROPERTY_DISPLAY_MEL_EN, 100],
  [PROPERTY_DISPLAY_AGI, PROPERTY_MIS, 50],
];

/** Adds pairs to a map, or subtracts them. */
function add(sums: Map<number, number>, given: number[], sign = 1): Map<number, number> {
  for (const [id, value] of fromPairs(given)) sums.set(id, (sums.get(id) ?? 0) + sign * value);
  return sums;
}

/** Bonuses that are contained in a role's present properties. */
const addedTo = stateOf((_role: Role) => ({ pairs: [] as number[] }));

const givenByKnowledge = (role: Role): number[] =>
  PRACTICE.flatMap(([id, practice]) => [practice, knowledgeOf(role).get(id)?.lv ?? 0]);
const givenByAbilities = (_role: Role, numbers: Map<number, number>): number[] =>
  ABILITIES.flatMap(([ability, id, worth]) => [id, (numbers.get(ability) ?? 0) * worth]);

/**
 * Losses by radiation, as the client shows them: each point beyond the role's limit takes its part. A roof keeps all of
 * it off.
 */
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
    ...givenByKnowledge(role),
  ];
  const numbers = add(add(new Map(role.properties), added.pairs, -1), given);
  for (const follow of [givenByAbilities, takenByRadiation]) {
    const more = follow(role, numbers);
    given.push(...more);
    add(numbers, more);
  }
  added.pairs = given;
  setProperties(role, [...numbers]);
  const now = (id: number) => role.properties.get(id) ?? 0;
  setProperties(
    role,
    rows('Property').flatMap(({ ID, MaxProperty }) => (MaxProperty ? [[ID, atMost(role, ID, now(ID))]] : [])),
  );
}

/** The role's properties with the weapon of a slot in hand. */
export function propertiesWith(role: Role, weaponSlot: number): Map<number, number> {
  const bare = add(new Map(role.properties), givenBy(wornIn(role, planOf(role).selectWeapon)), -1);
  return add(bare, givenBy(wornIn(role, weaponSlot)));
}

export const bonuses: Area = {
  settle: refreshBonuses,
  /** Effects end with time, so their bonuses do, too. */
  passTime(world) {
    for (const { role } of world.players) refreshBonuses(role);
  },
};
