import { createServer, type Server } from 'node:http';
import type { AddressInfo } from 'node:net';
import { afterAll, beforeAll, expect, test } from 'vitest';
import { openBrowser } from './testing/setup';

const browser = openBrowser();
let server: Server;

beforeAll(async () => {
  server = createServer((request, response) => {
    response.setHeader('access-control-allow-origin', '*');
    if (request.url !== '/silent') response.end('here');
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
