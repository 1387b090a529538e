/*
 * Checks that malformed versions are read as zeros instead of throwing, and that the comparison
 * ignores suffixes, so 2.0.0-rc1 equals 2.0.0.
 */
import { expect, test } from 'vitest';
import { compareVersions, isMajorBump, isNewer, parseVersion } from './version';

test.each([
  [' V1.2 ', [1, 2, 0]],
  ['1.2.3-beta.4', [1, 2, 3]],
  ['1.2.3+77', [1, 2, 3]],
  ['1.2.3.4', [1, 2, 3]],
  ['1.x.3', [1, 0, 3]],
  ['01.2a.03', [1, 2, 3]],
  ['VV1', [0, 0, 0]],
  ['-1.2', [0, 0, 0]],
  [7, [0, 0, 0]],
  [undefined, [0, 0, 0]],
])('%s is version %o', (text, version) => expect(parseVersion(text)).toEqual(version));

// The parts compare as numbers: as text, 1.10.0 would sort before 1.9.9.
test.each([
  ['1.2', '1.2.0', 0, false],
  ['1.9.9', '1.10.0', -1, false],
  ['2.0.0-rc1', '2.0.0', 0, false],
  ['1.9.0', '2.0.0', -1, true],
  ['2.1.0', '1.9.0', 1, false],
])('version %s is compared with %s', (current, candidate, order, major) => {
  expect(compareVersions(current, candidate)).toBe(order);
  expect(isNewer(current, candidate)).toBe(order < 0);
  expect(isMajorBump(current, candidate)).toBe(major);
});
