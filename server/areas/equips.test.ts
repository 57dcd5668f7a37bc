import { BATTLE_GROUP_1, BATTLE_GROUP_2, GENDER_MALE, WEAPON_TYPE_SHIELD } from 'g2/define/constants';
import { expect, it } from 'vitest';
import { Fight } from '../battle/Fight';
import { monsterFighter, roleFighter } from '../battle/people';
import { makeRole } from '../role';
import { rows } from '../tables';
import { World } from '../world';
import { AREAS } from '.';
import { fightByItself } from './battle';
import { gearRow, planOf, wear } from './equips';

const FIRST_RIFLE = 10001;
const STAG = 11;

/** Until a hard foe is beaten, with average luck and without end of health and ammunition. */
function secondsWith(weapon: number): number {
  const role = makeRole(new World(AREAS), '林远', GENDER_MALE);
  wear(role, [weapon]);
  const { Slot, Ammo } = gearRow({ configId: weapon });
  planOf(role).selectWeapon = Slot;
  const me = roleFighter(role, 1, BATTLE_GROUP_1, 0);
  me.hp = Number.MAX_SAFE_INTEGER;
  me.items.set(Ammo, 99);
  fightByItself(me);
  const fighters = [me, monsterFighter(STAG, 2, BATTLE_GROUP_2, 0)];
  const fight = new Fight(
    fighters,
    90,
    () => {},
    () => 0,
    () => 0.5,
  );
  while (fight.winner === null) fight.pass(0.1);
  return fight.seconds;
}

it('makes each weapon that asks for a level stronger than the rifle that everybody builds first', () => {
  const later = rows('ItemEquip').filter(
    ({ WeaponType, EquipLvLimit }) => WeaponType && WeaponType !== WEAPON_TYPE_SHIELD && EquipLvLimit,
  );
  const first = secondsWith(FIRST_RIFLE);
  expect(later.filter(({ ID }) => secondsWith(ID) >= first)).toEqual([]);
});
