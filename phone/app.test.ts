/*
 * Drives the whole app through journeys that cross several screens: each route, a first run that
 * outlives its process, a change of settings under an open page, and a failing query after a run.
 * Each test opens its own app and judges it by the texts shown, the stored sessions or the
 * notifications of the simulated device.
 */
import { readdirSync } from 'node:fs';
import { join } from 'node:path';
import { expect, jest, test } from '@jest/globals';
import { MINUTE_MS } from '@/core/time';
import { sampleDatabase } from '../e2e/support/sampleDatabase';
import { device, openApp } from './openApp';

/**
 * Turns file names into addresses: `(tabs)/index.tsx` becomes `/`, and a segment in square
 * brackets becomes `ABCD2345`. Layouts and names with a plus sign are left out.
 */
const ROUTES = readdirSync(join(__dirname, '../src/routes'), { recursive: true, encoding: 'utf8' })
  .filter((file) => file.endsWith('.tsx') && !/_layout|\+/.test(file))
  .map((file) => `/${file.replace(/\(tabs\)\/|\/?index|\.tsx/g, '').replace(/\[\w+\]/, 'ABCD2345')}`)
  .map((route) => (route === '/session-detail' ? `${route}?id=1` : route));

test('every route opens without an error', async () => {
  const app = await openApp({ database: await sampleDatabase() });
  for (const route of ROUTES) {
    await app.go(route);
    // Comparing the route as well makes a failure name the page that broke.
    expect([route, app.screen.queryByText(/something went wrong\W*$/i)]).toEqual([route, null]);
    await app.leave();
  }
});

test('the first run after the onboarding outlives the app’s process and is saved', async () => {
  let app = await openApp();
  await app.press(/Get started/i);
  while (app.screen.queryByText('Continue')) await app.press('Continue');
  await app.press(/Start studying/i);
  await app.sleep(10 * MINUTE_MS);
  await app.wait();
  expect(device.shown.get('study-timer').android).toMatchObject({ ongoing: true, showChronometer: true });
  // Opens the app without a database, so the running timer has to come from what the first app
  // left behind.
  app = await openApp();
  await app.press(/^stop$/i);
  // The ten minutes asleep make up 600 of the 603 seconds.
  expect(app.sessions()).toMatchObject([{ subject: 'All', duration: 603 }]);
  expect(device.shown.size).toBe(0);
});

test('an open page follows a new language and week start', async () => {
  const app = await openApp({ database: await sampleDatabase(), path: '/daily-goals' });
  // Keeps the order on the page, which is what reveals the first day of the week.
  const weekdays = () => app.texts().filter((text) => /^(Sunday|Monday|domingo|lunes)$/i.test(text));
  expect(weekdays()).toEqual(['Sunday', 'Monday']);
  await app.saveSettings({ app_language: 'es', week_start: 'monday' });
  expect(weekdays().join().toLowerCase()).toBe('lunes,domingo');
});

test('the celebration of a run shows the daily goal even if the week can’t be read', async () => {
  const app = await openApp({ database: await sampleDatabase({ goal_hours: 2 }) });
  await app.press(/Start studying/i);
  await app.sleep(25 * MINUTE_MS);
  await app.wake();
  const { logger } = require('@/core/logger');
  jest.spyOn(logger, 'error').mockImplementation(() => {});
  // Replaced only now, so the run itself starts normally and the failure hits what is read when it
  // stops.
  jest.spyOn(require('@/store/queries'), 'getSessionsInRange').mockRejectedValue(new Error('disk'));
  await app.press(/^stop$/i);
  expect(app.texts()).toContainEqual(expect.stringMatching(/^Daily goal: .* 2h/));
});
