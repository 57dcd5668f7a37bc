import { afterAll, afterEach, beforeAll } from 'vitest';
import { EngineBrowser, type EnginePage } from './browser';

/** One browser for all tests of a file. It closes each page after its test. */
export function openBrowser(): Pick<EngineBrowser, 'page'> {
  let browser: EngineBrowser;
  const pages: EnginePage[] = [];
  beforeAll(async () => {
    browser = await EngineBrowser.open();
  });
  afterEach(async () => {
    for (const page of pages.splice(0)) await page.close();
  });
  afterAll(() => browser.close());
  return {
    async page(...options) {
      const page = await browser.page(...options);
      pages.push(page);
      return page;
    },
  };
}
