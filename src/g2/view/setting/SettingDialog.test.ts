import { textures } from 'engine';
import { pass } from 'engine/testing/time';
import { tap, tapOn } from 'engine/testing/touch';
import { G2CacheMgr } from 'g2/CacheMgr';
import { Const } from 'g2/define/Const';
import type { Messages } from 'g2/define/messages.gen';
import { G2EventMgr } from 'g2/EventMgr';
import { G2GameMgr } from 'g2/GameMgr';
import { InfoRoleNeigua } from 'g2/info/InfoRoleNeigua';
import { LocalStorageMgr } from 'g2/localstorage/LocalStorageMgr';
import { G2NeiguaMgr } from 'g2/NeiguaMgr';
import { G2RoleMgr } from 'g2/RoleMgr';
import { G2SecondPwdMgr } from 'g2/SecondPwdMgr';
import { G2SettingMgr } from 'g2/SettingMgr';
import { G2ViewMgr } from 'g2/ViewMgr';
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { SettingDialog } from './SettingDialog';

const views = G2ViewMgr.inst();
const settings = G2SettingMgr.inst();
let neigua: InfoRoleNeigua;
/** Requests that reach the server, and the end of the session. */
let log: unknown[];

beforeEach(() => {
  textures.addAtlas({ pictures: [{ path: 'ui/btn_switch.png', width: 110, height: 48, bands: ['A', 'B', 'C'] }] });
  localStorage.clear();
  LocalStorageMgr.inst().init();
  settings.init();
  G2RoleMgr.inst().installMyRolePb({ id: 'r1' } as Messages['Role']);
  neigua = Object.assign(new InfoRoleNeigua(), { autoRecoverHug: true, hugThreshold: 50, autoHealThreshold: 300 });
  log = [];
  vi.spyOn(G2NeiguaMgr.inst(), 'getRoleNeiguaInfo').mockImplementation(() => neigua);
  vi.spyOn(G2NeiguaMgr.inst(), 'save').mockImplementation(info => void log.push({ ...info }));
  vi.spyOn(G2GameMgr.inst(), 'logout').mockImplementation(() => void log.push('logout'));
});
afterEach(() => {
  views.closeAllDialog();
  G2CacheMgr.inst().deinit();
  vi.restoreAllMocks();
});

function open(): SettingDialog {
  const dialog = new SettingDialog();
  views.showDialog(dialog);
  pass(300); // before that the shade takes no tap
  return dialog;
}

it('saves what was changed for auto-play on every way off the stage, and nothing else', () => {
  const ways: ((dialog: SettingDialog) => void)[] = [
    dialog => tapOn(dialog.ui_closeBtn),
    () => tap(375, 40), // beside it
    () => views.closeAllDialog(),
    dialog => dialog.destroy(),
  ];
  for (const leave of ways) {
    log = [];
    neigua.hugThreshold = 50;
    leave(open());
    expect(log).toEqual([]);
    const dialog = open();
    dialog.m_hugThresholdNE.ui_input.text = '9999';
    leave(dialog);
    expect(log).toEqual([{ ...neigua, hugThreshold: Const.HUG_THRESHOLD_MAX }]);
    expect([neigua.hugThreshold, dialog.displayedInStage]).toEqual([Const.HUG_THRESHOLD_MAX, false]);
  }
});

it('logs out after the changes have been sent', () => {
  const dialog = open();
  dialog.ui_autoHealCHK.selected = true;
  tapOn(dialog.ui_logoutBtn);
  expect(log).toEqual([{ ...neigua, autoHeal: true }, 'logout']);
});

it('switches show what is set, whoever sets it', () => {
  const dialog = open();
  const isOn = (key: string) => settings.getSetting(key);
  tapOn(dialog.ui_soundSwitchPH);
  tapOn(dialog.ui_consumeUnbindCHK);
  expect([isOn('MUSIC_OPEN'), isOn('SOUND_OPEN'), isOn('BOX_CONSUME_EXCLUDE_UNBINDING')]).toEqual([true, false, true]);
  expect(dialog.ui_consumeUnbindCHK.selected).toBe(true);
  settings.setSetting('BOX_CONSUME_EXCLUDE_UNBINDING', false);
  expect([dialog.ui_consumeUnbindCHK.selected, isOn('BOX_CONSUME_EXCLUDE_UNBINDING')]).toEqual([false, false]);
});

it('offers what the state of the second password allows', () => {
  const info = G2RoleMgr.inst().getMyRoleInfo()!.roleSecondPwdInfo;
  const manager = G2SecondPwdMgr.inst();
  const done: string[] = [];
  vi.spyOn(manager, 'verify').mockImplementation(callback => (callback as (password: string) => void)('pw'));
  for (const name of ['rpcEnable', 'rpcDisable', 'rpcCancelReset', 'showEnableDialog'] as const) {
    vi.spyOn(manager, name).mockImplementation((...args: unknown[]) => void done.push(`${name} ${args[0] ?? ''}`));
  }
  const dialog = open();
  const controls = [
    dialog.ui_secondSettingBtn,
    dialog.ui_secondChangeBtn,
    dialog.ui_forced_to_reset,
    dialog.ui_cencelBtn,
  ];
  const { SECOND_PWD_RESET_STATUS_RESETTING: resetting } = Const;
  const cases: [state: object, action: string, ...visible: boolean[]][] = [
    [{ hasPwd: false }, 'showEnableDialog ', false, false, false, false],
    [{ hasPwd: true, isUsing: false }, 'rpcEnable ', true, true, false, false],
    [{ hasPwd: true, isUsing: true }, 'rpcDisable pw', true, true, false, false],
    [{ resetStatus: resetting, resetTime: 4e9 }, 'rpcDisable pw', false, false, true, true],
  ];
  for (const [state, action, ...visible] of cases) {
    Object.assign(info, state);
    G2EventMgr.inst().event(G2EventMgr.EVENT_ID_SECOND_PWD_UPDATE, [{} as never]);
    dialog.ui_secondPwdUsingBtn.event('click');
    expect([done.pop(), ...controls.map(control => control.visible)]).toEqual([action, ...visible]);
  }
  dialog.ui_cencelBtn.event('click');
  expect(done).toEqual(['rpcCancelReset pw']);
});
