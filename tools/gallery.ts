// Draws every layout with its sample texts into a picture of its own, and names those that look different from the last
// time. It shows the effects of a change to a shared part, without a way through the game to each screen.
import { existsSync, mkdirSync, readdirSync, readFileSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { EngineBrowser } from '../src/engine/testing/browser';

const root = join(import.meta.dirname, '..');
const folder = join(root, 'tools/.cache');

const layouts = (readdirSync(join(root, 'src/ui'), { recursive: true, encoding: 'utf8' }) as string[])
  .filter(path => path.endsWith('UI.ts'))
  .map(path => path.slice(0, -'.ts'.length).replaceAll('\\', '/'))
  .sort();
mkdirSync(folder, { recursive: true });
const entry = join(folder, 'entry.ts');
writeFileSync(
  entry,
  ["export * from 'engine';", ...layouts.map((path, i) => `export * as layout${i} from 'ui/${path}';`)].join('\n'),
);

const browser = await EngineBrowser.open(entry);
const page = await browser.emptyPage();
await page.page.route(/\.(png|jpg)$/, route => {
  const path = join(root, 'public', new URL(route.request().url()).pathname);
  return existsSync(path) ? route.fulfill({ path }) : route.abort();
});
await page.load();
for (const name of ['ui', 'stage', 'camp', 'battle_buff', 'mist/map_icons']) {
  const atlas = JSON.parse(readFileSync(join(root, `public/res/atlas/${name}.atlas`), 'utf8'));
  await page.run(({ textures }, atlas) => textures.addAtlas(atlas), atlas);
}
for (const [i, path] of layouts.entries()) {
  const size = await page.run((engine, i) => {
    const { stage } = engine;
    stage.destroyChildren();
    const Layout = Object.values((engine as any)[`layout${i}`]).find(
      (each: any) => each?.prototype instanceof engine.View,
    ) as any;
    if (!Layout) return null;
    const view = stage.addChild(new Layout());
    view.anchorX = view.anchorY = 0;
    view.pos(0, 0);
    return { width: Math.min(750, view.width), height: Math.min(1334, view.height) };
  }, i);
  if (!size?.width || !size.height) continue;
  const file = join(folder, `${path.replaceAll('/', '.')}.png`);
  const before = existsSync(file) ? readFileSync(file) : null;
  const draw = async () => {
    await page.painted();
    return page.page.screenshot({ clip: { x: 0, y: 0, ...size }, animations: 'disabled', caret: 'hide' });
  };
  let picture = await draw();
  for (let tries = 0; tries < 5 && before && !before.equals(picture); tries++) {
    await page.page.waitForTimeout(100); // a picture may still be on its way
    picture = await draw();
  }
  if (before && !before.equals(picture)) console.log(path);
  writeFileSync(file, picture);
}
await browser.close();
