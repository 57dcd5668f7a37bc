import { expect, it, vi } from 'vitest';
import { host } from './host';
import { loader } from './loader';
import { pass, settle } from './testing/time';

/** A server that sends a byte when the test asks for it. */
function serve(status = 200) {
  let send = () => {};
  vi.stubGlobal('fetch', async (_url: string, { signal }: RequestInit) => {
    const body = new ReadableStream({
      start(stream) {
        send = () => stream.enqueue(new Uint8Array([0x31]));
        signal!.onabort = () => stream.error(signal!.reason);
      },
    });
    return new Response(body, { status });
  });
  return () => send();
}
async function seconds(count: number): Promise<void> {
  for (; count > 0; count--) pass(1000);
  await settle();
  pass(0);
}

it('waits while anything comes, gives up on silence, and tells that from a file that is missing', async () => {
  const complete = vi.fn();
  const load = async (url: string) => {
    loader.load([{ url, type: 'json' }], complete);
    await settle();
  };
  serve();
  await load('queued.json');
  const send = serve();
  await load('slow.json');
  for (let i = 0; i < 3; i++) {
    await seconds(9);
    send();
    await settle();
  }
  await seconds(9);
  expect(complete).not.toHaveBeenCalled();
  await seconds(2);
  expect([complete.mock.calls, loader.isLost('slow.json')]).toEqual([[[false], [false]], true]);
  serve(404);
  host.onOutdated = vi.fn();
  await load('gone.json');
  expect([loader.get('gone.json'), loader.isLost('gone.json')]).toEqual([null, false]);
  expect(host.onOutdated).not.toHaveBeenCalled();
  serve(410);
  await load('ours.0a1b2c3d.json');
  expect(host.onOutdated).toHaveBeenCalledOnce();
});
