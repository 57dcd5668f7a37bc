import { pass } from 'engine/testing/time';
import { BattleEventDispatcher } from 'g2/battle/BattleEventDispatcher';
import { BattleEventFactory } from 'g2/battle/BattleEventFactory';
import { Const } from 'g2/define/Const';
import type { Messages } from 'g2/define/messages.gen';
import { InfoBattle } from 'g2/info/InfoBattle';
import { G2RoleMgr } from 'g2/RoleMgr';
import { useShippedTables } from 'g2/testing/tables';
import { beforeEach, expect, it } from 'vitest';
import { Fight } from '../../../../server/battle/Fight';
import type { Fighter } from '../../../../server/battle/Fighter';
import { monsterFighter, petFighter, roleFighter } from '../../../../server/battle/people';
import { Role } from '../../../../server/role';
import { World } from '../../../../server/world';
import { BattlePlayer } from './BattlePlayer';

/** Plays what has been written down. */
class RecordedBattle extends BattleEventDispatcher {
  constructor(
    private readonly battle: InfoBattle,
    private readonly texts: string[],
  ) {
    super();
  }
  override start(): void {
    this.event('init', BattleEventFactory.createInitEvent(this.battle));
    for (const text of this.texts) {
      const event = BattleEventFactory.createEventFromJson(text)!;
      this.event(event.getEventType() as 'any', event);
    }
  }
}

/** Fights with a group of monsters to the end; chance has its numbers from a list. */
function fight(): { snapshot: Messages['Battle']; texts: string[]; fighters: Fighter[]; role: Role } {
  const role = new Role(new World(), '阿梨', Const.GENDER_MALE, [], 1);
  const me = roleFighter(role, 1, Const.BATTLE_GROUP_1, 0);
  const fighters = [
    me,
    petFighter(me, 2),
    ...[1, 6, 5].map((unit, i) => monsterFighter(unit, i + 3, Const.BATTLE_GROUP_2, i)),
  ];
  const texts: string[] = [];
  let seed = 7;
  const chance = () => (seed = (seed * 16807) % 2147483647) / 2147483647;
  const battle = new Fight(
    fighters,
    90,
    event => texts.push(JSON.stringify(event)),
    seconds => seconds * 1000,
    chance,
  );
  const units = fighters.map(fighter => fighter.message(0, role, battle.endOf));
  const battleFieldInfo = { battleID: battle.id, radius: battle.radius, maxSeconds: 90, bgImg: 'node/1.png' };
  const snapshot = structuredClone({ battleFieldInfo, elapseSeconds: 0, units, buffs: [], posEffects: [] });
  for (const action of ['throw', 'special_weapon', 'skill.5', 'skill.2', 'skill.4', 'skill.3', 'skill.6', 'attack']) {
    me.autoActions.add(action);
  }
  while (battle.winner === null) battle.pass(0.1);
  return { snapshot: snapshot as unknown as Messages['Battle'], texts, fighters, role };
}

beforeEach(() => {
  useShippedTables();
});

it('ends a recorded fight as the servers have ended it', () => {
  const { snapshot, texts, fighters, role } = fight();
  const kinds = new Set(texts.map(text => JSON.parse(text).EventType));
  expect([...kinds]).toEqual(
    expect.arrayContaining(['attack', 'heal', 'buff_add', 'buff_remove', 'throw_pos', 'unit_dead']),
  );
  G2RoleMgr.inst().installMyRolePb({ id: role.id, addr: `${Const.POS_TYPE_NODE}:101` } as Messages['Role']);
  const battle = new InfoBattle();
  battle.initFromObj(snapshot);
  const player = new BattlePlayer();
  player.play(new RecordedBattle(battle, texts));

  const places = (group: number, pos: number) =>
    battle.listUnitsAtPosWithGroup(pos, group)?.map(unit => unit.getUnitIdx());
  for (const { idx, hp, alive, pos, group, hug, selectWeapon, effects, throwCount } of fighters) {
    const unit = battle.getUnitByUnitIdx(idx)!;
    const seen = [
      unit.hp,
      unit.alive,
      unit.getPosID(),
      unit.getHug(),
      unit.getSelectWeapon(),
      unit.getBuffList().length,
    ];
    expect(seen).toEqual([hp, alive, pos, hug, selectWeapon, effects.length]);
    expect(places(group, pos)).toContain(idx);
    if (unit.myData) expect(unit.getThrowCount()).toBe(throwCount);
  }
  expect(battle.getAliveUnits().length).toBe(fighters.filter(({ alive }) => alive).length);

  const { text } = player.m_elapseSeconds;
  pass(5000);
  expect([text, player.m_elapseSeconds.text]).toEqual(['0/90', '0/90']); // the end has stopped the clock
});
