import type { AddressInfo } from 'node:net';
import { StringBuffer } from 'g/common/StringBuffer';
import { afterEach, expect, it, vi } from 'vitest';
import { WebSocketServer } from 'ws';
import { GNet } from './GNet';

afterEach(() => void vi.restoreAllMocks());

it('keeps an id until it is closed, and says why it refuses', async () => {
  const errors: string[] = [];
  vi.spyOn(console, 'error').mockImplementation(text => void errors.push(text.replace('[error]:', '')));
  const server = new WebSocketServer({ host: '127.0.0.1', port: 0 });
  await new Promise(resolve => server.once('listening', resolve));
  const url = `ws://127.0.0.1:${(server.address() as AddressInfo).port}`;
  const until = (state: string) => expect.poll(() => `${GNet.lookupSocket('a')}`).toContain(state);
  const refusals = (action: () => void) => {
    errors.length = 0;
    action();
    return errors.join();
  };

  expect(refusals(() => GNet.connect('a', ''))).toBe('非法的url');
  expect(refusals(() => GNet.connect('a', url))).toBe('');
  const first = GNet.lookupSocket('a');
  expect(refusals(() => GNet.connect('a', url))).toBe('socket 已存在,id:a');
  expect(GNet.lookupSocket('a')).toBe(first);
  GNet.connect('b', url);
  expect(refusals(() => GNet.close('b'))).toBe('GSocket.close():invalid status:1');
  expect(refusals(() => GNet.close('b'))).toBe("GNet.close():can't find socket with id:b");

  await until(' 状态:CONNECTED');
  GNet.connect('c', url);
  const report = new StringBuffer();
  GNet.reportSockets(report);
  expect(report.toString()).toBe(`socket数量:2\nurl:${url} 状态:CONNECTED\nurl:${url} 状态:CONNECTING\n`);

  for (const client of server.clients) client.terminate();
  await until('NOTCONNECT');
  expect(refusals(() => GNet.connect('a', url))).toBe('socket 已存在,id:a');
  expect(refusals(() => GNet.close('a'))).toBe('GSocket.close():invalid status:0');
  server.close();
});
