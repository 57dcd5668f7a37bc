import { host, loop, timer } from 'engine';
import { ClientInfo } from 'g/clientinfo/ClientInfo';
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { reportError } from './errorReport';

const reports = vi.spyOn(ClientInfo, 'exception').mockReturnValue();
const alerts = vi.spyOn(host, 'alert').mockReturnValue();
let now: number;

beforeEach(() => {
  now = 0;
  vi.spyOn(host, 'now').mockImplementation(() => now);
  host.onError = reportError;
});
afterEach(() => {
  host.onError = null;
  timer.clearAll(null);
  vi.clearAllMocks();
});

it('reports each error under a number of its own, and shows the player one number for each cause', () => {
  const unreadable = (numbers: string) => {
    now += 2000;
    reportError(`Uncaught RangeError: index out of range: ${numbers}`, 'game.js', 3, 7, undefined);
  };
  for (const numbers of ['3 + 10 > 8', '12 + 4 > 13']) unreadable(numbers);
  reportError('Uncaught Error: lamp', 'game.js', 5, 1, undefined);
  const ids = reports.mock.calls.map(([id]) => id);
  expect(reports.mock.calls[0][1]).toBe(
    'msg:Uncaught RangeError: index out of range: 3 + 10 > 8\nurl:game.js\nline:3\ncolumn:7\nstack:\nno stack data',
  );
  expect(new Set(ids).size).toBe(3);
  expect(alerts.mock.calls.map(([text]) => text.split('\n')[2])).toEqual([`错误编号:${ids[0]}`, `错误编号:${ids[2]}`]);
});

it('reports no more of a callback that fails in every frame, until it happens anew', () => {
  const broken = new Error('broken clock');
  const frames = (count: number) => {
    for (; count > 0; count--) loop.frame((now += 16));
  };
  timer.everyFrame(null, () => {
    throw broken;
  });
  frames(200);
  expect([reports, alerts].map(spy => spy.mock.calls.length)).toEqual([2, 1]);
  timer.clearAll(null);
  frames(100);
  host.report(broken);
  expect([reports, alerts].map(spy => spy.mock.calls.length)).toEqual([3, 1]);
});
