/*
 * Checks `createLevelWatch` together with the real functions that store the level, so what one
 * call writes is what the test reads back.
 */
import { expect, test } from 'vitest';
import { kvStore } from '@/core/kvStore';
import { LAST_LEVEL_KEY, readCelebratedLevel, writeCelebratedLevel } from './levelBaseline';
import { createLevelWatch } from './levelWatch';

const current = () => true;

test.each([
  ['no level', [5, 5, 6], [false, false, true]],
  ['3', [5, 5], [true, false]],
  ['5', [4, 5], [false, true]],
])('with "%s" stored, the levels %j are celebrated: %j', async (stored, levels, celebrated) => {
  // "no level" isn't a number and reads as null, so the first level is stored without a
  // celebration.
  await kvStore.setItem(LAST_LEVEL_KEY, stored);
  const hasRisen = createLevelWatch();
  const answers = [];
  for (const level of levels) answers.push(await hasRisen(level, current));
  expect(answers).toEqual(celebrated);
  expect(await readCelebratedLevel()).toBe(levels.at(-1));
});

test('the stored level is read once, and a replaced call leaves the celebration to the next', async () => {
  await writeCelebratedLevel(3);
  const hasRisen = createLevelWatch();
  expect(await Promise.all([hasRisen(4, () => false), hasRisen(5, current)])).toEqual([false, true]);
  // A second read would now find 1 and celebrate level 5 again. The watch compares with the 5 it
  // remembers.
  await writeCelebratedLevel(1);
  expect(await hasRisen(5, current)).toBe(false);
});
