// The client and its servers for somebody who works on it or plays it, behind one address.
import { type ChildProcess, fork, spawn } from 'node:child_process';
import { once } from 'node:events';
import { readdirSync } from 'node:fs';
import { join } from 'node:path';
import { createServer, type Plugin } from 'vite';

const root = join(import.meta.dirname, '..');

/** `npm start -- --console` */
const hasConsole = process.argv.includes('--console');

/** What the servers tell once they run. */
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

/** Besides the client: what the web server of an installation gives, and the way to the servers' own page. */
const connectServers: Plugin = {
  name: 'connect-servers',
  configureServer({ middlewares }) {
    const json = (path: string, content: () => Promise<object>) =>
      middlewares.use(path, async (_request, response) => {
        response.setHeader('content-type', 'application/json');
        response.end(JSON.stringify(await content()));
      });
    json('/settings.json', async () => ({ ...(await servers.started).settings, CONFIG_ENABLE_DEBUG: hasConsole }));
    // Here all files go by their own names. Of pictures with more pixels the client must hear that there are any.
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

/** What has to run when a file below a folder changes. */
const REACTIONS: [RegExp, () => unknown][] = [
  [/^(server|src\/g2\/define|public\/(proto|data))\//, restartServers],
  [/^content\/|\/Info\w+\.ts$|^src\/(g2|ui)\/.*(View|Dialog|Scene|UI)\.ts$/, () => run('tools/content.ts')],
  // It writes a table itself.
  [/^(art|public\/data)\/(?!avatar\.json$)/, () => run('art/build.ts')],
  [/^public\//, () => vite.ws.send({ type: 'full-reload' })],
];

let lastRun: Promise<unknown> = Promise.resolve();

/** One after the other: they write the same files, and the second has nothing left to do. */
function run(script: string): void {
  const options = { cwd: root, stdio: 'inherit' } as const;
  lastRun = lastRun.then(() => once(spawn(process.execPath, [...process.execArgv, script], options), 'exit'));
}

const vite = await createServer({
  root,
  server: { host: '127.0.0.1', port: 8600 },
  plugins: [connectServers],
  // Packages that turn up later reload the page.
  optimizeDeps: { entries: ['index.html', 'src/game.ts'] },
});

const waiting = new Map<() => unknown, NodeJS.Timeout>();
vite.watcher.on('all', (_event, path) => {
  const changed = path.slice(root.length + 1).replaceAll('\\', '/');
  for (const [files, react] of REACTIONS) {
    if (!files.test(changed)) continue;
    // An editor or a generator writes many files at once.
    clearTimeout(waiting.get(react));
    waiting.set(react, setTimeout(react, 200));
  }
});

await vite.listen();
console.log(`\n  苍垣纪行  ${vite.resolvedUrls?.local[0]}\n`);
