import { fileURLToPath } from 'node:url';
import { defineConfig } from 'vitest/config';

export default defineConfig({
  resolve: {
    alias: { '@': fileURLToPath(new URL('./src', import.meta.url)) },
    // A device service's side for unit tests is `name.node.ts`; without one, the browser's serves.
    extensions: ['.node.ts', '.web.ts', '.web.tsx', '.ts', '.tsx', '.js', '.json'],
  },
  test: {
    include: ['src/**/*.test.ts', 'src/**/*.test.tsx', 'server/**/*.test.ts', 'scripts/**/*.test.ts'],
    silent: 'passed-only',
  },
});
