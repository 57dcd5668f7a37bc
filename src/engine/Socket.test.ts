import { type AddressInfo, createServer } from 'node:net';
import { expect, it } from 'vitest';
import { WebSocketServer } from 'ws';
import { loop } from './loop';
import { Socket } from './Socket';

it('sends what is queued before it closes', async () => {
  const server = new WebSocketServer({ host: '127.0.0.1', port: 0 });
  await new Promise(resolve => server.once('listening', resolve));
  const got: number[] = [];
  const ended = new Promise<void>(resolve => {
    server.once('connection', client => {
      client.on('message', data => got.push((data as Buffer).length));
      client.on('close', () => resolve());
    });
  });
  const socket = new Socket();
  const closed = new Promise<void>(resolve => void socket.on('close', null, resolve));
  socket.on('open', null, () => {
    for (let size = 1; size <= 3; size++) socket.send(new Uint8Array(size * 100_000));
    socket.close();
  });
  socket.connect(`ws://127.0.0.1:${(server.address() as AddressInfo).port}/`);
  await Promise.all([ended, closed]);
  server.close();
  expect(got).toEqual([100_000, 200_000, 300_000]);
});

it('gives up a server that takes the call and says nothing, and leaves one that answers alone', async () => {
  const silent = createServer(call => call.on('error', () => {}));
  const server = new WebSocketServer({ host: '127.0.0.1', port: 0 });
  await new Promise<void>(resolve => silent.listen(0, '127.0.0.1', resolve));
  const events: string[] = [];
  const connect = (name: string, to: { address(): unknown }) => {
    const socket = new Socket();
    socket.on('open', null, () => events.push(`${name} open`));
    socket.on('close', null, () => events.push(`${name} close`));
    socket.connect(`ws://127.0.0.1:${(to.address() as AddressInfo).port}/`);
    return socket;
  };
  connect('silent', silent);
  const answered = connect('answered', server);
  await expect.poll(() => events).toEqual(['answered open']);
  loop.frame(loop.now + 10_000);
  await expect.poll(() => events).toEqual(['answered open', 'silent close']);
  answered.close();
  silent.close();
  server.close();
});

it('reports an address that is none like a failed connection', () => {
  const events: string[] = [];
  const socket = new Socket();
  socket.on('error', null, () => events.push('error'));
  socket.on('close', null, () => events.push('close'));
  socket.connect('no address');
  expect(events).toEqual([]);
  loop.frame(0);
  expect(events).toEqual(['error', 'close']);
});
