// Fighters for roles, with their gear and items.
import {
  BATTLE_GROUP_1,
  BATTLE_UNIT_TYPE_MONSTER,
  BATTLE_UNIT_TYPE_ROLE,
  OUTLOOK_TYPE_AVATAR,
  OUTLOOK_TYPE_CONFIG,
  PROPERTY_HP,
  PROPERTY_HUG,
} from 'g2/define/constants';
import { countItems } from '../areas/bag';
import { propertiesWith, refreshBonuses } from '../areas/bonuses';
import { looksOf } from '../areas/dress';
import { gearRow, isBroken, planOf, WEAPON_SLOTS, wornIn } from '../areas/equips';
import { readySkills } from '../areas/skills';
import { toPairs } from '../pairs';
import { freePlaces } from '../pets/pets';
import type { Role } from '../role';
import { lookup } from '../tables';
import { stateOf } from '../world';
import { WALKS } from './deeds';
import { Fighter, type Static } from './Fighter';
import { needsOf } from './needs';

const ATTACKER_PLACES = [-3, -4, -5];

const placeOf = (group: number, i: number) => {
  const place = ATTACKER_PLACES[i % ATTACKER_PLACES.length];
  return group === BATTLE_GROUP_1 ? place : -place;
};

/** Automatic actions of a role, which it keeps from fight to fight. Those of skills and throws are in its plans. */
const habitsOf = stateOf((_role: Role) => ({ auto: [] as string[] }));
export function keepHabits(role: Role, { autoActions }: Fighter): void {
  habitsOf(role).auto = ['attack', ...WALKS].filter(key => autoActions.has(key));
}
export function recallHabits(role: Role, { autoActions }: Fighter): void {
  for (const key of habitsOf(role).auto) autoActions.add(key);
}

/** A role's figure without a weapon: that changes in a fight, so clients draw it by themselves. */
export function figureOf(role: Role) {
  const { equipCfgIds, dress } = looksOf(role);
  return { T: OUTLOOK_TYPE_AVATAR, G: role.gender, N: role.nielian, E: equipCfgIds, WS: 0, DS: dress };
}

/** A fighter with the role's gear, and with the items of its bag for a fight. Broken weapons don't count. */
export function roleFighter(role: Role, idx: number, group: number, standPos: number): Fighter {
  refreshBonuses(role);
  const skills = readySkills(role);
  const plan = planOf(role);
  const weapons = WEAPON_SLOTS.flatMap(slot => wornIn(role, slot) ?? []).filter(weapon => !isBroken(weapon));
  const armed = new Map(WEAPON_SLOTS.map(slot => [slot, propertiesWith(role, slot)]));
  const thrown = lookup('ItemThrow', plan.throwSlot);
  const held = countItems(role, plan.throwSlot, true);
  const { selectWeapon } = looksOf(role);
  const data: Static = {
    idx,
    base: { type: BATTLE_UNIT_TYPE_ROLE, bsonID: role.id },
    standPos,
    name: role.name,
    properties: toPairs(highest([...armed.values()])),
    outlook: figureOf(role),
    weapons: weapons.flatMap(weapon => {
      const { ID, Slot } = gearRow(weapon);
      return [Slot, ID, weapon.durability];
    }),
    gender: role.gender,
    skillSlots: skills.map(({ slot }) => slot),
    skills: skills.map(({ id, lv }) => ({ id, lv })),
    selectWeapon,
    petAvaliableSlot: freePlaces(role),
    throwItemCfgID: plan.throwSlot,
    throwMaxCount: thrown ? Math.min(held, thrown.BattleMaxCount || held) : 0,
    selectSpecialWeapon: plan.selectSpecialWeapon,
  };
  const fighter = new Fighter(data, group, placeOf(group, standPos), role, armed);
  fighter.hp = role.properties.get(PROPERTY_HP) ?? fighter.hp;
  fighter.hug = role.properties.get(PROPERTY_HUG) ?? fighter.hug;
  recallHabits(role, fighter);
  for (const { slot, auto } of skills) if (auto) fighter.autoActions.add(`skill.${slot}`);
  if (plan.autoThrow) fighter.autoActions.add('throw');
  if (plan.autoSpecialWeapon) fighter.autoActions.add('special_weapon');
  const special = lookup('SpecialWeapon', plan.selectSpecialWeapon);
  const deeds = special ? [...skills, { id: special.SkillIDs[0], lv: 1 }] : skills;
  const spent = deeds.map(({ id, lv }) => needsOf(id, lv).item);
  for (const kind of [...weapons.map(weapon => gearRow(weapon).Ammo), ...spent]) {
    if (kind) fighter.items.set(kind, countItems(role, kind));
  }
  return fighter;
}
/** The client knows only one number for each property, whichever weapon is in hand. */
export function highest(all: Map<number, number>[]): Map<number, number> {
  const highest = new Map<number, number>();
  for (const [id, value] of all.flatMap(each => [...each])) highest.set(id, Math.max(value, highest.get(id) ?? value));
  return highest;
}

/** Replaces the skills of its plan, from the first slot on, for staged fights. */
export function giveSkills({ data }: Fighter, ids: number[]): void {
  Object.assign(data, { skillSlots: ids.map((_, i) => i + 1), skills: ids.map(id => ({ id, lv: 1 })) });
}

export function monsterFighter(battleUnit: number, idx: number, group: number, standPos: number): Fighter {
  const row = lookup('BattleUnit', battleUnit)!;
  const data: Static = {
    idx,
    base: { type: BATTLE_UNIT_TYPE_MONSTER, int32A: battleUnit },
    standPos,
    name: row.Name,
    properties: row.Properties,
    outlook: { T: OUTLOOK_TYPE_CONFIG, C: row.Outlook },
    weapons: [],
    skillSlots: [],
    skills: [],
  };
  return new Fighter(data, group, placeOf(group, standPos));
}
