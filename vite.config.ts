import { fileURLToPath } from 'node:url';
import { defineConfig } from 'vite';

const src = (path: string) => fileURLToPath(new URL(`./src/${path}`, import.meta.url));

export const alias = [
  { find: /^engine$/, replacement: src('engine/index.ts') },
  { find: /^(g|g2|ui)\//, replacement: `${src('')}$1/` },
];

export default defineConfig({
  base: './',
  resolve: { alias },
  esbuild: { target: 'es2021' },
  build: { target: 'es2021', outDir: 'dist', chunkSizeWarningLimit: 2000 },
});
