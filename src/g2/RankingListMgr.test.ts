import { until } from 'engine/testing/time';
import { expect, it } from 'vitest';
import { Const } from './define/Const';
import { InfoRankingList, InfoRankingUserData_PATA } from './info/InfoRankingList';
import { G2RankingListMgr } from './RankingListMgr';
import { openDialog } from './testing/dialogs';
import { enterGame } from './testing/game';
import { G2ViewMgr } from './ViewMgr';
import { NPCDialog } from './view/npc/NPCDialog';
import { RankingListDialog } from './view/ranklist/RankingListDialog';
import type { RankingListItem_FBJS } from './view/ranklist/RankingListItem_FBJS';
import type { RankingListItem_PATA } from './view/ranklist/RankingListItem_PATA';

const HUNTER = 2;
const TRIAL = 1;
const dialog = () => openDialog(RankingListDialog);
const rows = () => dialog().m_rankItemViews as (RankingListItem_FBJS | RankingListItem_PATA)[];

it('shows the board that somebody keeps, the farthest first, as soon as the server answers', async () => {
  const { trials, told } = await enterGame();
  trials.set('NET_RPC_RANKINGLIST', { error: -5, times: 1 });
  const hunter = new NPCDialog();
  hunter.setUserData(HUNTER);
  G2ViewMgr.inst().showDialog(hunter);
  expect(hunter.m_viewBtns.childByName('BTN_RANKLIST')).toBeTruthy();
  hunter.onRankListBtnClick();
  expect([dialog().ui_title.text, dialog().ui_tab.labels]).toEqual(['走夜路的人', ['强者试炼']]);
  await until(() => told.length);
  expect(rows()).toEqual([]);

  dialog().ui_tab.children[0].event('click');
  await until(() => rows().length);
  const waves = (rows() as RankingListItem_PATA[]).map(row => Number(row.ui_wave.text.match(/\d+/)));
  expect(waves).toEqual([...waves].sort((a, b) => b - a));
  expect(rows().map(row => row.ui_ranking.text)).toEqual(waves.map((_, i) => `NO.${i + 1}`));
});

it('shows teams with their time, makes no tab for an unknown board, and no rows of an unknown kind', async () => {
  const { trials } = await enterGame();
  const list = [88, 125].map(sortNum => ({ sortNum, userDataFBJS: { teamMembers: [] } }));
  trials.set('NET_RPC_RANKINGLIST', {
    change: reply => (reply.rankingList = { type: Const.RANKING_LIST_TYPE_FBJS, list }),
  });
  G2RankingListMgr.inst().showRankListDialog({ title: '', rankList: [99, TRIAL] });
  expect([dialog().ui_tab.labels, dialog().tabIndex2RankingID(0)]).toEqual([['强者试炼'], TRIAL]);
  await until(() => rows().length);
  expect((rows() as RankingListItem_FBJS[]).map(row => row.ui_time.text)).toEqual(['88秒', '125秒']);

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
