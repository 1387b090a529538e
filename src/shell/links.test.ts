/*
 * Checks how links from outside are rewritten: an invite code of eight characters is put in upper
 * case, other lengths stay as they are, and the sign-in address depends on whether it starts the
 * app.
 */
import { expect, test } from 'vitest';
import { redirectSystemPath } from './links';

test.each([
  ['https://marlevo.example/join/aB3dE6gH', false, '/join/AB3DE6GH'],
  ['https://marlevo.example/join/aB3dE6gH?from=chat', true, '/join/AB3DE6GH'],
  ['marlevo:///join/abcdefgh#x', false, '/join/ABCDEFGH'],
  ['/join/abc', false, '/join/abc'],
  ['/join/abcdefghi', false, '/join/abcdefghi'],
  ['marlevo://oauth-native-callback?code=1', true, '/'],
  ['marlevo://oauth-native-callback?code=1', false, ''],
  ['/stats?tab=week', false, '/stats?tab=week'],
])('the link %s (starting the app: %s) opens "%s"', (path, initial, expected) => {
  expect(redirectSystemPath({ path, initial })).toBe(expected);
});
