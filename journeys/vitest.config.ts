import { defineConfig } from 'vitest/config';
import { alias } from '../vite.config';

export default defineConfig({
  resolve: { alias },
  test: {
    include: ['journeys/*.ts'],
    exclude: ['**/{harness,browser,vitest.config}.ts'],
    globalSetup: 'journeys/browser.ts',
    pool: 'threads',
    maxWorkers: 4,
    // Long enough for a machine that is busy with other work.
    testTimeout: 600_000,
    hookTimeout: 60_000,
    teardownTimeout: 60_000,
    expect: { poll: { timeout: 60_000 } },
    silent: 'passed-only',
  },
});
