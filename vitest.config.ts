import { defineConfig } from 'vitest/config';
import { alias } from './vite.config';

/** Tests in Node: the client on a light page without layout, everything else without a page. */
export default defineConfig({
  resolve: { alias },
  test: {
    pool: 'threads',
    testTimeout: 10_000,
    projects: [
      { extends: true, test: { name: 'client', include: ['src/**/*.test.ts'], environment: 'happy-dom' } },
      { extends: true, test: { name: 'tools', include: ['{server,tools,art}/**/*.test.ts'], environment: 'node' } },
    ],
  },
});
