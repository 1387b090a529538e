/*
 * Runs the app on the sample database and checks when the stored celebrated level changes. Both
 * tests start from the level that the launch stored, overwrite it with a lower one so that the
 * present level counts as new, and then make the streak query fail or hang. What is stored before
 * and after that query settles shows which step may write the level.
 */
import { expect, jest, test } from '@jest/globals';
import { sampleDatabase } from '../e2e/support/sampleDatabase';
import { announced, openApp, shownPath } from './openApp';

/** Opens the app on its home tab, where it stores the present level as celebrated. */
async function openWithHistory() {
  const app = await openApp({ database: await sampleDatabase() });
  await app.wait();
  const moments: string[] = [];
  // Subscribed after the home tab has settled, so the list holds no moment raised during the
  // launch.
  require('@/core/ratingMoment').ratingMoment.subscribe((moment: string) => moments.push(moment));
  const baseline: typeof import('@/achievements/levelBaseline') = require('@/achievements/levelBaseline');
  return { app, moments, ...baseline };
}

test('a failed read of the statistics stores no level, and a new level is celebrated once', async () => {
  const { app, moments, readCelebratedLevel, writeCelebratedLevel } = await openWithHistory();
  const level = (await readCelebratedLevel())!;
  expect(level).toBeGreaterThan(10);
  // If the present level is 12, this stores 11, so exactly one level is left to celebrate.
  await writeCelebratedLevel(level - 1);

  const { logger } = require('@/core/logger');
  const logged = jest.spyOn(logger, 'error').mockImplementation(() => {});
  // Rejects a single call. The read after "try again" reaches the real query again.
  jest.spyOn(require('@/store/queries'), 'getLongestStreak').mockRejectedValueOnce(new Error('disk'));
  await app.go('/achievements');
  expect([logged.mock.calls.length, await readCelebratedLevel()]).toEqual([1, level - 1]);

  await app.press(/try again/i);
  await app.wait(2000);
  // Leaving and reopening the page would give a second celebration its chance, so the single
  // 'level_up' below proves that there is none.
  await app.go('/');
  await app.go('/achievements');
  await app.wait(2000);
  expect([moments, await readCelebratedLevel()]).toEqual([['level_up'], level]);
  const said = announced().filter((text) => text.startsWith('Level'));
  expect(said).toEqual([expect.stringMatching(`^Level ${level}, [A-Z]`)]);

  for (const [opener, text] of [
    [/About levels/, 'Transcendent'],
    [/XP history/, 'Welcome Aboard'],
    [/Legendary, view all/, /the hardest rungs/],
    [/^Special/, 'Power Hour'],
  ] as const) {
    await app.press(opener);
    expect(app.screen.getByText(text)).toBeTruthy();
    await app.press('Close');
  }
});

test('saving the weekday goals marks the new level as celebrated before the page closes', async () => {
  const { app, readCelebratedLevel, writeCelebratedLevel } = await openWithHistory();
  await writeCelebratedLevel(2);
  await app.go('/daily-goals');
  let read = (_days: number) => {};
  // Hands the promise's resolve function to `read`, which keeps the streak pending until
  // `read(119)` is called.
  const streak = new Promise((resolve) => (read = resolve));
  jest.spyOn(require('@/store/queries'), 'getLongestStreak').mockReturnValue(streak);
  await app.press(/^Save/);
  expect([shownPath(), await readCelebratedLevel()]).toEqual(['/daily-goals', 2]);
  read(119);
  await app.wait();
  expect(shownPath()).toBe('/');
  expect(await readCelebratedLevel()).toBeGreaterThan(10);
});
