import { createServer, type Server } from 'node:http';
import type { AddressInfo } from 'node:net';
import { afterAll, beforeAll, expect, test } from 'vitest';
import { openBrowser } from './testing/setup';

const browser = openBrowser();
let server: Server;
const seen = new Set<string | undefined>();
const DOT = Buffer.from(
  'iVBORw0KGgoAAAANSUhEUgAAAAEAAAABCAYAAAAfFcSJAAAADUlEQVR42mNk+M9QDwADhgGAWjR9awAAAABJRU5ErkJggg==',
  'base64',
);

beforeAll(async () => {
  server = createServer((request, response) => {
    response.setHeader('access-control-allow-origin', '*');
    if (request.url === '/slow.png' && !seen.has('/slow.png')) request.socket.destroy();
    else if (request.url?.startsWith('/gone')) response.writeHead(404).end();
    else if (request.url !== '/silent') response.end(request.url === '/slow.png' ? DOT : 'here');
    seen.add(request.url);
  });
  await new Promise<void>(resolve => server.listen(0, '127.0.0.1', resolve));
});
afterAll(() => {
  server.closeAllConnections();
  server.close();
});

test('requests that are given up say nothing and leave their connections to others', async () => {
  const page = await browser.page();
  const { port } = server.address() as AddressInfo;
  const heard = await page.run(async ({ HttpRequest }, host) => {
    const heard: unknown[] = [];
    const send = (path: string, end: (text: unknown) => void = text => heard.push(text)) => {
      const request = new HttpRequest();
      request.on('complete', null, end);
      request.on('error', null, end);
      request.send(host + path, null, 'get', 'text');
      return request;
    };
    // A browser has six for a host.
    const silent = Array.from({ length: 6 }, () => send('silent'));
    await new Promise(done => setTimeout(done, 100));
    for (const request of silent) request.abort();
    await new Promise<void>(done => {
      send('other', text => {
        heard.push(text);
        done();
      });
    });
    return heard;
  }, `http://127.0.0.1:${port}/`);
  expect(heard).toEqual(['here']);
});

test('a picture that the network has lost comes after all; one that is gone tells of a newer client', async () => {
  const page = await browser.page();
  const { port } = server.address() as AddressInfo;
  const told = await page.run(async ({ host, loader }, server) => {
    const told: unknown[] = [];
    host.onOutdated = () => told.push('newer');
    for (const name of ['slow.png', 'gone.png', 'gone.0a1b2c3d.png']) {
      await new Promise<void>(done =>
        loader.load([{ url: server + name, type: 'image' }], (success: boolean) => {
          told.push(success);
          done();
        }),
      );
    }
    return told;
  }, `http://127.0.0.1:${port}/`);
  expect(told).toEqual([true, false, 'newer', false]);
});

test('a picture that never comes is given up', async () => {
  const page = await browser.page();
  const { port } = server.address() as AddressInfo;
  const success = await page.run(async ({ loader, loop }, url) => {
    let success: boolean | null = null;
    loader.load([{ url, type: 'image' }], (result: boolean) => {
      success = result;
    });
    while (success === null) {
      loop.frame(loop.now + 1000);
      await new Promise(done => setTimeout(done, 10));
    }
    return success;
  }, `http://127.0.0.1:${port}/silent`);
  expect(success).toBe(false);
});

test('a game server that the policy of the page forbids is one that cannot be reached', async () => {
  const page = await browser.page();
  const events = await page.run(async ({ Socket }) => {
    const policy = { httpEquiv: 'Content-Security-Policy', content: "connect-src 'none'" };
    document.head.append(Object.assign(document.createElement('meta'), policy));
    const events: string[] = [];
    await new Promise<void>(done => {
      const socket = new Socket();
      socket.on('error', null, () => events.push('error'));
      socket.on('close', null, () => {
        events.push('close');
        done();
      });
      socket.connect('ws://127.0.0.1:1/');
    });
    return events;
  });
  expect(events).toEqual(['error', 'close']);
});
