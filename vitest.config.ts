import { defineConfig } from 'vitest/config';
import { alias } from './vite.config';

export default defineConfig({
  resolve: { alias },
  test: {
    include: ['src/**/*.test.ts', 'server/**/*.test.ts', 'tools/**/*.test.ts', 'art/**/*.test.ts'],
    environment: 'happy-dom',
    pool: 'threads',
    isolate: true,
    testTimeout: 10_000,
  },
});
