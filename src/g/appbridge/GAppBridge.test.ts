import { host } from 'engine';
import { pass } from 'engine/testing/time';
import { GDefine } from 'g/define/GDefine';
import { afterAll, expect, it, vi } from 'vitest';
import { GAppBridge } from './GAppBridge';
import { installShellStandIn } from './ShellStandIn';

const lines: string[] = [];
const note = (text: string) => void lines.push(text);
vi.spyOn(console, 'log').mockImplementation(note);
vi.spyOn(console, 'error').mockImplementation(note);

it('in a browser the closed bridge drops everything', () => {
  GAppBridge.init();
  GAppBridge.setHandler('X', () => {});
  GAppBridge.send({ msgID: 'X' });
  expect(lines).toEqual([
    '[error]:AppBridge.setHandler():_msgID:X null s_handler.',
    'AppBridge.send():null platform class',
  ]);
});

const fromShell = (text: string) => globalThis.nativeShell!.receive!(text);
afterAll(() => {
  globalThis.nativeShell = undefined;
});

it('the newer of two requests gets the first answer; the second answer is dropped', () => {
  installShellStandIn();
  GAppBridge.init();
  const handlers = [vi.fn(), vi.fn()];
  for (const handler of handlers) GAppBridge.request({ msgID: 'Q' }, handler);
  fromShell('{"msgID":"Q","n":1}');
  fromShell('{"msgID":"Q","n":2}');
  expect(handlers.map(handler => handler.mock.calls)).toEqual([[], [[{ msgID: 'Q', n: 1 }]]]);
  expect(lines.at(-1)).toBe("AppBridge.notify():can't find handler with msgID:Q");
});

it('an empty answer comes before one that is late', () => {
  const handler = vi.fn();
  for (const id of ['quick', 'late']) GAppBridge.request({ msgID: id }, handler, id, 10_000);
  fromShell('{"msgID":"quick","n":1}');
  pass(10_000);
  fromShell('{"msgID":"late","n":2}');
  expect(handler.mock.calls).toEqual([[{ msgID: 'quick', n: 1 }], [{ msgID: 'late' }], [{ msgID: 'late', n: 2 }]]);
});

it('a browser in the place of the phone opens pages of the web alone', () => {
  const open = vi.spyOn(globalThis, 'open').mockReturnValue(null);
  for (const uri of ['https://example.com/', 'javascript:alert(1)', 'market://details']) {
    GAppBridge.send({ msgID: GDefine.APP_MSG_OPEN_URI, uri });
  }
  expect(open.mock.calls.map(([uri]) => uri)).toEqual(['https://example.com/']);
  open.mockRestore();
});

it('drops texts that are no message; an error of a handler reaches the hook', () => {
  lines.length = 0;
  for (const text of ['null', '{"msgID":', '7', '[]']) fromShell(text);
  expect(lines).toHaveLength(4);
  host.onError = vi.fn();
  GAppBridge.setHandler('BAD', () => {
    throw new Error('broken');
  });
  fromShell('{"msgID":"BAD"}');
  expect(host.onError).toHaveBeenCalledOnce();
  host.onError = null;
});
