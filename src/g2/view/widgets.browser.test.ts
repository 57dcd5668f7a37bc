import { readFileSync } from 'node:fs';
import { EngineBrowser, type EnginePage, type Point } from 'engine/testing/browser';
import { afterAll, beforeAll, expect, test } from 'vitest';

let browser: EngineBrowser;
let page: EnginePage;
const atlases = ['ui', 'stage'].map(name => JSON.parse(readFileSync(`public/res/atlas/${name}.atlas`, 'utf8')));
beforeAll(async () => {
  browser = await EngineBrowser.open('src/g2/testing/widgetsPage.ts');
  page = await browser.emptyPage(375, 667);
  await page.page.clock.install();
  await page.load();
  await page.run(({ textures }, atlases) => {
    for (const atlas of atlases) textures.addAtlas(atlas);
  }, atlases);
  await page.page.evaluate('engine.showWidgets()');
  await page.painted();
});
afterAll(() => browser.close());

const tap = async (x: number, y: number) => {
  await page.touch([x / 2, y / 2] as Point);
  await page.painted();
};
const seen = async (text: string | RegExp) =>
  (await page.page.getByText(text, { exact: true }).filter({ visible: true }).count()) > 0;

test('tabs, countdowns, cool-downs and folds answer real fingers', async () => {
  expect([await seen('获取验证码'), await seen('发型')]).toEqual([true, false]);
  await tap(100, 180);
  await tap(310, 180);
  expect([await seen(/^\d+ 秒$/), await seen(/^\d+$/)]).toEqual([true, true]);

  await tap(300, 90);
  expect([await seen('获取验证码'), await seen('发型'), await seen('7')]).toEqual([false, true, false]);
  await tap(380, 160); // opens the first group
  expect(await seen('7')).toBe(true);
  await tap(140, 230);
  expect(await seen('发型1')).toBe(true);

  await tap(100, 90);
  await page.page.clock.fastForward(60_000);
  await page.page.getByText('获取验证码').waitFor();
  expect(await seen(/^\d+$/)).toBe(false);
});
