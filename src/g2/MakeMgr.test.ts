import { until } from 'engine/testing/time';
import { expect, it } from 'vitest';
import { carryOut } from '../../server/programs';
import { G2BagMgr } from './BagMgr';
import { G2CollectorMgr } from './CollectorMgr';
import { G2DataMgr } from './DataMgr';
import { Const } from './define/Const';
import { G2FurnMgr } from './FurnMgr';
import { G2GuideMgr } from './GuideMgr';
import { G2MakeMgr } from './MakeMgr';
import { G2PlantMgr } from './PlantMgr';
import { answer, enterHome, planFor } from './testing/home';
import 'g2/view/guide/GuideView';

const [WORKBENCH, PLANTER, COLLECTOR] = [40, 130, 150];
const [RIFLE, CLUB] = [1, 3];
const POTATO = 1;
const [BOTTLE, WATER] = [40295, 40206];
const DAY = 24 * 3600;

const held = (configID: number) => G2BagMgr.inst().countItemByConfigID(configID);

it('makes a weapon in its time, one order a place, and keeps it until the bag has room', async () => {
  const { server, told, furnish } = await enterHome();
  const bench = await furnish(WORKBENCH);
  const { ItemID, Cost, Time } = G2DataMgr.inst().lookupMakeRecipe(RIFLE)!;
  const make = async (count: number, done?: () => void) =>
    G2MakeMgr.inst().make(bench.getID(), RIFLE, count, await planFor(Cost, count), done);
  const fetch = (id: string, done?: () => void) => G2MakeMgr.inst().fetch(bench.getID(), id, done);
  const refused = async (reason: string) => {
    await until(() => told.some(line => line.includes(reason)));
    told.length = 0;
  };

  const before = held(ItemID);
  const [order] = await answer(done => make(1, done));
  expect([order.getRemainSeconds() > 0, bench.getMakeRecords().keys]).toEqual([true, []]);
  await answer(done => G2FurnMgr.inst().furnInfo(bench.getID(), done));
  expect(bench.getMakeRecords().keys).toEqual([order.getId()]);
  await make(1);
  await refused('没有空闲的工作位');

  server.world.clockOffset += Time;
  server.role.properties.set(Const.PROPERTY_BAG_CAP, 1);
  fetch(order.getId());
  await refused('背包空间不足');
  server.role.properties.set(Const.PROPERTY_BAG_CAP, 60);
  await answer(done => fetch(order.getId(), done));
  expect([held(ItemID), bench.getMakeRecords().keys]).toEqual([before + 1, []]);
});

it.each([
  ['leads a beginner who has made the first weapon to wearing it', RIFLE, G2GuideMgr.GUIDE_ID_6_EQUIP_WEAPON],
  ['leads nobody to a weapon who has made something else', CLUB, null],
])('%s', async (_name, recipe, guide) => {
  const { server, furnish } = await enterHome();
  carryOut(server.role, `BAG_UPDATE:${G2GuideMgr.GUIDE_WEAPON_CFG_ID},-1`);
  const bench = await furnish(WORKBENCH);
  const { Cost, Time } = G2DataMgr.inst().lookupMakeRecipe(recipe)!;
  const plan = await planFor(Cost);
  const [order] = await answer(done => G2MakeMgr.inst().make(bench.getID(), recipe, 1, plan, done));
  await answer(done => G2FurnMgr.inst().furnInfo(bench.getID(), done));
  server.world.clockOffset += Time;
  G2GuideMgr.inst().setGuide(G2GuideMgr.GUIDE_ID_4_MAKE_WEAPON);
  await answer(done => G2MakeMgr.inst().fetch(bench.getID(), order.getId(), done));
  expect(G2GuideMgr.inst().getGuideRunning()).toBe(guide);
});

it('sows, harvests what is ripe, and clears the rest away', async () => {
  const { server, furnish } = await enterHome();
  const planter = await furnish(PLANTER);
  const { ItemID, PlantCost, GrowTime } = G2DataMgr.inst().lookupPlant(POTATO)!;
  const before = held(ItemID);
  const plan = await planFor(PlantCost, 3);
  await answer(done => G2PlantMgr.inst().plant(planter.getID(), POTATO, [0, 1, 3], plan, done));
  expect([planter.plants.keys, held(ItemID)]).toEqual([[0, 1, 3], before - 3]);
  G2PlantMgr.inst().del(planter.getID(), 3);
  await until(() => planter.plants.keys.length === 2);
  server.world.clockOffset += GrowTime;
  G2PlantMgr.inst().harvest(planter.getID(), 1);
  await until(() => planter.plants.keys.length === 1);
  await answer(done => G2PlantMgr.inst().harvestAll(planter.getID(), [0, 3], done));
  expect([planter.plants.keys, held(ItemID) > before]).toEqual([[], true]);
});

it('collects rain up to the brim, and bottles it', async () => {
  const { server, furnish } = await enterHome();
  const collector = await furnish(COLLECTOR);
  const { Cap, Update } = G2DataMgr.inst().campFurnLv(COLLECTOR, 1)!.FuncParamCollectorST!;
  server.world.clockOffset += DAY;
  carryOut(server.role, `BAG_UPDATE:${BOTTLE},3`);
  await answer(done => G2FurnMgr.inst().furnInfo(collector.getID(), done));
  expect(collector.collectorVal).toBe(Cap);
  G2CollectorMgr.inst().updateFurnCollectVal(collector.getID(), 3);
  expect(collector.collectorVal).toBe(Cap);

  const [bottles, water] = [held(BOTTLE), held(WATER)];
  const plan = await planFor(Update!, 2);
  await answer(done => G2CollectorMgr.inst().collect(collector.getID(), 2, plan, done));
  expect([collector.collectorVal, held(BOTTLE), held(WATER)]).toEqual([Cap - 2, bottles - 2, water + 2]);
});
