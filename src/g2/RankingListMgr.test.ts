import { until } from 'engine/testing/time';
import { expect, it } from 'vitest';
import { InfoRankingList, InfoRankingUserData_PATA } from './info/InfoRankingList';
import { G2RankingListMgr } from './RankingListMgr';
import { openDialog } from './testing/dialogs';
import { enterGame } from './testing/game';
import { G2ViewMgr } from './ViewMgr';
import { NPCDialog } from './view/npc/NPCDialog';
import { RankingListDialog } from './view/ranklist/RankingListDialog';
import { RankingListItem_FBJS } from './view/ranklist/RankingListItem_FBJS';
import { RankingListItem_PATA } from './view/ranklist/RankingListItem_PATA';

const HUNTER = 2;
const [RACE, TOWER] = [1, 3];
const dialog = () => openDialog(RankingListDialog);
const rows = () => dialog().m_rankItemViews as (RankingListItem_FBJS | RankingListItem_PATA)[];

it('shows the boards that somebody keeps: teams by their time, climbers by their waves', async () => {
  const { trials, told } = await enterGame();
  const hunter = new NPCDialog();
  hunter.setUserData(HUNTER);
  G2ViewMgr.inst().showDialog(hunter);
  expect(hunter.m_viewBtns.childByName('BTN_RANKLIST')).toBeTruthy();
  hunter.onRankListBtnClick();
  expect([dialog().ui_title.text, dialog().ui_tab.labels]).toEqual([
    '走夜路的人',
    ['地铁清障', '隧道突围', '百货高楼'],
  ]);
  await until(() => rows().length);
  const times = rows().map(row => Number.parseInt(row.ui_time.text, 10));
  expect(times).toEqual([...times].sort((a, b) => a - b));
  expect(rows().map(row => row.ui_ranking.text)).toEqual(times.map((_, i) => `NO.${i + 1}`));
  expect(rows()[0]).toBeInstanceOf(RankingListItem_FBJS);

  trials.set('NET_RPC_RANKINGLIST', { error: -5 });
  dialog().ui_tab.selectedIndex = 2;
  await until(() => told.length);
  expect(rows()[0]).toBeInstanceOf(RankingListItem_FBJS);
  trials.clear();
  dialog().ui_tab.children[2].event('click');
  await until(() => rows()[0] instanceof RankingListItem_PATA);
  expect((rows()[0] as RankingListItem_PATA).ui_wave.text).toBe('攻略到第26波');
});

it('makes no tab for a board that no table names, and no rows of a kind that it does not know', async () => {
  await enterGame();
  G2RankingListMgr.inst().showRankListDialog({ title: '', rankList: [99, TOWER, RACE] });
  expect([dialog().ui_tab.labels, dialog().tabIndex2RankingID(0)]).toEqual([['百货高楼', '地铁清障'], TOWER]);
  await until(() => rows().length);

  const unknown = new InfoRankingList();
  unknown.initFromObj({ type: 3, list: [{ sortNum: 1 }] });
  dialog().displayRankingList(unknown);
  expect(rows()).toEqual([]);
});

it.each([
  [120_915, 12, 85],
  [120_000, 12, 1000],
  [10_999, 1, 1],
])('reads %i as waves and seconds', (sortNum, wave, time) => {
  expect(InfoRankingUserData_PATA.getWaveAndTimeFromSortNum(sortNum)).toEqual({ wave, time });
});
