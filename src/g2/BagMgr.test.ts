import { Dictionary } from 'engine';
import { until } from 'engine/testing/time';
import { expect, it } from 'vitest';
import { G2BagMgr } from './BagMgr';
import { Const } from './define/Const';
import { G2EventMgr } from './EventMgr';
import { G2ItemMgr } from './ItemMgr';
import { InfoCostCollections } from './info/InfoCostCollections';
import { InfoRoleProgram } from './info/InfoRoleProgram';
import { G2PropertyMgr } from './PropertyMgr';
import { enterGame } from './testing/game';
import { G2WalletMgr } from './WalletMgr';
import './view/common/GiftDialog';

const FISH = 30001;
const PLANK = 40001;
const STEEL = 40003;

const bag = () => G2BagMgr.inst();
const stackOf = (configID: number) => bag().queryItemByConfigID(configID)[0];
const answered = (ask: (done: () => void) => void) => {
  let done = false;
  ask(() => (done = true));
  return until(() => done);
};

it('eats from a stack, and tells what it was good for', async () => {
  const { server, told } = await enterGame();
  server.role.properties.set(Const.PROPERTY_HUG, 100);
  const [fish, count] = [stackOf(FISH), bag().countItemByConfigID(FISH)];
  await answered(done => bag().useItem(fish.getID(), true, 0, done));
  expect(bag().countItemByConfigID(FISH)).toBe(count - 5);
  expect(G2PropertyMgr.inst().getProperty(Const.PROPERTY_HUG)).toBe(200); // full
  expect(told).toContain('鱼罐头 -5');
});

it('gives exactly what was chosen from a pack; one that does not fit stays closed', async () => {
  const { server, told } = await enterGame();
  const pack = stackOf(60004);
  const ammo = bag().countItemByConfigID(50001);
  await answered(done => bag().useItem(pack.getID(), false, 2, done));
  expect([pack.getCount(), bag().countItemByConfigID(50001)]).toEqual([2, ammo + 40]);

  server.role.properties.set(Const.PROPERTY_BAG_CAP, 1);
  bag().useItem(pack.getID(), false, 1);
  await until(() => told.some(line => line.includes('背包')));
  expect(pack.getCount()).toBe(2);
});

it('splits, binds, locks and drops a stack', async () => {
  const { told } = await enterGame();
  const plank = stackOf(PLANK);
  await answered(done => bag().splitItem(plank.getID(), 6, done));
  expect(
    bag()
      .queryItemByConfigID(PLANK)
      .map(item => item.getCount()),
  ).toEqual([54, 6]);
  bag().splitItem(plank.getID(), 0);
  expect(told.slice(-2)).toEqual(['拆分成功', '无效的拆分数量.']);

  const [unbound] = bag().getBMartSellableItems();
  await answered(done => bag().bindItem(unbound.getID(), done));
  expect(bag().getBMartSellableItems()).not.toContain(unbound);

  G2ItemMgr.inst().rpcSetLock(plank.getID(), true);
  await until(() => plank.getLock());
  bag().destroyItem(plank.getID());
  await until(() => told.length > 3);
  expect(bag().exist(plank.getID())).toBe(true);
  const other = bag().queryItemByConfigID(PLANK)[1];
  bag().destroyItem(other.getID());
  await until(() => !bag().exist(other.getID()));
});

it('tells how often a cost can be paid, and from which stacks', async () => {
  await enterGame();
  const times = (cost: string) => bag().getMaxMake(new InfoRoleProgram(cost));
  const [bound, unbound] = bag().queryItemByConfigID(STEEL);
  expect([bound.getCount(), unbound.getCount()]).toEqual([15, 20]);
  expect(times(`BAG_UPDATE:${STEEL},-4`)).toBe(8);
  expect(times(`BAG_UPDATE:${unbound.getConfigID()},-4`)).toBe(5);
  expect(times('PROPERTY_UPDATE:8,-4')).toBe(999);
  bound.lock = true;
  expect(times(`BAG_UPDATE:${STEEL},-4`)).toBe(5);

  const costs = new Dictionary<number, number>();
  costs.set(STEEL, 3);
  const stock = new InfoCostCollections();
  bag().drawCostCollection(costs, stock);
  expect(stock.list.map(({ furnID, itemCount }) => [furnID, itemCount])).toEqual([
    ['', 15],
    ['', 20],
  ]);
});

it('drops what a push says of stacks that the bag does not have', async () => {
  const { server } = await enterGame();
  const heard: unknown[] = [];
  G2EventMgr.inst().on(G2EventMgr.EVENT_ID_ITEMBAG_UPDATE, null, (_new, updates, deleted) =>
    heard.push(updates.length, deleted.length),
  );
  const updateItems = [{ itemId: 'gone', oldCount: 1, newCount: 2 }];
  server.push('NETCMD_ITEMBAG_UPDATE_PUSH', { updateItems, deleteItems: ['gone'] });
  server.push('NET_PUSH_WALLET_UPDATE', { walletID: 1, oldVal: 500, newVal: 480 });
  await until(() => heard.length);
  await until(() => G2WalletMgr.inst().getValue(1) === 480);
  expect(heard).toEqual([0, 0]);
});
