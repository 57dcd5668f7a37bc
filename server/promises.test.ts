/*
 * Checks that nothing the tables promise is without effect. `dayWith` leads a role through a
 * fight, a journey, illness and a full bag, and returns all that was recorded as one text. The
 * clock stands still and the fight's luck is repeatable, so two days with the same weapon should
 * differ only through the property that was raised. The first test compares such days, and the
 * second looks for empty effects and skills without code.
 */
import {
  BATTLE_GROUP_1,
  BATTLE_GROUP_2,
  GENDER_MALE,
  PROPERTY_BH_ATK,
  PROPERTY_ENG,
  PROPERTY_HP,
  PROPERTY_MAX_HP,
} from 'g2/define/constants';
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { AREAS } from './areas';
import { fightByItself } from './areas/battle';
import { gearRow, planOf, wear } from './areas/equips';
import { payForWay } from './areas/node';
import { Fight } from './battle/Fight';
import { roleFighter } from './battle/people';
import { SKILLS } from './battle/skills';
import type { Session } from './gateway';
import { fromPairs } from './pairs';
import { petsBeside } from './pets/fights';
import { carryOut, tryToCarryOut } from './programs';
import { makeRole } from './role';
import { rows } from './tables';
import { World } from './world';

const [RIFLE, AXE, BOW, REVOLVER, SHIELD] = [10001, 10002, 10005, 10004, 10007];
const MUCH = 5000;
/** Properties of a role that is strong enough for a long fight, whatever its weapon. */
const STRONG: [id: number, value: number][] = [
  [PROPERTY_MAX_HP, 3000],
  [PROPERTY_HP, 3000],
  [PROPERTY_BH_ATK, 90],
];
const [COLD, STOMACH_ACHE] = [4, 6];

beforeEach(() => {
  vi.useFakeTimers({ now: Date.UTC(2024, 0, 1) });
});
afterEach(() => {
  vi.useRealTimers();
});

/** The results of a hard day in a place with radiation, for a role with much of one property. */
function dayWith(weapon: number, property = 0): string {
  const world = new World(AREAS);
  const [role, twin] = ['阿苍', '阿野'].map(name => makeRole(world, name, GENDER_MALE));
  for (const { properties } of [role, twin]) for (const [id, value] of STRONG) properties.set(id, value);
  role.addr = '1:203';
  // Only the first role gets the extra; its twin stays the yardstick. The usual day adds it too,
  // under id 0.
  role.properties.set(property, (role.properties.get(property) ?? 0) + MUCH);
  const story: unknown[] = [];
  const session = { role, isPlaying: true, push: (...news: unknown[]) => story.push(news) };

  const fighters = [role, twin].flatMap((each, group) => {
    if (weapon) {
      wear(each, [weapon]);
      const { Slot, Ammo } = gearRow({ configId: weapon });
      planOf(each).selectWeapon = Slot;
      if (Ammo) carryOut(each, `BAG_UPDATE:${Ammo},99`);
    }
    const fighter = roleFighter(each, group * 2 + 1, group ? BATTLE_GROUP_2 : BATTLE_GROUP_1, 0);
    fightByItself(fighter);
    return [fighter, ...petsBeside(fighter, group * 2 + 2)];
  });
  let luck = 1;
  // Each day starts again from 1 and so draws the same series. The modulus is prime, so `luck`
  // never becomes 0, and the products stay below 2^53, where numbers are still exact.
  const random = () => (luck = (luck * 48271) % 2147483647) / 2147483647;
  const fight = new Fight(
    fighters,
    60,
    event => story.push(event),
    () => 0,
    random,
  );
  while (fight.winner === null) fight.pass(0.1);
  story.push(fighters.map(({ hp }) => hp));

  world.sessions.add(session as unknown as Session);
  payForWay(role, [203, 201]);
  carryOut(role, `SCRIPT:buff,${COLD},${STOMACH_ACHE}`);
  // 99 is one below a new role's maximum of 100, so a higher maximum leaves room to recover.
  role.properties.set(PROPERTY_HP, 100).set(PROPERTY_ENG, 99);
  for (let i = 0; i < 20; i++) world.passTime();
  story.push(tryToCarryOut(role, `BAG_UPDATE:${AXE},100`));
  return JSON.stringify(story);
}

it('makes something of each number that gear, parts, talents, genes and effects give', () => {
  const pairs = [...rows('ItemEmbedPart'), ...rows('RoleTalent'), ...rows('RoleBuff')].flatMap(
    ({ Property }) => Property ?? [],
  );
  // Gear lists its properties in groups of five with the id first, the other tables in pairs.
  const given = new Set([
    ...rows('ItemEquip').flatMap(({ Property }) => Property.filter((_, i) => i % 5 === 0)),
    ...fromPairs(pairs).map(([id]) => id),
    ...rows('GeneProperty').map(({ ID }) => ID),
  ]);
  for (const weapon of [0, AXE, RIFLE, BOW, REVOLVER, SHIELD]) {
    const usual = dayWith(weapon);
    // One weapon that makes a difference is enough to strike an id out, so later weapons only try
    // what is left. A Set may lose its present entry while it is iterated.
    for (const id of given) if (dayWith(weapon, id) !== usual) given.delete(id);
  }
  expect([...given]).toEqual([]);
});

it('has no effect that is only a name, and no skill that does nothing', () => {
  const idle = rows('RoleBuff').filter(({ Recovery = [], Property = [] }) => !Recovery.length && !Property.length);
  const unknown = rows('Skill').filter(({ ID, Type }) => Type && !SKILLS[ID]);
  expect([...idle, ...unknown]).toEqual([]);
});
