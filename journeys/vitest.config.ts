import { fileURLToPath } from 'node:url';
import { defineConfig } from 'vitest/config';
import { alias } from '../vite.config';

export default defineConfig({
  resolve: { alias },
  test: {
    root: fileURLToPath(new URL('.', import.meta.url)),
    include: ['*.ts'],
    exclude: ['harness.ts', 'browser.ts', 'vitest.config.ts'],
    globalSetup: './browser.ts',
    pool: 'threads',
    poolOptions: { threads: { maxThreads: 4 } },
    testTimeout: 60_000,
  },
});
