import { loader, sound } from 'engine';
import { pass } from 'engine/testing/time';
import { beforeEach, expect, it, vi } from 'vitest';
import { GAudioMgr } from './GAudioMgr';

const started: string[] = [];
vi.spyOn(sound, 'playMusic').mockImplementation(url => void started.push(url));
const loads: [string, () => void][] = [];
vi.spyOn(loader, 'load').mockImplementation((list, complete) => {
  loads.push([list[0].url, complete as () => void]);
});
const loaded = vi.spyOn(loader, 'get');

beforeEach(() => {
  started.length = loads.length = 0;
  loaded.mockReturnValue({});
});

it('asking again for music whose start is put off does not silence it', () => {
  GAudioMgr.playMusic('bg.mp3');
  pass(1000);
  GAudioMgr.playMusic('bg.mp3');
  pass(999);
  expect(started).toEqual([]);
  pass(1);
  GAudioMgr.playMusic('bg.mp3');
  pass(5000);
  expect(started).toEqual(['bg.mp3']);
});

it('the music of the last request wins over one put off and one that loads late', () => {
  GAudioMgr.playMusic('camp.mp3');
  pass(1000);
  loaded.mockReturnValue(null);
  GAudioMgr.playMusic('battle.mp3', 0, 0);
  loaded.mockReturnValue({});
  GAudioMgr.playMusic('node.mp3', 0, 0);
  loads[0][1]();
  pass(5000);
  expect([loads[0][0], started]).toEqual(['battle.mp3', ['node.mp3']]);
});

it('music that could not be loaded starts when it is asked for again', () => {
  loaded.mockReturnValue(null);
  GAudioMgr.playMusic('lost.mp3', 0, 0);
  loads[0][1]();
  expect(started).toEqual([]);
  loaded.mockReturnValue({});
  GAudioMgr.playMusic('lost.mp3', 0, 0);
  expect(started).toEqual(['lost.mp3']);
});
