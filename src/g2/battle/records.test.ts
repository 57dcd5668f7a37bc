import { Log } from 'g/common/Log';
import { G2DataMgr } from 'g2/DataMgr';
import { Const } from 'g2/define/Const';
import { G2Errors } from 'g2/define/Errors';
import { createBattleActionReqFromObj } from 'g2/info/BattleActionReq';
import { BattleProgram } from 'g2/info/BattleProgram';
import { InfoBattleBuff } from 'g2/info/InfoBattleBuff';
import { InfoBattleResult } from 'g2/info/InfoBattleResult';
import { InfoBattleUnit } from 'g2/info/InfoBattleUnit';
import { battleOf, fighter } from 'g2/testing/battle';
import { useTables } from 'g2/testing/tables';
import { beforeEach, expect, it, vi } from 'vitest';
import { BattleEngine } from './BattleEngine';

const { BATTLE_ACTION_ATTACK: ATTACK, BATTLE_ACTION_SKILL: SKILL, BATTLE_ACTION_THROW: THROW } = Const;
const { BATTLE_GROUP_2, BATTLE_UNIT_TYPE_MONSTER, BATTLE_UNIT_TYPE_PET } = Const;
const PISTOL = 10101;
const BULLET = 40501;
const BOTTLE = 30101;
const RANGE = Const.pb2Property(Const.WEAPON_TYPE_PISTOL, Const.BATTLE_PROPERTY_ATK_RAG);

beforeEach(() => {
  useTables(
    {
      ItemEquip: [{ ID: PISTOL, WeaponType: Const.WEAPON_TYPE_PISTOL, Ammo: BULLET, AmmoCost: 3 }],
      ItemThrow: [{ ID: BOTTLE, SkillID: 2, ThrowMaxOffset: 1 }],
      BattleUnit: [{ ID: 7, PetDrop: 1 }],
      BattleBuff: [
        { ID: 1, Properties: [RANGE], PropertyModes: [2], PropertyValues: [5000], Conds: [1] },
        { ID: 2, Properties: [RANGE], PropertyModes: [1], PropertyValues: [1], Conds: [1, 2] },
      ],
      BattlePosEffect: [
        { ID: 1, Display: 'fire.png' },
        { ID: 2, Display: 'fire.png' },
      ],
      SkillLv: [
        { ID: 1, SkillId: 1, Lv: 1, Requires: 'CHK_WEAPON_TYPE:3;CHK_AMMO:5,0;CHK_ENEMY:1' },
        { ID: 2, SkillId: 2, Lv: 1 },
        { ID: 3, SkillId: 3, Lv: 1, Requires: 'CHK_PET_CAPTURE:1' },
        { ID: 4, SkillId: 4, Lv: 1, Requires: 'CHK_ALLIANCE_HP_NOT_FULL:,1' },
      ],
    },
    G2DataMgr.inst(),
  );
});

const buff = (id: number, row: number) => {
  const info = new InfoBattleBuff();
  info.init(id, row, 1);
  return info;
};

it('adds effects up, and takes off only what each has brought', () => {
  const staticData = { weapons: [1, PISTOL, 80], properties: [RANGE, 2] };
  const battle = battleOf([fighter(1, { selectWeapon: 1, staticData })], {
    posEffects: [1, 2].map(id => ({ id, configID: id, pos: [2] })),
  });
  const unit = battle.getRoleUnitInfo('r1')!;
  const now = () => [unit.battleProperty(Const.BATTLE_PROPERTY_ATK_RAG), unit.hasBuffCond(1), unit.hasBuffCond(2)];
  battle.addBuff(buff(10, 1));
  battle.addBuff(buff(11, 2));
  expect(now()).toEqual([4, true, true]);
  expect(battle.removeBuff(11)?.getUnitIdx()).toBe(1);
  expect(now()).toEqual([3, true, false]);
  battle.removeBuff(10);
  expect(now()).toEqual([2, false, false]);

  battle.removePosEffect(1);
  expect(battle.getPosEffectDisplayByPosID(2)).toEqual(['fire.png']);
  battle.removePosEffect(2);
  expect([battle.getPosEffectDisplayByPosID(2), battle.getPosEffectDisplayByPosID(1)]).toEqual([[], null]);
});

it('keeps the dead where they fell and lets them come back last', () => {
  const battle = battleOf([
    fighter(1),
    fighter(2, { staticData: { base: { type: BATTLE_UNIT_TYPE_PET, bsonID: 'r1' } } }),
    fighter(3, { groupID: BATTLE_GROUP_2, posID: 1 }),
  ]);
  const alive = () => battle.getAliveUnits().map(unit => unit.getUnitIdx());
  expect(battle.getRoleUnitInfo('r1')?.getUnitIdx()).toBe(1);
  battle.setUnitDead(1);
  expect([alive(), battle.getFirstUnitAtPos(0, 0)?.getUnitIdx()]).toEqual([[2, 3], 1]);
  battle.unitRevive(1, 3, 40);
  expect([alive(), battle.getRoleUnitInfo('r1')?.hp]).toEqual([[2, 3, 1], 40]);
  const left = ['r1', 'r3', 'nobody'].map(id => battle.getBattlePlayerShowDirection(id));
  expect(left).toEqual([1, 2, 1]);
});

it('has one unit of two that are told alike, with the effects that are on it', () => {
  const battle = battleOf([fighter(1, { posID: 1 })]);
  battle.addBuff(buff(10, 2));
  const again = new InfoBattleUnit();
  again.initFromObj(fighter(1, { posID: 3, alive: false }));
  battle.addUnit(again);
  const counts = [battle.getUnitsAtPos(1), battle.getUnitsAtPos(3)].map(units => units.values.length);
  expect([counts, battle.getAliveUnits(), again.hasBuffCond(1)]).toEqual([[0, 1], [], true]);
  battle.removeBuff(10);
  expect(again.hasBuffCond(1)).toBe(false);
});

it.each([
  ['CHK_ENEMY:3;CHK_ITEM:7,1;CHK_ITEM:7,2;CHK_ENEMY:5,1;', 'CHK_ENEMY:5\nCHK_ITEM:7,3\n'],
  ['CHK_WEAPON_TYPE:1,2; CHK_HUG:1;CHK_WEAPON_TYPE:2, 3', 'CHK_WEAPON_TYPE:1,2,3\n'],
  ['CHK_PET_CAPTURE:2;CHK_PET_CAPTURE:4;CHK_HUG:2a;CHK_ITEM:1', 'CHK_PET_CAPTURE:2\n'],
  ['CHK_ALLIANCE_HP_NOT_FULL:0,0;CHK_AMMO', 'CHK_ALLIANCE_HP_NOT_FULL:true,true\nCHK_AMMO:0,1\n'],
  ['CHK_ALLIANCE_HP_NOT_FULL:,1:9;CHK_HAS_PARTNER:5', 'CHK_ALLIANCE_HP_NOT_FULL:false,true\nCHK_HAS_PARTNER\n'],
])('reads the conditions %j', (text, told) => {
  vi.spyOn(Log, 'error').mockImplementation(() => {});
  const program = new BattleProgram();
  program.pushString(text);
  expect(`${program}`).toBe(told);
});

it('knows an action again that comes back from the servers', () => {
  const written = [
    { type: Const.BATTLE_ACTION_MOVE, direction: Const.BATTLE_DIRECTION_BACKWARD },
    { type: SKILL, slot: 3 },
    { type: ATTACK },
    { type: Const.BATTLE_ACTION_SWITCH_WEAPON },
    { type: Const.BATTLE_ACTION_SET_AUTO, autoKey: 'skill.3', open: true },
    { type: THROW, hasThrowPos: true, throwPos: 7 },
    { type: Const.BATTLE_ACTION_SPECIAL_WEAPON },
  ];
  const actions = written.map(obj => createBattleActionReqFromObj(obj)!);
  expect(actions.map(action => JSON.stringify(action.toJson()))).toEqual(written.map(obj => JSON.stringify(obj)));
  const again = written.map(obj => createBattleActionReqFromObj(obj)!);
  expect(actions.map(action => again.findIndex(other => action.isEqual(other)))).toEqual([0, 1, 2, 3, 4, 5, 6]);
  expect(actions.map(action => action.getAutoKey())).toEqual([
    `move.${Const.BATTLE_DIRECTION_BACKWARD}`,
    'skill.3',
    'attack',
    '',
    '',
    'throw',
    'special_weapon',
  ]);
});

const { ERR_BATTLE_NO_TARGET, ERR_BATTLE_OUTOF_AMMO, ERR_BATTLE_WRONG_WEAPON_TYPE } = G2Errors;
const bullets = (count: number) => ({ myData: { items: [BULLET, count], throwCount: 0 } as never });
it.each([
  ['hits at the end of its reach', { type: ATTACK }, 2, bullets(3), 0],
  ['has too few rounds for one attack', { type: ATTACK }, 0, bullets(2), ERR_BATTLE_OUTOF_AMMO],
  ['stands too far off', { type: ATTACK }, 3, bullets(3), ERR_BATTLE_NO_TARGET],
  ['never hits behind itself', { type: ATTACK }, -1, bullets(3), ERR_BATTLE_NO_TARGET],
  ['reaches farther with a skill', { type: SKILL, slot: 1 }, 3, bullets(5), 0],
  ['needs the right weapon first', { type: SKILL, slot: 1 }, 4, { selectWeapon: 0 }, ERR_BATTLE_WRONG_WEAPON_TYPE],
  ['counts rounds, not attacks', { type: SKILL, slot: 1 }, 3, bullets(4), ERR_BATTLE_OUTOF_AMMO],
  ['has nothing in the slot', { type: SKILL, slot: 9 }, 0, {}, -1],
  ['throws at somebody near', { type: THROW }, 1, bullets(0), 0],
  ['finds nobody to throw at', { type: THROW }, 2, bullets(0), ERR_BATTLE_NO_TARGET],
  ['has thrown all', { type: THROW }, 1, { myData: { items: [], throwCount: 1 } as never }, -1],
  ['catches what is near', { type: SKILL, slot: 3 }, 1, {}, 0],
  ['catches nothing far off', { type: SKILL, slot: 3 }, 2, {}, -1],
  ['has no wounded friend', { type: SKILL, slot: 4 }, 2, { hp: 1 }, ERR_BATTLE_NO_TARGET],
])('%s', (_name, action, enemyAt, unit, code) => {
  const staticData = {
    weapons: [1, PISTOL, 80],
    properties: [RANGE, 2, Const.PROPERTY_MAX_HP, 100],
    skillSlots: [1, 3, 4],
    skills: [1, 3, 4].map(id => ({ id, lv: 1 })),
    petAvaliableSlot: 1,
    throwItemCfgID: BOTTLE,
    throwMaxCount: 1,
  };
  const monster = { base: { type: BATTLE_UNIT_TYPE_MONSTER, int32A: 7 } };
  const battle = battleOf([
    fighter(1, { selectWeapon: 1, staticData, ...unit }),
    fighter(2, { groupID: BATTLE_GROUP_2, posID: enemyAt, staticData: monster }),
  ]);
  const asked = createBattleActionReqFromObj(action);
  expect(BattleEngine.inst().invokeActionCheckHandler(1, battle, asked)).toBe(code);
});

it('counts pets in the table of a result, but not in its totals', () => {
  const result = new InfoBattleResult();
  const role = { roleID: 'r1', roleName: '阿梨', staticDamageCause: 100, staticDamageBear: 1, staticHeal: 0 };
  const pet = { petName: '小黑', petStaticDamageCause: 50, petStaticDamageBear: 0, petStaticHeal: 0 };
  result.initFromObj({ tongjiInfo: [{ ...role, ...pet }] } as never);
  expect(result.getRecords().map(({ name, damageCause }) => [name, damageCause])).toEqual([
    ['阿梨', 100],
    ['小黑', 50],
  ]);
  expect(result.totalDamageCause).toBe(100);
  expect([1, 2, 5, 0].map(value => InfoBattleResult.formatStaticPercentText(value, value && 3))).toEqual([
    '34%',
    '67%',
    '167%',
    '0%',
  ]);
});
