import { fileURLToPath } from 'node:url';
import { defineConfig } from 'vitest/config';

export default defineConfig({
  resolve: {
    alias: { '@': fileURLToPath(new URL('./src', import.meta.url)) },
    // A device service's side for unit tests is `name.node.ts`; without one, the browser's serves.
    extensions: ['.node.ts', '.web.ts', '.web.tsx', '.ts', '.tsx', '.js', '.json'],
  },
  // What the server's bundle doesn't need.
  publicDir: false,
  test: {
    include: ['src/**/*.test.ts', 'src/**/*.test.tsx', 'server/**/*.test.ts', 'scripts/**/*.test.ts'],
    silent: 'passed-only',
    // The same on every machine; a test about zones chooses its own.
    env: { TZ: 'UTC', LC_ALL: 'en_US.UTF-8' },
    // Only what hangs shall run out of time, however busy the machine is.
    testTimeout: 60_000,
    hookTimeout: 60_000,
    expect: { poll: { timeout: 30_000 } },
  },
});
