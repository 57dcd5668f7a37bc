/*
 * Drives the battle controls as a player would, with simulated fingers, server events and time,
 * and checks the requests that come out. play() puts a battle of two fighters on the stage,
 * touch() presses a control, tell() plays the servers' part and pass() moves the clock. Requests
 * end up in asked instead of going out, so the order of taps and answers can be tested without
 * servers. Some tests look at the screen or the battle rules instead.
 */
import { Label, loop, type Sprite, stage } from 'engine';
import { pass } from 'engine/testing/time';
import { GAudioMgr } from 'g/audio/GAudioMgr';
import { Common } from 'g/common/Common';
import { G2CacheMgr } from 'g2/CacheMgr';
import { Common as GameCommon } from 'g2/common/Common';
import { Const } from 'g2/define/Const';
import { G2Errors } from 'g2/define/Errors';
import type { Messages } from 'g2/define/messages.gen';
import { type BattleActionReq, BattleActionSpecialWeaponReq } from 'g2/info/BattleActionReq';
import { G2RoleMgr } from 'g2/RoleMgr';
import { battleOf, fighter } from 'g2/testing/battle';
import { useShippedTables } from 'g2/testing/tables';
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { BattleEngine } from '../BattleEngine';
import { BattleEventDispatcher } from '../BattleEventDispatcher';
import { BattleEventFactory } from '../BattleEventFactory';
import { G2BattleMgr_V1 } from '../BattleMgr_V1';
import type { BattlePlayer } from './BattlePlayer';
import './BattlePlayer';
import { BattlePlayerControllerAttack } from './BattlePlayerControllerAttack';
import { BattlePlayerControllerSkillBtn } from './BattlePlayerControllerSkillBtn';
import { BattlePlayerControllerSwitchWeapon } from './BattlePlayerControllerSwitchWeapon';
import { BattlePlayerControllerThrowBtn } from './BattlePlayerControllerThrowBtn';
import type { BattleUnitView } from './BattleUnitView';

const LONG = 1000;
const BANDAGE = 103;
const BANDAGING = { type: Const.BATTLE_ACTION_SKILL, slot: 2 };

/** Requests to the servers. */
let asked: object[];
let dispatcher: BattleEventDispatcher;

beforeEach(() => {
  useShippedTables();
  G2RoleMgr.inst().installMyRolePb({ id: 'r1', addr: `${Const.POS_TYPE_NODE}:101` } as Messages['Role']);
  G2CacheMgr.inst().set(G2CacheMgr.CACHE_ID_SC_TIME_DIFF, 0);
  asked = [];
  // Cloned, so that later changes to the action can't alter what was noted.
  const ask = (action?: BattleActionReq | null) => void asked.push(structuredClone(action!.toJson()));
  vi.spyOn(G2BattleMgr_V1.inst(), 'actionReq').mockImplementation(ask);
  // Ties the clock to the loop, so that pass() moves timers and time readings together.
  vi.spyOn(Common, 'getMillisec').mockImplementation(() => loop.now);
  for (const name of ['playMusic', 'playSound'] as const) vi.spyOn(GAudioMgr, name).mockReturnValue();
});
afterEach(() => {
  // The player is shared between tests, so it is closed to let the next one begin afresh.
  G2BattleMgr_V1.inst().closeBattlePlayer();
  vi.restoreAllMocks();
});

/** A wounded player with a bandage, one step before an enemy. */
function play(staticData = {}): BattlePlayer {
  const mine = { skillSlots: [2], skills: [{ id: BANDAGE, lv: 1 }], throwMaxCount: 3, ...staticData };
  const battle = battleOf([
    fighter(1, { staticData: mine, hp: 50, myData: {} as never }),
    fighter(2, { groupID: Const.BATTLE_GROUP_2, posID: 1 }),
  ]);
  dispatcher = new BattleEventDispatcher();
  // Set before player.play(): starting then sends the ready battle as the init event.
  dispatcher.start = () => dispatcher.event('init', BattleEventFactory.createInitEvent(battle));
  const player = G2BattleMgr_V1.getBattlePlayerInst();
  player.setEnableControl(true);
  player.play(dispatcher);
  return player;
}
function tell(event: { EventType: string; [member: string]: unknown }): void {
  const known = BattleEventFactory.createEventFromJson(JSON.stringify(event))!;
  // Sent twice, as a listener may wait for all events or for one name; 'any' is told first.
  dispatcher.event('any', known);
  dispatcher.event(event.EventType as 'any', known);
}

/** A finger comes down on the middle of a control, goes through the steps and is lifted. */
function touch(Kind: new (...args: never[]) => Sprite, ...steps: (number | 'off' | 'back')[]): void {
  const all = (node: Sprite): Sprite[] => [node, ...node.children.flatMap(child => all(child as Sprite))];
  const control = all(stage).find(node => node instanceof Kind && node.visible)!;
  const { x, y, width, height } = control.stageRect();
  const [on, off] = [[x + width / 2, y + height / 2] as const, [375, 300] as const];
  stage.pointer.down(...on);
  for (const step of steps) {
    // In steps of 20 ms, so timers fire on the way. A time is rounded up to whole steps: 250
    // becomes 260.
    if (typeof step === 'number') for (let ms = 0; ms < step; ms += 20) pass(20);
    else stage.pointer.move(...(step === 'off' ? off : on));
  }
  stage.pointer.up(stage.pointer.x, stage.pointer.y);
}

it('asks for an action at a tap, and can do so again when the servers say so', () => {
  play();
  const bandage = () => touch(BattlePlayerControllerSkillBtn);
  bandage();
  bandage(); // nothing has come back yet
  expect(asked).toEqual([BANDAGING, BANDAGING]);
  // From here the button is closed: neither the next tap nor those during the cool-down may ask.
  tell({ EventType: 'action_pending', UnitIdx: 1, Action: BANDAGING, PendingActionMaxTime: 1 });
  bandage();
  const end = GameCommon.getEstimateServerTime() + 60;
  tell({ EventType: 'action_done', UnitIdx: 1, Action: BANDAGING, CDExpireTimeS: end, CDExpireTimeMS: 0, CDMax: 2.4 });
  bandage();
  // The button opens between 2900 and 3100 ms, long before the expiry time 60 s ahead.
  pass(2900);
  bandage();
  expect(asked).toHaveLength(2);
  pass(200);
  bandage();
  expect(asked).toHaveLength(3);
});

it('lets an action go on by itself after a long press, even one that can not be done now', () => {
  play();
  touch(BattlePlayerControllerAttack, LONG);
  const auto = { type: Const.BATTLE_ACTION_SET_AUTO, autoKey: 'attack', open: true };
  expect(asked).toEqual([auto]);
  tell({ EventType: 'action_auto_update', UnitIdx: 1, Changes: { attack: true } });
  tell({
    EventType: 'action_pending',
    UnitIdx: 1,
    Action: { type: Const.BATTLE_ACTION_ATTACK },
    PendingActionMaxTime: 1,
  });
  // Attack is pending, yet the long press still gets through; it now switches off, because the
  // update said that it is on.
  touch(BattlePlayerControllerAttack, LONG);
  expect(asked).toEqual([auto, { ...auto, open: false }]);
  // Neither of these may ask: a long press on weapon switching, and a press that slides off after
  // about 250 ms.
  touch(BattlePlayerControllerSwitchWeapon, LONG);
  touch(BattlePlayerControllerAttack, LONG / 4, 'off');
  expect(asked).toHaveLength(2);
});

const THROW = { type: Const.BATTLE_ACTION_THROW, hasThrowPos: false, throwPos: 0 };
const aimed = (throwPos: number) => ({ ...THROW, hasThrowPos: true, throwPos });
const auto = { type: Const.BATTLE_ACTION_SET_AUTO, autoKey: 'throw', open: true };
const [TAPPED, AIMED, BOTH, BY_ITSELF] = [80003, 80002, 80001, 80004];
// Each row has an item and the requests expected from four gestures. A tap on AIMED gives position
// 0, the fighter's own, as the arc has not grown yet. Sliding back never brings the aim back, but
// it still counts as a tap for items that can be thrown without one.
it.each([
  [TAPPED, [THROW], [THROW], [], [THROW]],
  [AIMED, [aimed(0)], [aimed(3)], [], []],
  [BOTH, [THROW], [aimed(2)], [], [THROW]],
  [BY_ITSELF, [THROW], [auto], [auto], [auto, THROW]],
])('throws %i as it is thrown: at a tap, held, slid off, and slid back', (throwItemCfgID, tapped, held, off, back) => {
  play({ throwItemCfgID });
  const asks = (...steps: Parameters<typeof touch> extends [unknown, ...infer Steps] ? Steps : never) => {
    asked = [];
    touch(BattlePlayerControllerThrowBtn, ...steps);
    return asked;
  };
  expect([asks(), asks(LONG + 40), asks(LONG, 'off'), asks(LONG, 'off', 'back')]).toEqual([tapped, held, off, back]);
  play({ throwItemCfgID, throwMaxCount: 0 });
  // With no throws left only switching to automatic remains. The filter compares by identity,
  // which works because the table holds the same auto object.
  expect([asks(), asks(LONG + 40)]).toEqual([[], held.filter(action => action === auto)]);
});

it('uses a special weapon only with something to shoot', () => {
  const GRENADE_LAUNCHER = 1;
  const check = (items: number[]) => {
    const staticData = { selectSpecialWeapon: GRENADE_LAUNCHER };
    const battle = battleOf([fighter(1, { staticData, myData: { items, throwCount: 0 } as never })]);
    // Asks the rules directly, with no screen; 0 stands for no error.
    return BattleEngine.inst().invokeActionCheckHandler(1, battle, new BattleActionSpecialWeaponReq());
  };
  expect([check([]), check([80002, 1])]).toEqual([G2Errors.ERR_BATTLE_INSUFFICIENT_ITEM, 0]);
});

it('shows long names whole, also at the end of the street', () => {
  const name = '风雪夜归人阿黄王';
  play({ name });
  const all = (node: Sprite): Sprite[] => [node, ...node.children.flatMap(child => all(child as Sprite))];
  const label = all(stage).find(node => node instanceof Label && node.text === name)!;
  // At position -4 the label must still begin on the screen, and its width shows that it was not
  // squeezed to fit.
  tell({ EventType: 'unit_move', UnitIdx: 1, FromPosID: 0, DestPosID: -4 });
  pass(1000);
  expect(label.stageRect().x).toBeGreaterThanOrEqual(0);
  expect(label.width).toBeGreaterThan(100);
});

it('strikes with sound, glow and number at once; more numbers follow one after the other', () => {
  const player = play();
  const figures = player.m_outlookView.children[0].children as BattleUnitView[];
  const numbers = (i: number) => figures[i].children.filter(child => child instanceof Label).length;
  const HIT = Const.BATTLE_ATTACK_MASK_HIT;
  for (let i = 0; i < 3; i++) {
    tell({ EventType: 'attack', UnitIdx: 1, Targets: [2], Flgs: [HIT], Damages: [7], RealDamages: [-7] });
  }
  // Three blows in one moment give three sounds, but the numbers queue.
  expect([numbers(1), vi.mocked(GAudioMgr.playSound).mock.calls.length]).toEqual([1, 3]);
  pass(50);
  expect(figures[1].children[0].x).toBeGreaterThan(0);
  // 50 + 249 = 299 ms: one short of the interval, so the next millisecond brings the second
  // number.
  pass(249);
  expect(numbers(1)).toBe(1);
  pass(1);
  expect(numbers(1)).toBe(2);
  pass(300);
  // At 600 ms all three are up, since each lasts 1900; the attacker has none.
  expect([numbers(1), numbers(0)]).toEqual([3, 0]);
});
