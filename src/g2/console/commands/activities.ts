/*
 * Console commands that open activity dialogs and drive the activity managers by hand. The
 * handlers take the parsed parameters and pass them on to manager singletons. Where a request is
 * answered later, `done` goes along as the manager's callback, so it is the manager that ends the
 * command.
 */
import { createView } from 'engine';
import { showActivityInfoDialog, showFestivalDialog } from 'g2/activity/festival';
import { command, inGame, number, text } from 'g2/console/command';
import { G2GiftCodeMgr } from 'g2/GiftCodeMgr';
import { ifStillHere } from 'g2/game/ifStillHere';
import { G2MazeMgr } from 'g2/maze/MazeMgr';
import { G2QifuMgr } from 'g2/QifuMgr';
import { G2ViewMgr } from 'g2/ViewMgr';

/**
 * The qifu dialog is created inside the callback given to `load`, so no view exists before the
 * load calls back, and `ifStillHere` wraps that callback.
 */
export const activities = inGame({
  'activity.show_festival': command('显示节日活动', {}, () => showFestivalDialog()),
  'activity.show_info': command('显示活动海报', {}, () => showActivityInfoDialog()),
  'qifu.show_dialog': command('显示春节活动', {}, () =>
    G2QifuMgr.inst().load(
      ifStillHere(() => G2ViewMgr.inst().showDialog(createView('g2.view.activity.qifu.QifuDialog'))),
    ),
  ),
  'qifu.pray': command('祈福', { count: number }, ({ count }, done) => G2QifuMgr.inst().qifu(count, done), {
    done: 'qifu响应',
  }),
  'qifu.fetch_reward': command(
    '领取累计祈福奖励',
    { index: number },
    ({ index }, done) => G2QifuMgr.inst().fetchReward(index, done),
    { done: 'fetchReward响应.' },
  ),
  'maze.show_dialog': command('显示迷宫活动', {}, () => G2MazeMgr.inst().showMazeDialog()),
  'maze.fetch_reward': command(
    '领取迷宫结局的奖励',
    { endingIndex: number },
    ({ endingIndex }, done) => G2MazeMgr.inst().rpcFetchReward(endingIndex, done),
    { missing: 'invalid params.' },
  ),
  'giftcode.query': command('查询礼包码', { code: text }, ({ code }) =>
    G2GiftCodeMgr.inst().queryCode(code, (errorCode: number, info: unknown) => {
      console.log(`_errorCode:${errorCode}`);
      console.log('info:');
      // Logged as its own argument, since a template would flatten an object to `[object Object]`.
      console.log(info);
    }),
  ),
});
