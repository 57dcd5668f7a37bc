// Main thread time of one frame in a real battle of ten figures, on a phone's processor.
import { fileURLToPath } from 'node:url';
import { BATTLE_GROUP_1, BATTLE_GROUP_2 } from 'g2/define/constants';
import { chromium } from 'playwright-core';
import { preview } from 'vite';
import { startServers } from '../server';
import { fightMonsters } from '../server/areas/battle';
import { monsterFighter } from '../server/battle/people';
import { findBrowser } from '../tools/browser.mjs';
import { buildClient } from '../tools/build';
import { SETTLED_MS, slowDown } from './browser';
import { installation } from './entry';

const WATCHED_MS = 6000;
const CROWD = 4;
const TOUGH = 100_000;

export async function fight() {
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

  await page.goto(web.resolvedUrls!.local[0]);
  await page.getByText(/^同 意$/).tap();
  await page.getByText(/^登 录$/).tap();
  await control('m_mobileInput').locator('input').fill('13800000000');
  await control('m_passwordInput').locator('input').fill('secret123');
  for (const name of ['m_loginBtn', 'm_btnCloseAnno', 'm_btnEnterGame', 'm_nextBtn']) await control(name).tap();
  await control('m_btnSetting').waitFor();

  // All stay to the end, so that every second has its blows, numbers and effects.
  const battle = fightMonsters(servers.world.players[0].role, 4, { prepareSeconds: 0 });
  for (let i = 1; i <= CROWD; i++) battle.fighters.push(monsterFighter(i, 20 + i, BATTLE_GROUP_1, i));
  battle.fighters.push(monsterFighter(8, 30, BATTLE_GROUP_2, 3));
  for (const fighter of battle.fighters) fighter.hp = TOUGH;
  battle.fighters[0].autoActions.add('attack').add('skill.1').add('throw').add('skill.5');
  await control('m_elapseSeconds').waitFor();
  await page.waitForTimeout(SETTLED_MS + 4000);

  await slowDown({ device }, 4);
  await page.evaluate(
    '(function count() { window.frames_ = (window.frames_ ?? 0) + 1; requestAnimationFrame(count); })()',
  );
  await device.send('Performance.enable', { timeDomain: 'threadTicks' });
  const read = async () => {
    const { metrics } = await device.send('Performance.getMetrics');
    const task = metrics.find(({ name }) => name === 'TaskDuration')!.value * 1000;
    return { task, frames: (await page.evaluate('frames_')) as number };
  };
  const before = await read();
  await page.waitForTimeout(WATCHED_MS);
  const after = await read();
  if (process.env.PICTURE) await page.screenshot({ path: process.env.PICTURE });
  await browser.close();
  await web.close();
  await servers.stop();
  const ours = (after.task - before.task) / (after.frames - before.frames);
  return { 'main thread a frame, slowed 4 times': { ours, limit: 10 } };
}
