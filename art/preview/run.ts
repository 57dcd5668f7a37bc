/**
 * Lays the cut pictures out as screens do and takes a picture of it, to judge them where they are seen:
 * `npx tsx art/preview/run.ts [account | main | figures] out.png`
 */
import { readFileSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { fileURLToPath } from 'node:url';
import { chromium } from 'playwright-core';
import type { AtlasFile } from '../../src/engine/atlas';
import { screens } from './screens';

const root = fileURLToPath(new URL('../../public/', import.meta.url));

/**
 * Maps a picture's path to its bands of base64 data. If two atlases hold the same path, the later
 * one in the list wins.
 */
function packed(): Map<string, string[]> {
  const found = new Map<string, string[]>();
  for (const name of ['ui', 'stage', 'camp', 'battle_buff']) {
    const { pictures } = JSON.parse(readFileSync(join(root, `res/atlas/${name}.atlas`), 'utf8')) as AtlasFile;
    for (const { path, bands } of pictures) found.set(path, bands);
  }
  return found;
}

const [name, out] = process.argv.slice(2);
const atlases = packed();
/**
 * A picture or band that no atlas holds is read from the public folder, where `band` plays no
 * part; if the file isn't there either, this throws.
 */
const pictureOf = (path: string, band: number): string =>
  `data:image/png;base64,${atlases.get(path)?.[band] ?? readFileSync(join(root, path), 'base64')}`;

const browser = await chromium.launch({
  executablePath: process.env.CHROMIUM ?? '/usr/bin/chromium',
  args: ['--no-sandbox'],
});
const page = await browser.newPage({ viewport: { width: 750, height: 1334 } });
// Everything in the body is placed absolutely, so inline text must set `position:static` itself.
// `setContent` waits for the page to load by default, so the embedded pictures are there before
// the screenshot.
await page.setContent(
  `<style>body{margin:0;background:#15130f;font-family:"Noto Sans CJK SC",sans-serif}body *{position:absolute;box-sizing:border-box}</style>${screens[name](pictureOf)}`,
);
writeFileSync(out, await page.screenshot());
await browser.close();
