// Shared by all journeys: the production build behind a web server, and one browser.
import { readFileSync } from 'node:fs';
import { fileURLToPath } from 'node:url';
import { chromium } from 'playwright-core';
import { preview } from 'vite';
import type { TestProject } from 'vitest/node';
import { findBrowser } from '../tools/browser.mjs';
import { buildClient, isBuilt } from '../tools/build';

declare module 'vitest' {
  interface ProvidedContext {
    browser: string;
    address: string;
  }
}

const FLAGS = [
  '--disable-quic',
  '--no-first-run',
  '--disable-background-networking',
  '--disable-component-update',
  '--disable-sync',
];

/**
 * The policy that the README gives to installations, with the servers in it. A journey fails if the client needs more.
 */
const POLICY = /^Content-Security-Policy: (.+)$/m
  .exec(readFileSync(new URL('../README.md', import.meta.url), 'utf8'))![1]
  .replace('...', 'http://127.0.0.1:* ws://127.0.0.1:*');

export async function setup(project: TestProject): Promise<() => Promise<void>> {
  if (!isBuilt()) await buildClient();
  // The client lies below a path, as it may on any server.
  const web = await preview({
    root: fileURLToPath(new URL('..', import.meta.url)),
    base: '/some/place/',
    preview: { host: '127.0.0.1', port: 0, headers: { 'content-security-policy': POLICY } }, // any free port
    logLevel: 'error',
  });
  const browser = await chromium.launchServer({ executablePath: findBrowser(), args: FLAGS });
  project.provide('browser', browser.wsEndpoint());
  project.provide('address', web.resolvedUrls!.local[0]);
  return async () => {
    await browser.close();
    await web.close();
  };
}
