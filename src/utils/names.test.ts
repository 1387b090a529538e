/*
 * Checks that a typed name loses its outer spaces, and that invisible characters alone count as
 * empty.
 */
import { expect, test } from 'vitest';
import { trimName } from './names';

test.each([
  [' Maths ', 'Maths'],
  ['\u200b \u202e\u3164\u2800\ufe0f', ''],
  ['👩\u200d🔬', '👩\u200d🔬'],
])('the typed name %j becomes %j', (typed, name) => expect(trimName(typed)).toBe(name));
