import { Dictionary } from 'engine';
import { pass } from 'engine/testing/time';
import { GProtobuf } from 'g/net/GProtobuf';
import { Pack } from 'g/net/Pack';
import { BattleEventType } from 'g2/battle/BattleEventType';
import { BattleEventDispatcherFactory } from 'g2/battle/InstanceBattleEventDispatcher';
import { Const } from 'g2/define/Const';
import { COMMANDS, PROTO_FILE } from 'g2/define/commands';
import type { Messages } from 'g2/define/messages.gen';
import { G2EventMgr } from 'g2/EventMgr';
import { InfoBattle } from 'g2/info/InfoBattle';
import type { InfoBattleUnit } from 'g2/info/InfoBattleUnit';
import { G2NetMgr } from 'g2/NetMgr';
import { G2RoleMgr } from 'g2/RoleMgr';
import { useShippedMessages, useShippedTables } from 'g2/testing/tables';
import { RoleTopProperty } from 'g2/view/common/RoleTopProperty';
import { beforeEach, expect, it } from 'vitest';
import { planOf } from '../../../../server/areas/equips';
import { Fight } from '../../../../server/battle/Fight';
import { giveSkills, monsterFighter, roleFighter } from '../../../../server/battle/people';
import { petsBeside } from '../../../../server/pets/fights';
import { Role } from '../../../../server/role';
import { World } from '../../../../server/world';
import { BattlePlayer } from './BattlePlayer';

const [PUSH, , PUSH_MESSAGE] = COMMANDS.NET_PUSH_BATTLE_EVENT;

/** Sends an event as the servers do. */
function push(battleID: string, json: string): void {
  const body = GProtobuf.encode(PROTO_FILE, `game.${PUSH_MESSAGE}`, { battleID, json });
  G2EventMgr.inst().netDataEvent(G2NetMgr.SOCKETID_GATE, PUSH, new Pack(PUSH, body, 0));
}

/** The battle for a player who enters now, and all events from then on. */
interface Joined {
  snapshot: Messages['Battle'];
  texts: string[];
}

/** A fight with every kind of event. Its random numbers come from a list, so it is always the same one. */
function fight(): { role: Role; joined: Joined[]; end: Messages['Battle'] } {
  const role = new Role(new World(), '阿梨', Const.GENDER_MALE, [], 1);
  role.properties.set(Const.PROPERTY_MAX_HP, 900).set(Const.PROPERTY_HP, 900); // to see all of it
  planOf(role).selectSpecialWeapon = 1;
  const me = roleFighter(role, 1, Const.BATTLE_GROUP_1, 0);
  giveSkills(me, [101, 102, 103, 111, 114, 122]);
  const monster = (unit: number, idx: number) => monsterFighter(unit, idx, Const.BATTLE_GROUP_2, idx - 3);
  const [dog] = petsBeside(me, 2);
  dog.leash = Number.POSITIVE_INFINITY; // into the thick of it
  const texts: string[] = [];
  let seed = 7;
  const chance = () => (seed = (seed * 16807) % 2147483647) / 2147483647;
  const tell = (event: object) => texts.push(JSON.stringify(event));
  const units = [me, dog, monster(4, 3), monster(6, 4), monster(3, 5)];
  const battle = new Fight(units, 90, tell, seconds => seconds * 1000, chance);

  const field = { battleID: battle.id, radius: battle.radius, maxSeconds: 90, bgImg: 'node/1.png' };
  const look = () => {
    const units = battle.fighters.map(fighter => fighter.message(battle.seconds, role, battle.endOf));
    const snapshot = { battleFieldInfo: field, elapseSeconds: battle.seconds, units, ...battle.effects() };
    return structuredClone(snapshot) as unknown as Messages['Battle'];
  };
  const byItself = ['skill.6', 'throw', 'special_weapon', 'skill.5', 'skill.2', 'skill.4', 'skill.3', 'attack'];
  const chances: Record<number, () => void> = {
    0: () => {
      for (const key of byItself) battle.setAuto(me, key, true);
    },
    30: () => battle.join(monster(2, 6)),
    50: () => tell({ EventType: 'new_unit', Unit: battle.fighters[2].message(battle.seconds, null, battle.endOf) }),
    60: () => battle.capture(me, battle.fighters[3]),
    67: () => {
      for (const enemy of battle.enemiesOf(me)) battle.move(enemy, battle.radius); // a throw is on its way
    },
    70: () => battle.hit(battle.fighters[2], [dog], 20),
    100: () => battle.switchWeapon(me),
  };
  const joined: { snapshot: Messages['Battle']; from: number }[] = [];
  for (let step = 0; battle.winner === null; step++) {
    if (step % 50 === 0) joined.push({ snapshot: look(), from: texts.length });
    chances[step]?.();
    battle.pass(0.1);
  }
  return { role, end: look(), joined: joined.map(({ snapshot, from }) => ({ snapshot, texts: texts.slice(from) })) };
}

/** The places and states of all units in a record. */
function told(battle: InfoBattle, now: number) {
  const { radius } = battle.getBattleFieldInfo();
  const places = Array.from({ length: radius * 2 + 1 }, (_, i) => i - radius);
  const sorted = (units: readonly InfoBattleUnit[]) => units.map(unit => unit.getUnitIdx()).sort();
  return {
    places: places.map(pos => [sorted(battle.getUnitsAtPos(pos).values), battle.getPosEffectDisplayByPosID(pos) ?? []]),
    alive: [battle.getAliveUnits(), ...[0, 1].map(group => battle.getGroup(group)!.getAliveUnits())].map(sorted),
    units: battle.getAllUnits().map(unit => ({
      idx: unit.getUnitIdx(),
      state: [unit.hp, unit.getHug(), unit.alive, unit.getPosID(), unit.getSelectWeapon()],
      pending: unit.alive && [unit.getActionStatus(), unit.getPendingAction()],
      effects: unit.getBuffList().map(buff => buff.getBuffID()),
      reach: unit.battleProperty(Const.BATTLE_PROPERTY_ATK_RAG),
      auto: ['attack', 'skill.2'].map(key => unit.isActionAuto(key)),
      own: unit.myData && {
        items: [unit.myData.items.keys, unit.myData.items.values],
        used: [unit.myData.throwCount, unit.myData.specialWeaponUsed, unit.myData.petCaptures],
        cooldowns: ['attack', 'throw', 'skill.2', 'skill.3', 'skill.5'].map(key =>
          Math.max(now, unit.myData!.getCDExpireTime(key)),
        ),
      },
    })),
  };
}
const recordOf = (snapshot: Messages['Battle']) => {
  const battle = new InfoBattle();
  battle.initFromObj(snapshot);
  return battle;
};

beforeEach(() => {
  useShippedTables();
  useShippedMessages();
});

it('ends a recorded fight as the servers have ended it, whenever it was joined', () => {
  const { role, joined, end } = fight();
  G2RoleMgr.inst().installMyRolePb({ id: role.id, addr: `${Const.POS_TYPE_NODE}:101` } as Messages['Role']);
  const byClient = [BattleEventType.THROW_COUNT_UPDATE, BattleEventType.MY_SPECIAL_WEAPON_USED];
  const kinds = Object.values(BattleEventType).filter(kind => !['any', 'init', ...byClient].includes(kind));
  expect([...new Set(joined[0].texts.map(text => JSON.parse(text).EventType))].sort()).toEqual(kinds.sort());

  const player = new BattlePlayer();
  const now = end.elapseSeconds * 1000;
  for (const { snapshot, texts } of joined) {
    const battle = recordOf(snapshot);
    player.play(BattleEventDispatcherFactory.createInstantDispatcher(battle));
    for (const text of ['{"EventType":"of tomorrow"}', 'no event', ...texts]) {
      push(snapshot.battleFieldInfo!.battleID, text);
      push('of others', text);
    }
    expect(told(battle, now)).toEqual(told(recordOf(end), now));
  }

  const { text } = player.m_elapseSeconds;
  pass(5000);
  expect(player.m_elapseSeconds.text).toBe(text); // the end has stopped the clock
});

it('shows the health of the fighter, also when that of the role changes outside', () => {
  const { role, joined } = fight();
  G2RoleMgr.inst().installMyRolePb({ id: role.id, addr: `${Const.POS_TYPE_NODE}:101` } as Messages['Role']);
  const player = new BattlePlayer();
  player.play(BattleEventDispatcherFactory.createInstantDispatcher(recordOf(joined[0].snapshot)));
  const [health] = player.ui_topBannerPH.children[0].children.filter(child => child instanceof RoleTopProperty);
  const changes = new Dictionary<number, { oldValue: number; newValue: number }>();
  changes.set(Const.PROPERTY_HP, { oldValue: 1, newValue: 2 });
  G2EventMgr.inst().event(G2EventMgr.EVENT_ID_PROPERTY_UPDATE, [changes, 0, false]);
  expect(health.ui_count.text).toBe('900/900');
});
