import { afterAll, beforeAll } from 'vitest';
import { EngineBrowser, type EnginePage } from './browser';

/** One browser with one page for all tests of a file. `page` gives it with an empty stage. */
export function openBrowser() {
  let browser: EngineBrowser;
  let page: EnginePage;
  beforeAll(async () => {
    browser = await EngineBrowser.open();
    page = await browser.emptyPage();
  });
  afterAll(() => browser.close());
  return {
    async page(width = 750, height = 1334): Promise<EnginePage> {
      page.errors.length = 0;
      await page.page.unrouteAll();
      await page.page.setViewportSize({ width, height });
      await page.load();
      return page;
    },
  };
}
