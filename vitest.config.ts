import { defineConfig } from 'vitest/config';
import { bundlePage } from './tools/lightPage';
import { alias } from './vite.config';

await bundlePage();

/** Tests in Node: the client on a light page without layout, everything else without a page. */
export default defineConfig({
  resolve: { alias },
  test: {
    pool: 'threads',
    testTimeout: 10_000,
    silent: 'passed-only', // what the client logs matters only where a test fails
    projects: [
      { extends: true, test: { name: 'client', include: ['src/**/*.test.ts'], environment: './tools/lightPage.ts' } },
      { extends: true, test: { name: 'tools', include: ['{server,tools,art}/**/*.test.ts'], environment: 'node' } },
    ],
  },
});
