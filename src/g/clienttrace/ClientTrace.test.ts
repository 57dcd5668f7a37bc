import { ClientInfo } from 'g/clientinfo/ClientInfo';
import { Common } from 'g/common/Common';
import { fillShell } from 'g/shell';
import { expect, it, vi } from 'vitest';
import { ClientTrace } from './ClientTrace';

it('reports the steps of a first start, with the time since the last one', () => {
  const post = vi.spyOn(Common, 'httpPostJson').mockImplementation(() => {});
  const clock = vi.spyOn(Common, 'getTimestampMS');
  const hosts = ['http://one/', 'http://two/'];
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
  expect(post.mock.calls).toEqual([
    ['http://one/bigdata', row('start', 0)],
    ['http://two/bigdata', row('version_json', 250)],
  ]);
});
