import { fileURLToPath } from 'node:url';
import { defineConfig } from 'vitest/config';

export default defineConfig({
  resolve: {
    alias: { '@': fileURLToPath(new URL('./src', import.meta.url)) },
    // Unit tests use a device service's `name.node.ts` or, if there is none, its browser side.
    extensions: ['.node.ts', '.web.ts', '.web.tsx', '.ts', '.tsx', '.js', '.json'],
  },
  // The server's bundle, whose configuration extends this one, doesn't need the public files.
  publicDir: false,
  test: {
    include: ['src/**/*.test.ts', 'src/**/*.test.tsx', 'server/**/*.test.ts', 'scripts/**/*.test.ts'],
    silent: 'passed-only',
    // The same time zone and locale on every machine. Tests about time zones choose their own.
    env: { TZ: 'UTC', LC_ALL: 'en_US.UTF-8' },
    // Long enough for a busy machine: only a test that hangs should time out.
    testTimeout: 60_000,
    hookTimeout: 60_000,
    expect: { poll: { timeout: 30_000 } },
  },
});
