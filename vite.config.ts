import { fileURLToPath } from 'node:url';
import { defineConfig } from 'vite';

const src = (path: string) => fileURLToPath(new URL(`./src/${path}`, import.meta.url));

export const alias = [
  { find: /^engine$/, replacement: src('engine/index.ts') },
  { find: /^engine\/testing\//, replacement: src('engine/testing/') },
  { find: /^(g|g2|ui)\//, replacement: `${src('')}$1/` },
];

export default defineConfig({
  base: './',
  // A missing file is an error, not the start page.
  appType: 'mpa',
  resolve: { alias },
  esbuild: { target: 'es2021' },
  build: {
    target: 'es2021',
    outDir: 'dist',
    chunkSizeWarningLimit: 2000,
    // It compiles code as it loads, which a strict policy forbids. `protobufjs` does without.
    commonjsOptions: { ignore: ['long'] },
  },
});
