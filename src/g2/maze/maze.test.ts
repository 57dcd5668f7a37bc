/*
 * Exercises the maze's reward page and document dialog against a test server entered through
 * enterGame. openPage shows the dialog by way of the manager and returns the page with functions
 * that read its rows anew. The tests change the server role's progress with reachNextEnding, then
 * wait with until, because the rows and replies arrive later than the calls that ask for them.
 */
import { until } from 'engine/testing/time';
import { openDialog } from 'g2/testing/dialogs';
import { enterGame } from 'g2/testing/game';
import type { MazeDocumentTabViewUI } from 'ui/maze/MazeDocumentTabViewUI';
import { expect, it, vi } from 'vitest';
import { reachNextEnding } from '../../../server/areas/maze';
import { MazeDialog } from './MazeDialog';
import { MazeDocumentDialog } from './MazeDocumentDialog';
import { G2MazeMgr } from './MazeMgr';
import type { MazeRewardItemView } from './MazeRewardItemView';
import type { MazeRewardView } from './MazeRewardView';

function openPage() {
  G2MazeMgr.inst().showMazeDialog();
  const page = openDialog(MazeDialog).ui_stacksPH.children[0].children[0] as MazeRewardView;
  // The rows are read at call time, because the list is still empty when the page opens and fills
  // later.
  const rows = () => page.ui_listView.children as MazeRewardItemView[];
  // A fetched mark wins over the button's state: claimed first, then an empty string for a
  // disabled button, and waits when the button can be pressed.
  const looks = () => rows().map(row => (row.ui_fetched.visible ? 'claimed' : row.ui_fetchBtn.disabled ? '' : 'waits'));
  return { page, rows, looks };
}

it('names an ending when it is reached, and rewards it once', async () => {
  const { server, told } = await enterGame();
  // The ending is reached before the page opens, so the first row already waits for its reward.
  reachNextEnding(server.role);
  const { page, rows, looks } = openPage();
  await until(() => rows().length);
  expect(looks()).toEqual(['waits', '', '', '']);
  expect(rows().map(row => row.ui_name.text)).toEqual([
    '结局一：把灯留给后来的人',
    '七号门后的光',
    '走廊尽头的歌声',
    '红线的另一头',
  ]);
  expect(page.ui_unlockLabel.text).toBe('3/10');

  rows()[0].ui_fetchBtn.event('click');
  await until(() => looks()[0] === 'claimed');
  // Index 0 is claimed by now, 1 isn't reached, and 7 and -1 lie outside the four rows.
  for (const index of [0, 1, 7, -1]) {
    const heard = told.length;
    // A wrongly granted reward would push paid, so the wait ends either way and the comparison
    // below tells the two apart.
    G2MazeMgr.inst().rpcFetchReward(index, () => told.push('paid'));
    await until(() => told.length > heard);
  }
  expect(told.slice(-4)).toEqual(Array(4).fill('请求有误，请稍后再试'));
});

it('opens the papers that have been found, and says of others that they are missing', async () => {
  const { server } = await enterGame();
  // Opening the papers before the maze has loaded logs an error, which the spy both silences and
  // records.
  const errors = vi.spyOn(console, 'error').mockImplementation(() => {});
  const { page, rows } = openPage();
  page.ui_viewBtn.event('click');
  expect(openDialog(MazeDocumentDialog).ui_listView.children).toEqual([]);
  expect(errors).toHaveBeenCalled();
  // Closed so that the later wait is for the dialog with the loaded papers, not this empty one.
  openDialog(MazeDocumentDialog).close();

  await until(() => rows().length);
  reachNextEnding(server.role);
  G2MazeMgr.inst().rpcLoad(maze => G2MazeMgr.inst().showMazeDocumentDialog(maze));
  await until(() => openDialog(MazeDocumentDialog));
  const dialog = openDialog(MazeDocumentDialog);
  const tabs = dialog.ui_listView.children as MazeDocumentTabViewUI[];
  expect(tabs.map(tab => tab.ui_btn.label).slice(0, 4)).toEqual(['值班日志', '七号实验室', '给阿宁的信', '未收录']);
  expect(dialog.ui_contentHTML.innerHTML).toContain('第十一天');
  tabs[3].ui_btn.event('click');
  expect(dialog.ui_contentHTML.innerHTML).toContain('还没有找到');
});
