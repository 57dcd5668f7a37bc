import { loader, loop, type Sprite, stage } from 'engine';
import { pass } from 'engine/testing/time';
import { GAppBridge } from 'g/appbridge/GAppBridge';
import { installShellStandIn, shellAnswers } from 'g/appbridge/ShellStandIn';
import { GAudioMgr } from 'g/audio/GAudioMgr';
import { GDefine } from 'g/define/GDefine';
import { GDevice } from 'g/device/GDevice';
import { G2DataMgr } from 'g2/DataMgr';
import { LocalStorageMgr } from 'g2/localstorage/LocalStorageMgr';
import { G2ViewMgr } from 'g2/ViewMgr';
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { AccountLoader } from './AccountLoader';
import { G2AccountMgr } from './AccountMgr';
import { InfoAccountServer } from './InfoAccountServer';
import { OtherLoginBtnsView } from './OtherLoginBtnsView';
import { PrivacyView } from './PrivacyView';
import 'g2/view/common/LoadingView';

const views = G2ViewMgr.inst();
const consent = () => views.getLayer(G2ViewMgr.LAYER_DIALOG).children.find(child => child instanceof PrivacyView);
const tap = (button: Sprite) => button.event('click', null as never);
const offered = vi.fn();
const scene = vi.fn();
let server: InfoAccountServer;

beforeEach(() => {
  localStorage.clear();
  LocalStorageMgr.inst().init();
  vi.spyOn(G2DataMgr.inst(), 'load').mockImplementation((_, complete) => (complete as () => void)());
  vi.spyOn(loader, 'load').mockImplementation((_, complete) => (complete as (() => void) | undefined)?.());
  vi.spyOn(GAudioMgr, 'playMusic').mockReturnValue();
  server = new InfoAccountServer();
  const accounts = G2AccountMgr.inst();
  vi.spyOn(accounts, 's').mockImplementation(complete => {
    views.hideLoading();
    complete?.(server);
  });
  vi.spyOn(accounts, 'getAccountServerInfo').mockImplementation(() => server);
  vi.spyOn(accounts, 'showAccountScene').mockImplementation(scene);
  vi.spyOn(views, 'showConfirmDialog').mockImplementation(offered);
});
afterEach(() => {
  vi.restoreAllMocks();
  vi.clearAllMocks();
  globalThis.nativeShell = undefined;
});

it('touches neither device nor servers before the player has agreed, once for all', () => {
  const device = vi.spyOn(GDevice, 'init');
  stage.addChild(new AccountLoader());
  expect([device, scene].map(spy => spy.mock.calls.length)).toEqual([0, 0]);
  const view = consent() as PrivacyView;
  expect([view.ui_btns1.visible, view.ui_btns2.visible]).toEqual([true, false]);
  tap(view.ui_agreeBtn);
  expect([consent(), scene.mock.calls.length]).toEqual([undefined, 1]);
  expect(JSON.parse(localStorage.g2).privacyAgree).toBe(true);
  stage.addChild(new AccountLoader());
  expect([consent(), scene.mock.calls.length]).toEqual([undefined, 2]);
});

it('in the native shell the player may refuse; agreement starts its services first', () => {
  installShellStandIn();
  GAppBridge.init();
  const tip = vi.spyOn(views, 'tip').mockReturnValue();
  stage.addChild(new AccountLoader());
  const view = consent() as PrivacyView;
  expect([view.ui_btns1.visible, view.ui_btns2.visible]).toEqual([false, true]);
  tap(view.ui_rejectBtn);
  tap(view.ui_rejectBtn);
  expect([tip.mock.calls.length, consent()]).toEqual([2, view]);
  const device = vi.spyOn(GDevice, 'init');
  tap(view.ui_agreeBtn1);
  expect(device).not.toHaveBeenCalled();
  loop.frame(loop.now);
  expect(device).toHaveBeenCalledOnce();
});

it('goes on without a slow shell, and shows what that offers when it tells', () => {
  LocalStorageMgr.inst().getModel()!.setPrivacyAgree(true);
  installShellStandIn();
  GAppBridge.init();
  const answer = shellAnswers[GDefine.APP_MSG_DEVICE_INFO_REQ];
  shellAnswers[GDefine.APP_MSG_DEVICE_INFO_REQ] = () => null;
  stage.addChild(new AccountLoader());
  pass(0);
  pass(GAppBridge.PATIENCE);
  shellAnswers[GDefine.APP_MSG_DEVICE_INFO_REQ] = answer;
  const logins = stage.addChild(new OtherLoginBtnsView());
  expect([scene.mock.calls.length, logins.children.length]).toEqual([1, 0]);
  globalThis.nativeShell!.receive!(JSON.stringify(answer({ msgID: GDefine.APP_MSG_DEVICE_INFO_REQ })));
  expect([scene.mock.calls.length, logins.children.length]).toEqual([1, 4]);
  expect(GDevice.getDeviceInfo()!.deviceID).not.toBe('');
});

it.each([
  ['taptap', 4, 5, true],
  ['taptap', 5, 5, false],
  ['taptap', 4, 0, false],
  ['g2', 4, 5, false],
])('channel %s with version %i of %i: update offered %s, account scene shown', (channel, nv, tapNV, expected) => {
  LocalStorageMgr.inst().getModel()!.setPrivacyAgree(true);
  server.tapNV = tapNV;
  installShellStandIn();
  GAppBridge.init();
  const answer = shellAnswers[GDefine.APP_MSG_DEVICE_INFO_REQ];
  shellAnswers[GDefine.APP_MSG_DEVICE_INFO_REQ] = msg => ({ ...answer(msg)!, channel, nv });
  stage.addChild(new AccountLoader());
  for (let i = 0; i < 3; i++) loop.frame(loop.now);
  shellAnswers[GDefine.APP_MSG_DEVICE_INFO_REQ] = answer;
  expect([offered.mock.calls.length === 1, scene.mock.calls.length]).toEqual([expected, 1]);
});
