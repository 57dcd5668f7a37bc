import { stage } from 'engine';
import { until } from 'engine/testing/time';
import { tap, tapOn } from 'engine/testing/touch';
import { G2BagMgr } from 'g2/BagMgr';
import { G2CampMgr } from 'g2/CampMgr';
import { syncServerTime } from 'g2/common/serverTime';
import { G2DataMgr } from 'g2/DataMgr';
import { Const } from 'g2/define/Const';
import { G2EventMgr } from 'g2/EventMgr';
import { G2FurnMgr } from 'g2/FurnMgr';
import type { InfoCampFurn } from 'g2/info/InfoCampFurn';
import { G2TimeWeatherMgr } from 'g2/TimeWeatherMgr';
import { openDialogs } from 'g2/testing/dialogs';
import { answer, enterHome } from 'g2/testing/home';
import { G2ViewMgr } from 'g2/ViewMgr';
import { expect, it, onTestFinished } from 'vitest';
import { sow } from '../../../../server/areas/planting';
import { furnitureOf } from '../../../../server/camp/camps';
import { playNeighbour } from '../../../../server/camp/neighbours';
import { carryOut } from '../../../../server/programs';
import { FurnFrameDialog } from './FurnFrameDialog';
import { FurnFuncCollectorView } from './FurnFuncCollectorView';
import { FurnFuncPlantSelectDialog } from './FurnFuncPlantSelectDialog';
import { FurnFuncPlantView } from './FurnFuncPlantView';
import type { FurnFuncPlantView_Slot } from './FurnFuncPlantView_Slot';

const [PLANTER, COLLECTOR] = [130, 150];
const [POTATO, CORN] = [30003, 30004];
const CORN_SEED = 2;
const [BOTTLE, WATER] = [40295, 40206];
const [SUN, RAIN] = [1, 2];

const held = (item: number) => G2BagMgr.inst().countItemByConfigID(item);
const refresh = (furn: InfoCampFurn) => answer(done => G2FurnMgr.inst().furnInfo(furn.getID(), done));

/** The page of a piece of furniture, on the stage, after the server's answer. */
async function showPage<Page extends FurnFuncPlantView | FurnFuncCollectorView>(page: Page, furn: InfoCampFurn) {
  await refresh(furn);
  page.setUserData(furn);
  stage.addChild(page);
  onTestFinished(() => page.destroy());
  return page;
}

it('plants as many free slots as can be paid, and comes back to the planter', async () => {
  const { server, told, furnish } = await enterHome();
  const planter = await furnish(PLANTER);
  playNeighbour(server.role, 'plant');
  carryOut(server.role, `BAG_UPDATE:${CORN},2`);
  await refresh(planter);
  const open = async () => {
    const dialog = new FurnFuncPlantSelectDialog();
    dialog.setUserData({ mode: FurnFuncPlantSelectDialog.MODE_PLANT_ALL, furnInfo: planter });
    G2ViewMgr.inst().showDialog(dialog, true);
    await until(() => dialog.ui_listView.children.length);
    return dialog;
  };

  const dialog = await open();
  tapOn(dialog.ui_listView.children[1]);
  tapOn(dialog.ui_plantBtn);
  tapOn(dialog.ui_plantBtn);
  await until(() => openDialogs(FurnFrameDialog).length);
  expect([planter.plants.keys, held(CORN), dialog.displayedInStage]).toEqual([[0, 1, 2], 0, false]);

  const again = await open();
  again.select(CORN_SEED);
  again.plantAll();
  again.select(1);
  again.onPlantBtnClick();
  await until(() => planter.plants.keys.length === 4);
  const full = await open();
  full.plantAll();
  const tips = told.filter(line => line.endsWith('.'));
  expect([tips, held(POTATO)]).toEqual([['物品不足.', '种植盆已经种满了.'], 4]);
});

it('shows when a plant is ripe, whose it is, and lets everybody harvest only the own ones', async () => {
  const { server, told, furnish } = await enterHome();
  const planter = await furnish(PLANTER);
  playNeighbour(server.role, 'plant');
  const page = await showPage(new FurnFuncPlantView(), planter);
  const cells = () => page.m_listView.children as FurnFuncPlantView_Slot[];
  const looks = () =>
    cells().map(({ m_viewNone, m_btnHarvest }) =>
      m_viewNone.visible ? 'free' : m_btnHarvest.visible ? 'ripe' : 'grows',
    );
  const free = ['free', 'free', 'free'];
  expect([looks(), cells()[0].m_labelTime.visible]).toEqual([['grows', ...free], true]);

  const plant = planter.getPlantBySlot(0)!;
  server.world.clockOffset += plant.getGrowTime();
  syncServerTime(server.world.now());
  plant.setStatus(Const.PLANT_STATUS_COMPLETE);
  const { EVENT_ID_PLANT_STATUS_UPDATE: RIPE } = G2EventMgr;
  for (const slot of [['other', 0] as const, [planter.getID(), 1] as const]) G2EventMgr.inst().event(RIPE, [...slot]);
  expect(looks()).toEqual(['grows', ...free]);
  G2EventMgr.inst().event(RIPE, [planter.getID(), 0]);
  expect([looks(), cells()[0].m_labelTime.visible]).toEqual([['ripe', ...free], false]);

  page.onHarvestAllBtnClick();
  cells()[0].onHarvestBtnClick();
  await until(() => told.length === 2);
  expect([told, looks()]).toEqual([
    ['没有可以收获的植物.', '只有种植者才能收获'],
    ['ripe', ...free],
  ]);
  const names = ['六个字的名字', '七个字的长名字'].map(name => {
    plant.ownerName = name;
    cells()[0].refreshView();
    return cells()[0].ui_owner.text;
  });
  expect(names).toEqual(['种植者:六个字的名字', '种植者:七个字的长...']);
  cells()[0].clearBtnClickConfirm(true);
  await until(() => looks()[0] === 'free');
});

it('offers no seeds to the second of two quick taps that harvest', async () => {
  const { server, furnish } = await enterHome();
  const planter = await furnish(PLANTER);
  sow(server.role, furnitureOf(server.role, planter.getID()), 0, 1).growTime = 0;
  const page = await showPage(new FurnFuncPlantView(), planter);
  const cell = () => page.m_listView.children[0] as FurnFuncPlantView_Slot;
  const { x, y } = cell().m_btnHarvest.stageRect();
  tap(x, y);
  await until(() => cell().m_viewNone.visible);
  tap(x, y, 100);
  expect(openDialogs(FurnFuncPlantSelectDialog).length).toBe(0);
});

it('fills with each hour of rain while it shows, and gives water for bottles', async () => {
  const { server, trials, told, furnish } = await enterHome();
  server.world.clockOffset = 60 - (server.world.nowSec() % 60); // the next hour is far away
  server.world.passTime();
  const collector = await furnish(COLLECTOR);
  const { Cap } = G2DataMgr.inst().campFurnLv(COLLECTOR, 1)!.FuncParamCollectorST!;
  const page = await showPage(new FurnFuncCollectorView(), collector);
  const { ui_countSlider: slider, ui_btnAdd, ui_btnSub, ui_count, ui_collectCountLabel: label } = page;
  await until(() => label.text.endsWith(`0/${Cap}`));

  const fill = (water: number) => {
    furnitureOf(server.role, collector.getID()).water.amount = collector.collectorVal = water;
    page.refreshCountView();
  };
  const state = () => (slider.disabled ? 'off' : `${ui_count.text} of ${slider.max}`);
  const cases: [water: number, bottles: number, state: string, tip?: string][] = [
    [0, 0, 'off', '没有足够的雨水.'],
    [5, 0, 'off', '没有足够的道具'],
    [5, 3, '1 of 3'],
    [2, 3, '1 of 2'],
  ];
  for (const [water, bottles, expected, tip] of cases) {
    if (bottles > held(BOTTLE)) carryOut(server.role, `BAG_UPDATE:${BOTTLE},${bottles}`);
    await until(() => held(BOTTLE) === bottles);
    fill(water);
    expect(state()).toBe(expected);
    if (!tip) continue;
    page.onCollectBtnClick();
    expect(told).toContain(tip);
  }

  let hours = 0;
  const hour = async (weatherID: number) => {
    server.push('NET_PUSH_TIME', { hour: ++hours, weatherID });
    await until(() => G2TimeWeatherMgr.inst().getTimeWeatherInfo()?.hour === hours);
    return [collector.collectorVal, state()];
  };
  fill(Cap - 1);
  ui_btnAdd.event('click');
  expect([await hour(SUN), await hour(RAIN), await hour(RAIN)]).toEqual([
    [Cap - 1, '2 of 3'],
    [Cap, '1 of 3'],
    [Cap, '1 of 3'],
  ]);

  for (const button of [ui_btnAdd, ui_btnAdd, ui_btnAdd, ui_btnSub]) button.event('click');
  tapOn(page.ui_collectBtn);
  page.refreshCountView();
  await until(() => label.text.endsWith(`${Cap - 2}/${Cap}`));
  expect([told.includes('收集成功.'), held(BOTTLE), held(WATER), state()]).toEqual([true, 1, 2, '1 of 1']);

  trials.set('NET_RPC_CAMP_SYNC_CISS', { delay: 30 });
  page.removeSelf();
  stage.addChild(page);
  page.removeSelf();
  await answer(done => G2CampMgr.inst().syncCISS(done)); // comes after that of the page
  expect(await hour(RAIN)).toEqual([Cap - 2, '1 of 1']);
});
