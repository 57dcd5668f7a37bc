// Who comes to a fight, and with what.
import {
  BATTLE_GROUP_1,
  BATTLE_UNIT_TYPE_MONSTER,
  BATTLE_UNIT_TYPE_PET,
  BATTLE_UNIT_TYPE_ROLE,
  EQUIP_SLOT_MAIN_WEAPON,
  EQUIP_SLOT_SUB_WEAPON,
  OUTLOOK_TYPE_AVATAR,
  OUTLOOK_TYPE_CONFIG,
  PROPERTY_BH_ATK,
  PROPERTY_BH_ATK_RAG,
  PROPERTY_BH_ATK_SPD,
  PROPERTY_BH_CRIT,
  PROPERTY_BH_HIT,
  PROPERTY_HP,
  PROPERTY_HUG,
  PROPERTY_MAX_HP,
} from 'g2/define/constants';
import { readySkills } from '../areas/skills';
import type { Role } from '../role';
import { rows } from '../tables';
import { Fighter, type Static } from './Fighter';

// Gear and pets have no screens yet: everybody fights with these.
const RIFLE = 10001;
const AXE = 10002;
const AMMO = 50001;
const NAILS = 40003;
const MOLOTOV = 80001;
const GRENADE_LAUNCHER = 1;
const DOG = 111;

/** What a weapon gives stands in groups of five: property, value and three more. */
function weaponProperties(...items: number[]): number[] {
  return items.flatMap(item => {
    const { Property } = rows('ItemEquip').find(({ ID }) => ID === item)!;
    return Property.flatMap((id, i) => (i % 5 === 0 ? [id, Property[i + 1]] : []));
  });
}
const FISTS = [
  [PROPERTY_BH_ATK, 8],
  [PROPERTY_BH_ATK_SPD, 16],
  [PROPERTY_BH_CRIT, 500],
  [PROPERTY_BH_HIT, 9000],
  [PROPERTY_BH_ATK_RAG, 1],
].flat();
const ATTACKER_PLACES = [-3, -4, -5];

const placeOf = (group: number, i: number) => {
  const place = ATTACKER_PLACES[i % ATTACKER_PLACES.length];
  return group === BATTLE_GROUP_1 ? place : -place;
};

export function roleFighter(role: Role, idx: number, group: number, standPos: number): Fighter {
  const skills = readySkills(role);
  const data: Static = {
    idx,
    base: { type: BATTLE_UNIT_TYPE_ROLE, bsonID: role.id },
    standPos,
    name: role.name,
    properties: [
      PROPERTY_MAX_HP,
      role.properties.get(PROPERTY_MAX_HP) ?? 300,
      ...weaponProperties(RIFLE, AXE),
      ...FISTS,
    ],
    outlook: { T: OUTLOOK_TYPE_AVATAR, G: role.gender, N: role.nielian, E: [RIFLE, AXE], WS: EQUIP_SLOT_MAIN_WEAPON },
    weapons: [EQUIP_SLOT_MAIN_WEAPON, RIFLE, 8000, EQUIP_SLOT_SUB_WEAPON, AXE, 5200],
    gender: role.gender,
    skillSlots: skills.map(({ slot }) => slot),
    skills: skills.map(({ id, lv }) => ({ id, lv })),
    selectWeapon: EQUIP_SLOT_MAIN_WEAPON,
    petAvaliableSlot: 1,
    throwItemCfgID: MOLOTOV,
    throwMaxCount: rows('ItemThrow').find(({ ID }) => ID === MOLOTOV)!.BattleMaxCount,
    selectSpecialWeapon: GRENADE_LAUNCHER,
  };
  const fighter = new Fighter(data, group, placeOf(group, standPos), role);
  fighter.hp = role.properties.get(PROPERTY_HP) ?? fighter.hp;
  fighter.hug = role.properties.get(PROPERTY_HUG) ?? fighter.hug;
  for (const { slot, auto } of skills) if (auto) fighter.autoActions.add(`skill.${slot}`);
  fighter.items.set(AMMO, 24).set(NAILS, 3);
  return fighter;
}

/** Other skills than those of its plan, from the first slot on, for fights that are staged. */
export function giveSkills({ data }: Fighter, ids: number[]): void {
  Object.assign(data, { skillSlots: ids.map((_, i) => i + 1), skills: ids.map(id => ({ id, lv: 1 })) });
}

/** The dog that goes with everybody. It belongs to its owner's place. */
export function petFighter(owner: Fighter, idx: number): Fighter {
  const data: Static = {
    idx,
    base: { type: BATTLE_UNIT_TYPE_PET, bsonID: owner.role!.id },
    standPos: owner.data.standPos,
    name: '@D_BATTLEUNIT_NAME_PET',
    properties: [
      PROPERTY_MAX_HP,
      90,
      PROPERTY_BH_ATK,
      11,
      PROPERTY_BH_ATK_SPD,
      14,
      PROPERTY_BH_HIT,
      8500,
      PROPERTY_BH_ATK_RAG,
      1,
    ],
    outlook: { T: OUTLOOK_TYPE_CONFIG, C: DOG },
    weapons: [],
    skillSlots: [],
    skills: [],
  };
  const pet = new Fighter(data, owner.group, owner.pos);
  owner.partner = pet;
  pet.partner = owner;
  return pet;
}

export function monsterFighter(battleUnit: number, idx: number, group: number, standPos: number): Fighter {
  const row = rows('BattleUnit').find(({ ID }) => ID === battleUnit)!;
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
