/*
 * Checks which reminders stay planned on a simulated phone after the app goes to the background,
 * is killed or learns of a change. Every test starts at noon with a three-day streak and a
 * reminder time of 20:00, moves the clock with `pass` or `sleep`, and then reads `phone.planned`,
 * so the expected hours can be counted from noon. What another device did is written to the
 * phone's own database and followed by a refresh.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { DAY_MS, HOUR_MS, MINUTE_MS } from '@/core/time';
import { updateSettings } from '@/store/settings';
import { saveTimerSession } from '@/store/timerSessions';
import { createPhone } from '../testing/testPhone';

type Phone = Awaited<ReturnType<typeof createPhone>>;
type App = Awaited<ReturnType<Phone['launch']>>;

// Runs after a failed test too, so its simulated time doesn't carry over to the next one.
afterEach(() => void vi.useRealTimers());

const NOON = new Date(2026, 2, 3, 12).getTime();
/**
 * Stores an hour of study that ended at noon, `daysAgo` days back; 0 is today.
 */
const study = ({ db }: Phone, daysAgo: number) =>
  saveTimerSession('All', NOON - daysAgo * DAY_MS - HOUR_MS, NOON - daysAgo * DAY_MS, 3600, undefined, db);

/** A phone at noon, whose user studied on the last three days and is reminded at eight in the evening. */
async function openPhone() {
  const phone = await createPhone();
  await updateSettings({ reminders_enabled: true, reminder_time: '20:00' }, phone.db);
  for (const daysAgo of [1, 2, 3]) await study(phone, daysAgo);
  return { phone, app: await phone.launch() };
}

/** Lets a change arrive through sync. */
async function arrive(app: App, phone: Phone, change: Promise<unknown>): Promise<void> {
  // The change must be in the database before the refresh reads it.
  await change;
  await app.state().refreshAfterRemoteChange();
  await phone.settle();
}

// The second column is the streak in the saver's title, undefined when no saver is planned. Days 1
// to 3 give 3, and day 4 makes it 4; study today makes the saver needless.
test.each<[string, string | undefined, (app: App, phone: Phone) => Promise<unknown>]>([
  ['nothing was studied', '3-day', async () => {}],
  ['it was studied on another device', undefined, (app, phone) => arrive(app, phone, study(phone, 0))],
  ['another device knows of an earlier day', '4-day', (app, phone) => arrive(app, phone, study(phone, 4))],
  [
    'another device switched the protection off',
    undefined,
    (app, phone) => arrive(app, phone, updateSettings({ streak_protection_enabled: false }, phone.db)),
  ],
  [
    'it was switched off there while this app was open',
    undefined,
    async (app, phone) => {
      await app.show('active');
      await arrive(app, phone, updateSettings({ streak_protection_enabled: false }, phone.db));
      await app.show('background');
    },
  ],
  [
    'the full phone has yet to store what was studied',
    undefined,
    async (app, phone) => {
      await app.show('active');
      // Set before the start, so the minute's session can't be stored. It must count as today's
      // study all the same.
      phone.trouble.writing = true;
      await app.state().startTimer();
      await phone.pass(MINUTE_MS);
      await app.state().stopTimer();
      await app.show('background');
    },
  ],
  [
    'a focus block has stood paused since yesterday',
    '4-day',
    async (app, phone) => {
      await app.show('active');
      await app.state().startPomodoro();
      await phone.pass(MINUTE_MS);
      await app.state().pauseTimer();
      // The block's minute now belongs to yesterday, the fourth day in a row. Today has no study,
      // so the saver is still due.
      await phone.sleep(DAY_MS);
      await app.show('active');
      await app.show('background');
    },
  ],
])('once %s, the evening’s streak saver says: %s', async (_, streak, happen) => {
  const { phone, app } = await openPhone();
  // Makes a plan before the change, so each case has an existing plan to keep, alter or drop.
  await app.show('background');
  await happen(app, phone);
  expect(phone.planned.get('streak-saver')?.title.match(/\d-day/)?.[0]).toBe(streak);
});

test('no streak saver is planned for a day on which the app isn’t opened', async () => {
  const { phone, app } = await openPhone();
  await arrive(app, phone, study(phone, 0));
  await app.show('background');
  await phone.pass(DAY_MS);
  expect(phone.planned.has('streak-saver')).toBe(false);
});

/** The hours until the next daily reminder. */
const nextReminder = ({ planned }: Phone) => {
  // Without a planned reminder, `Math.min` gets no arguments and the result is Infinity, which
  // equals none of the expected hours.
  const times = [...planned].flatMap(([id, { at }]) => (id.startsWith('study-reminder') ? at : []));
  return (Math.min(...times) - Date.now()) / HOUR_MS;
};

test.each([
  ['in a break at half past seven', 7.5, 24.5],
  ['in a break at two', 2, 6],
])('after a look at the phone %s, the next reminder comes in %s hours', async (_, hour, hours) => {
  const { phone, app } = await openPhone();
  // Places the end of the 25-minute block exactly at the given hour. At 19:30 the reminder at
  // 20:00 is skipped, so the next is 24.5 hours away; at 14:00 it is kept, 6 hours away. Both
  // cases have studied equally long today, so only the nearness of the reminder differs.
  await phone.sleep(hour * HOUR_MS - 25 * MINUTE_MS);
  await app.show('active');
  await app.state().startPomodoro();
  await app.show('background');
  await phone.sleep(25 * MINUTE_MS);
  await app.show('active');
  expect(app.state().pomo?.phase).toBe('short');
  await app.show('background');
  expect(nextReminder(phone)).toBe(hours);
});

test('a paused run holds back the reminder of its day, but no later one', async () => {
  const { phone, app } = await openPhone();
  await app.state().startTimer();
  await phone.sleep(HOUR_MS);
  await app.state().pauseTimer();
  await app.show('background');
  // It is 13:00, so 31 hours lead to 20:00 tomorrow. After the stop, today's reminder is back, 7
  // hours away.
  expect(nextReminder(phone)).toBe(31);
  await app.state().stopTimer();
  await phone.settle();
  expect(nextReminder(phone)).toBe(7);

  // A focus block can stay paused for days: a new study day doesn't end it.
  await app.state().startPomodoro();
  await app.state().pauseTimer();
  // Leads from 13:00 to 09:00 of the next day, 11 hours before a reminder that the paused block
  // must not hold back.
  await phone.sleep(20 * HOUR_MS);
  await app.show('active');
  await app.show('background');
  expect(nextReminder(phone)).toBe(11);
});

test('a reminder after a run that ends while the app is closed counts today as studied', async () => {
  const { phone, app } = await openPhone();
  const texts = () =>
    [...phone.planned.values()].map(({ body }) => body).filter((body) => /\d.day/.test(body));
  // On the next day, the reminder's text is one of those that name the streak.
  await arrive(app, phone, study(phone, 0));
  await phone.sleep(DAY_MS);
  await app.show('active');
  expect(texts().join()).toMatch(/4.day.*(alive|chain)/);
  await app.state().setTargetMs(HOUR_MS);
  await app.state().startTimer();
  await phone.settle();
  phone.kill();
  // The countdown is due at 13:00, before the reminder at 20:00, so its day is counted in advance:
  // 4 + 1 = 5.
  expect(texts().join()).toMatch(/5-day roll/);
  expect(texts().join()).not.toMatch(/alive|chain/);
});
