/** Draws the client's pictures, packs the atlases and makes the sounds. Does nothing while its sources are unchanged. */
import { createHash } from 'node:crypto';
import { existsSync, mkdirSync, readdirSync, readFileSync, writeFileSync } from 'node:fs';
import { dirname, join } from 'node:path';
import { fileURLToPath } from 'node:url';
import { renderAsync } from '@resvg/resvg-js';
import type { AtlasFile } from '../src/engine/atlas';
import { type Picture, pictures, svg } from './draw/picture';
import { battle } from './pictures/battle';
import { camp } from './pictures/camp';
import { mist } from './pictures/mist';
import { places } from './pictures/places';
import { stage } from './pictures/stage';
import { ui } from './pictures/ui';

const art = dirname(fileURLToPath(import.meta.url));
const root = join(art, '..');
const stampFile = join(root, 'node_modules/.cache/art');

/** What the output depends on: every source here and the packages that draw. */
function fingerprint(): string {
  const hash = createHash('sha256');
  for (const name of readdirSync(art, { recursive: true, encoding: 'utf8' }).sort()) {
    if (name.endsWith('.ts') && !name.endsWith('.test.ts')) hash.update(name).update(readFileSync(join(art, name)));
  }
  for (const name of ['@resvg/resvg-js', '@iconify-json/game-icons']) {
    hash.update(readFileSync(join(root, 'node_modules', name, 'package.json')));
  }
  return hash.digest('hex');
}

async function png(svg: string): Promise<Buffer> {
  return (await renderAsync(svg, { font: { loadSystemFonts: false }, logLevel: 'error' })).asPng();
}

function write(path: string, data: string | Buffer): void {
  const file = join(root, 'public', path);
  mkdirSync(dirname(file), { recursive: true });
  writeFileSync(file, data);
}

async function atlas(path: string, list: Picture[]): Promise<void> {
  const packed = await Promise.all(
    list.map(async ({ bands, ...picture }) => ({
      ...picture,
      bands: (await Promise.all(bands.map(png))).map(data => data.toString('base64')),
    })),
  );
  write(path, JSON.stringify({ pictures: packed } satisfies AtlasFile));
}

const stamp = fingerprint();
if (!existsSync(stampFile) || readFileSync(stampFile, 'utf8') !== stamp) {
  await Promise.all([
    ...places.map(async ([path, w, h, draw]) => write(path, await png(svg(w, h, draw({ w, h, band: 0, index: 0 }))))),
    atlas('res/atlas/ui.atlas', pictures('ui', ui)),
    atlas('res/atlas/stage.atlas', pictures('ui', stage)),
    atlas('res/atlas/camp.atlas', pictures('ui', camp)),
    atlas('res/atlas/battle_buff.atlas', pictures('ui', battle)),
    atlas('res/atlas/mist/map_icons.atlas', pictures('ui', mist)),
  ]);
  mkdirSync(dirname(stampFile), { recursive: true });
  writeFileSync(stampFile, stamp);
}
