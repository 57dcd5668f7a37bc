// Tests of the engine in a real browser, for painting, fingers and text fields, which a page without layout doesn't
// have.
import { createServer, type Server } from 'node:http';
import type { AddressInfo } from 'node:net';
import { fileURLToPath } from 'node:url';
import { build } from 'esbuild';
import { type Browser, type BrowserContextOptions, type CDPSession, chromium, type Page } from 'playwright-core';
import { findBrowser } from '../../../tools/browser.mjs';

type Engine = typeof import('engine');
export type Point = [x: number, y: number];

const FLAGS = ['--disable-quic', '--no-first-run', '--disable-background-networking', '--disable-component-update'];
const PAGE = `<!doctype html><meta charset="utf-8"><body style="margin:0;overflow:hidden;background:#000">
  <script src="engine.js"></script><script>engine.stage.start()</script>`;

/** One browser with the built engine behind a web server: `open` before the tests of a file, `close` after them. */
export class EngineBrowser {
  private constructor(
    private readonly browser: Browser,
    private readonly server: Server,
    private readonly address: string,
  ) {}

  static async open(entry = 'src/engine/index.ts', flags: string[] = []): Promise<EngineBrowser> {
    const [engine, browser] = await Promise.all([
      bundle(entry),
      chromium.launch({ executablePath: findBrowser(), args: [...FLAGS, ...flags] }),
    ]);
    const answers: Record<string, [type: string, body: string]> = {
      '/': ['text/html', PAGE],
      '/engine.js': ['text/javascript', engine],
    };
    const server = createServer(({ url }, response) => {
      const [type, body] = answers[url!] ?? ['text/html', ''];
      response.writeHead(body ? 200 : 404, { 'content-type': type }).end(body);
    });
    await new Promise<void>(done => server.listen(0, '127.0.0.1', done));
    return new EngineBrowser(browser, server, `http://127.0.0.1:${(server.address() as AddressInfo).port}/`);
  }

  async close(): Promise<void> {
    await this.browser.close();
    this.server.close();
  }

  /** A new page with an empty stage. */
  async page(width?: number, height?: number, options?: BrowserContextOptions): Promise<EnginePage> {
    const page = await this.emptyPage(width, height, options);
    await page.load();
    return page;
  }

  /** A new page that has not loaded the stage yet. */
  async emptyPage(width = 750, height = 1334, options: BrowserContextOptions = {}): Promise<EnginePage> {
    const context = await this.browser.newContext({ viewport: { width, height }, hasTouch: true, ...options });
    const page = await context.newPage();
    const errors: string[] = [];
    page.on('pageerror', error => errors.push(error.message));
    return new EnginePage(page, await context.newCDPSession(page), errors, this.address);
  }
}

export class EnginePage {
  constructor(
    readonly page: Page,
    readonly device: CDPSession,
    /** Errors that nobody caught. */
    readonly errors: string[],
    private readonly address: string,
  ) {}

  async load(): Promise<void> {
    await this.page.goto(this.address);
  }

  /** Runs a function inside the page. It sees only its two arguments: the engine and `input`. */
  run<Result, Input = undefined>(
    code: (engine: Engine, input: Input) => Result,
    input?: Input,
  ): Promise<Awaited<Result>> {
    const call = `(${code})(window.engine, ${JSON.stringify(input) ?? 'undefined'})`;
    return this.page.evaluate(call) as Promise<Awaited<Result>>;
  }

  /** Lets all changes be written and painted. */
  async painted(): Promise<void> {
    await this.page.evaluate(() => new Promise(done => requestAnimationFrame(() => requestAnimationFrame(done))));
  }

  /** One finger, in pixels of the screen: down at the first point, over the others, up at the last. */
  async touch(...points: Point[]): Promise<void> {
    for (const [index, [x, y]] of points.entries()) {
      const type = index ? 'touchMove' : 'touchStart';
      await this.device.send('Input.dispatchTouchEvent', { type, touchPoints: [{ x, y }] });
    }
    await this.device.send('Input.dispatchTouchEvent', { type: 'touchEnd', touchPoints: [] });
  }

  async mouse(...points: Point[]): Promise<void> {
    const [first, ...others] = points;
    await this.page.mouse.move(...first);
    await this.page.mouse.down();
    for (const point of others) await this.page.mouse.move(...point);
    await this.page.mouse.up();
  }

  async close(): Promise<void> {
    await this.page.context().close();
  }
}

/** Bundles one file alone, for the client's own build would take most of the time. */
async function bundle(entry: string): Promise<string> {
  const { outputFiles } = await build({
    absWorkingDir: fileURLToPath(new URL('../../..', import.meta.url)),
    entryPoints: [entry],
    globalName: 'engine',
    define: { 'import.meta.url': 'location.href' },
    bundle: true,
    write: false,
  });
  return outputFiles[0].text;
}
