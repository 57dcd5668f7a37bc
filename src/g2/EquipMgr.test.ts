import { until } from 'engine/testing/time';
import { GProtobuf } from 'g/net/GProtobuf';
import { Pack } from 'g/net/Pack';
import { enterGame, type Game } from 'g2/testing/game';
import { answer } from 'g2/testing/home';
import { beforeEach, expect, it } from 'vitest';
import { bag } from '../../server/areas/bag';
import { fightMonsters } from '../../server/areas/battle';
import { equips, heldItem } from '../../server/areas/equips';
import { carryOut } from '../../server/programs';
import { G2BagMgr } from './BagMgr';
import { G2DataMgr } from './DataMgr';
import { Const } from './define/Const';
import { COMMANDS, PROTO_FILE } from './define/commands';
import type { Messages } from './define/messages.gen';
import { G2EquipMgr } from './EquipMgr';
import { G2EventMgr } from './EventMgr';
import { InfoItemBag } from './info/InfoItemBag';
import { InfoRoleEquips } from './info/InfoRoleEquips';
import { G2NetMgr } from './NetMgr';
import { G2PropertyMgr } from './PropertyMgr';
import './battle/view/BattleResultDialog';

const [RIFLE, AXE, STICK, CROWBAR, TROUSERS, PACK, BOTTLE, BULLETS] = [
  10001, 10002, 10003, 10006, 10701, 10801, 80001, 50001,
];
const { EQUIP_SLOT_MAIN_WEAPON: MAIN, EQUIP_SLOT_SUB_WEAPON: SUB, EQUIP_SLOT_BAG: BACK } = Const;
const mgr = G2EquipMgr.inst();
const property = (id: number) => G2PropertyMgr.inst().getProperty(id);
const kindOf = (item: { getConfigID(): number } | null) => item && Const.getItemCfgIDBase(item.getConfigID());
const inBag = (kind: number) => G2BagMgr.inst().queryItemByConfigID(kind)[0];
let game: Game;
beforeEach(async () => {
  game = await enterGame();
});

/** The content of the records now, and after the next login. */
function told(worn: InfoRoleEquips, held: InfoItemBag | null) {
  const sorted = (items: { getID(): string }[]) => items.map(item => item.getID()).sort();
  const { equipedItems, plans, equipedBag, selectedPlan, unlockSpecialWeaponIds } = worn;
  return {
    worn: sorted([...equipedItems.values]),
    held: sorted([...held!.itemList()]),
    plans: plans.values.map(plan => ({
      ...plan,
      slots: plan.slots.keys.map(slot => [slot, plan.slots.get(slot)]).sort(),
    })),
    rest: [equipedBag, selectedPlan, unlockSpecialWeaponIds.array()],
  };
}
function expectInStep(): void {
  const [worn, held] = [new InfoRoleEquips(), new InfoItemBag()];
  const { role } = game.server;
  const message = structuredClone({ ...equips.roleInfo!(role), ...bag.roleInfo!(role) }) as unknown as Messages['Role'];
  worn.initFromOBJ(message.equips);
  held.initFromPb(message.items);
  expect(told(mgr.getRoleEquipsInfo()!, G2BagMgr.inst().getItemBagInfo())).toEqual(told(worn, held));
}

it('moves gear between four plans and the bag as the server does', async () => {
  carryOut(game.server.role, `BAG_UPDATE:${PACK},2`);
  await until(() => inBag(PACK));
  const [rifle, stick, pack] = [inBag(RIFLE).getID(), mgr.getEquipBySlot(MAIN)!.getID(), inBag(PACK).getID()];
  const capacity = property(Const.PROPERTY_BAG_CAP);
  await answer(done => mgr.rpcPuton(rifle, done));
  await answer(done => mgr.rpcPuton(pack, done));
  expect([kindOf(mgr.getEquipBySlot(MAIN)), kindOf(inBag(STICK))]).toEqual([RIFLE, STICK]);
  expect(property(Const.PROPERTY_BAG_CAP)).toBe(capacity + 12);

  await answer(done => mgr.rpcSwitchPlan(3, done));
  await answer(done => mgr.rpcPuton(rifle, done));
  await answer(done => mgr.rpcPuton(inBag(CROWBAR).getID(), done));
  await answer(done => mgr.rpcPuton(inBag(PACK).getID(), done)); // one bag for the other
  expect([mgr.getItemPlans(rifle).array(), kindOf(mgr.getEquipBySlot(BACK))]).toEqual([[0, 3], PACK]);
  expectInStep();

  await answer(done => mgr.rpcPuton(stick, done)); // the rifle stays on in the first plan
  expect([mgr.isEquipedInSelectedPlan(rifle), mgr.isEquipedInAnyPlan(rifle)]).toEqual([false, true]);
  expect(mgr.queryEquipList(MAIN).map(kindOf)).toEqual([STICK, RIFLE, AXE]);
  await answer(done => mgr.rpcPuton(rifle, done));
  await answer(done => mgr.rpcTakeoffAll(rifle, done));
  await answer(done => mgr.rpcTakeoff(BACK, done));
  expect([mgr.isEquipedInAnyPlan(rifle), property(Const.PROPERTY_BAG_CAP)]).toEqual([false, capacity]);

  await answer(done => mgr.rpcSetThrowSlot(Const.getItemCfgIDUnbinding(BOTTLE), done));
  await answer(done => mgr.rpcSetAutoThrow(true, done));
  await answer(done => mgr.rpcSetSelectWeapon(SUB, done));
  await answer(done => mgr.rpcUnlockSpecialWeapon(1, done));
  await answer(done => mgr.rpcSetSpecialWeapon(1, done));
  await answer(done => mgr.rpcSetAutoSpecialWeapon(true, done));
  expectInStep();
});

it('leaves all as it is when the server refuses', async () => {
  const { role } = game.server;
  const before = G2BagMgr.inst().report();
  mgr.rpcPuton(inBag(AXE).getID()); // for the third level
  await until(() => game.told.length === 1);
  mgr.rpcSetSpecialWeapon(2); // locked
  await until(() => game.told.length === 2);
  role.properties.set(Const.PROPERTY_BAG_CAP, 1);
  mgr.rpcTakeoff(MAIN); // no room
  await until(() => game.told.length === 3);
  expect([G2BagMgr.inst().report(), kindOf(mgr.getEquipBySlot(MAIN))]).toEqual([before, STICK]);
  expectInStep();

  carryOut(role, `BAG_UPDATE:${Const.getItemCfgIDBinding(CROWBAR)},-1,${PACK},1`);
  await until(() => inBag(PACK));
  await answer(done => mgr.rpcPuton(inBag(PACK).getID(), done));
  role.properties.set(Const.PROPERTY_BAG_CAP, G2BagMgr.inst().getItemBagInfo()!.itemList().length + 2);
  mgr.rpcTakeoff(BACK); // room for the bag itself, but not for what it holds
  await until(() => game.told.filter(line => line.includes('背包')).length === 2);
  expect(kindOf(mgr.getEquipBySlot(BACK))).toBe(PACK);
  expectInStep();
});

it('fights with what is on: it wears down, takes ammunition, and gives nothing once broken', async () => {
  await answer(done => mgr.rpcPuton(inBag(RIFLE).getID(), done));
  const [rifle, trousers] = [mgr.getEquipBySlot(MAIN)!, mgr.getEquipBySlot(Const.EQUIP_SLOT_PANTS)!];
  expect([kindOf(trousers), property(Const.PROPERTY_RIF_ATK), property(Const.PROPERTY_DEF)]).toEqual([TROUSERS, 46, 2]);
  const [bullets, durability] = [G2BagMgr.inst().countItemByConfigID(BULLETS), rifle.getDurability()];
  heldItem(game.server.role, trousers.getID()).durability = 100;

  const fight = fightMonsters(game.server.role, 1, { prepareSeconds: 0 });
  const [me] = fight.fighters;
  me.autoActions.add('attack');
  while (fight.winner === null) fight.pass(0.1);
  const shots = me.used.get(BULLETS)!;
  expect(shots).toBeGreaterThan(0);
  await until(() => trousers.getDurability() === 0);
  await until(() => property(Const.PROPERTY_DEF) === 0);
  expect(rifle.getDurability()).toBeLessThan(durability);
  expect(G2BagMgr.inst().countItemByConfigID(BULLETS)).toBe(bullets - shots);
  expect(property(Const.PROPERTY_RIF_ATK)).toBe(46);
});

it('asks nothing for a throwable that is installed already, in whichever form', async () => {
  expect(mgr.getThrowSlot()).toBe(BOTTLE);
  let answered = false;
  mgr.rpcSetThrowSlot(Const.getItemCfgIDBinding(BOTTLE), () => (answered = true));
  await answer(done => mgr.rpcSetThrowSlot(0, done));
  expect([answered, mgr.getThrowSlot()]).toEqual([false, 0]);
  const [most, held] = [G2DataMgr.inst().lookupItemThrow(BOTTLE)!.BattleMaxCount, 6];
  expect([mgr.getThrowItemBattleCount(BOTTLE), G2BagMgr.inst().countItemByConfigID(BOTTLE)]).toEqual([most, held]);
});

it('makes a record of a plan that the server has not told of when something is said of it', () => {
  const worn = mgr.getRoleEquipsInfo()!;
  const heard: unknown[] = [];
  const hub = G2EventMgr.inst();
  for (const event of [
    G2EventMgr.EVENT_ID_EQUIP_PLAN_SELECT_WEAPON_UPDATE,
    G2EventMgr.EVENT_ID_AUTO_SPECIAL_WEAPON_UPDATE,
  ]) {
    hub.on(event, null, (...news: unknown[]) => void heard.push(news));
  }
  const say = <C extends keyof typeof COMMANDS>(name: C, message: object) => {
    const [command, , type] = COMMANDS[name];
    hub.netDataEvent(
      G2NetMgr.SOCKETID_GATE,
      command,
      new Pack(command, GProtobuf.encode(PROTO_FILE, `game.${type}`, message), 0),
    );
  };
  worn.plans.clear();
  const auto = { planIdx: 0, auto: true };
  say('NET_PUSH_EQUIP_PLAN_AUTO_SPECIAL_WEAPON_UPDATE', auto); // nobody has asked for this plan yet
  say('NET_PUSH_EQUIP_PLAN_SELECT_WEAPON_UPDATE', { planIdx: 2, oldSelectWeapon: MAIN, newSelectWeapon: SUB });
  expect([worn.plans.keys, worn.plans.get(2)?.selectWeapon, heard]).toEqual([[2], SUB, [[2, MAIN, SUB]]]);
  expect(mgr.getSelectSpecialWeapon()).toBe(0);
  say('NET_PUSH_EQUIP_PLAN_AUTO_SPECIAL_WEAPON_UPDATE', auto);
  expect([mgr.getAutoSpecialWeapon(), heard.at(-1)]).toEqual([true, [0, true]]);
});

it('keeps the record of a piece that is taken off: screens go on reading it', async () => {
  const worn = mgr.getEquipBySlot(MAIN)!;
  await answer(done => mgr.rpcTakeoff(MAIN, done));
  await until(() => mgr.queryItem(worn.getID()) === null && inBag(STICK));
  expect(inBag(STICK)).toBe(worn);
});
