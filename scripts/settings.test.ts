/*
 * Checks that the app's configuration, loaded with a sign-in key in the environment, hands on a
 * well-formed or empty key trimmed, and throws for a malformed one.
 */
import { createRequire } from 'node:module';
import { expect, test, vi } from 'vitest';

const require = createRequire(import.meta.url);

test.each([
  [`pk_live_${btoa('id.example.org$')}`, true],
  [`pk_test_${btoa('id.example.org$').replace(/=+$/, '')}`, true],
  [`pk_live_${btoa('id.example.org$')}\r`, true],
  ['', true],
  [' \r', true],
  ['sk_live_dZ3iV9q', false],
  [`pk_live_${btoa('id.example.org')}`, false],
  ['live', false],
])('a build accepts the sign-in key "%s": %s', (key, isMade) => {
  vi.stubEnv('MARLEVO_CLERK_KEY', key);
  // A cached module would still hold the key of an earlier case.
  delete require.cache[require.resolve('../app.config.js')];
  const read = () => require('../app.config.js').extra.clerkPublishableKey ?? '';
  if (isMade) expect(read()).toBe(key.trim());
  else expect(read).toThrow(/publishable key/);
});
