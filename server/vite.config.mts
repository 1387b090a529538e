import { defineConfig } from 'vitest/config';
import base from '../vitest.config.mts';

export default defineConfig({
  ...base,
  build: { ssr: 'server/server.ts', outDir: 'build/server' },
  // The bundle contains its packages, so the server also starts while `node_modules` is being replaced.
  ssr: { noExternal: true },
});
