import { Dialog, type Label, stage, View } from 'engine';
import { until } from 'engine/testing/time';
import { G2BagMgr } from 'g2/BagMgr';
import { Const } from 'g2/define/Const';
import { G2EventMgr } from 'g2/EventMgr';
import { G2LeagueMgr } from 'g2/LeagueMgr';
import { openDialog, openDialogs } from 'g2/testing/dialogs';
import { enterGame } from 'g2/testing/game';
import { answer } from 'g2/testing/home';
import { G2ViewMgr } from 'g2/ViewMgr';
import { expect, it, onTestFinished } from 'vitest';
import { itemsOf } from '../../../../server/areas/bag';
import { joinLeague, leagueOf, takeTheChair } from '../../../../server/areas/leagues';
import { carryOut } from '../../../../server/programs';
import { LeagueBuildingView } from './LeagueBuildingView';
import { LeagueCampView } from './LeagueCampView';
import { LeagueDonateDialog } from './LeagueDonateDialog';
import { LeagueMatrialsView } from './LeagueMatrialsView';
import { LeagueUpgradeDialog } from './LeagueUpgradeDialog';
import { LeagueWarehouseDialog } from './LeagueWarehouseDialog';
import type { LeagueWarehouseItemView } from './LeagueWarehouseItemView';

const [STEEL, WOOD, FUEL, FOOD] = [1, 2, 4, 5];
const STEEL_PLATE = 40003;

async function enterAsMember(lv: number) {
  const game = await enterGame();
  const { role } = game.server;
  joinLeague(role);
  leagueOf(role)!.lv = lv;
  await answer(done => G2LeagueMgr.inst().syncDetail(done));
  return { ...game, role };
}
const texts = (labels: Label[]) => labels.map(({ text }) => text);

it('opens the houses that the league has reached, and raises it for the chairman', async () => {
  const { role, told } = await enterAsMember(1);
  const camp = new LeagueCampView();
  G2ViewMgr.inst().showNode(camp, G2ViewMgr.LAYER_GAME);
  const houses = () => camp.children.filter(child => child instanceof LeagueBuildingView);
  const locked = () => houses().map(({ ui_lock }) => ui_lock.visible);
  expect(texts(houses().map(({ ui_name }) => ui_name))).toEqual(['地下通道', '仓库', '商店（联盟2级解锁）']);
  expect(locked()).toEqual([false, false, true]);
  for (const id of [Const.LEAGUE_BUILDING_ID_SD, Const.LEAGUE_BUILDING_ID_CK]) camp.onBuildingClick(id);
  expect(openDialogs(Dialog)).toEqual([openDialog(LeagueWarehouseDialog)]);

  carryOut(role, 'BAG_UPDATE:40001,60,40003,14');
  const give = async (material: number, kind: number, count: number) => {
    const { id } = itemsOf(role).find(({ configId }) => configId === Const.getItemCfgIDBinding(kind))!;
    await answer(done => G2LeagueMgr.inst().donate(material, id, count, done));
  };
  await give(WOOD, 40001, 60);
  await give(STEEL, STEEL_PLATE, 13);
  camp.ui_upgradeBtn.event('click');
  await until(() => openDialog(LeagueUpgradeDialog));
  const dialog = openDialog(LeagueUpgradeDialog);
  const needs = () =>
    (dialog as any).m_materialsView.children.map(({ ui_count }: any) => [ui_count.text, ui_count.color]);
  expect(needs()).toEqual([
    ['60/60', '#3b9722'],
    ['39/40', '#b41b16'],
  ]);

  told.length = 0;
  dialog.onUpgradeBtnClick();
  takeTheChair(role);
  await until(() => G2LeagueMgr.inst().getLeagueRole() === Const.LEAGUE_ROLE_CHAIRMAN);
  dialog.onUpgradeBtnClick();
  await until(() => told.length === 2);
  expect(told).toEqual(['只有会长可以升级联盟。', '联盟物资不足']);
  await give(STEEL, STEEL_PLATE, 1);
  dialog.onUpgradeBtnClick();
  await until(() => dialog.ui_lv.text === '当前联盟等级:2');
  expect(told.at(-1)).toBe('联盟升到了2级。');
  expect(locked()).toEqual([false, false, false]);

  G2LeagueMgr.inst().getDetailInfo()!.lv = 5;
  dialog.refreshView();
  const { ui_upgradeView, ui_upgradeMaxView, ui_upgradeBtn } = dialog;
  expect([ui_upgradeView.visible, ui_upgradeMaxView.visible, ui_upgradeBtn.disabled]).toEqual([false, true, true]);

  G2EventMgr.inst().event(G2EventMgr.EVENT_ID_ROLE_LEAGUE_UPDATE, ['', Const.LEAGUE_ROLE_UNKNOWN]);
  expect(camp.displayedInStage).toBe(false);
});

it('is closed to who was removed while another tab was on show', async () => {
  await enterAsMember(1);
  const tab = stage.addChild(new View());
  onTestFinished(() => tab.destroy());
  const camp = tab.addChild(new LeagueCampView());
  tab.removeSelf();
  stage.addChild(tab);
  expect(camp.displayedInStage).toBe(true);
  tab.removeSelf();
  await answer(done => G2LeagueMgr.inst().exit(done));
  stage.addChild(tab);
  expect(camp.displayedInStage).toBe(false);
});

it('takes its dialogs along when the role is removed from the league', async () => {
  const { server } = await enterAsMember(3);
  G2LeagueMgr.inst().showWarehouseDialog();
  G2LeagueMgr.inst().showDonateDialog(WOOD);
  expect(openDialogs(Dialog).length).toBe(2);
  server.push('NET_PUSH_LEAGUE_UPDATE', { leagueID: '', leagueRole: Const.LEAGUE_ROLE_UNKNOWN, leagueName: '' });
  await until(() => !openDialogs(Dialog).length);
});

it('takes from the chosen stack for the league, and shows at once what came of it', async () => {
  await enterAsMember(3);
  G2LeagueMgr.inst().showWarehouseDialog();
  const rows = () => openDialog(LeagueWarehouseDialog).ui_listView.children as LeagueWarehouseItemView[];
  expect(rows().map(({ ui_materialName }) => ui_materialName.text)).toEqual(Array(5).fill('------'));
  await until(() => rows()[0].ui_materialName.text === '钢材');
  expect(rows()[0].ui_dailyDonateLimit.text).toBe('今日剩余钢材空间:450');
  expect(rows().map(({ ui_dailyDonateLimit }) => ui_dailyDonateLimit.visible)).toEqual([true, true, true, true, false]);

  rows()[0].onDonateBtnClick();
  const dialog = openDialog(LeagueDonateDialog);
  const most = dialog.getSelectedItem()!.getCount();
  const { ui_btnAdd, ui_btnSub } = dialog;
  for (const button of [ui_btnSub, ui_btnAdd, ui_btnAdd]) button.event('click');
  expect([dialog.ui_count.text, dialog.ui_countSlider.max]).toEqual(['3', most]);
  dialog.onDonateBtnClick();
  await until(() => rows()[0].ui_dailyDonateLimit.text === '今日剩余钢材空间:441');
  expect(dialog.ui_remainDailyDonate.text).toBe('今日剩余钢材空间:441');
  expect([dialog.ui_count.text, dialog.ui_countSlider.max]).toEqual(['1', most - 3]);
});

it.each([
  ['with nothing to give', FUEL, true],
  ['without a limit', FOOD, false],
])('offers a donation %s', async (_case, material, isEmpty) => {
  const { role } = await enterAsMember(3);
  const fuels = itemsOf(role).filter(({ configId }) => [40009, 40015].includes(configId % 1e8));
  if (fuels.length) carryOut(role, fuels.map(({ id, count }) => `BAG_UPDATE:${id},${-count}`).join(';'));
  await until(() => ![40009, 40015].some(kind => G2BagMgr.inst().countItemByConfigID(kind)));
  G2LeagueMgr.inst().showDonateDialog(material);
  const { ui_selectNone, ui_selectHas, ui_donateBtn, ui_remainDailyDonate } = openDialog(LeagueDonateDialog);
  expect([ui_selectNone.visible, ui_selectHas.visible, ui_donateBtn.gray]).toEqual([isEmpty, !isEmpty, isEmpty]);
  if (!isEmpty) expect(ui_remainDailyDonate.visible).toBe(false);
});

it('shows costs in one row', async () => {
  await enterGame();
  const row = new LeagueMatrialsView();
  row.setUserData([3, 5, 4, 2]);
  expect(row.children.map((cell: any) => [cell.x, cell.ui_count.text])).toEqual([
    [0, '5'],
    [110, '2'],
  ]);
  expect([row.width, row.height]).toEqual([210, 100]);
  row.setUserData([]);
  expect([row.width, row.height]).toEqual([0, 0]);
});
