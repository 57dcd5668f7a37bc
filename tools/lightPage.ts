// The page that tests of the client run on in Node: happy-dom, in one file. Loading its six hundred files takes a
// second.
import { existsSync, readFileSync, renameSync } from 'node:fs';
import { fileURLToPath, pathToFileURL } from 'node:url';
import type { GlobalWindow } from 'happy-dom';
import { type Environment, populateGlobal } from 'vitest/runtime';

const source = fileURLToPath(new URL('../node_modules/happy-dom/', import.meta.url));
const { version } = JSON.parse(readFileSync(`${source}package.json`, 'utf8'));
const bundle = fileURLToPath(new URL(`../node_modules/.cache/happy-dom-${version}.mjs`, import.meta.url));

/** Writes that one file, once for each version. */
export async function bundlePage(): Promise<void> {
  if (existsSync(bundle)) return;
  const { build } = await import('esbuild');
  const draft = `${bundle}.${process.pid}`; // several runs may begin at once
  await build({
    entryPoints: [`${source}lib/index.js`],
    outfile: draft,
    bundle: true,
    platform: 'node',
    format: 'esm',
    banner: { js: "import { createRequire } from 'node:module'; const require = createRequire(import.meta.url);" },
    logLevel: 'error',
  });
  renameSync(draft, bundle);
}

/** One page for all test files of a worker: they share the client's modules, which keep their page. */
let page: GlobalWindow | undefined;

async function openPage(global: typeof globalThis): Promise<GlobalWindow> {
  const happyDom: { GlobalWindow: typeof GlobalWindow } = await import(/* @vite-ignore */ pathToFileURL(bundle).href);
  // Messages of the page belong to the test that runs, and show where that fails.
  const reports = { ...console, error: (...words: unknown[]) => global.console.error(...words) };
  const window = new happyDom.GlobalWindow({ console: reports, url: 'http://localhost:3000' });
  // The page has no files, whatever may listen at its address: tests bring their own.
  const { fetch } = window;
  window.fetch = async (resource, options) =>
    new window.Request(resource).url.startsWith(`${window.location.origin}/`)
      ? new window.Response('', { status: 404 })
      : fetch.call(window, resource, options);
  populateGlobal(global, window, {
    bindFunctions: true,
    additionalKeys: ['Request', 'Response', 'MessagePort', 'fetch'],
  });
  return window;
}

export default {
  name: 'light-page',
  viteEnvironment: 'client',
  async setup(global) {
    const window = (page ??= await openPage(global));
    return {
      async teardown() {
        await window.happyDOM.abort();
        window.document.body.replaceChildren();
        window.localStorage.clear();
      },
    };
  },
} satisfies Environment;
