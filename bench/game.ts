// The running client, on a phone's processor, with a role in the game.
import { fileURLToPath } from 'node:url';
import { type CDPSession, chromium, type Page } from 'playwright-core';
import { preview } from 'vite';
import { type Servers, startServers } from '../server';
import { findBrowser } from '../tools/browser.mjs';
import { buildClient } from '../tools/build';
import { slowDown } from './browser';
import { installation } from './entry';

const WATCHED_MS = 6000;
/**
 * Milliseconds between two taps of a player who looks: a second quick tap in one place would be meant for the first
 * one's target.
 */
const LOOK_MS = 350;
/** Milliseconds until the last pictures of a screen have come. */
const ALL_THERE_MS = 12_000;

export interface Game {
  page: Page;
  device: CDPSession;
  servers: Servers;
  control: (name: string) => ReturnType<Page['locator']>;
}

/** `prepare` may change the client's files and the servers. */
export async function inGame<T>(
  measure: (game: Game) => Promise<T>,
  prepare?: (page: Page, servers: Servers) => unknown,
): Promise<T> {
  await buildClient();
  const servers = await startServers();
  const web = await preview({
    root: fileURLToPath(new URL('..', import.meta.url)),
    preview: { host: '127.0.0.1', port: 9600 },
    plugins: [installation(servers.settings)],
    logLevel: 'error',
  });
  const browser = await chromium.launch({ executablePath: findBrowser(), args: ['--disable-background-networking'] });
  const context = await browser.newContext({
    viewport: { width: 375, height: 667 },
    deviceScaleFactor: 2,
    hasTouch: true,
  });
  const page = await context.newPage();
  const device = await context.newCDPSession(page);
  const control = (name: string) => page.locator(`[data-name="${name}"]`).filter({ visible: true }).last();
  try {
    await prepare?.(page, servers);
    await page.goto(web.resolvedUrls!.local[0]);
    await page.getByText(/^同 意$/).tap();
    await page.getByText(/^登 录$/).tap();
    await control('m_loginBtn').waitFor();
    await page.waitForTimeout(LOOK_MS);
    await control('m_mobileInput').locator('input').fill('13800000000');
    await control('m_passwordInput').locator('input').fill('secret123');
    for (const name of ['m_loginBtn', 'm_btnCloseAnno', 'm_btnEnterGame', 'm_nextBtn']) {
      await page.waitForTimeout(LOOK_MS);
      await control(name).tap();
    }
    await control('m_btnSetting').waitFor();
    await page.waitForTimeout(ALL_THERE_MS);
    return await measure({ page, device, servers, control });
  } finally {
    await browser.close();
    await web.close();
    await servers.stop();
  }
}

/** Milliseconds of the main thread for some work, on a processor four times slower. */
export async function mainThread({ page, device }: Game, work: () => Promise<unknown>): Promise<number> {
  await slowDown({ device }, 4);
  await device.send('Performance.enable', { timeDomain: 'threadTicks' });
  const read = async () => {
    const { metrics } = await device.send('Performance.getMetrics');
    return metrics.find(({ name }) => name === 'TaskDuration')!.value * 1000;
  };
  const before = await read();
  await work();
  const after = await read();
  if (process.env.PICTURE) await page.screenshot({ path: process.env.PICTURE });
  return after - before;
}

/** The same for each frame while `goOn` is repeated. */
export async function frameTime(game: Game, goOn: () => Promise<unknown>): Promise<number> {
  const { page } = game;
  await page.evaluate(
    '(function count() { window.frames_ = (window.frames_ ?? 0) + 1; requestAnimationFrame(count); })()',
  );
  let frames = 0;
  const time = await mainThread(game, async () => {
    const before = (await page.evaluate('frames_')) as number;
    const end = Date.now() + WATCHED_MS;
    while (Date.now() < end) await goOn();
    frames = ((await page.evaluate('frames_')) as number) - before;
  });
  return time / frames;
}
