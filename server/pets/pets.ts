// The pets of roles.
import { randomUUID } from 'node:crypto';
import {
  BATTLE_AI_STATUS_PET_TX,
  PROPERTY_BH_ATK,
  PROPERTY_MAX_HP,
  PROPERTY_PET_ATK_RATIO,
  PROPERTY_PET_CAP,
  PROPERTY_PET_HP_RATIO,
  VALUE_MODE_ADD,
} from 'g2/define/constants';
import type { Messages } from 'g2/define/messages.gen';
import { roleLv } from '../areas/knowledge';
import { fromPairs } from '../pairs';
import type { Role } from '../role';
import { lookup, rows } from '../tables';
import { need, stateOf } from '../world';

type Message = Messages['Pet'];
export interface Pet extends Message {
  /** Health that the pet lacks. A healthy pet stays healthy when its maximum grows. */
  wounds: number;
}
export const petMessage = ({ wounds: _, ...pet }: Pet): Message => pet;

interface Kind {
  kind: number;
  lv?: number;
  quality?: number;
  /** Drawn unless it is given. */
  growth?: number[];
  name?: string;
}
/** The dog that goes with every role from the first day. */
const FIRST: Kind = { kind: 1, quality: 2, growth: [1050, 860, 1060], name: '阿黄' };

export const petsOf = stateOf((role: Role) => {
  const first = makePet(role, FIRST);
  return {
    pets: [first],
    /** Id of the pet that fights beside the role; "" for none. */
    active: first.id,
    /** Pet -> its expedition. The reward is "" until the player asks for it. */
    goouts: new Map<string, { nodeID: number; startTime: number; reward: string }>(),
    /** Looks that the role has unlocked. */
    looks: new Set<number>(),
  };
});

/** Gives a pet to a stranger. */
export function bringUp(role: Role, kind: Kind): void {
  const pet = makePet(role, kind);
  Object.assign(petsOf(role), { pets: [pet], active: pet.id });
}

export const game = () => rows('Game')[0];

export function makePet(role: Role, { kind, lv = 1, quality = 1, growth, name = '' }: Kind): Pet {
  const { DefaultPetOutlook, MaxGrowth } = lookup('Pet', kind)!;
  const pet: Pet = {
    id: randomUUID(),
    configID: kind,
    name,
    hp: 0,
    lv,
    exp: 0,
    growth: growth ?? drawGrowth(MaxGrowth, quality),
    food: game().PetMaxFood,
    skillSlots: [],
    ai: BATTLE_AI_STATUS_PET_TX,
    quality,
    lock: false,
    petOutlook: DefaultPetOutlook,
    evoLV: 0,
    wounds: 0,
  };
  return Object.assign(pet, { hp: healthOf(role, pet) });
}
/** Draws from the last third of the kind's growth: each quality has its part of it. */
export function drawGrowth(most: number[], quality: number): number[] {
  return most.map(each => Math.round(each * (0.68 + (quality - 1 + Math.random()) * 0.08)));
}

// Properties

/** The pet's properties at its own level, or at its owner's if that is lower. */
export function numbersOf(role: Role, { configID, lv, growth, evoLV }: Pet): Map<number, number> {
  const base = new Map(fromPairs(lookup('Pet', configID)!.BaseProperties));
  const level = Math.min(lv, roleLv(role));
  const values = new Map<number, number>();
  for (const { ID, IsPetProperty, PetGrowth, PetRatio } of rows('Property')) {
    if (IsPetProperty) values.set(ID, (base.get(ID) ?? 0) + (PetGrowth < 0 ? 1 : growth[PetGrowth]) * level * PetRatio);
  }
  const talent = lookup('PetTalent', evolution(configID, evoLV)?.Talent);
  for (const [i, id] of talent?.PropertyIds.entries() ?? []) {
    const [old, change] = [values.get(id) ?? 0, talent!.PropertyValues[i]];
    values.set(id, talent!.PropertyModes[i] === VALUE_MODE_ADD ? old + change : (old * change) / 10_000);
  }
  for (const [id, ratio] of [
    [PROPERTY_MAX_HP, PROPERTY_PET_HP_RATIO],
    [PROPERTY_BH_ATK, PROPERTY_PET_ATK_RATIO],
  ]) {
    values.set(id, ((values.get(id) ?? 0) * ((role.properties.get(ratio) ?? 0) + 10_000)) / 10_000);
  }
  return new Map([...values].map(([id, value]) => [id, Math.floor(value)]));
}
const healthOf = (role: Role, pet: Pet) => Math.max(0, (numbersOf(role, pet).get(PROPERTY_MAX_HP) ?? 0) - pet.wounds);

export const evolution = (kind: number, evoLV: number) =>
  rows('PetEvoLv').find(({ PetCfgID, EvoLV }) => PetCfgID === kind && EvoLV === evoLV);

// Pets of a role

export function petWith(role: Role, id: string): Pet {
  const pet = petsOf(role).pets.find(each => each.id === id);
  need(pet);
  return pet;
}
export const activePet = (role: Role) => petsOf(role).pets.find(({ id }) => id === petsOf(role).active);
/** The active pet, unless it is too hungry or too badly hurt. */
export function readyPet(role: Role): Pet | undefined {
  const pet = activePet(role);
  return pet && pet.hp > 0 && pet.food >= game().PetBattleConsumeFood ? pet : undefined;
}
export const freePlaces = (role: Role) =>
  Math.max(0, (role.properties.get(PROPERTY_PET_CAP) ?? 0) - petsOf(role).pets.length);

export function takeIn(role: Role, pet: Pet, reason = 0): void {
  petsOf(role).pets.push(pet);
  role.push('NET_PUSH_PET_CREATE', { petInfo: petMessage(pet), reason });
}
/** A pet that comes out of a nest, where it has recovered. */
export const restedPet = (role: Role, pet: Pet): Pet =>
  Object.assign(pet, { wounds: 0, hp: healthOf(role, { ...pet, wounds: 0 }) });
export function letGo(role: Role, leaving: readonly Pet[]): void {
  const own = petsOf(role);
  const ids = leaving.map(({ id }) => id);
  if (ids.includes(own.active)) setActive(role, '');
  own.pets = own.pets.filter(pet => !leaving.includes(pet));
  role.push('NET_PUSH_PET_REMOVE', { petIDS: ids });
}
export function setActive(role: Role, id: string): void {
  petsOf(role).active = id;
  role.push('NET_PUSH_PET_ACTIVE_SLOT_UPDATE', { activePet: id });
}

// Changes

export function setFood(role: Role, pet: Pet, food: number): void {
  const [petID, oldFood] = [pet.id, pet.food];
  pet.food = food;
  role.push('NET_PUSH_PET_FOOD_UPDATE', { petID, oldFood, newFood: food });
}
/** Tells the player about each change of health, whatever its reason. */
export function refreshHealth(role: Role): void {
  for (const pet of petsOf(role).pets) {
    const [petID, oldHP, newHP] = [pet.id, pet.hp, healthOf(role, pet)];
    pet.hp = newHP;
    if (newHP !== oldHP) role.push('NET_PUSH_PET_HP_UPDATE', { petID, oldHP, newHP });
  }
}
export function train(role: Role, pet: Pet, gain: number): void {
  const { id: petID, lv: oldLv, exp: oldExp } = pet;
  const needed = game().PetExps;
  pet.exp += gain;
  while (pet.exp >= needed[pet.lv - 1]) pet.exp -= needed[pet.lv++ - 1];
  if (pet.lv > needed.length) pet.exp = 0;
  role.push('NET_PUSH_PET_LVEXP_UPDATE', { petID, oldLv, newLv: pet.lv, oldExp, newExp: pet.exp });
  refreshHealth(role);
}
/** Takes over the pet's health after a fight at its owner's side. */
export function comeHome(role: Role, pet: Pet, hp: number): void {
  pet.wounds = Math.max(0, pet.wounds + pet.hp - Math.round(hp));
  refreshHealth(role);
  setFood(role, pet, Math.max(0, pet.food - game().PetBattleConsumeFood));
}
