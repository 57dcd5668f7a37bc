import { host, loader } from 'engine';
import { pass, settle } from 'engine/testing/time';
import { fillShell } from 'g/shell';
import { expect, it, vi } from 'vitest';
import { loadNeeded } from './loadNeeded';

it('tells the player when the network fails, and tries again after a while until it works', async () => {
  const answers = [() => Promise.reject(new TypeError('Failed to fetch')), async () => new Response('[1]')];
  vi.stubGlobal('fetch', () => answers.shift()!());
  const told = vi.spyOn(host, 'alert').mockReturnValue();
  const complete = vi.fn();
  loadNeeded([{ url: 'needed.json', type: 'json' }], complete);
  for (const [wait, files, count] of [
    [0, 1, 0],
    [1900, 1, 0],
    [200, 0, 0],
    [0, 0, 1],
  ]) {
    await settle();
    pass(wait);
    expect([told.mock.calls.length, answers.length, complete.mock.calls.length]).toEqual([1, files, count]);
  }
  expect(loader.get('needed.json')).toEqual([1]);
});

it('does not go on without a file that an update has deleted', async () => {
  vi.stubGlobal('fetch', async () => new Response('', { status: 404 }));
  const complete = vi.fn();
  const load = async (mustRestart: boolean) => {
    fillShell({ mustRestart: () => mustRestart });
    loadNeeded([{ url: 'gone.json', type: 'json' }], complete);
    await settle();
    pass(0);
  };
  await load(true);
  expect(complete).not.toHaveBeenCalled();
  await load(false);
  expect(complete).toHaveBeenCalledOnce();
});
