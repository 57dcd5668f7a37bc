// The HTTP services: JSON in, JSON out, even for a page from another address.
import { createServer, type IncomingMessage, type Server, type ServerResponse } from 'node:http';
import type { AddressInfo, Socket } from 'node:net';
import { pause } from './trials';
import { Refusal, type World } from './world';

/**
 * One function for each path, which names the fields of its own request. A returned text is a page, anything else JSON.
 */
export type Service = Record<string, (request: any, world: World) => object | string | undefined>;

/** The function that answers all requests of an HTTP server. */
export type Answer = (request: IncomingMessage, response: ServerResponse) => Promise<void>;

const MAX_BODY = 1 << 20;

/** Answers the requests below "/<name>/" with the service of that name. */
export function serve(world: World, services: Record<string, Service>): Answer {
  return async (request, response) => {
    response.setHeader('access-control-allow-origin', '*');
    response.setHeader('access-control-allow-headers', 'content-type');
    response.setHeader('access-control-max-age', '600');
    if (request.method === 'OPTIONS') return void response.writeHead(204).end();

    const path = new URL(request.url ?? '/', 'http://stand-in').pathname.slice(1);
    const [service, name] = path.split('/');
    const answer =
      Object.hasOwn(services, service) && Object.hasOwn(services[service], name) && services[service][name];
    if (!answer) return void response.writeHead(404).end(`no such request: ${path}`);

    const body = await readBody(request);
    const trial = world.trials.take(path, body);
    if (trial.delay) await pause(trial.delay);
    if (trial.drop) return void request.socket.destroy();
    if (trial.silent) return;

    const reply = trial.error ? { errorCode: trial.error } : attempt(() => answer(parse(body), world), path);
    trial.change?.(reply);
    const page = typeof reply === 'string';
    response.setHeader('content-type', page ? 'text/html;charset=utf-8' : 'application/json;charset=utf-8');
    response.end(Buffer.from(page ? reply : JSON.stringify(reply)).subarray(0, trial.cut));
  };
}

function attempt(answer: () => object | string | undefined, path: string): object | string {
  try {
    const reply = answer();
    return typeof reply === 'string' ? reply : { errorCode: 0, ...reply };
  } catch (error) {
    if (error instanceof Refusal) return { errorCode: error.code };
    console.error(`${path}:`, error);
    return { errorCode: -1 };
  }
}

export async function readBody(request: IncomingMessage): Promise<string> {
  const chunks: Buffer[] = [];
  let size = 0;
  for await (const chunk of request) {
    size += chunk.length;
    if (size > MAX_BODY) {
      request.socket.destroy();
      throw new Error('a request body of more than 1 MB');
    }
    chunks.push(chunk);
  }
  return Buffer.concat(chunks).toString();
}

/** Some requests have no body. */
function parse(body: string): unknown {
  return body ? JSON.parse(body) : {};
}

/** An HTTP server on loopback that can go down and come back at the same port. */
export class Host {
  private server: Server | null = null;
  port = 0;

  constructor(
    private readonly answer: Answer,
    private readonly onUpgrade?: (request: IncomingMessage, socket: Socket, head: Buffer) => void,
  ) {}

  get isUp(): boolean {
    return this.server !== null;
  }

  /** Listens at the wanted port, or at any free one when that is taken. */
  async start(port = this.port): Promise<void> {
    const server = createServer((request, response) => {
      this.answer(request, response).catch(error => {
        console.error(`${request.url}:`, error);
        if (response.headersSent) response.destroy();
        else response.writeHead(400).end();
      });
    });
    if (this.onUpgrade) server.on('upgrade', this.onUpgrade);
    await listen(server, port).catch(() => listen(server, 0));
    this.port = (server.address() as AddressInfo).port;
    this.server = server;
  }

  async stop(): Promise<void> {
    const { server } = this;
    this.server = null;
    if (!server) return;
    await new Promise(resolve => {
      server.close(resolve);
      server.closeAllConnections();
    });
  }
}

function listen(server: Server, port: number): Promise<void> {
  return new Promise((resolve, reject) => {
    server.once('error', reject);
    server.listen(port, '127.0.0.1', () => {
      server.off('error', reject);
      resolve();
    });
  });
}
