import { defineConfig } from 'vitest/config';
import base from '../vitest.config.mts';

// Tests, server and browser use the time zone in which it is noon now, so that no day ends during a test.
const hoursWest = new Date().getUTCHours() - 12;
const TZ = `Etc/GMT${hoursWest < 0 ? '' : '+'}${hoursWest}`;

export default defineConfig({
  resolve: base.resolve,
  test: {
    root: import.meta.dirname,
    env: { ...base.test?.env, TZ },
    silent: 'passed-only',
    // Enough for the slowest machine. A step that hangs fails much earlier, by its own timeout.
    testTimeout: 600_000,
    hookTimeout: 120_000,
  },
});
