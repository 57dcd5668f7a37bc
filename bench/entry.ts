// A player's way into the game, through the production build: from navigation to the account scene, from "开始游戏" to the
// roles, from "继续" to the main scene. Beside it an empty page that only fetches the same files.
import { fileURLToPath } from 'node:url';
import { type Browser, type BrowserContext, type CDPSession, chromium, type Page } from 'playwright-core';
import { type Plugin, preview } from 'vite';
import { startServers } from '../server';
import { findBrowser } from '../tools/browser.mjs';
import { buildClient } from '../tools/build';
import { median, PROCESSORS, SETTLED_MS, slowDown } from './browser';

const ROUNDS = 7;
const STAGES = ['account scene', 'role list', 'main scene'] as const;
const CACHES = ['cold', 'warm'] as const;
const LIMITS: Record<string, number> = { 'account scene, cold, normal': 1000 };
const SCREEN = { viewport: { width: 750, height: 1334 }, hasTouch: true };
/** Milliseconds in which the fastest player types a number and a password. The client uses that time. */
const TYPING_MS = 3000;
/** Runs in each of the player's pages first. The player has agreed to the privacy terms, but has no account yet. */
const BEFORE_CLIENT = [
  { content: `localStorage.g2_version = '2'; localStorage.g2 = '{"privacyAgree":true}'` },
  { path: fileURLToPath(new URL('pages/watch.js', import.meta.url)) },
];

/** Milliseconds until the player could go on. The shares overlap: working on tables is running scripts, too. */
interface Wait {
  all: number;
  script: number;
  tables: number;
  pictures: number;
  baseline: number;
}

export async function entry() {
  await buildClient();
  const servers = await startServers();
  const web = await preview({
    root: fileURLToPath(new URL('..', import.meta.url)),
    preview: { host: '127.0.0.1', port: 9500 },
    plugins: [installation(servers.settings)],
    logLevel: 'error',
  });
  const browser = await chromium.launch({ executablePath: findBrowser(), args: ['--disable-background-networking'] });
  const waits: Record<string, Wait[]> = {};
  for (const [processor, rate] of Object.entries(PROCESSORS)) {
    for (let round = 0; round < ROUNDS; round++) {
      for (const [name, wait] of await enterTwice(browser, web.resolvedUrls!.local[0], rate)) {
        const figure = `${name}, ${processor}`;
        waits[figure] = [...(waits[figure] ?? []), wait];
      }
    }
  }
  await browser.close();
  await web.close();
  await servers.stop();
  return Object.fromEntries(Object.entries(waits).map(([name, all]) => [name, figureOf(name, all)]));
}

function figureOf(name: string, waits: Wait[]) {
  const middle = (part: keyof Wait) => median(waits.map(wait => wait[part]));
  return {
    ours: middle('all'),
    baseline: middle('baseline'),
    limit: LIMITS[name],
    shares: { script: middle('script'), tables: middle('tables'), pictures: middle('pictures') },
  };
}

/**
 * The parts of an installation that a web server adds to the client: settings, and permission to cache files with a
 * version in their names.
 */
export const installation = (settings: object): Plugin => ({
  name: 'installation',
  configurePreviewServer({ middlewares }) {
    middlewares.use((request, response, next) => {
      if (request.url === '/settings.json') return response.end(JSON.stringify(settings));
      if (request.url === '/empty.html') return response.setHeader('content-type', 'text/html').end();
      if (/[.-][\w-]{8}\.\w+$/.test(request.url!)) response.setHeader('cache-control', 'max-age=31536000');
      next();
    });
  },
});

/** Enters in a browser without any files, then again with the cached ones. */
async function enterTwice(browser: Browser, address: string, rate: number): Promise<[name: string, Wait][]> {
  const player = await browser.newContext(SCREEN);
  for (const script of BEFORE_CLIENT) await player.addInitScript(script);
  const nobody = await browser.newContext(SCREEN);
  const waits: [string, Wait][] = [];
  for (const cache of CACHES) {
    const ours = await inNewPage(player, rate, (page, device) => enterGame(page, device, address));
    const files = ours.map(wait => wait.files);
    const baseline = await inNewPage(nobody, rate, page => fetchFiles(page, address, files));
    for (const [i, stage] of STAGES.entries()) {
      waits.push([`${stage}, ${cache}`, { ...ours[i], baseline: baseline[i] }]);
    }
  }
  await player.close();
  await nobody.close();
  return waits;
}

async function inNewPage<Result>(
  context: BrowserContext,
  rate: number,
  work: (page: Page, device: CDPSession) => Promise<Result>,
): Promise<Result> {
  const page = await context.newPage();
  const device = await context.newCDPSession(page);
  await page.waitForTimeout(SETTLED_MS);
  await slowDown({ device }, rate);
  const result = await work(page, device);
  await page.close();
  return result;
}

async function enterGame(page: Page, device: CDPSession, address: string) {
  await device.send('Performance.enable');
  const scriptTime = async () => {
    const { metrics } = await device.send('Performance.getMetrics');
    return metrics.find(({ name }) => name === 'ScriptDuration')!.value * 1000;
  };
  const control = (name: string) => page.locator(`[data-name="${name}"]`).filter({ visible: true }).last();
  /**
   * Waits until a control of the next stage can be tapped; without a button that leads there, from the navigation on.
   * The finger goes past the driver, whose own taps run scripts in the page.
   */
  const stage = async (next: string, button?: string) => {
    const place = button && (await control(button).boundingBox());
    const before = place ? await scriptTime() : 0;
    const waiting = page.evaluate(`waitFor("${next}")`);
    if (place) {
      const touchPoints = [{ x: place.x + place.width / 2, y: place.y + place.height / 2 }];
      await device.send('Input.dispatchTouchEvent', { type: 'touchStart', touchPoints });
      await device.send('Input.dispatchTouchEvent', { type: 'touchEnd', touchPoints: [] });
    }
    const wait = (await waiting) as Omit<Wait, 'script'> & { files: string[] };
    return { ...wait, script: (await scriptTime()) - before };
  };

  await page.goto(address, { waitUntil: 'commit' });
  const account = await stage('m_regBtn');
  await page.getByText(/^登 录$/).tap();
  await control('m_loginBtn').waitFor();
  await page.waitForTimeout(TYPING_MS);
  await control('m_mobileInput').locator('input').fill('13800000000');
  await control('m_passwordInput').locator('input').fill('secret123');
  await control('m_loginBtn').tap();
  await control('m_btnCloseAnno').tap();
  const roles = await stage('m_nextBtn', 'm_btnEnterGame');
  const main = await stage('m_btnSetting', 'm_nextBtn');
  return [account, roles, main];
}

/** Milliseconds for the files of each stage; the first ones begin with the navigation. */
async function fetchFiles(page: Page, address: string, stages: string[][]): Promise<number[]> {
  await page.goto(`${address}empty.html`, { waitUntil: 'commit' });
  const times: number[] = [];
  for (const files of stages) {
    const [start, end] = (await page.evaluate(`(async start => {
      await Promise.all(${JSON.stringify(files)}.map(file => fetch(file).then(answer => answer.arrayBuffer())));
      return [start, performance.now()];
    })(performance.now())`)) as [number, number];
    times.push(times.length ? end - start : end);
  }
  return times;
}
