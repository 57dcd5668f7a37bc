import { host } from 'engine';
import { until } from 'engine/testing/time';
import { expect, it, onTestFinished } from 'vitest';
import { itemsOf } from '../../server/areas/bag';
import { setDurability, wornNow } from '../../server/areas/equips';
import { joinLeague } from '../../server/areas/leagues';
import { walletOf } from '../../server/areas/wallet';
import { carryOut } from '../../server/programs';
import type { Trial } from '../../server/trials';
import { G2BagMgr } from './BagMgr';
import { G2DataMgr } from './DataMgr';
import { Const } from './define/Const';
import { G2FurnMgr } from './FurnMgr';
import { G2GeneMgr } from './gene/GeneMgr';
import { G2LeagueMgr } from './LeagueMgr';
import { G2MakeMgr } from './MakeMgr';
import { G2MallMgr } from './MallMgr';
import { G2PlantMgr } from './PlantMgr';
import { G2RepairMgr } from './RepairMgr';
import { answer, enterHome, type Home, planFor } from './testing/home';
import { G2ViewMgr } from './ViewMgr';
import { G2WalletMgr } from './WalletMgr';

const [BOX, BENCH, PLANTER] = [20, 40, 130];
const [PLANK, FISH, POTATO, AXE_RECIPE, POTATO_SEED, MIND, WOOD] = [40001, 30001, 30003, 1, 1, 1, 2];
const GOODS = [PLANK, FISH, POTATO, 40002, 40003, 40004, 40005, 40006, 40010, 40012, 40304, 40305];

const stack = (kind: number) => G2BagMgr.inst().queryItemByConfigID(Const.getItemCfgIDBinding(kind))[0].getID();

/** What a player does with things and money at home: makes all ready and gives back the request, which is sent twice. */
type Deed = (home: Home) => Promise<(done: () => void) => unknown> | ((done: () => void) => unknown);
const DEEDS: Deed[] = [
  () => done => G2BagMgr.inst().splitItem(stack(PLANK), 3, done),
  () => done => G2BagMgr.inst().useItem(stack(FISH), false, 0, done),
  async home => {
    const bench = await home.furnish(BENCH);
    const worn = wornNow(home.server.role)[0];
    setDurability(home.server.role, worn, 0);
    const plan = await planFor(G2DataMgr.inst().lookupItemEquip(worn.configId)!.RepairCost!);
    return done => G2RepairMgr.inst().repair(worn.id, bench.getID(), plan, done);
  },
  async () => {
    const plan = await planFor(G2DataMgr.inst().campFurnLv(BOX, 1)!.Cost!);
    return done => G2FurnMgr.inst().createFurn(BOX, plan, done);
  },
  async home => {
    const box = await home.furnish(BOX);
    const plan = await planFor(G2DataMgr.inst().campFurnLv(BOX, 2)!.Cost!);
    return done => G2FurnMgr.inst().upgrade(box, plan, done);
  },
  async home => {
    const bench = await home.furnish(BENCH);
    const plan = await planFor(G2DataMgr.inst().lookupMakeRecipe(AXE_RECIPE)!.Cost);
    return done => G2MakeMgr.inst().make(bench.getID(), AXE_RECIPE, 1, plan, done);
  },
  async home => {
    const planter = await home.furnish(PLANTER);
    const plan = await planFor(`BAG_UPDATE:${POTATO},-1`);
    return done => G2PlantMgr.inst().plant(planter.getID(), POTATO_SEED, [0], plan, done);
  },
  () => done => G2GeneMgr.inst().rpcActiveSlot(MIND, done),
  () => done => G2GeneMgr.inst().rpcUpgradeSlot(MIND, done),
  async () => {
    await answer(done => G2MallMgr.inst().info(done));
    return done => G2MallMgr.inst().buy(G2MallMgr.inst().getMallInfo()!.items.keys[0], done);
  },
  async ({ server: { role } }) => {
    joinLeague(role);
    await answer(done => G2LeagueMgr.inst().syncDetail(done));
    return done => G2LeagueMgr.inst().donate(WOOD, stack(PLANK), 5, done);
  },
];

it.each<[server: string, Trial]>([
  ['answers long after its pushes', { late: 20 }],
  ['answers before its pushes', { first: true }],
  ['leaves the result of a success out', { bare: true }],
  ['refuses what is asked twice', { once: -5 }],
])('the bag and the purse are right with a server that %s', async (_, trial) => {
  const errors: string[] = [];
  host.onError = message => void errors.push(message);
  onTestFinished(() => void (host.onError = null));
  const home = await enterHome();
  const { role } = home.server;
  carryOut(role, ['KNOWLEDGE_INC_EXP:1,9999', ...GOODS.map(item => `BAG_UPDATE:${item},99`)].join(';'));
  const here = () =>
    G2BagMgr.inst()
      .getItemBagInfo()!
      .itemList()
      .map(item => `${item.getID()} ${item.getCount()}`);
  const there = () => itemsOf(role).map(({ id, count }) => `${id} ${count}`);
  const isSame = () => here().sort().join() === there().sort().join();
  await until(isSame);
  for (const prepare of DEEDS) {
    home.trials.clear();
    const act = await prepare(home);
    home.trials.set('*', trial);
    await answer(done => {
      act(done);
      act(() => {}); // the second of two quick taps
    });
    await until(isSame);
  }
  const purse = [...walletOf(role)];
  await until(() => purse.every(([id, amount]) => G2WalletMgr.inst().getValue(id) === amount));
  await until(() => !G2ViewMgr.inst().isLoading);
  expect(errors).toEqual([]);
});
