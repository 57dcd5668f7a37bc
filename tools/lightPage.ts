// The page that tests of the client run on in Node: happy-dom, in one file. Its six hundred would cost each test file
// a third of a second.
import { existsSync, readFileSync } from 'node:fs';
import { fileURLToPath, pathToFileURL } from 'node:url';
import type { GlobalWindow } from 'happy-dom';
import { type Environment, populateGlobal } from 'vitest/environments';

const source = fileURLToPath(new URL('../node_modules/happy-dom/', import.meta.url));
const { version } = JSON.parse(readFileSync(`${source}package.json`, 'utf8'));
const bundle = fileURLToPath(new URL(`../node_modules/.cache/happy-dom-${version}.mjs`, import.meta.url));

/** Writes that one file, once for each version. */
export async function bundlePage(): Promise<void> {
  if (existsSync(bundle)) return;
  const { build } = await import('esbuild');
  await build({
    entryPoints: [`${source}lib/index.js`],
    outfile: bundle,
    bundle: true,
    platform: 'node',
    format: 'esm',
    banner: { js: "import { createRequire } from 'node:module'; const require = createRequire(import.meta.url);" },
    logLevel: 'error',
  });
}

export default {
  name: 'light-page',
  transformMode: 'web',
  async setup(global) {
    const happyDom: { GlobalWindow: typeof GlobalWindow } = await import(/* @vite-ignore */ pathToFileURL(bundle).href);
    const window = new happyDom.GlobalWindow({ console, url: 'http://localhost:3000' });
    const { keys, originals } = populateGlobal(global, window, {
      bindFunctions: true,
      additionalKeys: ['Request', 'Response', 'MessagePort', 'fetch'],
    });
    return {
      async teardown() {
        await window.happyDOM.abort();
        for (const key of keys) delete global[key];
        for (const [key, value] of originals) global[key] = value;
      },
    };
  },
} satisfies Environment;
