import { defineConfig } from 'vitest/config';
import { generateOnce } from './tools/generate.mjs';
import { bundlePage } from './tools/lightPage';
import { sharedModules } from './tools/sharedModules';
import { alias } from './vite.config';

await generateOnce();
await bundlePage();

/** Tests that need a real browser's layout. */
const BROWSER_TESTS = 'src/**/*browser.test.ts';

/**
 * Modules are loaded once and shared by all files, which is several times faster. Each file still begins with the
 * client as just loaded: singletons, stage, stored data and spies reset themselves after its last test. Between the
 * tests of one file, that is the file's own task. Replace functions with `vi.spyOn`; `vi.mock` would come too late.
 */
export default defineConfig({
  resolve: { alias },
  plugins: [sharedModules],
  test: {
    pool: 'threads',
    isolate: false,
    // More workers would spend their time on loading the same modules again.
    maxWorkers: 4,
    experimental: { fsModuleCache: true },
    // Long enough for a busy machine. Speed is measured in `bench/`, not in tests.
    testTimeout: 60_000,
    hookTimeout: 180_000,
    teardownTimeout: 60_000,
    expect: { poll: { timeout: 60_000 } },
    silent: 'passed-only', // the client's log only matters where a test fails
    projects: [
      {
        extends: true,
        test: {
          name: 'client',
          include: ['src/**/*.test.ts'],
          exclude: [BROWSER_TESTS],
          environment: './tools/lightPage.ts',
        },
      },
      { extends: true, test: { name: 'browser', include: [BROWSER_TESTS] } },
      { extends: true, test: { name: 'tools', include: ['{server,tools,art}/**/*.test.ts'] } },
    ],
  },
});
