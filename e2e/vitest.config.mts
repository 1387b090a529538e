import { mergeConfig } from 'vitest/config';
import base from '../vitest.config.mts';

export default mergeConfig(base, {
  test: { root: import.meta.dirname, include: ['**/*.test.ts'], testTimeout: 60_000, hookTimeout: 60_000 },
});
