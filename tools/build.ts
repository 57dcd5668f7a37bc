// The client as static files in dist/, for any web server and below any path.
import { createHash } from 'node:crypto';
import { copyFileSync, existsSync, readdirSync, readFileSync, statSync, utimesSync, writeFileSync } from 'node:fs';
import { extname, join } from 'node:path';
import { fileURLToPath } from 'node:url';
import { build, type Plugin } from 'vite';
import { atDensity, DENSITIES } from '../src/engine/density';
import { ACCOUNT_TABLES, GAME_FILES, GAME_TABLES } from '../src/g2/data/tables';
import { PROTO_FILE } from '../src/g2/define/commands';

const root = fileURLToPath(new URL('..', import.meta.url));
const dist = join(root, 'dist');

/** Files that the client asks for one after the other before its first screen. */
const FIRST_FILES = ['settings.json', 'lang/lang_CN.json', ...ACCOUNT_TABLES.map(({ url }) => url)];
const FIRST_ATLAS = 'res/atlas/ui.atlas';

/**
 * Puts everything that `src/game.ts` needs beyond the start into a file of its own, and tells the client its address.
 */
export const gameScript: Plugin = {
  name: 'game-script',
  enforce: 'pre',
  transform(code, id) {
    if (!id.endsWith('/src/gameScript.ts')) return;
    const file = this.emitFile({ type: 'chunk', id: join(root, 'src/game.ts'), implicitlyLoadedAfterOneOf: [id] });
    return code.replace(`'/src/game.ts'`, `import.meta.ROLLUP_FILE_URL_${file}`);
  },
};

/** The sources of the build. A folder counts as newer when something in it has gone. */
const SOURCES = [
  'src',
  'public',
  'tools/build.ts',
  'index.html',
  'vite.config.ts',
  'package.json',
  'package-lock.json',
];
const BUILT = join(dist, 'version.json');
const timeOf = (path: string) => statSync(path).mtimeMs;

/** Whether nothing has changed since the last build began. */
export function isBuilt(): boolean {
  if (!existsSync(BUILT)) return false;
  const isOlder = (path: string) => timeOf(path) < timeOf(BUILT);
  return SOURCES.every(source => {
    const path = join(root, source);
    const inside = statSync(path).isDirectory() ? readdirSync(path, { recursive: true, encoding: 'utf8' }) : [];
    return isOlder(path) && inside.every(name => name.endsWith('.test.ts') || isOlder(join(path, name)));
  });
}

export async function buildClient(): Promise<void> {
  const start = new Date();
  await build({ root, logLevel: 'warn', plugins: [gameScript] });
  joinGameFiles();
  const manifest = Object.fromEntries([GAME_FILES, ...resources()].map(path => [path, addVersion(path)]));
  writeFileSync(BUILT, JSON.stringify(manifest));
  preload(manifest);
  utimesSync(BUILT, start, start);
}

/** Joins the game's files, for fifty small ones would keep all connections busy while the player waits for pictures. */
function joinGameFiles(): void {
  const read = (path: string) => readFileSync(join(dist, path), 'utf8');
  const tables = GAME_TABLES.map(({ url }) => [url, JSON.parse(read(url))]);
  writeFileSync(
    join(dist, GAME_FILES),
    JSON.stringify(Object.fromEntries([...tables, [PROTO_FILE, read(PROTO_FILE)]])),
  );
}

/**
 * Lets the page fetch files together with the script. Otherwise each would wait for the one before to cross the
 * network.
 */
function preload(manifest: Record<string, string>): void {
  const page = join(dist, 'index.html');
  const links = FIRST_FILES.map(
    path => `<link rel="preload" as="fetch" crossorigin href="./${manifest[path] ?? path}">`,
  );
  // The page's own script chooses their density.
  const atlases = Object.fromEntries(DENSITIES.map(density => [density, manifest[atDensity(FIRST_ATLAS, density)]]));
  const script = `"./${manifest['start.js']}" data-atlases='${JSON.stringify(atlases)}'`;
  const html = readFileSync(page, 'utf8').replace('"./start.js"', script);
  writeFileSync(page, html.replace('</head>', `  ${links.join('\n    ')}\n  </head>`));
}

/** Everything that the client loads while it runs. */
function resources(): string[] {
  return readdirSync(join(root, 'public'), { recursive: true, withFileTypes: true })
    .filter(entry => entry.isFile())
    .map(entry => join(entry.parentPath, entry.name).slice(join(root, 'public/').length).replaceAll('\\', '/'));
}

/**
 * Copies a file to a name that follows from its content, so that browsers may keep it for ever. A client that can't
 * fetch the manifest asks for the plain name.
 */
function addVersion(path: string): string {
  const hash = createHash('sha256')
    .update(readFileSync(join(dist, path)))
    .digest('hex')
    .slice(0, 8);
  const ending = extname(path);
  const name = `${path.slice(0, path.length - ending.length)}.${hash}${ending}`;
  copyFileSync(join(dist, path), join(dist, name));
  return name;
}

if (process.argv[1] === fileURLToPath(import.meta.url)) await buildClient();
