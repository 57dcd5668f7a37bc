import { stage } from 'engine';
import { until } from 'engine/testing/time';
import { G2QuestMgr } from 'g2/QuestMgr';
import { enterGame } from 'g2/testing/game';
import { expect, it } from 'vitest';
import { countExploring, countFight } from '../../../../server/areas/quests';
import { secondsToTomorrow } from '../../../../server/world';
import { QuestActivityRewardBoxView } from './QuestActivityRewardBoxView';
import type { QuestDailyItemView } from './QuestDailyItemView';
import { QuestDailyView } from './QuestDailyView';

const { BOX_UNAVALIABLE, BOX_AVALIABLE, BOX_CLOSED } = QuestActivityRewardBoxView;

it('hands in all that is done, opens a box once, and begins anew the next day', async () => {
  const { server, told } = await enterGame();
  const page = stage.addChild(new QuestDailyView());
  const rows = () => page.ui_listView.children as QuestDailyItemView[];
  const row = (name: string) => rows().find(({ m_name }) => m_name.text === name)!;
  const boxes = () => [20, 40, 60].map(points => page.getBoxView(points)!.ui_icon.skin);
  const [road, places, water] = ['清理公路', '四处看看', '两瓶净水'].map(row);
  expect([road.ui_fetchBtn.touch, water.ui_fetchBtn.touch]).toEqual(['off', 'auto']);

  countFight(server.role!, true, [1, 1, 1, 1, 1]);
  for (let i = 0; i < 2; i++) countExploring(server.role!);
  await until(() => road.m_progress.text === '进度: 5/5');
  road.onFetchBtnClick();
  await until(() => page.ui_activityPoint.text === '45');
  expect([road, water, places].map(each => each.ui_activeMask.visible)).toEqual([true, true, false]);
  expect([road.m_progress.text, places.m_progress.text]).toEqual(['今日已完成', '进度: 2/3']);
  expect(boxes()).toEqual([BOX_AVALIABLE, BOX_AVALIABLE, BOX_UNAVALIABLE]);

  page.onBoxClick(20);
  await until(() => boxes()[0] === BOX_CLOSED);
  expect(told).toContain('热咖啡 + 1');
  expect(page.ui_boxInfoBG.visible).toBe(false);
  for (const [points, middle] of [
    [20, 240],
    [60, 353.4],
    [100, 438],
  ]) {
    page.onBoxClick(points);
    expect([page.ui_boxInfoBG.visible, page.ui_boxInfoBG.x]).toEqual([true, middle]);
  }

  server.world.clockOffset = secondsToTomorrow();
  server.world.passTime();
  await until(() => G2QuestMgr.inst().getActivityPoint() === 0);
  expect([road.ui_activeMask.visible, road.ui_fetchBtn.touch, road.m_progress.text]).toEqual([
    false,
    'off',
    '进度: 0/5',
  ]);
  expect(boxes()).toEqual([BOX_UNAVALIABLE, BOX_UNAVALIABLE, BOX_UNAVALIABLE]);
  await until(() => water.ui_fetchBtn.touch === 'auto'); // what is left in the bag counts for the new day
  page.destroy();
});
