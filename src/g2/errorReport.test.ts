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

it('reports each error under a number of its own and shows the player that number', () => {
  reportError('Uncaught Error: lamp', 'game.js', 3, 7, undefined);
  reportError('Uncaught Error: lamp', 'game.js', 3, 7, undefined);
  const [[id, data], [otherID]] = reports.mock.calls;
  expect(data).toBe('msg:Uncaught Error: lamp\nurl:game.js\nline:3\ncolumn:7\nstack:\nno stack data');
  expect(otherID).not.toBe(id);
  expect(alerts.mock.calls.map(([text]) => text.split('\n')[2])).toEqual([`错误编号:${id}`, `错误编号:${otherID}`]);
});

it('tells no more of a callback that fails in every frame, until it happens anew', () => {
  const broken = new Error('broken clock');
  const frames = (count: number) => {
    for (; count > 0; count--) loop.frame((now += 16));
  };
  // The player leaves the alert open for a while.
  alerts.mockImplementation(() => void (now += 5000));
  timer.everyFrame(null, () => {
    throw broken;
  });
  frames(200);
  expect([reports, alerts].map(spy => spy.mock.calls.length)).toEqual([2, 2]);
  timer.clearAll(null);
  frames(100);
  host.report(broken);
  expect(alerts).toHaveBeenCalledTimes(3);
});
