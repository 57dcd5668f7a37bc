import { until } from 'engine/testing/time';
import { tapOn } from 'engine/testing/touch';
import { GNet } from 'g/net/GNet';
import { beforeEach, expect, it, vi } from 'vitest';
import { secondsToTomorrow } from '../../server/world';
import { G2AccountMgr } from './account/AccountMgr';
import { InfoAccount } from './account/InfoAccount';
import { G2CacheMgr } from './CacheMgr';
import { G2EventMgr } from './EventMgr';
import { G2FCMMgr } from './FCMMgr';
import { G2GameMgr } from './GameMgr';
import { G2NetMgr } from './NetMgr';
import { G2NodeMgr } from './NodeMgr';
import { InfoSMRZ } from './smrz/InfoSMRZ';
import { G2SMRZMgr } from './smrz/SMRZMgr';
import { G2SMRZRegDialog } from './smrz/SMRZRegDialog';
import { openDialog, openDialogs } from './testing/dialogs';
import { enterGame } from './testing/game';
import { G2ViewMgr } from './ViewMgr';
import { InfoDialog } from './view/common/InfoDialog';
import { FCMInfoDialog } from './view/fcm/FCMInfoDialog';
import { FCMTimeoutDialog } from './view/fcm/FCMTimeoutDialog';
import { FCMTimeoutWarnDialog } from './view/fcm/FCMTimeoutWarnDialog';
import { TabViewNode } from './view/node/TabViewNode';
import 'ui/affair/ExploreLoadingViewUI';

const limits = G2FCMMgr.inst();
const isConnected = () => !!GNet.lookupSocket(G2NetMgr.SOCKETID_GATE);

beforeEach(() => {
  G2CacheMgr.inst().set(G2CacheMgr.CACHE_ID_ACCOUNT_INFO, new InfoAccount());
  vi.spyOn(G2AccountMgr.inst(), 'showAccountScene').mockReturnValue();
});

it('counts the minutes down, warns once, and ends the game with whatever is under way', async () => {
  const { server, trials } = await enterGame({ limitsPlayTime: true, clockOffset: secondsToTomorrow() });
  limits.showInfoDialog();
  await until(() => openDialog(FCMInfoDialog));
  expect(openDialog(FCMInfoDialog).ui_fcmMinutes.text).toBe('今日剩余游戏时间:60分钟');

  server.world.clockOffset += 51 * 60;
  for (let i = 0; i < 2; i++) server.world.passTime();
  await until(() => openDialog(FCMTimeoutWarnDialog));
  expect([openDialogs(FCMInfoDialog), openDialog(FCMTimeoutWarnDialog).ui_label.text]).toEqual([
    [],
    expect.stringContaining('不足10分钟'),
  ]);
  tapOn(openDialog(FCMTimeoutWarnDialog).ui_closeBtn);

  for (const name of ['NET_RPC_FCM_REMAINMINUTES', 'NET_RPC_NODE_EXPLORE_WAIT']) trials.set(name, { silent: true });
  limits.showInfoDialog();
  G2NodeMgr.inst().exploreWait();
  server.world.clockOffset += 10 * 60;
  server.world.passTime();
  await until(() => openDialog(FCMTimeoutDialog));
  G2SMRZMgr.inst().setSmrzInfo(new InfoSMRZ()); // given at the last moment
  limits.setSMRZOK(null);
  expect([isConnected(), G2ViewMgr.inst().getLayer(G2ViewMgr.LAYER_LOADING).children]).toEqual([false, []]);
  tapOn(openDialog(FCMTimeoutDialog).ui_logoutBtn);
  expect(G2AccountMgr.inst().showAccountScene).toHaveBeenCalledOnce();
});

it('lifts the limit once the game server has heard of the real name', async () => {
  const { server, told, trials } = await enterGame({ limitsPlayTime: true });
  const tab = new TabViewNode();
  G2ViewMgr.inst().showScene(tab);
  expect(tab.ui_fcmBtn.visible).toBe(true);
  const lifted = vi.fn();
  G2EventMgr.inst().on(G2EventMgr.EVENT_ID_SMRZ_OK, null, () => lifted(openDialogs(G2SMRZRegDialog).length));
  G2SMRZMgr.inst().showRegDialog(null, true);
  const dialog = openDialog(G2SMRZRegDialog);
  dialog.ui_realName.text = '林远';
  dialog.ui_identity.text = '11010519491231002X';
  trials.set('NET_RPC_FCM_SMRZ_OK', { delay: 30 });
  tapOn(dialog.ui_regBtn);
  await until(() => told.length);
  expect([told, openDialogs(G2SMRZRegDialog), lifted.mock.calls]).toEqual([['实名认证成功.'], [dialog], []]);
  await until(() => lifted.mock.calls.length);
  expect([lifted.mock.calls, tab.ui_fcmBtn.visible]).toEqual([[[0]], false]);

  const push = vi.spyOn(server, 'push');
  server.world.clockOffset += 70 * 60;
  server.world.passTime();
  expect(push.mock.calls.filter(([name]) => name.includes('FCM'))).toEqual([]);
});

it('leads out with a word also when no limit was known', async () => {
  const { server } = await enterGame();
  const logout = vi.spyOn(G2GameMgr.inst(), 'logout');
  server.push('NET_PUSH_FCM_TIMEOUT_WARN', null);
  server.push('NET_PUSH_FCM_TIMEOUT', null);
  await until(() => openDialog(InfoDialog));
  expect([logout.mock.calls.length, openDialogs(FCMTimeoutDialog), openDialogs(FCMTimeoutWarnDialog)]).toEqual([
    1,
    [],
    [],
  ]);
});
