import { sound } from 'engine';
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { G2EventMgr } from './EventMgr';
import { LocalStorageMgr } from './localstorage/LocalStorageMgr';
import { G2SettingMgr } from './SettingMgr';

const settings = G2SettingMgr.inst();
let changes: unknown[][];
let saves: () => number;

beforeEach(() => {
  localStorage.clear();
  changes = [];
  const save = vi.spyOn(LocalStorageMgr.inst(), 'save');
  saves = () => save.mock.calls.length;
  G2EventMgr.inst().on(G2EventMgr.EVENT_ID_SETTING_CHANGE, null, (...change) => void changes.push(change));
});
afterEach(() => {
  G2EventMgr.inst().offAll();
  vi.restoreAllMocks();
});

function start(setting?: object): void {
  if (setting) localStorage.g2 = JSON.stringify({ setting });
  LocalStorageMgr.inst().init();
  settings.init();
}
const volumes = () => [sound.musicVolume, sound.soundVolume];

it('completes what a device has set, and lets the sound follow it', () => {
  start();
  expect(changes).toEqual([
    ['LANG', undefined, 'CN'],
    ['BOX_CONSUME_EXCLUDE_UNBINDING', undefined, false],
  ]);
  expect([saves(), volumes()]).toEqual([2, [1, 1]]);

  settings.setSetting('MUSIC_OPEN', false);
  settings.setSetting('MUSIC_OPEN', false);
  expect([saves(), changes[2], changes.length, volumes()]).toEqual([3, ['MUSIC_OPEN', true, false], 3, [0, 1]]);

  // The next run, and the way back from the background, where phones turn the sound on.
  sound.musicVolume = 1;
  start();
  expect([saves(), volumes()]).toEqual([3, [0, 1]]);
  sound.musicVolume = 1;
  settings.onResume();
  expect(volumes()).toEqual([0, 1]);
});
