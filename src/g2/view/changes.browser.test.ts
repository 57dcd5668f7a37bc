import { existsSync, readFileSync } from 'node:fs';
import { EngineBrowser, type EnginePage } from 'engine/testing/browser';
import { afterAll, beforeAll, expect, test } from 'vitest';

let browser: EngineBrowser;
let page: EnginePage;
const missing: string[] = [];
beforeAll(async () => {
  browser = await EngineBrowser.open('src/g2/testing/changesPage.ts');
  page = await browser.emptyPage();
  await page.page.route('**/{data,lang,item,monster,ui}/**', route => {
    const path = `public${new URL(route.request().url()).pathname}`;
    if (existsSync(path)) return route.fulfill({ path });
    missing.push(path);
    return route.abort();
  });
  await page.load();
  for (const name of ['ui', 'stage', 'camp']) {
    const atlas = JSON.parse(readFileSync(`public/res/atlas/${name}.atlas`, 'utf8'));
    await page.run(({ textures }, atlas) => textures.addAtlas(atlas), atlas);
  }
  await page.page.evaluate('engine.showChanges()');
  await page.page.getByText('REQUIRE', { exact: true }).waitFor();
});
afterAll(() => browser.close());

test('every picture is there, every text fits, and no cell lies over another', async () => {
  const faults = await page.run(({ stage }) => {
    const found: string[] = [];
    const readTexts = (node: any): void => {
      if (node.textWidth > node.width) found.push(`too long: ${node.text ?? node.innerHTML}`);
      node.children.forEach(readTexts);
    };
    for (const { name, children: cells } of stage.childByName('schemes')!.children[0].children) {
      cells.forEach(readTexts);
      const boxes = cells.map(cell => cell.stageRect());
      for (const [i, a] of boxes.entries()) {
        const covers = (b: typeof a) =>
          a.x < b.x + b.width && b.x < a.x + a.width && a.y < b.y + b.height && b.y < a.y + a.height;
        if (boxes.slice(0, i).some(covers)) found.push(`${name}: cell ${i} lies over another`);
      }
    }
    return found;
  });
  expect([...missing, ...faults]).toEqual([]);
});
