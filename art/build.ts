/** Draws the client's pictures, packs the atlases and makes the sounds. Does nothing while its sources are unchanged. */
import { createHash } from 'node:crypto';
import { existsSync, mkdirSync, readdirSync, readFileSync, statSync, writeFileSync } from 'node:fs';
import { dirname, join } from 'node:path';
import { fileURLToPath } from 'node:url';
import { tellBrokenFile } from '../tools/world';
import { namedFiles } from './named';
import { seenTables } from './tables';

const root = fileURLToPath(new URL('..', import.meta.url));
const stampFile = join(root, 'node_modules/.cache/art');
const figureTables = join(root, 'public/data/avatar.json');

/**
 * Changes with the files of this folder, with what drawings see of the tables, the files that tables name, and the
 * packages that draw.
 */
function fingerprint(): string {
  const sources = readdirSync(join(root, 'art'), { recursive: true, encoding: 'utf8' })
    .map(name => join('art', name))
    .filter(name => !name.endsWith('.test.ts') && statSync(join(root, name)).isFile());
  const packages = ['@resvg/resvg-js', '@iconify-json/game-icons', 'sharp'].map(
    name => `node_modules/${name}/package.json`,
  );
  const hash = createHash('sha256').update([...namedFiles(root).keys()].join());
  hash.update(JSON.stringify(seenTables(root)));
  for (const name of [...sources.sort(), ...packages]) hash.update(name).update(readFileSync(join(root, name)));
  return hash.digest('hex');
}

/** Leaves a file alone that would stay the same: under `npm start` the page is loaded anew after each change. */
function write(path: string, data: string | Uint8Array): void {
  const file = join(root, 'public', path);
  if (existsSync(file) && readFileSync(file).equals(Buffer.from(data))) return;
  mkdirSync(dirname(file), { recursive: true });
  writeFileSync(file, data);
}

/** The tables of figures follow the drawings until an installation has changed them. */
async function writeFigureTables(): Promise<void> {
  const { figureFile, isDrawn } = await import('./figures/tableFile');
  if (existsSync(figureTables) && !isDrawn(readFileSync(figureTables, 'utf8'))) {
    return console.log('public/data/avatar.json is your own and stays as it is');
  }
  write('data/avatar.json', figureFile());
}

/** Tells what is missing. */
async function build(): Promise<string[]> {
  // Drawing is only loaded when there is something to draw.
  const { drawFiles, drawMaps } = await import('./pictureFiles');
  const { effectFiles } = await import('./sound/effects');
  const { sparks } = await import('./places/sparks');

  for (const [path, data] of effectFiles()) write(path, data);
  write('account/Part.part', JSON.stringify(sparks));
  const music = readdirSync(join(root, 'art/sound')).filter(name => name.endsWith('.mp3'));
  for (const name of music) write(`sound/${name}`, readFileSync(join(root, 'art/sound', name)));
  await drawMaps(root, write);
  return drawFiles(root, write);
}

async function buildIfChanged(): Promise<string[]> {
  const isBuilt = [stampFile, figureTables, join(root, 'public/res/atlas/ui.atlas')].every(existsSync);
  const [before, ...stillMissing] = isBuilt ? readFileSync(stampFile, 'utf8').split('\n') : [];
  if (isBuilt && before === fingerprint()) return stillMissing;
  console.log('Drawing pictures ...'); // it takes a minute or two
  mkdirSync(dirname(stampFile), { recursive: true });
  await writeFigureTables();
  const stamp = fingerprint(); // it counts what these tables name, too
  const missing = await build();
  writeFileSync(stampFile, [stamp, ...missing].join('\n'));
  return missing;
}

try {
  for (const line of await buildIfChanged()) console.warn(line);
} catch (error) {
  tellBrokenFile(error);
}
