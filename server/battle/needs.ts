// Conditions of skills. They stand in the table, where the client reads them, too:
// "CHK_WEAPON_TYPE:3,4;CHK_ENEMY:0;CHK_AMMO:2".
import { BATTLE_PROPERTY_ATK_RAG, BATTLE_PROPERTY_MAX_HP, BATTLE_UNIT_TYPE_PET } from 'g2/define/constants';
import { callsOf } from '../programs';
import { lookup, rows } from '../tables';
import { need } from '../world';
import type { Fight } from './Fight';
import type { Fighter } from './Fighter';

/**
 * Takes a count as well as a boolean: an empty list's length, 0, refuses just like false.
 */
export const needTarget = (holds: unknown) => need(holds, 'ERR_BATTLE_NO_TARGET');
/**
 * Only fighters with a role can run out: others pass whatever they carry, and so does a weapon
 * without Ammo or an empty hand. With an AmmoCost of 2, three attacks need 6 pieces.
 */
export function needAmmo(me: Fighter, attacks: number): void {
  const { Ammo = 0, AmmoCost = 0 } = me.weapon ?? {};
  need(!me.role || !Ammo || me.countItem(Ammo) >= AmmoCost * attacks, 'ERR_BATTLE_OUTOF_AMMO');
}

/** Enemies up to this many places beyond the reach of the weapon, the nearest first. */
export const enemiesWithin = (fight: Fight, me: Fighter, farther: number) =>
  fight.inReach(me, me.property(BATTLE_PROPERTY_ATK_RAG) + farther);
/**
 * Unlike in enemiesWithin, the range stands alone and the weapon's reach adds nothing. Enemies
 * without a BattleUnit row or a PetDrop fall out.
 */
export const creaturesWithin = (fight: Fight, me: Fighter, range: number) =>
  fight.inReach(me, range).filter(({ data }) => lookup('BattleUnit', data.base?.int32A)?.PetDrop);
export const isWounded = (one: Fighter) => one.hp < one.property(BATTLE_PROPERTY_MAX_HP);

/**
 * The numbers arrive by position, as they stand after the colon. Each name used in Requires needs
 * an entry here, since needsOf calls it without a fallback.
 */
const CHECKS: Record<string, (fight: Fight, me: Fighter, ...numbers: number[]) => void> = {
  CHK_WEAPON_TYPE: (_fight, me, ...types) => need(types.includes(me.weaponType), 'ERR_BATTLE_WRONG_WEAPON_TYPE'),
  CHK_ENEMY: (fight, me, farther) => needTarget(enemiesWithin(fight, me, farther).length),
  // The fighter itself never counts, and a distance equal to the radius still does.
  CHK_ALLIANCE: (fight, me, radius) =>
    needTarget(fight.friendsOf(me).some(other => other !== me && Math.abs(other.pos - me.pos) <= radius)),
  CHK_AMMO: (_fight, me, attacks) => needAmmo(me, attacks),
  CHK_SELF_HP_NOT_FULL: (_fight, me) => need(isWounded(me)),
  CHK_ITEM: (_fight, me, item, count) => need(me.countItem(item) >= count, 'ERR_BATTLE_INSUFFICIENT_ITEM'),
  CHK_HUG: (_fight, me, food) => need(me.hug >= food, 'ERR_BATTLE_INSUFFICIENT_HUG'),
  // Pets count only if the second number is there and not 0.
  CHK_ALLIANCE_HP_NOT_FULL(fight, me, _self, pets) {
    const counts = ({ data }: Fighter) => pets || data.base?.type !== BATTLE_UNIT_TYPE_PET;
    needTarget(fight.friendsOf(me).some(other => counts(other) && isWounded(other)));
  },
  CHK_PET_CAPTURE(fight, me, range) {
    need(me.petCaptures.length < (me.data.petAvaliableSlot ?? 0));
    needTarget(creaturesWithin(fight, me, range).length);
  },
  CHK_HAS_PARTNER: (_fight, me) => need(me.partner),
  CHK_PARTNER_ALIVE: (_fight, me) => need(me.partner?.alive),
  // The partner is tested first, so that a fighter without one is refused too.
  CHK_PARTNER_DEAD: (_fight, me) => need(me.partner && !me.partner.alive),
};

/** The check of a skill's conditions, and the numbers that its effect uses. */
export function needsOf(skill: number, level: number) {
  // Without a row there are no conditions: check then lets everything pass, and all numbers are 0.
  const row = rows('SkillLv').find(({ SkillId, Lv }) => SkillId === skill && Lv === level);
  const conditions = [...callsOf(row?.Requires ?? '')].map(([name, [params]]) => ({
    name,
    numbers: params.map(Number),
  }));
  const numbersOf = (name: string) => conditions.find(condition => condition.name === name)?.numbers ?? [];
  // For "CHK_ENEMY:0;CHK_AMMO:2" this gives farther 0, attacks 2 and food 0.
  const [[farther = 0], [attacks = 0], [food = 0]] = ['CHK_ENEMY', 'CHK_AMMO', 'CHK_HUG'].map(numbersOf);
  const [[range = 0], [item = 0, count = 0]] = ['CHK_PET_CAPTURE', 'CHK_ITEM'].map(numbersOf);
  return {
    farther,
    attacks,
    food,
    range,
    item,
    count,
    check(fight: Fight, me: Fighter): void {
      // The table's order decides which refusal the player sees, as the first failed condition
      // throws.
      for (const { name, numbers } of conditions) CHECKS[name](fight, me, ...numbers);
    },
  };
}
export type Needs = ReturnType<typeof needsOf>;
