import { defineConfig } from 'vitest/config';
import base from '../vitest.config.mts';

export default defineConfig({
  resolve: base.resolve,
  test: { root: import.meta.dirname, silent: 'passed-only', testTimeout: 120_000, hookTimeout: 60_000 },
});
