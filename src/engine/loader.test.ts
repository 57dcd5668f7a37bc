import { beforeEach, expect, it, vi } from 'vitest';
import { files, LostFile } from './files';
import { host } from './host';
import { loader } from './loader';
import { loop } from './loop';
import { ResourceVersion } from './ResourceVersion';
import { pass, settle } from './testing/time';

const served: Record<string, string> = {};
const fetched: string[] = [];
files.text = async url => {
  fetched.push(url);
  if (!(url in served)) throw new Error('404');
  return served[url];
};
const json = (url: string) => ({ url, type: 'json' as const });

beforeEach(() => {
  fetched.length = 0;
});

it('completes a batch once, in a later frame, with false for a missing or broken file', async () => {
  Object.assign(served, { 'a.json': '{"a":1}', 'b.json': '{"b":', 'c.txt': 'c' });
  const complete = vi.fn();
  loader.load(
    [json('a.json'), json('no.json'), json('b.json'), json('a.json'), { url: 'c.txt', type: 'text' }],
    complete,
  );
  await settle();
  expect(complete).not.toHaveBeenCalled();
  loop.frame(0);
  loop.frame(0);
  expect(complete.mock.calls).toEqual([[false]]);
  expect(['a.json', 'b.json', 'no.json', 'c.txt'].map(loader.get)).toEqual([{ a: 1 }, null, null, 'c']);
  expect(fetched).toEqual(['a.json', 'no.json', 'b.json', 'c.txt']);
});

it('hands back the same object and still completes in a later frame', async () => {
  served['same.json'] = '{}';
  loader.load([json('same.json')]);
  await settle();
  const first = loader.get('same.json');
  const complete = vi.fn();
  loader.load([json('same.json')], complete);
  await settle();
  expect(complete).not.toHaveBeenCalled();
  loop.frame(0);
  expect(complete).toHaveBeenCalledWith(true);
  expect(first).not.toBeNull();
  expect(loader.get('same.json')).toBe(first);
});

it('takes files out of one that holds them, but never replaces one that somebody has', async () => {
  Object.assign(served, { 'old.json': '{}', 'all.json': '{"old.json":{"new":1},"data/a.json":[1],"a.txt":"a"}' });
  loader.load([json('old.json')]);
  await settle();
  const old = loader.get('old.json');
  loader.load([{ url: 'all.json', type: 'joined' }]);
  await settle();
  loader.load([json('data/a.json'), { url: 'a.txt', type: 'text' }]);
  await settle();
  expect(fetched).toEqual(['old.json', 'all.json']);
  expect(['data/a.json', 'a.txt'].map(loader.get)).toEqual([[1], 'a']);
  expect(loader.get('old.json')).toBe(old);
});

it('brings an error of a completion to the hook; the next frame runs', async () => {
  host.onError = vi.fn();
  loader.load([], () => {
    throw new Error('broken');
  });
  await settle();
  loop.frame(0);
  expect(host.onError).toHaveBeenCalledOnce();
  const next = vi.fn();
  loop.later(next);
  loop.frame(0);
  expect(next).toHaveBeenCalled();
  host.onError = null;
});

it('fetches by the names of the manifest and keeps by logical path', async () => {
  served['v7/d.json'] = '{"d":1}';
  ResourceVersion.manifest = { 'd.json': 'v7/d.json' };
  loader.load([json('d.json')]);
  await settle();
  expect(loader.get('d.json')).toEqual({ d: 1 });
  expect(ResourceVersion.addVersionPrefix('constructor')).toBe('constructor');
  ResourceVersion.manifest = null;
});

it('goes on without a manifest when its file is missing', async () => {
  const complete = vi.fn();
  ResourceVersion.enable('version.json', complete);
  await settle();
  loop.frame(0);
  expect(complete).toHaveBeenCalledOnce();
  expect(fetched[0]).toMatch(/^version\.json\?0\.\d+$/);
  expect(ResourceVersion.manifest).toBeNull();
});

it('starts without a manifest that the network has lost, and asks for it again', async () => {
  const complete = vi.fn();
  vi.spyOn(files, 'text').mockRejectedValueOnce(new LostFile('offline')).mockResolvedValue('{"a.json":"v8/a.json"}');
  ResourceVersion.enable('version.json', complete);
  await settle();
  pass(0);
  expect([complete.mock.calls.length, ResourceVersion.manifest]).toEqual([1, null]);
  pass(5000);
  await settle();
  expect(ResourceVersion.addVersionPrefix('a.json')).toBe('v8/a.json');
});
