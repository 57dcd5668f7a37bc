import { createServer, type Server } from 'node:http';
import type { AddressInfo } from 'node:net';
import { afterAll, beforeAll, expect, it } from 'vitest';
import { HttpRequest } from './HttpRequest';

let server: Server;

beforeAll(async () => {
  server = createServer((request, response) => {
    response.setHeader('access-control-allow-origin', '*');
    response.setHeader('access-control-allow-headers', 'content-type');
    if (request.url === '/missing' && request.method === 'POST') response.writeHead(404);
    if (request.url === '/echo') request.pipe(response);
    else response.end('<html>');
  });
  await new Promise<void>(resolve => server.listen(0, '127.0.0.1', resolve));
});
afterAll(() => {
  server.closeAllConnections();
  server.close();
});

it.each([
  ['/echo', '[1,2]', 'json', ['complete', [1, 2]]],
  ['/echo', 'text', 'text', ['complete', 'text']],
  ['/page', '', 'json', ['error', 'The answer is not JSON.']],
  ['/missing', '', 'text', ['error', 'HTTP 404']],
  [':bad', '', 'text', ['error', expect.any(String)]],
] as const)('%s with %j as %s ends with %j', async (path, body, type, end) => {
  const ends: unknown[] = [];
  await new Promise<void>(resolve => {
    const request = new HttpRequest();
    for (const name of ['complete', 'error'] as const) {
      request.on(name, null, (data: unknown) => {
        ends.push([name, data]);
        resolve();
      });
    }
    const { port } = server.address() as AddressInfo;
    request.send(`http://127.0.0.1:${port}${path}`, body, 'post', type, ['content-type', 'application/json']);
  });
  expect(ends).toEqual([end]);
});
