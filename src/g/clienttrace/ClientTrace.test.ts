import { call } from 'engine';
import { ClientInfo } from 'g/clientinfo/ClientInfo';
import { Common } from 'g/common/Common';
import { fillShell } from 'g/shell';
import { expect, it, vi } from 'vitest';
import { ClientTrace } from './ClientTrace';

it('reports the steps of a first start one by one, with the time since the last one, and errors at once', () => {
  const post = vi.spyOn(Common, 'httpPostJson').mockImplementation(() => {});
  const clock = vi.spyOn(Common, 'getTimestampMS');
  const hosts = ['http://one/', 'http://two/', 'http://two/'];
  ClientInfo.init(() => hosts.shift() ?? null);

  clock.mockReturnValue(1000);
  ClientTrace.inst().trace('start');
  expect(post).not.toHaveBeenCalled();

  fillShell({ isFirstStart: () => true });
  ClientTrace.inst().trace('start');
  clock.mockReturnValue(1250);
  ClientTrace.inst().trace('version_json');
  const row = (name: string, interval: number) => ({
    table: 'client_trace',
    fields: [name, true, '', '', '', 0, 0, '', interval],
  });
  const posted = () => post.mock.calls.map(([url, report]) => [url, report]);
  const first = ['http://one/bigdata', row('start', 0)];
  expect(posted()).toEqual([first]);
  ClientInfo.exception('7', 'broken');
  const error = ['http://two/exception', { reportID: '7', reportData: 'broken' }];
  expect(posted()).toEqual([first, error]);
  call(post.mock.calls[0][3], false, 'timeout', null);
  expect(posted()).toEqual([first, error, ['http://two/bigdata', row('version_json', 250)]]);
});
