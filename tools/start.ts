// The client and its servers behind one address, for developers and for playing.
import { type ChildProcess, fork, spawn } from 'node:child_process';
import { once } from 'node:events';
import { readdirSync } from 'node:fs';
import { join } from 'node:path';
import { createServer, type Plugin } from 'vite';

const root = join(import.meta.dirname, '..');

/** `npm start -- --console` */
const hasConsole = process.argv.includes('--console');

/** The message of the servers once they run. */
interface Started {
  settings: object;
  controlUrl: string;
}

interface Servers {
  process: ChildProcess;
  started: Promise<Started>;
}

let servers = startServers();

function startServers(): Servers {
  const process = fork(join(root, 'server/main.ts'));
  return { process, started: once(process, 'message').then(([message]) => message as Started) };
}

async function restartServers(): Promise<void> {
  const { process } = servers;
  const ended = once(process, 'exit');
  if (process.exitCode === null && process.kill()) await ended;
  servers = startServers();
}

/** Adds the settings, which an installation's web server has, and the way to the servers' own page. */
const connectServers: Plugin = {
  name: 'connect-servers',
  configureServer({ middlewares }) {
    const json = (path: string, content: () => Promise<object>) =>
      middlewares.use(path, async (_request, response) => {
        response.setHeader('content-type', 'application/json');
        response.end(JSON.stringify(await content()));
      });
    json('/settings.json', async () => ({ ...(await servers.started).settings, CONFIG_ENABLE_DEBUG: hasConsole }));
    // Files have their own names here. The list only tells the client which pictures exist with more pixels.
    json('/version.json', async () => {
      const files = readdirSync(join(root, 'public'), { recursive: true, encoding: 'utf8' });
      const sharp = files.filter(name => name.includes('@')).map(name => name.replaceAll('\\', '/'));
      return Object.fromEntries(sharp.map(name => [name, name]));
    });
    json('/data/all.json', async () => ({}));
    middlewares.use('/servers', async (_request, response) => {
      response.writeHead(302, { location: (await servers.started).controlUrl }).end();
    });
  },
};

type Reactions = [files: RegExp, reaction: () => unknown][];

const reload = () => vite.ws.send({ type: 'full-reload' });

/** Reactions to a changed file: quick ones run at once ... */
const QUICK: Reactions = [
  [/^(server|src\/g2\/define|public\/(proto|data))\//, restartServers],
  [/^public\/(data|talks)\//, reload],
];
/** ... and slow ones later. The page is loaded anew when everything is written. */
const SLOW: Reactions = [
  [/^content\/|\/Info\w+\.ts$|^src\/(g2|ui)\/.*(View|Dialog|Scene|UI)\.ts$/, () => run('tools/content.ts')],
  [/^(content\/lang|public\/(data|talks))\//, () => run('tools/mistakes.ts')],
  [/^(art|public\/data)\//, () => run('art/build.ts')],
  [/^public\/(?!data|talks)/, reload],
];

const run = (script: string) =>
  once(spawn(process.execPath, [...process.execArgv, script], { cwd: root, stdio: 'inherit' }), 'exit');

/**
 * Runs each reaction once for all changes of a moment, one after the other. Files that change meanwhile are handled
 * afterwards.
 */
function follow(reactions: Reactions): void {
  const due = new Set<() => unknown>();
  let isReacting = false;
  let pause: NodeJS.Timeout;
  const reactSoon = () => {
    clearTimeout(pause);
    if (due.size && !isReacting) pause = setTimeout(react, 200);
  };
  const react = async () => {
    isReacting = true;
    for (const [, reaction] of reactions) if (due.delete(reaction)) await reaction();
    isReacting = false;
    reactSoon();
  };
  vite.watcher.on('all', (_event, path) => {
    const changed = path.slice(root.length + 1).replaceAll('\\', '/');
    for (const [files, reaction] of reactions) if (files.test(changed)) due.add(reaction);
    reactSoon();
  });
}

const vite = await createServer({
  root,
  server: { host: '127.0.0.1', port: 8600 },
  plugins: [connectServers],
  // Without these entries, packages that are found later would reload the page.
  optimizeDeps: { entries: ['index.html', 'src/game.ts'] },
});

follow(QUICK);
follow(SLOW);

await vite.listen();
console.log(`\n  苍垣纪行  ${vite.resolvedUrls?.local[0]}\n`);
await run('tools/mistakes.ts');
