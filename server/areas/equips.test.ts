import { BATTLE_GROUP_1, BATTLE_GROUP_2, GENDER_MALE, WEAPON_TYPE_SHIELD } from 'g2/define/constants';
import { expect, it } from 'vitest';
import { Fight } from '../battle/Fight';
import { monsterFighter, roleFighter } from '../battle/people';
import type { Session } from '../gateway';
import { fromPairs } from '../pairs';
import { carryOut } from '../programs';
import { makeRole } from '../role';
import { rows } from '../tables';
import { World } from '../world';
import { AREAS } from '.';
import { fightByItself } from './battle';
import { gearRow, planOf, wear, wornIn } from './equips';
import { items } from './items';

const [FIRST_RIFLE, WOOD_AXE] = [10001, 10018];
const SMITH = 4;
const STAG = 11;

/** Seconds until a hard foe is beaten, with average luck and endless health and ammunition. */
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

it('gives back better whatever a smith works on for the first time', () => {
  const role = makeRole(new World(AREAS), '林远', GENDER_MALE);
  carryOut(role, 'UPDATE_WALLET:1,1000');
  for (let i = 0; i < 30; i++) {
    wear(role, [WOOD_AXE]);
    const { id: itemID, properties: old } = wornIn(role, gearRow({ configId: WOOD_AXE }).Slot)!;
    const result = items.requests!.NET_RPC_EQUIP_MODIFY!({ role } as Session, { itemID, npcID: SMITH });
    const better = new Map(fromPairs((result as { properties: number[] }).properties));
    const gains = fromPairs(old).map(([id, value]) => better.get(id)! - value);
    expect([Math.min(...gains) >= 0, Math.max(...gains) > 0]).toEqual([true, true]);
  }
});
