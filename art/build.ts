/** Draws the client's pictures, packs the atlases and makes the sounds. Does nothing while its sources are unchanged. */
import { createHash } from 'node:crypto';
import { existsSync, mkdirSync, readdirSync, readFileSync, writeFileSync } from 'node:fs';
import { dirname, join } from 'node:path';
import { fileURLToPath } from 'node:url';
import { dressTable } from './figures/dressIcons';
import { mapTable } from './map/maps';
import { iconTables } from './pictures/icons';
import { peopleTables } from './pictures/people';

const root = fileURLToPath(new URL('..', import.meta.url));
const stampFile = join(root, 'node_modules/.cache/art');

/** What the output depends on: every source here, the tables that name icons, people and places, the packages that draw. */
function fingerprint(): string {
  const sources = readdirSync(join(root, 'art'), { recursive: true, encoding: 'utf8' })
    .filter(name => /\.(ts|mp3|png|jpg)$/.test(name) && !name.endsWith('.test.ts'))
    .map(name => join('art', name));
  const packages = ['@resvg/resvg-js', '@iconify-json/game-icons', 'sharp'].map(
    name => `node_modules/${name}/package.json`,
  );
  const hash = createHash('sha256');
  for (const name of [...sources.sort(), ...iconTables, ...peopleTables, dressTable, mapTable, ...packages])
    hash.update(name).update(readFileSync(join(root, name)));
  return hash.digest('hex');
}

/** Leaves a file alone that would stay the same: under `npm start` the page is loaded anew after each change. */
function write(path: string, data: string | Uint8Array): void {
  const file = join(root, 'public', path);
  if (existsSync(file) && readFileSync(file).equals(Buffer.from(data))) return;
  mkdirSync(dirname(file), { recursive: true });
  writeFileSync(file, data);
}

async function build(): Promise<void> {
  // Drawing is only loaded when there is something to draw.
  const { drawFiles, drawMaps } = await import('./pictureFiles');
  const { avatarTables } = await import('./figures/tables');
  const { effectFiles } = await import('./sound/effects');
  const { sparks } = await import('./places/sparks');

  write('data/avatar.json', JSON.stringify({ Tool: 'cangyuan-tables', Version: '2.8.10', ...avatarTables() }));
  for (const [path, data] of effectFiles()) write(path, data);
  write('account/Part.part', JSON.stringify(sparks));
  const music = readdirSync(join(root, 'art/sound')).filter(name => name.endsWith('.mp3'));
  for (const name of music) write(`sound/${name}`, readFileSync(join(root, 'art/sound', name)));
  await drawMaps(root, write);
  await drawFiles(root, write);
}

const stamp = fingerprint();
const done = existsSync(join(root, 'public/res/atlas/ui.atlas')) && existsSync(stampFile);
if (!done || readFileSync(stampFile, 'utf8') !== stamp) {
  await build();
  mkdirSync(dirname(stampFile), { recursive: true });
  writeFileSync(stampFile, stamp);
}
